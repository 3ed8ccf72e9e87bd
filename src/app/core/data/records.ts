/** The back-end's records, with the fields that the application reads. */

/** A number, or the same number as text: the back-end sends both. */
export type Id = number | string;

export interface MetaEntry {
  key: string;
  value: string;
}

/** Language name ("english", "indonesia") to text. */
export type LocalizedText = Record<string, string>;

/** A node of the content tree: a menu entry, a section, a shortcut. */
export interface ContentTerm {
  id: Id;
  title: string;
  feature_type: string;
  icon_code?: string;
  /** 1 marks a term that holds posts, 2 one that holds terms, 3 an entry that stands for a single post. */
  content_type_id?: number | string;
  featured_image_path?: string;
  term_template?: { name: string; post_template_group_id?: Id };
  term_meta?: MetaEntry[];
  /** The page for the term's posts; its name may stand in either place. */
  post_template_name?: string;
  post_template?: { name: string };
  post_template_id?: Id;
  no?: number;
}

export interface ContentPost {
  id: Id;
  /** A language version names its base post here. */
  post_id?: Id;
  title: string;
  summary?: string;
  published_date?: string;
  content?: string;
  featured_image_path?: string;
  feature_type?: string;
  post_template?: { name: string };
  post_meta?: MetaEntry[];
  post_language_meta?: MetaEntry[];
  comment_status?: number;
  comment?: CommentEntry[];
  comment_count?: number;
  like?: LikeEntry[];
  like_count?: number;
  vote?: VoteEntry[];
  /** The base post of a language version. */
  post?: ContentPost;
  /** The list that the post stands in. */
  term_id?: Id;
  term?: ContentTerm;
  /** What the form in the post can scan, by field. */
  barcode_products?: Record<string, { name: string }[]>;
}

export interface CommentEntry {
  id?: Id;
  author?: string;
  content: string;
  date_created?: string;
  user_id?: Id;
}

export interface LikeEntry {
  user_id: Id;
}

export interface VoteEntry {
  user_id: Id;
}

/** The answer for a term or a list. */
export interface TermResponse {
  term: ContentTerm;
  term_meta?: MetaEntry[];
  term_child?: ContentTerm[];
  term_child_posts?: Record<string, ContentPost>;
  term_posts?: ContentPost[];
  has_next?: boolean;
  next_page?: number;
  category_list?: string[];
}

/** The answer for a post. */
export interface PostResponse {
  post: ContentPost;
  /** The kind of file that is attached to the post. */
  mime_type?: string;
  user_post_exist?: boolean;
}

/** The signed-in user, or a guest buyer. */
export interface CompanyUser {
  id: Id;
  /** Whoever is known at another server only has the number of a session there, and no id. */
  session_id?: string;
  username?: string;
  email?: string;
  company_user_meta?: MetaEntry[];
  points?: { approved_points?: number; lifetime_points?: number };
  company_user_group?: { name?: string };
  company_user_group_id?: Id | null;
  /** The user's own code, for others to register with, and that of the user's group. */
  referral_code?: string | null;
  user_group_referral_code?: string | null;
  share_referral_code_message?: string | null;
  /** Where the next order goes, and the client's home country when it was chosen. */
  selected_address?: Address;
  selected_address_app_origin?: string;
}

/** A country, or a smaller part of one. */
export interface AddressRegion {
  /** Empty where none was chosen. */
  id: Id;
  name: string;
  /** The courier's own id. */
  shipper_id?: Id;
  /** Of a country, its code of three letters. */
  iso3?: string;
}

/** The levels of a region. Clients at home in Indonesia go down to the area, the others to the state or the city. */
export type RegionLevel = 'country' | 'state' | 'province' | 'city' | 'suburb' | 'area';

/** Where goods or a bill go, and to whom. */
export interface AddressSide extends Partial<Record<RegionLevel, AddressRegion | null>> {
  /** Null where a guest has filled it in. */
  id: Id | null;
  /** "payment" marks the billing side. */
  type?: string;
  address_name?: string;
  name?: string;
  email?: string;
  phone_code?: string;
  phone_number?: string;
  /** JSON text of the two, for when both are empty. */
  phone?: string;
  address?: string;
  postal?: string;
  /** The country as the courier knows it, which counts in Indonesia. */
  shipper_country?: AddressRegion | null;
  country_id?: Id;
  state_id?: Id;
  city_id?: Id;
}

/** An entry of the address book: the shipping side, with the billing side as its child. */
export interface Address extends AddressSide, Partial<AddressTexts> {
  children?: AddressSide[];
}

/** What is shown of an address, besides its own `name`, `email`, `postal` and phone number. */
export type AddressTexts = Record<
  | `${'shipping' | 'billing'}_${'address_name' | 'address' | RegionLevel}`
  | `billing_${'name' | 'email' | 'phone_code' | 'phone_number' | 'postal'}`,
  string
>;
