import { computed, Directive } from '@angular/core';
import { getMetaArray } from '@core/meta';
import { PostPage } from '@core/post-page';

/** An article with several pictures. */
@Directive()
export abstract class ArticleGalleryPage extends PostPage {
  /** The featured picture, then the others. */
  protected readonly image_list = computed(() => [
    this.img(),
    ...getMetaArray(this.post()?.post_meta, 'image_list').map(({ value }) => value),
  ]);
}
