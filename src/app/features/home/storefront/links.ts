import { ActionRequest } from '@core/actions/actions';
import { getPostMeta } from '@core/data/meta';
import { ContentPost, ContentTerm, Id, TermResponse } from '@core/data/records';

/** A router link. What leads nowhere has none. */
export type Link = unknown[] | undefined;

/** The id of an entry that only says something. */
export const isLabel = ({ id }: ContentTerm) => Number(id) === -5;

const linkTo = (page: string | undefined, id: Id): Link => (page ? ['/', page, id] : undefined);

export function postLink(post: ContentPost | undefined): Link {
  return post && linkTo(post.post_template?.name, post.id);
}

/** The page with all that a section holds. */
export function termLink({ term_template, id }: ContentTerm): Link {
  return linkTo(term_template?.name, id);
}

/** Where a category of a section leads. Those of digital goods name the page in another place. */
export function categoryLink(
  category: ContentTerm,
  section: ContentTerm,
  posts: TermResponse['term_child_posts'],
): Link {
  if (isLabel(category)) return undefined;
  if (Number(category.content_type_id) === 3) return postLink(posts?.[category.id]);
  if (section.term_template?.name !== 'digital-product-list') return termLink(category);
  return linkTo(category.post_template?.name || category.post_template_name, category.id);
}

/** What a picture of a gallery asks for: a page of the application, or an address elsewhere. */
export function pictureAction({ post_meta }: ContentPost): ActionRequest | undefined {
  const value = getPostMeta(post_meta, 'actionlink_value') ?? '';
  if (getPostMeta(post_meta, 'actionlink_type') !== 'home_internal_link') {
    const isEmpty = ['', 'http://', 'https://'].includes(value);
    return isEmpty ? undefined : { action: 'open_url', data: { url: value } };
  }
  const [url, id] = value.split('/').filter(Boolean);
  return url ? { action: 'push_page', data: { url, id } } : undefined;
}
