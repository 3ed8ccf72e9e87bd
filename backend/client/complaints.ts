import type { Id, LocalizedText } from '../../src/app/core/data/records';

/** A kind of problem, and what a buyer can ask for then. */
export interface ProblemRecord {
  id: number;
  text: LocalizedText;
  /** Their ids are their own: a complaint names nothing else. */
  solutions: { id: number; text: LocalizedText }[];
}

export interface ComplaintRecord {
  id: number;
  order_id: number;
  solution: number;
  created_at: string;
  status: 'Open' | 'Closed';
  acceptance: string;
  rejection_reason?: string;
  message: string;
  image_evidence?: string;
  discussion: {
    tag: 'Customer' | 'Seller' | 'Merchant';
    message: string;
    date_created: string;
    /** Who speaks, when it isn't the buyer */
    vendor_id?: Id;
    author?: string;
  }[];
}
