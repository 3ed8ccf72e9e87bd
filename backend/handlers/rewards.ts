/*
 * Lets members trade points for rewards and shows what they hold: rewards, points history,
 * vouchers and referrals. Redeeming takes the points, records a held reward and a history entry
 * that refers to it, and for digital rewards also makes a voucher. A held reward starts as ACTIVE
 * and becomes USED when the reward's till code is entered. Lists of a user's own things go through
 * ownOf, and the wire functions turn records into answers in the requested language.
 */
import { type ClientApp, newId } from '../client/client-app';
import type { HeldRewardRecord, PointsRecord, RewardRecord } from '../client/rewards';
import { dayOf, inLanguage } from '../client/texts';
import type { UserRecord } from '../client/users';
import type { VoucherRecord } from '../client/vouchers';
import { voucherRefusal } from '../shop/vouchers';
import { Call, found, Route } from '../wire/call';
import { wireMetas } from '../wire/metas';
import { pageOf } from '../wire/paging';
import { findUser } from './accounts';

/** What members get for their points, their vouchers, and whom they have brought. */
export const rewardRoutes: Route[] = [
  {
    name: 'get_content',
    at: 'GET /v1/membership-products/:appId',
    token: 'bearer',
    answer: ({ client, query, lang }) => {
      const { entries, ...paging } = pageOf(Object.keys(client.rewards), query.page);
      return { membership_products: entries.map((id) => wireReward(client, id, lang)), ...paging };
    },
  },
  {
    name: 'get_content',
    at: 'GET /v1/membership-product-detail/:id',
    token: 'bearer',
    answer: ({ client, params, lang }) => ({ membership_product: wireReward(client, params.id, lang) }),
  },
  {
    name: 'get_content',
    at: 'GET /v1/membership-member-items/:appId/:user_id',
    token: 'bearer',
    answer: ({ client, params, query, lang }) => {
      const { entries, ...paging } = pageOf(ownOf(client.held_rewards, params.user_id), query.page);
      return { member_items: entries.map((item) => wireItem(client, item, lang)), ...paging };
    },
  },
  {
    name: 'get_content',
    at: 'GET /v1/membership-member-item-detail/:appId/:id',
    token: 'bearer',
    answer: ({ client, params, lang }) => ({
      member_item: wireItem(client, byId(client.held_rewards, params.id), lang),
    }),
  },
  {
    name: 'get_content',
    at: 'GET /v1/membership-history/:appId/:user_id',
    token: 'bearer',
    answer: ({ client, params, query, lang }) => {
      const { entries, ...paging } = pageOf(ownOf(client.points, params.user_id), query.page);
      return { member_history: entries.map((entry) => wirePoints(entry, lang)), ...paging };
    },
  },
  {
    name: 'get_content',
    at: 'GET /v1/membership-history-detail/:id',
    token: 'bearer',
    answer: ({ client, params, lang }) => {
      const entry = byId(client.points, params.id);
      // A history entry without a held reward skips the lookup and answers with null.
      const item = entry.held_reward_id && byId(client.held_rewards, entry.held_reward_id);
      return {
        member_trans: wirePoints(entry, lang),
        member_item: item ? wireItem(client, item, lang) : null,
      };
    },
  },
  {
    name: 'post_redeem_membership_item',
    at: 'POST /v1/membership-redeem-item/:appId',
    token: 'bearer',
    answer: redeem,
  },
  {
    name: 'post_membership_redeem_code',
    at: 'POST /v1/membership-redeem-password/:appId',
    token: 'bearer',
    answer: confirm,
  },
  {
    name: 'get_my_vouchers',
    at: 'GET /v1/voucher/get-vouchers/:appId/:user_id',
    token: 'bearer',
    answer: ({ client, params, lang }) => {
      const own = ownOf(client.vouchers, params.user_id);
      return { data: own.map((voucher) => wireVoucher(client, voucher, lang)) };
    },
  },
  {
    name: 'get_voucher_detail',
    at: 'GET /v1/voucher/get-voucher-detail/:id',
    token: 'bearer',
    answer: ({ client, params, lang }) => {
      // A voucher's id is its position plus one, so id 1 reads index 0. wireItem and wireVoucher
      // count the same way; removing or reordering vouchers would shift the ids already handed
      // out.
      const voucher = found(client.vouchers[Number(params.id) - 1], 'voucher');
      return { data: wireVoucher(client, voucher, lang) };
    },
  },
  {
    name: 'get_user_referral',
    at: 'GET /v1/user-referral/:user_id',
    token: 'bearer',
    answer: ({ client, params, query }) => {
      const own = ownOf(client.referrals, params.user_id);
      // A missing page, text that is no number and 0 all become page 1.
      const current_page = Number(query.page) || 1;
      const { entries: data } = pageOf(own, current_page);
      // Counted in pages of ten: 21 referrals make 3 pages, and none still make 1.
      const last_page = Math.max(1, Math.ceil(own.length / 10));
      return { success: true, user_referral: { current_page, last_page, total: own.length, data } };
    },
  },
];

/** The user's own, the newest first. */
function ownOf<T extends { user_id?: unknown }>(list: T[], user: string): T[] {
  // Ids are compared as text because the one from the path is a string. Filter copies the list, so
  // reversing it doesn't touch the stored one.
  return list.filter(({ user_id }) => String(user_id) === user).reverse();
}

/**
 * Comparing both ids as text lets a path parameter find a record with a numeric id; a miss is left
 * to found.
 */
function byId<T extends { id: unknown }>(list: T[], id: unknown): T {
  return found(
    list.find((one) => String(one.id) === String(id)),
    'entry',
  );
}

function wireReward({ rewards }: ClientApp, id: string, lang: string) {
  const reward = found(rewards[id], 'reward');
  // A reward without a stock count is sent with quantity -1, which keeps it apart from 0, sold
  // out.
  const { image, price, quantity = -1, end_date, product_expiry_time_hrs } = reward;
  return {
    id: Number(id),
    image,
    price,
    quantity,
    end_date,
    product_expiry_time_hrs,
    name: inLanguage(reward.name, lang),
    description: inLanguage(reward.description, lang),
    tutorial: inLanguage(reward.tutorial, lang),
    terms_conditions: inLanguage(reward.terms_conditions, lang),
  };
}

function wireItem({ rewards, vouchers }: ClientApp, item: HeldRewardRecord, lang: string) {
  const { name, image, description, voucher } = rewards[item.reward_id];
  // The index matters only for digital rewards; a physical one has no voucher and sends no id. The
  // code kept in the held reward is the link that makeVoucher created.
  const index = vouchers.findIndex(({ code }) => code === item.voucher_code);
  return {
    ...item,
    image,
    name: inLanguage(name, lang),
    description: inLanguage(description, lang),
    type: voucher ? 'DIGITAL' : 'PHYSICAL',
    voucher: voucher && { id: index + 1 },
  };
}

function wirePoints(entry: PointsRecord, lang: string) {
  return { ...entry, user_points: entry.points, history_text: inLanguage(entry.history_text, lang) };
}

function wireVoucher(client: ClientApp, voucher: VoucherRecord, lang: string) {
  const { name, code, percent, value, from, post_ids, expired_date, user_id } = voucher;
  // Without post_ids the voucher covers all products and products stays undefined. A single title
  // is sent as plain text, several as a list, and target_product tells the reader which to expect.
  const products = post_ids?.map((id) => inLanguage(client.posts[id].title, lang));
  // The refusal becomes the status: 'one_time' gives USED, any other reason EXPIRED, and none
  // ACTIVE.
  const refusal = voucherRefusal(client, voucher, findUser(client, user_id), Infinity);
  const isSingle = products?.length === 1;
  return {
    id: client.vouchers.indexOf(voucher) + 1,
    code,
    expired_date,
    name: inLanguage(name, lang),
    type: percent ? 'percentage' : 'amount',
    value: percent ?? value,
    target_product: products ? (isSingle ? 'single_product' : 'group_products') : 'all_products',
    product: isSingle ? products[0] : products,
    voucher_meta: wireMetas(from ? { min_price: from } : {}),
    voucher_status: refusal ? (refusal === 'one_time' ? 'USED' : 'EXPIRED') : 'ACTIVE',
  };
}

function redeem({ client, body }: Call) {
  const user = findUser(client, body.user_id);
  const reward_id = String(body.membership_product_id);
  // All checks come before the first change, so a refused request costs neither points nor stock.
  const reward = client.rewards[reward_id];
  if (!reward) return { success: false, code: 'UNEXPECTED_ERROR' };
  // Only an exact 0 means sold out; an undefined quantity is a reward without limit.
  if (reward.quantity === 0) return { success: false, code: 'STOCK_UNAVAILABLE' };
  // Having exactly the price is enough: 40 points buy a reward for 40 and leave 0.
  if (user.points < reward.price) return { success: false, code: 'INSUFFICIENT_POINTS' };

  user.points -= reward.price;
  // The test keeps an unlimited reward unlimited, for counting down undefined would give NaN.
  if (reward.quantity) reward.quantity--;
  // Made first because the history entry and the answer both refer to the held reward by this id.
  const id = newId(client);
  const date = new Date();
  // The reward's own end date wins; otherwise the gift lasts 30 days of 86,400,000 milliseconds,
  // so one taken on 2026-05-04 runs until 2026-06-03. Its voucher gets the same date.
  const expired_date = reward.end_date ?? dayOf(new Date(date.getTime() + 30 * 86_400_000));
  client.held_rewards.push({
    id,
    reward_id,
    user_id: user.id,
    status: 'ACTIVE',
    acquired_date: dayOf(date),
    expired_date,
    voucher_code: reward.voucher && makeVoucher(client, reward, user, expired_date),
  });
  // The price is recorded as a positive number; the type REDEEM says that the points were spent.
  client.points.push({
    id: newId(client),
    user_id: user.id,
    membership_transaction_uid: `GIFT-${id}`,
    date_created: dayOf(date),
    points: reward.price,
    type: 'REDEEM',
    status: 'APPROVED',
    held_reward_id: id,
  });
  return { success: true, item_id: id };
}

function makeVoucher(
  client: ClientApp,
  reward: RewardRecord,
  user: UserRecord,
  expired_date: string,
): string {
  const code = `SHELL${newId(client)}`;
  // The reward's voucher serves as a template and is copied, not changed. The fields after the
  // spread must stay there, so that code, expiry, owner and name overrule the template's.
  client.vouchers.push({ ...reward.voucher!, code, expired_date, user_id: user.id, name: reward.name });
  return code;
}

function confirm({ client, body }: Call) {
  // Searching only the user's own ACTIVE items makes a second confirmation end in ITEM_NOT_FOUND.
  const item = ownOf(client.held_rewards, String(body.user_id)).find(
    ({ id, status }) => String(id) === String(body.item_id) && status === 'ACTIVE',
  );
  if (!item) return { success: false, code: 'ITEM_NOT_FOUND' };
  // A wrong till code leaves the item ACTIVE, so it can be entered again.
  if (body.redeem_password !== client.rewards[item.reward_id].till_code) {
    return { success: false, code: 'VERIFICATION_FAILED' };
  }
  item.status = 'USED';
  return { success: true };
}
