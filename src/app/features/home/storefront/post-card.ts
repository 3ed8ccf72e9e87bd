import { Component, computed, input } from '@angular/core';
import { getPostMeta } from '@core/data/meta';
import { ContentPost } from '@core/data/records';
import { PictureCard } from '@ui/picture-card';
import { postLink } from './links';

/** A post of any other kind. Some say what they need, and what one gets for it. */
@Component({
  selector: 'app-post-card',
  imports: [PictureCard],
  template: `
    <app-picture-card [link]="link()" [picture]="post().featured_image_path" [title]="post().title">
      <p class="subtitle">
        <span>{{ need() && 'Need : ' + need() }}</span>
        <span>{{ get() && 'Get : ' + get() }}</span>
      </p>
    </app-picture-card>
  `,
  styles: `
    p {
      display: grid;
      grid-template-columns: 1fr 1fr;
      gap: 8px;
      margin: 0;
    }
  `,
})
export class PostCard {
  readonly post = input.required<ContentPost>();

  protected readonly link = computed(() => postLink(this.post()));
  protected readonly need = computed(() => getPostMeta(this.post().post_meta, 'need'));
  protected readonly get = computed(() => getPostMeta(this.post().post_meta, 'get'));
}
