/*
 * Lists the vouchers of the signed-in user and leads from each one to its detail page. A row
 * always has the name, while the other parts depend on the voucher: the expiry date and the
 * minimal price appear only if there is a value, and the code only while the status is `ACTIVE`. A
 * skeleton can stand in for the rows, and an empty list shows the empty state.
 */
import { Component, computed, inject } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonItem } from '@ionic/angular/ion-item';
import { IonList } from '@ionic/angular/ion-list';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import { ApiService } from '@core/backend/api-service';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { MemberListPage } from '@core/pages/member-list-page';
import { PagedAnswer } from '@core/pages/paged-list-page';
import { minPrice, UserVoucher } from '@core/shop/user-voucher';
import { EmptyState } from '@ui/empty-state';
import { StatusBadge } from '@ui/orders/status-badge';
import { PageFrame } from '@ui/page-frame';
import { Bar, Skeleton } from '@ui/skeleton';

/**
 * `data` is optional, so code that reads the answer directly has to reckon with a missing list.
 */
interface VouchersAnswer extends PagedAnswer {
  data?: UserVoucher[];
}

/** The user's vouchers, those that are used or too old among them. */
@Component({
  selector: 'app-my-voucher',
  imports: [EmptyState, IonItem, IonList, IonRouterLink, PageFrame, RouterLink, Skeleton, StatusBadge],
  template: `
    <app-page-frame [page]="this">
      <ng-template #skeleton><app-skeleton [bars]="bars" /></ng-template>
      <ng-template #content>
        <ion-list class="zq-page-list" lines="full">
          @for (voucher of details(); track voucher.id) {
            <ion-item
              class="zq-page-item"
              button
              [detail]="false"
              [routerLink]="['/voucher-detail', voucher.id]"
            >
              <div>
                <h2 class="zq-page-title">{{ voucher.name }}</h2>
                @if (voucher.expired_date) {
                  <p class="zq-page-subtitle subtitle">
                    {{ texts().expired_date }} {{ voucher.expired_date }}
                  </p>
                }
                @if (voucher.voucher_status === 'ACTIVE') {
                  <p class="code">{{ voucher.code }}</p>
                }
                @if (minPrice(voucher, currency()); as price) {
                  <p>Minimal Price : {{ price }}</p>
                }
                <app-status-badge [status]="voucher.voucher_status ?? ''" />
              </div>
            </ion-item>
          } @empty {
            <app-empty-state />
          }
        </ion-list>
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    div {
      padding: 14px 0;
      font-size: 0.875rem;
      overflow-wrap: anywhere;
    }

    h2 {
      margin: 0;
      font-size: 1.25rem;
    }

    p {
      margin: 2px 0;
    }

    app-status-badge:not(:empty) {
      display: block;
      margin-top: 10px;
    }

    .code {
      margin-top: 8px;
      font-weight: 700;
      letter-spacing: 0.04em;
    }
  `,
})
export default class MyVoucherPage extends MemberListPage<VouchersAnswer, UserVoucher> {
  /**
   * This has to stay above `currency`: fields are initialized from top to bottom, and that one
   * reads `options` at once.
   */
  private readonly options = inject(DataOption);
  private readonly services = inject(ApiService);

  /**
   * Names the key of `VouchersAnswer` that holds the list, so the two have to be renamed together.
   * `as const` keeps the literal in the type, which would otherwise widen to `string[]`.
   */
  protected override readonly about = ['data'] as const;
  protected readonly bars: Bar[] = [['90%', '24px'], ['50%', '24px'], 'gap', ['75%', '24px']];
  /**
   * A template reaches only members of its class, not imports, so the function is made one. It is
   * called for each row, and an empty result leaves out the price line.
   */
  protected readonly minPrice = minPrice;
  /**
   * Handed on without being called, so that the template gets the currency of the moment and not
   * the one at creation. It is called there as a member of the page, so it must not rely on `this`
   * being the `DataOption`.
   */
  protected readonly currency = this.options.currency;
  protected readonly texts = uiTexts({
    title: ['Voucher List', 'menu', 'menu_my_vouchers'],
    expired_date: ['Expired Date', 'ui_texts_my_voucher'],
  });
  readonly title = computed(() => this.texts().title);

  /**
   * Both the token and a `user_id` go along; the id comes from `askedFor()`, which the page
   * inherits, and not from the address here.
   */
  protected override request(): Promise<VouchersAnswer> {
    return this.services.getWithToken('get_my_vouchers', { user_id: this.askedFor() });
  }
}
