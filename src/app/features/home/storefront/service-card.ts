import { Component, computed, input } from '@angular/core';
import { uiTexts } from '@core/client/ui-texts';
import { ContentPost } from '@core/data/records';
import { shortMoney } from '@core/shop/prices';
import { positive } from '@core/shop/product';
import { PictureCard } from '@ui/picture-card';
import { postLink } from './links';
import { StorefrontPage } from './storefront-page';

export interface ServiceData {
  is_open?: unknown;
  price?: number | string | null;
}

/** Something that somebody does for you: whether they do it now, and for how much. */
@Component({
  selector: 'app-service-card',
  imports: [PictureCard],
  template: `
    <app-picture-card [link]="link()" [picture]="service().featured_image_path" [title]="service().title">
      @if (data(); as data) {
        <p>
          @if (data.is_open) {
            <span class="zq-card-success">{{ texts().ui_text_open }}</span>
          } @else {
            <span class="zq-card-danger">{{ texts().ui_text_closed }}</span>
          }
          <strong class="zq-price">{{ price() }}</strong>
        </p>
      }
    </app-picture-card>
  `,
  styles: `
    p {
      margin: 0;
    }

    strong {
      display: block;
      min-height: 1.5em;
    }
  `,
})
export class ServiceCard {
  readonly page = input.required<StorefrontPage>();
  readonly service = input.required<ContentPost & { data_service?: ServiceData }>();

  protected readonly texts = uiTexts({
    ui_text_open: ['Open', 'ui_texts_service'],
    ui_text_closed: ['Closed', 'ui_texts_service'],
  });
  protected readonly link = computed(() => postLink(this.service()));
  protected readonly data = computed(() =>
    this.page().isShopping() ? this.service().data_service : undefined,
  );
  protected readonly price = computed(() => shortMoney(this.page().currency(), positive(this.data()?.price)));
}
