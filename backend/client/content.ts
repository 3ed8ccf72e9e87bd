import type { Id } from '../../src/app/core/data/records';
import type { StayRecord } from './stays';
import type { Localized } from './texts';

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
  /** Those who stand in a marketplace; left out, every vendor of the client app. */
  vendors?: Id[];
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
  /** What a room or a day trip is let for. The application gets what comes of it for its search. */
  stay?: StayRecord;
  /** The address of a protected film. It is not sent with the post, but has to be asked for. */
  private_film?: string;
  /** Whatever else the pages of some kind of post read; it is sent as it stands. */
  [more: string]: unknown;
}
