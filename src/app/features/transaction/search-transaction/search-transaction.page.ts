import { Component, computed, inject, signal } from '@angular/core';
import type { ViewWillEnter } from '@ionic/angular';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { ApiService } from '@core/backend/api-service';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { emailPattern } from '@core/forms/described-form';
import { TransactionMaster } from '@core/orders/order';
import { Alerts } from '@core/overlays/alerts';
import { money } from '@core/shop/prices';
import { ShopAlerts } from '@core/shop/shop-alerts';
import { TextField } from '@ui/forms/text-field';
import { RecordRow } from '@ui/orders/record-row';
import { PageHeader } from '@ui/page-header';

interface SearchAnswer {
  /** "trans_found", or another word */
  code?: string;
  transaction?: TransactionMaster;
}

/** Finds the order of a buyer without an account, by its code and the buyer's e-mail address. */
@Component({
  selector: 'app-search-transaction',
  imports: [IonButton, IonContent, PageHeader, RecordRow, TextField],
  templateUrl: './search-transaction.page.html',
  styles: `
    form {
      padding: 16px;
    }

    ion-button {
      margin-top: 16px;
    }

    p {
      margin: 8px 16px 16px;
      text-align: center;
      font-size: 0.9375rem;
      font-style: italic;
    }
  `,
  host: { class: 'ion-page' },
})
export default class SearchTransactionPage implements ViewWillEnter {
  private readonly alerts = inject(Alerts);
  private readonly options = inject(DataOption);
  private readonly services = inject(ApiService);
  private readonly shopAlerts = inject(ShopAlerts);
  protected readonly texts = uiTexts({
    title_search_transaction: ['Search Transaction', 'ui_texts_guest_checkout'],
    btn_search_transaction: ['Search Transaction', 'ui_texts_guest_checkout'],
    text_trans_found: ['Transaction found', 'ui_texts_guest_checkout'],
    text_trans_not_found: ['Transaction not found', 'ui_texts_guest_checkout'],
    text_email_field_name: ['Email', 'ui_texts_guest_checkout'],
    text_order_id_field_name: ['Order Id', 'ui_texts_guest_checkout'],
    alert_loading: ['Loading... Please Wait', 'ui_texts_general'],
  });

  protected readonly order_id = signal('');
  protected readonly email = signal('');
  protected readonly isComplete = computed(() => this.order_id() !== '' && emailPattern.test(this.email()));

  /** What the search has come to; nothing before the first one, and after one that got no answer. */
  private readonly answer = signal<SearchAnswer | undefined>(undefined);
  protected readonly found = computed(() => {
    const { code, transaction } = this.answer() ?? {};
    return code === 'trans_found' ? transaction : undefined;
  });
  protected readonly resultString = computed(() => {
    const { text_trans_found, text_trans_not_found } = this.texts();
    return this.answer() && (this.found() ? text_trans_found : text_trans_not_found);
  });
  protected readonly price = computed(() =>
    money(this.options.currency(), this.found()?.total_price ?? undefined),
  );

  /** Whoever comes next on this phone finds nothing of the last search. */
  ionViewWillEnter(): void {
    this.order_id.set('');
    this.email.set('');
    this.answer.set(undefined);
  }

  protected async searchTransaction(event: Event): Promise<void> {
    event.preventDefault();
    if (!this.isComplete() || this.alerts.isOpen) return;
    this.answer.set(undefined);
    const query = { order_id: this.order_id(), email: this.email() };
    const answer = await this.alerts
      .busy(this.texts().alert_loading, () =>
        this.services.postWithTokenInBody<SearchAnswer | null>('search_transaction', query),
      )
      .catch(() => undefined);
    if (!answer) return this.shopAlerts.tellFailure();
    this.answer.set(answer);
    await this.alerts.show({
      header: this.texts().title_search_transaction,
      message: this.resultString(),
    });
  }
}
