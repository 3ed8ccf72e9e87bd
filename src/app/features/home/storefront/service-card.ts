import { Component, computed, input } from '@angular/core';
import { shortMoney } from '@core/shop/prices';
import { positive } from '@core/shop/product';
import { ServicePost } from '@core/shop/service';
import { PictureCard } from '@ui/picture-card';
import { ServiceState } from '@ui/shop/service-state';
import { postLink } from './links';
import { StorefrontPage } from './storefront-page';

/** Something that somebody does for you: whether they do it now, and for how much. */
@Component({
  selector: 'app-service-card',
  imports: [PictureCard, ServiceState],
  template: `
    <app-picture-card [link]="link()" [picture]="service().featured_image_path" [title]="service().title">
      @if (data(); as data) {
        <p>
          <app-service-state [service]="data" />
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
  readonly service = input.required<ServicePost>();

  protected readonly link = computed(() => postLink(this.service()));
  protected readonly data = computed(() =>
    this.page().isShopping() ? this.service().data_service : undefined,
  );
  protected readonly price = computed(() => shortMoney(this.page().currency(), positive(this.data()?.price)));
}
