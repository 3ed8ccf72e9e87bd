import { Component, inject } from '@angular/core';
import { DataOption } from '@core/client/data-option';
import { FilteredListPage } from '@core/pages/filtered-list-page';
import { money } from '@core/shop/prices';
import { positive } from '@core/shop/product';
import { ServiceData, ServicePost } from '@core/shop/service';
import { EntryTemplate, ListPage } from '@ui/list-page';
import { PictureRow } from '@ui/picture-row';
import { ServiceState } from '@ui/shop/service-state';
import { Bar } from '@ui/skeleton';

/** What can be had from the client for an hour or two. */
@Component({
  selector: 'app-service-list-1',
  imports: [EntryTemplate, ListPage, PictureRow, ServiceState],
  template: `
    <app-list-page [page]="this" [bars]="bars" skeletonClass="beside">
      <ng-template [appEntry]="details()" let-service>
        <app-picture-row
          [picture]="service.featured_image_path"
          [link]="linkTo(service)"
          [title]="service.title"
        >
          @if (dataOf(service); as data) {
            <p class="zq-page-subtitle">{{ data.location }}</p>
            <p><app-service-state [service]="data" /></p>
            <p class="zq-page-price">{{ priceOf(data) }}</p>
          }
        </app-picture-row>
      </ng-template>
    </app-list-page>
  `,
  styles: `
    p {
      margin: 0;
      font-size: 0.875rem;
    }
  `,
})
export default class ServiceList1Page extends FilteredListPage {
  protected override readonly pageType = 'term';
  protected override readonly keepsCopy = false;
  protected override readonly asksOnEntry = true;
  private readonly options = inject(DataOption);

  protected readonly bars: Bar[] = [
    ['30vw', '15vmax'],
    ['85%', '18px'],
    ['60%', '14px'],
    ['30%', '14px'],
  ];

  protected dataOf(service: ServicePost): ServiceData | undefined {
    return service.data_service;
  }

  protected priceOf({ price }: ServiceData): string {
    const amount = positive(price);
    return amount ? money(this.options.currency(), amount) : '';
  }
}
