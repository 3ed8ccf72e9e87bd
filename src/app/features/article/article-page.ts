import { computed, Directive } from '@angular/core';
import { getMetaArray } from '@core/data/meta';
import { PostPage } from '@core/pages/post-page';
import { articleBars } from '@ui/skeleton';

/** An article, whose layouts differ in how they show its pictures. */
@Directive()
export abstract class ArticlePage extends PostPage {
  protected override readonly hasVote = true;
  protected readonly bars = articleBars;

  /** The featured picture, then the others that some articles have. */
  protected readonly image_list = computed(() => [
    this.img(),
    ...getMetaArray(this.post()?.post_meta, 'image_list').map(({ value }) => value),
  ]);
}
