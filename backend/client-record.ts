import type { Id, LocalizedText } from '../src/app/core/data/records';
import type { Breed, Pet } from '../src/app/core/velto/breeds';

/**
 * How a client app is written down here: real lists and records, `true` and `false`, titles in
 * several languages. `wire.ts` turns them into what the application receives.
 *
 * Members are named as the application knows them. A picture of our own is given by its address on
 * this server ("/pictures/harbour.svg") anywhere in the data; the host is added on the way out.
 */
export interface ClientRecord {
  /** Names the client app in the address of the application: `?uuid=...`. */
  uuid: string;
  app: AppRecord;
  /** Any of the theme's 38 colours. */
  theme: Record<string, string>;
  options: Record<string, unknown>;
  /** The screen texts: entity, key, language. */
  texts: Record<string, Texts>;
  /** The titles of the fixed menu entries. */
  menu_titles: Texts;
  /** The terms that the side menu shows, in order. */
  menu: Id[];
  terms: Record<Id, TermRecord>;
  posts: Record<Id, PostRecord>;
  /** Those who sell through the client app. */
  vendors: Record<Id, VendorRecord>;
  users: UserRecord[];
  groups: GroupRecord[];
  vouchers: VoucherRecord[];
  /** What the island takes of every purchase. */
  taxes: { label: string; percent: number }[];
  /** From this value of the goods on, they travel for nothing. */
  free_delivery_from?: number;
  /** How parcels travel. */
  rates: RateRecord[];
  /** With a house of couriers; each is a delivery service of its own. */
  shipper_accounts: { shipper_id: string; description: string }[];
  /** Where orders can be fetched. */
  branches: BranchRecord[];
  /** What has been sent to the users' phones, newest first. */
  notices: NoticeRecord[];
  /** What users have sent in answer to posts, oldest first. */
  user_posts: UserPostRecord[];
  /** What users have ordered, oldest first. */
  orders: OrderRecord[];
  /** What couriers tell of parcels, by the parcel's number. */
  parcels: Record<string, unknown>;
  /** A platform for courses elsewhere, and its names for users, by their ids. */
  learning: { address: string; profiles: Record<Id, { firstname: string; lastname: string }> };
  /** The pet owners' own server; other client apps have none. */
  velto?: VeltoRecord;
  vendor_meta: { vendor_id: Id; key: string; value: string }[];
  pwa: { have_domain: string; domain_name: string } | null;
  country_has_cities: string[];
}

/** A text for every language, or one in each. */
export type Localized = string | LocalizedText;
export type Texts = Record<string, LocalizedText>;

export interface AppRecord {
  company_id: number;
  /** The account with which the application itself signs in. */
  email: string;
  password: string;
  app_name: string;
  home_id: Id;
  /** Left out, the home page is the one that the home term names. */
  home_template?: string;
  /** The home pages that have a term of their own. */
  home_terms?: Record<string, Id>;
}

/** Meta values. A list of texts makes one entry each; records, and lists of them, travel as JSON text. */
export type Metas = Record<string, unknown>;

export interface TermRecord {
  title: Localized;
  /** The route of the page that shows the term. */
  feature_type: string;
  icon_code?: string;
  featured_image_path?: string;
  children?: Id[];
  posts?: Id[];
  /** The entry stands for this post alone. */
  single_post?: Id;
  /** The route that opens the term's posts; left out, each post's own `feature_type` does. */
  post_template_name?: string;
  /** How a storefront shows the term. */
  post_template_group_id?: Id;
  post_template_id?: Id;
  /** Lists only what this vendor sells, unless another one's goods are asked for. */
  vendor_id?: Id;
  meta?: Metas;
}

export interface PostRecord {
  title: Localized;
  feature_type: string;
  summary?: Localized;
  content?: Localized;
  published_date?: string;
  featured_image_path?: string;
  category?: Localized;
  meta?: Metas;
  /** By language: the metas that differ in it. */
  language_meta?: Record<string, Metas>;
  comment_status?: 0 | 1;
  comment?: { id: Id; author: string; content: string; date_created: string; user_id: Id }[];
  like?: { user_id: Id }[];
  vote?: { user_id: Id }[];
  /** Who sells it; left out, the client app itself. */
  vendor_id?: Id;
  /** A digital product's kind. One of the kind "one_time" is bought once. */
  digital_content?: string;
  /** The most that one customer gets. */
  limit?: number;
  /** The address of a protected film. It is not sent with the post, but has to be asked for. */
  private_film?: string;
  /** Whatever else the pages of some kind of post read; it is sent as it stands. */
  [more: string]: unknown;
}

export interface VendorRecord {
  name: string;
  image_path: string;
  street_address_1: string;
  street_address_2?: string;
  location: string;
  map_lat: number;
  map_lng: number;
  /** Where the parcels leave. */
  ships_from: string;
  phone: { phone_code: string; phone_number: string };
  email: string;
  description: Localized;
  industries: Localized;
  product_categories: Localized;
}

export interface UserRecord {
  id: number;
  username: string;
  email: string;
  password: string;
  /** The phone number that a code has proved, as it is dialled after the country's code. */
  phone?: string;
  points: number;
  group_id: Id | null;
  /** The phone that the account was last used on. */
  device_id: string;
  meta: Metas;
  /** The digital products that are theirs. */
  purchases?: Id[];
  subscriptions?: SubscriptionRecord[];
  /** For others to register with. */
  referral_code?: string;
  addresses?: AddressRecord[];
  /** The one that orders go to. */
  default_address_id?: number;
  /** Lent to those who buy without an account. */
  isGuest?: boolean;
  /** Why the account may not sign in, as the login page knows it ("unapproved", ...). */
  refused?: string;
}

export interface SubscriptionRecord {
  post_id: Id;
  type: 'monthly' | 'yearly';
  /** For so many months or years. */
  qty: number;
  product_qty?: number;
  variant?: string;
  /** The days on which something comes, each by an id of its own. */
  dates?: Record<string, string>;
}

/** An entry of an address book: where goods go, and where the bill does. */
export interface AddressRecord {
  id: number;
  shipping: AddressSideRecord;
  payment_id: number;
  payment: AddressSideRecord;
}

export interface AddressSideRecord {
  address_name: string;
  name: string;
  email: string;
  phone_code: string;
  phone_number: string;
  address: string;
  postal: string;
  /** The smallest region that is known; `regions.ts` has the numbers. */
  region: number;
}

/** A service of a courier's, with its price for the nearest place. */
export interface RateRecord {
  id: number;
  courier: string;
  service: string;
  /** Left out, the client carries the goods itself. */
  kind?: 'regular' | 'express' | 'trucking';
  base: number;
  per_kilo: number;
  min_day: number;
  max_day: number;
}

export interface BranchRecord {
  id: number;
  branch_name: string;
  address: string;
  /** Left out, the client's own. */
  vendor_id?: Id;
}

export interface NoticeRecord {
  title: string;
  date_created: string;
  message: string;
  /** Left out, it went to everybody. */
  user_id?: number;
}

/** A filled-in form, a message, a booking. */
export interface UserPostRecord {
  id: Id;
  post_id: Id;
  /** Missing when nobody was signed in. */
  user_id?: number;
  content: string;
  /** The values of a form, by field. */
  values: Record<string, unknown>;
  /** What the client has answered. */
  replies?: string[];
}

export interface OrderRecord {
  id: number;
  /** The number on the receipt. */
  order_id: string;
  user_id: Id;
  date_created: string;
  /** As the application knows it ("Pending", ...). */
  status: string;
  /** As worked out here. */
  total: number;
  /** As it came. */
  body: Record<string, unknown>;
  /** What has been added since. */
  later?: {
    metas?: Metas;
    log?: { status_after: string; date_created: string }[];
    /** The picture of the transfer receipt. */
    receipt?: string;
    /** The courier's number. */
    resi_number?: string;
    admin_notes?: string;
    /** Who handed the goods over, and who took them. */
    delivery_sent_by?: string;
    delivery_received_by?: string;
  };
}

export interface GroupRecord {
  id: Id;
  name: string;
  referral_code?: string;
  /** Off every purchase, in percent. */
  discount: number;
  /** On top of every purchase. */
  points: number;
  /** What has to be spent for a point, where the products don't bring any. */
  money_per_point: number;
}

export interface VeltoRecord {
  accounts: VeltoAccountRecord[];
  /** By their numbers */
  stores: Record<number, { id_store: number; name: string; [more: string]: unknown }>;
  breeds: Breed[];
}

export interface VeltoAccountRecord {
  id: number;
  password: string;
  /** Missing once the session has ended */
  session_id?: string;
  /** As the application receives them */
  fields: Record<string, unknown> & { first_name: string; email: string };
  pets: Pet[];
  /** The newest first */
  purchases: VeltoPurchase[];
}

export interface VeltoPurchase {
  date: string;
  id_invoice: string;
  name_store: string;
  label_item: string;
  total: number | string;
}

/** A promo code: an amount or a part of the goods, and whom and when it is for. */
export interface VoucherRecord {
  code: string;
  value?: number;
  percent?: number;
  /** Said to those who use it. */
  message: Localized;
  /** The least value of the goods. */
  from?: number;
  group_id?: Id;
  isOnce?: boolean;
  /** Why nobody can use it any more. */
  refused?: 'expired' | 'sold_out';
}
