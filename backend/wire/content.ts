import type { ContentPost, ContentTerm, Id, LocalizedText, MetaEntry } from '../../src/app/core/data/records';
import type { ClientApp } from '../client/client-app';
import type { PostRecord, TermRecord } from '../client/content';
import { inLanguage, type Localized } from '../client/texts';
import { wireMetas } from './metas';

function titlesByLanguage(title: Localized): LocalizedText | undefined {
  return typeof title === 'string' ? undefined : title;
}

export function wireTermMetas({ title, meta }: TermRecord): MetaEntry[] {
  const titles = titlesByLanguage(title);
  return wireMetas(titles ? { lang_title: titles, ...meta } : meta);
}

export function wireTerm(client: ClientApp, id: Id): ContentTerm {
  const term = client.terms[id];
  return {
    id: Number(id),
    title: inLanguage(term.title, ''),
    feature_type: term.feature_type,
    icon_code: term.icon_code ?? '',
    content_type_id: contentTypeOf(term),
    featured_image_path: term.featured_image_path ?? '',
    term_template: { name: term.feature_type, post_template_group_id: term.post_template_group_id ?? 1 },
    term_meta: wireTermMetas(term),
    post_template_name: term.post_template_name ?? '',
    post_template_id: term.post_template_id ?? 1,
  };
}

/** Posts, terms, or a single post. */
function contentTypeOf({ single_post, children }: TermRecord): 1 | 2 | 3 {
  if (single_post !== undefined) return 3;
  return children ? 2 : 1;
}

/** The posts that stand behind single-post terms, by the id of the term. */
export function wireSinglePosts(client: ClientApp, terms: Id[], lang: string): Record<string, ContentPost> {
  const singles = terms.flatMap((id) => {
    const post = client.terms[id].single_post;
    return post === undefined ? [] : [[id, wirePost(client, post, lang)]];
  });
  return Object.fromEntries(singles);
}

/**
 * A post in the first language is the post itself. In another one, a post that has been translated
 * is a language version: a record with an id of its own that holds the base post in `post`.
 */
export function wirePost(client: ClientApp, id: Id, lang: string): ContentPost {
  const post = client.posts[id];
  const version = versionOf(post, lang);
  const base = wirePostIn(client, id, post, '');
  if (!version) return base;
  const texts = wirePostIn(client, id, post, lang);
  return {
    ...texts,
    id: Number(id) + version * versionStep,
    post_id: Number(id),
    post_language_meta: texts.post_meta,
    post: base,
  };
}

const versionStep = 1_000_000;
/** A post brings its newest comments, the very newest last; the others have a list of their own. */
const commentsWithPost = 5;

/** The base post that an id names, whether it is the post's own or that of a language version. */
export function basePostId(id: Id): number {
  return Number(id) % versionStep;
}

/** 0 for the base post, 1 and up for its translations. */
function versionOf(post: PostRecord, lang: string): number {
  const titles = titlesByLanguage(post.title) ?? {};
  return Math.max(0, Object.keys(titles).indexOf(lang));
}

function wirePostIn(client: ClientApp, id: Id, post: PostRecord, lang: string): ContentPost {
  const hidden = {
    private_film: undefined,
    digital_content: undefined,
    language_meta: undefined,
    stay: undefined,
  };
  const open = { ...post, ...hidden };
  const { title, summary, content, meta, feature_type, comment = [], like = [], vote = [], ...rest } = open;
  const home = Object.entries(client.terms).find(([, term]) => term.posts?.includes(Number(id)));
  return {
    ...sellerOf(client, post),
    ...rest,
    id: Number(id),
    title: inLanguage(title, lang),
    summary: inLanguage(summary, lang),
    content: inLanguage(content, lang),
    feature_type,
    post_template: { name: feature_type },
    ...(post.category && { category: inLanguage(post.category, lang) }),
    post_meta: wireMetas({ ...meta, ...post.language_meta?.[lang], vote_count: vote.length }),
    comment_status: post.comment_status ?? 0,
    comment: comment.slice(0, commentsWithPost).reverse(),
    comment_count: comment.length,
    like,
    like_count: like.length,
    vote,
    ...(home && { term_id: Number(home[0]), term: wireTerm(client, home[0]) }),
  };
}

const vendorShop = 'vendor-product-list-1';

/** What a product tells of its vendor. */
function sellerOf(client: ClientApp, { vendor_id }: PostRecord) {
  const vendor = vendor_id === undefined ? undefined : client.vendors[vendor_id];
  if (!vendor) return {};
  const shops = Object.keys(client.terms).filter((id) => client.terms[id].feature_type === vendorShop);
  const shopOf = (id?: Id) => shops.find((shop) => client.terms[shop].vendor_id === id);
  // One without a shelf of its own sells from the one that all share.
  const list = shopOf(vendor_id) ?? shopOf();
  return {
    visible_vendor_of_product: 'YES',
    vendor_product_list_term_id: list ? Number(list) : '',
    vendor_name: vendor.name,
    vendor_image_path: vendor.image_path,
    vendor_location: vendor.location,
    vendor_phone: vendor.phone && JSON.stringify(vendor.phone),
    vendor_email: vendor.email,
  };
}
