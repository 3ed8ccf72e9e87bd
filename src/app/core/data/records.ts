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
  username?: string;
  email?: string;
  company_user_meta?: MetaEntry[];
  points?: { approved_points?: number };
  company_user_group?: { name?: string };
  company_user_group_id?: Id | null;
}
