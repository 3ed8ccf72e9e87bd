import { computed, Directive } from '@angular/core';
import { PostPage } from '@core/pages/post-page';
import { Bar, textBars } from '@ui/skeleton';
import { bylineOf } from './byline';

/** A book, whose layouts differ in how they show its cover. */
@Directive()
export abstract class BookPage extends PostPage {
  protected override readonly hasOwnReaders = true;
  protected readonly byline = computed(() => bylineOf(this.post()));
  protected readonly bars: Bar[] = [['100%', '23vh'], 'gap', ...textBars];
}
