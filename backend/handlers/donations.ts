/*
 * Lists gifts by campaign and by giver, leads givers on to payment, and keeps the campaigns'
 * running totals. Gifts have no store of their own: they are the client's orders that isGift picks
 * out. takeGift raises the totals and then makes the order itself, while countShares only counts
 * and leaves the order to its caller. Totals therefore grow when something is ordered, not when it
 * is paid.
 */
import type { CampaignPost } from '../../src/app/core/campaigns/campaign';
import type { DonorGift, GiftsAnswer, OwnGift } from '../../src/app/core/campaigns/gifts';
import { paymentService, paymentTypes } from '../../src/app/core/shop/payment-services';
import type { ClientApp } from '../client/client-app';
import type { PostRecord } from '../client/content';
import type { OrderRecord } from '../client/orders';
import { Call, found, Route } from '../wire/call';
import { basePostId, wirePost } from '../wire/content';
import { pageOf } from '../wire/paging';
import { findUser } from './accounts';
import { findPost } from './content';
import { acceptOrder, isGift, paymentPage } from './payments';
import { inWords } from './transactions';

/** Gifts to campaigns, and shares in them. Both are orders. */
export const donationRoutes: Route[] = [
  {
    name: 'get_user_donation_list',
    at: 'GET /v1/donation/:id',
    token: 'bearer',
    answer: ({ client, params, query }): GiftsAnswer<DonorGift> => {
      const id = findPost(client, params.id);
      // basePostId brings the ordered id to the key under which posts are stored, which is also
      // what findPost gives. Cancelled gifts are left out here, while a giver's own history shows
      // them with their status.
      const gifts = giftsOf(client).filter(
        ({ status, body }) => status !== 'Cancelled' && basePostId(String(body.product_ids)) === id,
      );
      return paged(gifts, query.page, ({ total, date_created, body }) => ({
        transaction: { name: String(body.name), total_price: total },
        content: String(body.donation_content ?? ''),
        created_at: inWords(date_created),
      }));
    },
  },
  {
    name: 'get_donation_history',
    at: 'GET /v1/donation-user/:user_id',
    token: 'bearer',
    answer: ({ client, params, query, lang }): GiftsAnswer<OwnGift> => {
      const user = findUser(client, params.user_id);
      const gifts = giftsOf(client).filter(({ user_id }) => user_id === user.id);
      return paged(gifts, query.page, ({ id, total, status, date_created, body }) => ({
        transaction_id: id,
        created_at: inWords(date_created),
        post: wirePost(client, findPost(client, String(body.product_ids)), lang),
        transaction: { total_price: String(total), trans_status: status },
      }));
    },
  },
  // The gateways that begin on a page of the back-end's
  ...paymentTypes.flatMap((type): Route[] => {
    const [path, by] = paymentService(type).giftPage ?? [];
    // A service without a giftPage adds no route. The name in `by` becomes the path parameter, and
    // leadToPayment understands id and order_id.
    return path ? [{ at: `GET /v1/${path}/:${by}`, answer: leadToPayment }] : [];
  }),
];

/** The newest first. */
function giftsOf({ orders }: ClientApp): OrderRecord[] {
  // filter makes a new array, so sorting doesn't reorder client.orders. The dates are ISO texts,
  // which sort by time when compared as text.
  return orders.filter(isGift).sort((one, other) => other.date_created.localeCompare(one.date_created));
}

function paged<Gift>(
  gifts: OrderRecord[],
  page: string | undefined,
  wire: (gift: OrderRecord) => Gift,
): GiftsAnswer<Gift> {
  const size = 10;
  const data = pageOf(gifts, page, size).entries.map(wire);
  // An empty list still has one page: 0 gifts give 1, 10 give 1 and 23 give 3.
  const last_page = Math.max(1, Math.ceil(gifts.length / size));
  return { success: true, donation: { current_page: Number(page ?? 1), last_page, data } };
}

function leadToPayment({ client, params }: Call): string {
  const { id, order_id } = params;
  // Depending on the route, the order is named by its numeric id or by its order_id; the one that
  // is present decides.
  const order = client.orders.find((order) => (id ? String(order.id) === id : order.order_id === order_id));
  const address = paymentPage(client, found(order, 'order').id);
  return `<!doctype html><title>Payment</title><meta http-equiv="refresh" content="0; url=${address}">`;
}

/** Adds a gift to what its campaign has collected. */
export function takeGift(call: Call) {
  const { client, body } = call;
  const value = body.donation_value;
  // Only a real number passes: the text '5000' is refused, and NaN fails the comparison with 0.
  if (typeof value !== 'number' || !(value > 0)) {
    return { success: false, message: 'Please give an amount above 0.' };
  }
  // An empty user_id is a gift without an account. It stays empty on the order, so it appears in
  // no user's history.
  const user_id = body.user_id === '' ? '' : findUser(client, body.user_id).id;
  const post = client.posts[findPost(client, String(body.product_ids))];
  const { progress_charity: charity } = post as Partial<CampaignPost>;
  // A campaign keeps its figures either in progress_charity or in the post's meta. Number() is
  // applied first, because + would join a figure stored as text instead of adding it.
  if (charity) {
    charity.total_donation = Number(charity.total_donation) + value;
    charity.total_donate = Number(charity.total_donate) + 1;
    charity.progress_pct = percent(charity.total_donation, post.meta?.donation_target);
  } else {
    const { donation_current_amount = 0, donation_total_users = 0 } = post.meta ?? {};
    post.meta = {
      ...post.meta,
      donation_current_amount: Number(donation_current_amount) + value,
      donation_total_users: Number(donation_total_users) + 1,
    };
  }
  return acceptOrder(call, { user_id, total: value });
}

/**
 * Undefined means that the post doesn't count shares at all, which differs from 0, where they are
 * sold out.
 */
export function sharesLeft(post: PostRecord | undefined): number | undefined {
  const { total_stock } = (post as Partial<CampaignPost> | undefined)?.progress_crowdfunding ?? {};
  return total_stock === undefined ? undefined : Number(total_stock);
}

/** Whoever has ordered shares is an investor. */
export function countShares({ client, body }: Call): void {
  // Quantities belong to ids by position: ids '12,15' with qtys '2,1' mean two of 12. Two shares
  // at a minimum_investment of 500 lower total_stock by 2 and raise total_invest by 1000 and
  // total_investor by 1. Goods that aren't shares are skipped, so a mixed cart is fine.
  const qtys = String(body.qtys).split(',').map(Number);
  for (const [index, id] of String(body.product_ids).split(',').entries()) {
    const post = client.posts[basePostId(id)];
    const shares = (post as Partial<CampaignPost> | undefined)?.progress_crowdfunding;
    if (!shares) continue;
    shares.total_stock = Number(shares.total_stock) - qtys[index];
    shares.total_investor = Number(shares.total_investor) + 1;
    shares.total_invest = Number(shares.total_invest) + qtys[index] * Number(post.meta?.minimum_investment);
    shares.progress_pct = percent(shares.total_invest, post.meta?.investment_target);
  }
}

/**
 * Whole percents without an upper limit: 250 of 1000 gives 25, and 1500 of 1000 gives 150.
 */
function percent(part: number, whole: unknown): number {
  return Math.round((100 * part) / Number(whole));
}
