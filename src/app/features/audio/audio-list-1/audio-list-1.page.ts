import { Component } from '@angular/core';
import { getPostMeta } from '@core/data/meta';
import { ContentPost } from '@core/data/records';
import { PostLink, TermListPage } from '@core/pages/term-list-page';
import { EntryTemplate, ListPage } from '@ui/list-page';
import { PictureRow } from '@ui/picture-row';
import { Bar } from '@ui/skeleton';

@Component({
  selector: 'app-audio-list-1',
  imports: [EntryTemplate, ListPage, PictureRow],
  template: `
    <app-list-page [page]="this" [bars]="bars" skeletonClass="beside">
      <ng-template [appEntry]="details()" let-post>
        <app-picture-row [picture]="post.featured_image_path" [link]="linkTo(post)">
          <h2 class="zq-title title">{{ post.title }}</h2>
          <p class="zq-title content">{{ getPostMeta(post.post_meta, 'artist') }}</p>
          <p class="zq-subtitle subtitle">{{ getPostMeta(post.post_meta, 'subtitle') }}</p>
        </app-picture-row>
      </ng-template>
    </app-list-page>
  `,
  styles: `
    app-picture-row {
      --picture-width: 25%;
      --picture-height: 23vw;
    }

    h2,
    p {
      margin: 0 0 2px;
    }
  `,
})
export default class AudioList1Page extends TermListPage {
  protected readonly getPostMeta = getPostMeta;
  protected readonly bars: Bar[] = [
    ['25vw', '23vw'],
    ['85%', '20px'],
    ['50%', '15px'],
  ];

  override linkTo(post: ContentPost): PostLink {
    return ['/', post.feature_type, post.id];
  }
}
