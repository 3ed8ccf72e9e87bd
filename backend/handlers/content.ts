import type { Id, PostResponse, TermResponse } from '../../src/app/core/data/records';
import type { ClientApp } from '../client-app';
import type { PostRecord } from '../client-record';
import { Call, found, Route } from '../http';
import { pageOf } from '../paging';
import { basePostId, inLanguage, wirePost, wireSinglePosts, wireTerm, wireTermMetas } from '../wire';
import { typeOf } from '../web-files';

/** The pages of the client app's content tree. */
export const contentRoutes: Route[] = [
  { name: 'get_content', at: 'GET /v1/posts/:id', token: 'bearer', answer: getPost },
  { name: 'get_content', at: 'GET /v1/terms/:id/:user_id?', token: 'bearer', answer: getTerm },
  { name: 'get_content', at: 'GET /v1/lists/:id/:user_id?', token: 'bearer', answer: getTerm },
];

/** The id of the post that an address names, in whatever language. */
export function findPost(client: ClientApp, id: Id): number {
  const base = basePostId(id);
  found(client.posts[base], 'post');
  return base;
}

function getPost({ client, params, lang }: Call): PostResponse {
  const id = findPost(client, params.id);
  const file = client.posts[id].meta?.['file'];
  return {
    post: wirePost(client, id, lang),
    user_post_exist: false,
    ...(typeof file === 'string' && { mime_type: typeOf(file).split(';')[0] }),
  };
}

function getTerm({ client, params, query, lang }: Call): TermResponse {
  const term = found(client.terms[params.id], 'term');
  const children = term.children ?? [];
  const { entries, ...paging } = pageOf(choosePosts(client, term.posts ?? [], query), query.page);
  return {
    term: wireTerm(client, params.id),
    term_meta: wireTermMetas(term),
    term_child: children.map((id) => wireTerm(client, id)),
    term_child_posts: wireSinglePosts(client, children, lang),
    term_posts: entries.map((id) => wirePost(client, id, lang)),
    category_list: categoriesOf(client, term.posts ?? []),
    ...paging,
  };
}

function categoriesOf(client: ClientApp, posts: Id[]): string[] {
  return [...new Set(posts.flatMap((id) => client.posts[id].category ?? []))];
}

/** The posts of a category that hold the searched text, in the order asked for. */
function choosePosts(client: ClientApp, posts: Id[], { category, search, order_by }: Call['query']): Id[] {
  const chosen = posts.filter((id) => {
    const post = client.posts[id];
    const words = inLanguage(post.title, '') + inLanguage(post.summary, '');
    return (
      (!category || post.category === category) &&
      (!search || words.toLowerCase().includes(search.toLowerCase()))
    );
  });
  const compare = orders[order_by];
  return compare ? chosen.sort((one, other) => compare(client.posts[one], client.posts[other])) : chosen;
}

const number = (key: string) => (post: PostRecord) => Number(post.meta?.[key]) || 0;

/** The sort choices of the product lists; "featured" is the client's own order. */
const orders: Record<string, (one: PostRecord, other: PostRecord) => number> = {
  recent: (one, other) => Date.parse(other.published_date ?? '') - Date.parse(one.published_date ?? ''),
  title: (one, other) => inLanguage(one.title, '').localeCompare(inLanguage(other.title, '')),
  popular: (one, other) => number('sold')(other) - number('sold')(one),
  price_asc: (one, other) => number('price')(one) - number('price')(other),
  price_desc: (one, other) => number('price')(other) - number('price')(one),
  discount: (one, other) => discount(other) - discount(one),
};
const discount = (post: PostRecord) =>
  number('old_price')(post) && 1 - number('price')(post) / number('old_price')(post);
