import { getPostMeta } from '@core/data/meta';
import { ContentPost } from '@core/data/records';

/** Who wrote a book and who published it. */
export function bylineOf(book: ContentPost | undefined): string {
  return ['writer', 'publisher'].map((key) => getPostMeta(book?.post_meta, key) ?? '').join(' | ');
}
