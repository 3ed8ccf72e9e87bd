/*
 * Lists the wishes of a term, each with its picture, subtitle, units and price. The base class
 * supplies the posts and their links; this page turns the metas of each post into a wish as its
 * row is drawn.
 */
import { Component, inject } from '@angular/core';
import { DataOption } from '@core/client/data-option';
import { ContentPost } from '@core/data/records';
import { TermListPage } from '@core/pages/term-list-page';
import { EntryTemplate, ListPage } from '@ui/list-page';
import { PictureRow } from '@ui/picture-row';
import { Bar } from '@ui/skeleton';
import { readWish } from '../wish';
import { WishState } from '../wish-state';

/** What the client wishes to be given. */
@Component({
  selector: 'app-wishlist-1',
  imports: [EntryTemplate, ListPage, PictureRow, WishState],
  template: `
    <app-list-page [page]="this" [bars]="bars" skeletonClass="beside">
      <ng-template [appEntry]="details()" let-post>
        <app-picture-row [picture]="post.featured_image_path" [link]="linkTo(post)" [title]="post.title">
          @let wish = wishOf(post);
          <span class="zq-page-subtitle content">{{ wish.subtitle }}</span>
          <app-wish-state [wish]="wish" />
        </app-picture-row>
      </ng-template>
    </app-list-page>
  `,
})
export default class Wishlist1Page extends TermListPage {
  private readonly options = inject(DataOption);

  protected override readonly hasTemplate = false;
  protected readonly bars: Bar[] = [
    ['30vw', '15vmax'],
    ['85%', '18px'],
    ['60%', '14px'],
    ['50%', '20px'],
  ];

  protected wishOf(post: ContentPost) {
    return readWish(post.post_meta, this.options.getOption('price_currency'));
  }
}
