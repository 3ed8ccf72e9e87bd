/*
 * Lists the user's orders page by page, either the shop's or, where the option shows the segments,
 * those of the PPOB category. The chosen category is the state on which the rest hangs: it selects
 * the service to ask, the key of the stored copy and the page a row links to. Changing it
 * therefore starts the list anew.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { IonList } from '@ionic/angular/ion-list';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { ApiService } from '@core/backend/api-service';
import { ContentParams } from '@core/backend/func-page-loader';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { Id } from '@core/data/records';
import { MemberListPage } from '@core/pages/member-list-page';
import { PagedAnswer } from '@core/pages/paged-list-page';
import { money } from '@core/shop/prices';
import { EmptyState } from '@ui/empty-state';
import { RecordRow } from '@ui/orders/record-row';
import { PageFrame } from '@ui/page-frame';
import { PageHeader } from '@ui/page-header';
import { Segments } from '@ui/segments';

/** An order of the shop's, or of a digital product. */
interface Transaction {
  id: Id;
  order_id: string;
  date_created: string;
  /**
   * A row shows this status first, falls back to `status`, and then to an empty string. The two
   * amounts are treated in the same way, with total_price before amount.
   */
  trans_status?: string;
  total_price?: number | string;
  status?: string;
  amount?: number | string;
}

interface TransactionListAnswer extends PagedAnswer {
  transactions?: Transaction[];
}

/** What the user has ordered, the newest first. */
@Component({
  selector: 'app-transaction-list',
  imports: [EmptyState, IonList, IonToolbar, PageFrame, PageHeader, RecordRow, Segments],
  template: `
    <app-page-frame [page]="this">
      <app-page-header [title]="title()" [showSkeleton]="showSkeleton()" [hasCart]="false">
        @if (options.isOn('rajabiller_enabled')) {
          <ion-toolbar class="zq-headerBg">
            <app-segments
              [choices]="segments"
              [selected]="by_category()"
              (selectedChange)="populateDataByCategory($event)"
            />
          </ion-toolbar>
        }
      </app-page-header>
      <!-- While it loads, the bar is all there is. -->
      <ng-template #skeleton />
      <ng-template #content>
        <ion-list class="zq-page-list">
          @for (entry of details(); track entry.id) {
            <app-record-row
              [link]="[detailPage(), entry.id]"
              [date]="entry.date_created"
              [status]="entry.trans_status ?? entry.status ?? ''"
              [code]="entry.order_id"
            >
              <span class="zq-page-price">{{ price(entry) }}</span>
            </app-record-row>
          } @empty {
            <app-empty-state picture="assets/zamrin/empty_transaction.svg" text="Your transaction is empty" />
          }
        </ion-list>
      </ng-template>
    </app-page-frame>
  `,
})
export default class TransactionListPage extends MemberListPage<TransactionListAnswer, Transaction> {
  private readonly services = inject(ApiService);
  protected readonly options = inject(DataOption);
  private readonly texts = uiTexts({ title: ['Transaction History', 'menu', 'transaction_history'] });

  protected override readonly about = ['transactions'] as const;
  readonly title = computed(() => this.texts().title);

  /**
   * Pairs of value and label. The value 'shop' is compared literally when the service and the
   * detail page are picked; any other value leads to the PPOB side.
   */
  protected readonly segments: [string, string][] = [
    ['shop', 'Shop'],
    ['ppob', 'PPOB'],
  ];
  /**
   * Without the segments nothing changes this, so the page then stays with the shop's orders.
   */
  protected readonly by_category = signal('shop');
  protected readonly detailPage = computed(() =>
    this.by_category() === 'shop' ? '/transaction-detail' : '/transaction-detail-ppob',
  );

  protected populateDataByCategory(category: string): void {
    // Choosing the current segment again must not throw away the loaded list.
    if (category === this.by_category()) return;
    // Has to be set before the list begins anew, since the copy key and the request both read it;
    // the other way round could bring back the old category.
    this.by_category.set(category);
    this.beginAnew();
  }

  /**
   * Gives each category a key of its own, 'transaction-list_shop' or 'transaction-list_ppob', so
   * that the orders of one are not kept under the other.
   */
  protected override copyKey(): string {
    return `transaction-list_${this.by_category()}`;
  }

  protected override async request({ page }: ContentParams): Promise<TransactionListAnswer> {
    const user_id = this.askedFor();
    const answer = await (this.by_category() === 'shop'
      ? this.funcPageLoader.load<TransactionListAnswer>(user_id, 'transaction-list', { page })
      : this.services.getWithToken<TransactionListAnswer>('get_ppob_transaction_list', { user_id, page }));
    // Turns whatever the service sent into a real boolean: a missing, null or 0 has_next means
    // there is no further page.
    return { ...answer, has_next: Boolean(answer.has_next) };
  }

  /**
   * The ?? falls through only on null or undefined, so an order with total_price 0 is shown as 0
   * and not with its amount.
   */
  protected price({ total_price, amount }: Transaction): string {
    return money(this.options.currency(), total_price ?? amount);
  }
}
