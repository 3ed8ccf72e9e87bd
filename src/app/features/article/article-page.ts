import { Directive } from '@angular/core';
import { PostPage } from '@core/pages/post-page';
import { articleBars } from '@ui/skeleton';

/** An article, whose layouts differ in how they show its pictures. */
@Directive()
export abstract class ArticlePage extends PostPage {
  protected override readonly hasVote = true;
  protected readonly bars = articleBars;
}
