import { toList, toNumber, toText } from '@core/data/json';
import { Id } from '@core/data/records';

type Amount = number | string | null;

/** What somebody has given to a campaign, as everybody sees it. */
export interface DonorGift {
  transaction?: { name?: string | null; total_price?: Amount } | null;
  /** The donor's message */
  content?: string | null;
  created_at?: string | null;
}

/** What somebody has given to a campaign, as the giver sees it. */
export interface OwnGift {
  transaction_id: Id;
  created_at?: string;
  post?: { title?: string; featured_image_path?: string } | null;
  transaction?: { total_price?: Amount; trans_status?: string } | null;
}

export interface GiftsAnswer<Gift> {
  success?: unknown;
  donation?: { current_page?: Amount; last_page?: Amount; data?: (Gift | null)[] | null } | null;
}

/** One page of gifts, in the words of the other lists. */
export interface GiftList<Gift> {
  gifts: Gift[];
  has_next: boolean;
  next_page?: number;
}

/** Without an answer, and after a refusal, there are none. */
export function readGifts<Gift>(answer: GiftsAnswer<Gift> | undefined): GiftList<Gift> {
  const { current_page, last_page, data } = (answer?.success === true && answer.donation) || {};
  const [page, last] = [toNumber(current_page) ?? 0, toNumber(last_page) ?? 0];
  const has_next = page > 0 && page < last;
  return { gifts: toList(data), has_next, ...(has_next && { next_page: page + 1 }) };
}

/** Gifts without a transaction have come to nothing. */
export function withTransaction(list: GiftList<DonorGift>): GiftList<DonorGift> {
  return { ...list, gifts: list.gifts.filter(({ transaction }) => transaction) };
}

/** The name that a donor shows. Whoever hides it is called so in the client's own word. */
export function donorName({ transaction }: DonorGift, anonymous: string): string {
  const name = toText(transaction?.name) ?? '-';
  return name.toLowerCase() === 'anonymous' ? anonymous : name;
}
