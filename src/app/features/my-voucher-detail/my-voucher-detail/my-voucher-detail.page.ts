/*
 * Shows a single voucher: its name, a list of facts about it, the code with a copy button, and the
 * products it is for. The voucher is fetched by the page's id, and everything on screen is derived
 * from that one answer through computed values. Until there is an answer, the title is empty and
 * the content stays blank.
 */
import { Component, computed, inject } from '@angular/core';
import { IonItem } from '@ionic/angular/ion-item';
import { IonList } from '@ionic/angular/ion-list';
import { IonListHeader } from '@ionic/angular/ion-list-header';
import { ApiService } from '@core/backend/api-service';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { MemberPage } from '@core/pages/member-page';
import { discountOf, minPrice, productsOf, UserVoucher } from '@core/shop/user-voucher';
import { CopyButton } from '@ui/copy-button';
import { PageFrame } from '@ui/page-frame';

/** What a voucher of the user's is worth, and its code to copy. */
@Component({
  selector: 'app-my-voucher-detail',
  imports: [CopyButton, IonItem, IonList, IonListHeader, PageFrame],
  template: `
    <app-page-frame [page]="this">
      <ng-template #content>
        @if (voucher(); as voucher) {
          <h1 class="zq-page-title title-big">{{ title() }}</h1>
          <ion-list class="zq-page-list" lines="none">
            <ion-list-header class="zq-page-listHeader">{{ texts().text_detail_voucher }}</ion-list-header>
            @for (fact of facts(); track $index) {
              <ion-item class="zq-page-item">{{ fact[0] }} : {{ fact[1] }}</ion-item>
            }
            <ion-item class="zq-page-item">
              <span>{{ texts().text_code }} :</span>
              <app-copy-button [code]="voucher.code" />
            </ion-item>
          </ion-list>
          @if (products(); as products) {
            <ion-list class="zq-page-list products" lines="full">
              <ion-list-header class="zq-page-listHeader">{{ texts().text_for_product }}</ion-list-header>
              @for (product of products; track $index) {
                <ion-item class="zq-page-item zq-input-item">{{ product }}</ion-item>
              }
            </ion-list>
          }
        }
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    h1 {
      margin: 24px 16px;
      text-align: center;
    }

    ion-item {
      --min-height: 40px;

      overflow-wrap: anywhere;
    }

    /* Beside a long word, its letters would stand one below the other. */
    app-copy-button {
      flex: none;
      max-width: 70%;
    }

    .products {
      margin-top: 15px;
    }
  `,
})
export default class MyVoucherDetailPage extends MemberPage<{ data: UserVoucher }> {
  private readonly options = inject(DataOption);
  private readonly services = inject(ApiService);

  protected override readonly about = ['data'] as const;
  protected readonly texts = uiTexts({
    text_detail_voucher: ['Detail Voucher', 'ui_texts_my_voucher'],
    text_you_get_a_discount: ['You get a discount', 'ui_texts_my_voucher'],
    voucher_status: ['Voucher Status', 'ui_texts_my_voucher'],
    text_code: ['Code', 'ui_texts_my_voucher'],
    text_for_product: ['For Product', 'ui_texts_my_voucher'],
    text_all_products: ['All products', 'ui_texts_my_voucher'],
  });

  protected readonly voucher = computed(() => this.answer()?.data);
  readonly title = computed(() => this.voucher()?.name ?? '');
  /**
   * Label and value pairs in the order in which they are shown. The code isn't among them, since
   * it needs a copy button instead of plain text.
   */
  protected readonly facts = computed(() => {
    const voucher = this.voucher();
    if (!voucher) return [];
    const currency = this.options.currency();
    // The tuple type keeps label and value apart; without it, each pair would be inferred as an
    // array of any length, and the filter below would have no fixed second place to look at.
    const facts: [label: string, value: string | undefined][] = [
      [this.texts().text_you_get_a_discount, discountOf(voucher, currency)],
      ['Minimal Price', minPrice(voucher, currency)],
      ['Expired Date', voucher.expired_date],
      [this.texts().voucher_status, voucher.voucher_status],
    ];
    // A fact without a value loses its whole row, label included: a voucher with no `expired_date`
    // shows no "Expired Date :" with nothing behind it. An empty text counts as no value, too.
    return facts.filter(([, value]) => value);
  });
  protected readonly products = computed(() => {
    const voucher = this.voucher();
    return voucher && productsOf(voucher, this.texts().text_all_products);
  });

  /**
   * The page's id is the voucher's id, as the voucher list puts it into the `/voucher-detail`
   * link. A failed call isn't caught here; the rejection goes to whoever called.
   */
  protected override request(): Promise<{ data: UserVoucher }> {
    return this.services.getWithToken('get_voucher_detail', { voucher_id: this.id });
  }
}
