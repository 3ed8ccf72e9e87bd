/** Bills, top-ups and phone credit. Whatever has no price is a kind of bill. */
export interface BillerRecord {
  /** 2 are bills, 3 top-ups. */
  types: { category: 2 | 3; type: number; name: string }[];
  groups: { id: number; product_group_id: number; type: number; code: string; name: string }[];
  products: {
    id: number;
    /** A group's number, or a list of an operator's: "pulsa 16" */
    group: string;
    code: string;
    name: string;
    price?: number;
    admin_fee?: number;
  }[];
  /** By the customer's number, and the code of what it is for */
  bills: { customer_id: string; code: string; due: number }[];
}
