import { Component, inject, input, signal } from '@angular/core';
import { IonProgressBar } from '@ionic/angular/ion-progress-bar';
import { ApiService } from '@core/backend/api-service';
import { DonorGift, GiftList, GiftsAnswer, readGifts, withTransaction } from '@core/campaigns/gifts';
import { Id } from '@core/data/records';
import { GiftListPage } from '@core/pages/gift-list-page';
import { DonorCard } from '@ui/campaigns/donor-card';
import { EmptyState } from '@ui/empty-state';
import { PageFrame } from '@ui/page-frame';
import { WindowHeader } from '@ui/window-header';

/** Everybody who has given to a campaign. */
@Component({
  selector: 'app-donation-list',
  imports: [DonorCard, EmptyState, IonProgressBar, PageFrame, WindowHeader],
  template: `
    <app-page-frame [page]="this">
      <app-window-header ngProjectAs="ion-header">
        @if (isWaiting()) {
          <ion-progress-bar type="indeterminate" color="secondary" aria-label="Loading" />
        }
      </app-window-header>
      <ng-template #content>
        @for (gift of details(); track $index) {
          <app-donor-card [gift]="gift" />
        } @empty {
          <app-empty-state />
        }
      </ng-template>
    </app-page-frame>
  `,
})
export default class DonationListPage extends GiftListPage<DonorGift> {
  // eslint-disable-next-line @angular-eslint/no-input-rename -- a page has the `id` of its own address
  readonly post_id = input<Id>('', { alias: 'id' });

  private readonly services = inject(ApiService);

  readonly title = signal('').asReadonly();

  protected async ask(page: number): Promise<GiftList<DonorGift>> {
    const id = this.post_id();
    if (!id) return readGifts(undefined);
    return withTransaction(
      readGifts(
        await this.services.getWithToken<GiftsAnswer<DonorGift>>('get_user_donation_list', { id, page }),
      ),
    );
  }
}
