import type { Id } from '../../src/app/core/data/records';
import type { BillerRecord } from './biller';
import type { ComplaintRecord, ProblemRecord } from './complaints';
import type { PostRecord, TermRecord } from './content';
import type { BranchRecord, RateRecord } from './delivery';
import type { NoticeRecord } from './notices';
import type { OrderRecord } from './orders';
import type { ReservationRecord } from './reservations';
import type { HeldRewardRecord, PointsRecord, RewardRecord } from './rewards';
import type { Localized, Texts } from './texts';
import type { UserPostRecord } from './user-posts';
import type { GroupRecord, ReferralRecord, UserRecord } from './users';
import type { VeltoRecord } from './velto';
import type { VendorRecord } from './vendors';
import type { VoucherRecord } from './vouchers';

/**
 * How a client app is written down here: real lists and records, `true` and `false`, titles in
 * several languages. `wire/` turns them into what the application receives.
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
  /** What vendors can be looked for by. */
  vendor_industries: Record<Id, Localized>;
  vendor_categories: Record<Id, Localized>;
  users: UserRecord[];
  groups: GroupRecord[];
  vouchers: VoucherRecord[];
  /** What members can have for their points. */
  rewards: Record<Id, RewardRecord>;
  /** The rewards that members have, and their points, oldest first. */
  held_rewards: HeldRewardRecord[];
  points: PointsRecord[];
  /** Who has come through whom, oldest first. */
  referrals: ReferralRecord[];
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
  /** What can be wrong with an order. */
  problems: ProblemRecord[];
  /** What buyers have told of it, oldest first. */
  complaints: ComplaintRecord[];
  /** What the biller behind the back-end sells. */
  biller: BillerRecord;
  /** Who comes to which event, oldest first. */
  reservations: ReservationRecord[];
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
