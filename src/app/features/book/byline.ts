import { getPostMeta } from '@core/meta';
import { ContentPost } from '@core/records';

/** Who wrote a book and who published it. */
export function bylineOf(book: ContentPost | undefined): string {
  return ['writer', 'publisher'].map((key) => getPostMeta(book?.post_meta, key) ?? '').join(' | ');
}
