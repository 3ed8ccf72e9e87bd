import { Component, computed, inject } from '@angular/core';
import { IonList } from '@ionic/angular/ion-list';
import { ApiService } from '@core/backend/api-service';
import { moneyIfAny } from '@core/campaigns/campaign';
import { GiftList, GiftsAnswer, OwnGift, readGifts } from '@core/campaigns/gifts';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { GiftListPage } from '@core/pages/gift-list-page';
import { EmptyState } from '@ui/empty-state';
import { RecordRow } from '@ui/orders/record-row';
import { PageFrame } from '@ui/page-frame';

/** What the user has given. */
@Component({
  selector: 'app-donation-history',
  imports: [EmptyState, IonList, PageFrame, RecordRow],
  template: `
    <app-page-frame [page]="this">
      <ng-template #content>
        <ion-list class="zq-page-list">
          @for (gift of details(); track $index) {
            <app-record-row
              [link]="['/donation-history-detail', gift.transaction_id]"
              [picture]="gift.post?.featured_image_path ?? ''"
              [date]="gift.created_at ?? ''"
              [status]="gift.transaction?.trans_status ?? ''"
              [code]="gift.post ? (gift.post.title ?? '-') : ''"
            >
              <span class="zq-page-price">{{ amountOf(gift) }}</span>
            </app-record-row>
          } @empty {
            <app-empty-state picture="assets/zamrin/empty_transaction.svg" />
          }
        </ion-list>
      </ng-template>
    </app-page-frame>
  `,
})
export default class DonationHistoryPage extends GiftListPage<OwnGift> {
  private readonly options = inject(DataOption);
  private readonly services = inject(ApiService);
  private readonly texts = uiTexts({ ui_text_donation_history: ['Donation History', 'ui_texts_donation'] });

  protected override readonly asksOnEntry = true;
  readonly title = computed(() => this.texts().ui_text_donation_history);
  readonly isWorking = this.isWaiting;

  /** Whoever has read on and comes back begins again at the top. */
  override ionViewWillEnter(): void {
    if (this.hasReadOn) void this.beginAgain();
    else super.ionViewWillEnter();
  }

  protected async ask(page: number): Promise<GiftList<OwnGift>> {
    const user = await this.userData.getUser();
    if (!user) return readGifts(undefined);
    const query = { user_id: user.id, page };
    const answer = await this.services.getWithToken<GiftsAnswer<OwnGift>>('get_donation_history', query);
    if (answer.success !== true) throw new Error('The history was refused');
    return readGifts(answer);
  }

  /** An empty answer takes nothing away from the user whose gifts are shown. */
  protected override take(list: GiftList<OwnGift>): void {
    if (list.gifts.length || !this.details().length) super.take(list);
  }

  protected amountOf({ transaction }: OwnGift): string {
    return moneyIfAny(this.options.currency(), transaction?.total_price);
  }
}
