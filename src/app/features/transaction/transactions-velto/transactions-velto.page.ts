/*
 * Lists what the user has bought in the stores, loading it page by page. For each page it first
 * gets a session from the accounts service and then posts that session with the page number. The
 * base class holds the loaded entries, which the template shows as plain rows without a link.
 */
import { Component, computed, inject } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import { IonList } from '@ionic/angular/ion-list';
import { ApiService } from '@core/backend/api-service';
import { ContentParams } from '@core/backend/func-page-loader';
import { uiTexts } from '@core/client/ui-texts';
import { PagedAnswer, PagedListPage } from '@core/pages/paged-list-page';
import { VeltoAccounts } from '@core/velto/velto-accounts';
import { EmptyState } from '@ui/empty-state';
import { RecordRow } from '@ui/orders/record-row';
import { PageFrame } from '@ui/page-frame';

interface Purchase {
  date: string;
  id_invoice: string;
  name_store: string;
  label_item: string;
  /**
   * Shown just as it arrives with a dollar sign after it; no rounding or currency option is
   * applied.
   */
  total: number | string;
}

interface PurchasesAnswer extends PagedAnswer {
  items?: Purchase[];
}

/** What the user has bought in the pet owners' stores, the newest first. */
@Component({
  selector: 'app-transactions-velto',
  imports: [EmptyState, IonBadge, IonList, PageFrame, RecordRow],
  template: `
    <app-page-frame [page]="this">
      <!-- While it loads, the bar is all there is. -->
      <ng-template #skeleton />
      <ng-template #content>
        <ion-list class="zq-page-list">
          @for (entry of details(); track $index) {
            <app-record-row [date]="entry.date" [code]="entry.name_store">
              <ion-badge badge mode="ios" class="badge-status" color="danger">
                {{ entry.id_invoice }}
              </ion-badge>
              <p class="zq-page-subtitle">{{ entry.label_item }}</p>
              <span class="zq-page-price">{{ entry.total }}$</span>
            </app-record-row>
          } @empty {
            <app-empty-state picture="assets/zamrin/empty_transaction.svg" text="Your transaction is empty" />
          }
        </ion-list>
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    p {
      margin: 0 0 4px;
    }
  `,
})
export default class TransactionsVeltoPage extends PagedListPage<PurchasesAnswer, Purchase> {
  private readonly accounts = inject(VeltoAccounts);
  private readonly services = inject(ApiService);
  private readonly texts = uiTexts({ title: ['Transaction History', 'menu', 'transaction_history'] });

  protected override readonly keepsCopy = false;
  protected override readonly asksOnEntry = true;
  protected override readonly about = ['items'] as const;
  readonly title = computed(() => this.texts().title);

  /**
   * The page falls back to 1 when the parameters name none, so the first request needs no special
   * case.
   */
  protected override async request({ page = 1 }: ContentParams): Promise<PurchasesAnswer> {
    // Awaited anew for each page, so a request uses the session that the accounts give at that
    // moment. If this fails, nothing is posted and the error goes on to the caller of request.
    const session_id = await this.accounts.getSession();
    const answer = await this.services.post<PurchasesAnswer>(
      'transactions_velto',
      { session_id },
      { page_num: page },
    );
    // Copies the answer and replaces only has_next, where a missing value becomes false and so
    // ends the list.
    return { ...answer, has_next: Boolean(answer.has_next) };
  }
}
