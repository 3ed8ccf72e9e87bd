/*
 * Lists a user's subscriptions and ends single dates of them. Each date has an id of its own, and
 * ending works on these ids, not on the subscription.
 */
import { inLanguage } from '../client/texts';
import type { Call, Route } from '../wire/call';
import { findUser } from './accounts';

/** What arrives at users' doors again and again, and ending it. */
export const subscriptionRoutes: Route[] = [
  {
    name: 'get_subscription_list',
    at: 'GET /v1/get-subscription-list/:appId/:user_id',
    token: 'bearer',
    answer: list,
  },
  { name: 'unsubscribe_product', at: 'POST /v1/unsubscribe-product', token: 'body', answer: unsubscribe },
];

function list({ client, params, lang }: Call) {
  const { subscriptions = [] } = findUser(client, params.user_id);
  // Keys and values of dates come out in the same order, so an id and its day share an index in
  // the two lists.
  const data = subscriptions.map(({ post_id, dates = {}, product_qty = 1, variant = '', type, qty }) => {
    const { title, featured_image_path, meta } = client.posts[post_id];
    return {
      title: inLanguage(title, lang),
      featured_image_path,
      type,
      qty,
      product_qty,
      variant,
      price: meta?.price,
      subscription_ids: Object.keys(dates),
      subscribed_each_date: Object.values(dates),
    };
  });
  return { data };
}

function unsubscribe({ client, body }: Call) {
  const ids = Array.isArray(body.subscription_ids) ? body.subscription_ids.map(String) : [];
  for (const user of client.users) {
    // No user is named, so the ids are deleted wherever they occur; absent ones do nothing.
    for (const { dates = {} } of user.subscriptions ?? []) ids.forEach((id) => delete dates[id]);
    // Subscriptions emptied of dates go, while those that never had any stay.
    user.subscriptions = user.subscriptions?.filter(({ dates }) => !dates || Object.keys(dates).length);
  }
  return { result: ids.length ? 'success' : 'failed' };
}
