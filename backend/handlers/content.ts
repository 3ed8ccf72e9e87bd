/*
 * Serves single posts and the terms that group them. A term's posts pass through a fixed chain:
 * filtered by vendor, then by category and search, sorted, cut to a page, and only then turned
 * into their wire form. Posts take the same last step whether asked for alone or in a list, so a
 * post with a stay shows its room for the searched dates in both. Nothing is stored here, and the
 * order of the term's own lists must stay as it is.
 */
import type { Id, PostResponse, TermResponse } from '../../src/app/core/data/records';
import type { ClientApp } from '../client/client-app';
import type { PostRecord } from '../client/content';
import { inLanguage } from '../client/texts';
import type { UserRecord } from '../client/users';
import { readSearch, wireRoom } from '../shop/stays';
import { Call, found, Route } from '../wire/call';
import { basePostId, wirePost, wireSinglePosts, wireTerm, wireTermMetas } from '../wire/content';
import { typeOf } from '../wire/media-types';
import { pageOf } from '../wire/paging';
import { wireVendor } from './vendors';

/** The pages of the client app's content tree. */
export const contentRoutes: Route[] = [
  { name: 'get_content', at: 'GET /v1/posts/:id', token: 'bearer', answer: getPost },
  { name: 'get_content', at: 'GET /v1/terms/:id/:user_id?', token: 'bearer', answer: getTerm },
  { name: 'get_content', at: 'GET /v1/lists/:id/:user_id?', token: 'bearer', answer: getTerm },
];

/** The id of the post that an address names, in whatever language. */
export function findPost(client: ClientApp, id: Id): number {
  const base = basePostId(id);
  // Run for its check alone: an id without a post must not reach the callers, which read fields of
  // the post straight away.
  found(client.posts[base], 'post');
  return base;
}

function getPost({ client, params, query, lang }: Call): PostResponse {
  const id = findPost(client, params.id);
  const file = client.posts[id].meta?.['file'];
  const user = client.users.find((user) => String(user.id) === query.user_id);
  // Later spreads win over earlier ones, and spreading false or undefined adds nothing. That is
  // how `barcode_products` can be blanked after `wirePostFor` has set it.
  return {
    post: {
      ...wirePostFor(id, { client, lang, query }),
      ...(user && boughtBy(user, client, id)),
      // Only forms that scan them have a use for these.
      ...(query.have_scan_barcode !== 'true' && { barcode_products: undefined }),
    },
    user_post_exist: client.user_posts.some(
      (one) => one.post_id === id && String(one.user_id) === query.user_posts_user_id,
    ),
    ...(typeof file === 'string' && { mime_type: typeOf(file).split(';')[0] }),
  };
}

/** The post, with what it comes to for the search. */
function wirePostFor(id: Id, { client, lang, query }: Pick<Call, 'client' | 'lang' | 'query'>) {
  const { stay } = client.posts[id];
  return {
    ...wirePost(client, id, lang),
    ...(stay && { hotel_room_master: wireRoom(stay, readSearch(query)) }),
  };
}

/** What the user has already got of a product. */
function boughtBy({ purchases = [], subscriptions = [] }: UserRecord, client: ClientApp, id: number) {
  const type = client.posts[id].digital_content;
  // Only one-time content is closed to a second purchase: with type "one_time" and post 12 among
  // the purchases, `can_buy` is false for 12. Posts without digital content get no such entry.
  return {
    subscription_list: subscriptions.filter(({ post_id }) => post_id === id),
    ...(type && { digital_content: { type, can_buy: type !== 'one_time' || !purchases.includes(id) } }),
  };
}

function getTerm(call: Call): TermResponse {
  const { client, params, query, lang } = call;
  const term = found(client.terms[params.id], 'term');
  const children = term.children ?? [];
  // A vendor in the query takes precedence over the term's own; with neither, posts of all vendors
  // stay and no vendor data is sent.
  const vendor = query.vendor_id || term.vendor_id;
  const posts = (term.posts ?? []).filter((id) => !vendor || isSoldBy(client.posts[id], vendor));
  // Paging comes last, so pages are counted over the chosen posts. `category_list` below is built
  // from `posts` before that choice, so picking one category doesn't make the others vanish from
  // the list.
  const { entries, ...paging } = pageOf(choosePosts(posts, call), query.page);
  return {
    term: wireTerm(client, params.id),
    term_meta: wireTermMetas(term),
    term_child: children.map((id) => wireTerm(client, id)),
    term_child_posts: wireSinglePosts(client, children, lang),
    term_posts: entries.map((id) => wirePostFor(id, call)),
    category_list: categoriesOf(posts, call),
    ...(vendor && { vendor_data: wireVendor(vendor, call) }),
    ...paging,
  };
}

const isSoldBy = ({ vendor_id }: PostRecord, vendor: Id) => String(vendor_id) === String(vendor);

function categoriesOf(posts: Id[], { client, lang }: Call): string[] {
  // The set keeps each category once, in order of first appearance, and the filter drops the empty
  // text.
  return [...new Set(posts.map((id) => inLanguage(client.posts[id].category, lang)))].filter(Boolean);
}

/** The posts of a category that hold the searched text, in the order asked for. */
function choosePosts(posts: Id[], { client, query, lang }: Call): Id[] {
  const { category, search = '', order_by } = query;
  // Works on a new array, so the sort below can't reorder the list it was given. An empty search
  // is contained in any text and lets all posts through.
  const chosen = posts.filter((id) => {
    const post = client.posts[id];
    const words = inLanguage(post.title, lang) + ' ' + inLanguage(post.summary, lang);
    return (
      (!category || inLanguage(post.category, lang) === category) &&
      words.toLowerCase().includes(search.toLowerCase())
    );
  });
  // An order that isn't in the table, such as "featured", gives no compare function and keeps the
  // term's own order.
  const compare = orders[order_by];
  return compare
    ? chosen.sort((one, other) => compare(client.posts[one], client.posts[other], lang))
    : chosen;
}

/**
 * A missing or unreadable value counts as 0, so such posts still sort as numbers, first by rising
 * price and last by popularity.
 */
const number = (key: string) => (post: PostRecord) => Number(post.meta?.[key]) || 0;

/** The sort choices of the product lists; "featured" is the client's own order. */
const orders: Record<string, (one: PostRecord, other: PostRecord, lang: string) => number> = {
  recent: (one, other) => Date.parse(other.published_date ?? '') - Date.parse(one.published_date ?? ''),
  title: (one, other, lang) => inLanguage(one.title, lang).localeCompare(inLanguage(other.title, lang)),
  popular: (one, other) => number('sold')(other) - number('sold')(one),
  price_asc: (one, other) => number('price')(one) - number('price')(other),
  price_desc: (one, other) => number('price')(other) - number('price')(one),
  discount: (one, other) => discount(other) - discount(one),
};
/**
 * The share taken off the old price: 150 instead of 200 gives 1 - 0.75 = 0.25. Without an old
 * price the result is 0, which also avoids dividing by zero.
 */
const discount = (post: PostRecord) =>
  number('old_price')(post) && 1 - number('price')(post) / number('old_price')(post);
