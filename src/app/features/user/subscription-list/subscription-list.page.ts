/*
 * Lists the user's subscriptions as ready-made lines of text and lets the user end them. The
 * inherited ContentPage holds the answer; this class supplies the parameters, the request and the
 * key of the copy, and subscriptionList turns the answer into rows. Ending runs in a fixed order:
 * confirm, choose among several ids if need be, send, report, and then renew the list.
 */
import { Component, computed, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { ApiService } from '@core/backend/api-service';
import { ContentParams } from '@core/backend/func-page-loader';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { formatNumber } from '@core/data/format-number';
import { toList } from '@core/data/json';
import { OneAtATime } from '@core/data/one-at-a-time';
import { Id } from '@core/data/records';
import { Alerts } from '@core/overlays/alerts';
import { Modals } from '@core/overlays/modals';
import { ContentPage } from '@core/pages/content-page';
import { EmptyState } from '@ui/empty-state';
import { FallbackPicture } from '@ui/fallback-picture';
import { PageFrame } from '@ui/page-frame';
import { Bar, Skeleton } from '@ui/skeleton';

interface Subscription {
  title: string;
  featured_image_path?: string;
  type: string;
  /** For so many months or years. */
  qty: number;
  product_qty: number;
  variant?: string | null;
  price?: number | string;
  /** The days on which something comes, and by place the subscription that each is. */
  subscribed_each_date?: string[];
  /**
   * Paired with subscribed_each_date by index: the id at place 0 belongs to the date at place 0.
   * Sorting or filtering one without the other would end the wrong subscription.
   */
  subscription_ids?: Id[];
}

/**
 * Seven bars: a square one, a wider one and five equal ones. The fill call puts the same array in
 * all five places, so changing one in place would change them all.
 */
const rowBars: Bar[] = [['30vmin', '30vmin'], ['85%', '18px'], ...Array<Bar>(5).fill(['60%', '14px'])];

/** What comes to the user again and again, and ending it. */
@Component({
  selector: 'app-subscription-list',
  imports: [EmptyState, FallbackPicture, IonButton, PageFrame, Skeleton],
  templateUrl: './subscription-list.page.html',
  styleUrl: './subscription-list.page.scss',
})
export default class SubscriptionListPage extends ContentPage<{ data: Subscription[] }> {
  private readonly alerts = inject(Alerts);
  private readonly dataOption = inject(DataOption);
  /**
   * One guard for the whole page and not one per row, so ending one subscription and ending
   * another go through the same instance.
   */
  private readonly ending = new OneAtATime();
  private readonly modals = inject(Modals);
  private readonly services = inject(ApiService);

  protected override readonly asksOnEntry = true;
  protected override readonly about = ['data'] as const;
  protected readonly bars = rowBars;
  protected readonly texts = uiTexts({
    ui_text_subscription_list: ['Subscription List', 'ui_texts_subscription'],
    ui_text_qty: ['Qty', 'ui_texts_subscription'],
    ui_text_monthly: ['Monthly', 'ui_texts_subscription'],
    ui_text_yearly: ['Yearly', 'ui_texts_subscription'],
    ui_text_date: ['Date', 'ui_texts_subscription'],
    ui_text_variant: ['Variant', 'ui_texts_subscription'],
    ui_text_unsubscribe: ['Unsubscribe', 'ui_texts_subscription'],
    ui_text_message_unsubscribe: [
      'Are your sure you want to unsubscribe this product ?',
      'ui_texts_subscription',
    ],
    alert_loading: ['Loading... Please Wait', 'ui_texts_general'],
  });
  readonly title = computed(() => this.texts().ui_text_subscription_list);

  /**
   * Keeps the untouched record beside the texts made from it, because unsubscribeProduct needs the
   * ids and dates that the lines no longer carry separately. A missing price is formatted as 0.
   */
  protected readonly subscriptionList = computed(() => {
    const { ui_text_qty, ui_text_monthly, ui_text_yearly, ui_text_date, ui_text_variant } = this.texts();
    const periods = new Map([
      ['monthly', ui_text_monthly],
      ['yearly', ui_text_yearly],
    ]);
    return toList(this.answer()?.data).map((subscription) => {
      const { product_qty, type, qty, subscribed_each_date, variant, price } = subscription;
      // A type other than monthly or yearly finds nothing here and its line is left out. With the
      // default texts, type monthly and qty 3 give "Monthly : 3".
      const period = periods.get(type);
      return {
        subscription,
        lines: [
          `${ui_text_qty} : ${product_qty}`,
          ...(period ? [`${period} : ${qty}`] : []),
          `${ui_text_date} : ${toList(subscribed_each_date).join(', ')}`,
          ...(variant ? [`${ui_text_variant} : ${variant}`] : []),
        ],
        price: `${this.dataOption.currency()} ${formatNumber(price ?? 0)}`,
      };
    });
  });

  protected override needsUser(): boolean {
    return true;
  }

  protected override copyKey(): string {
    return 'subscription-list';
  }

  /**
   * The id is looked up anew for each call, and is undefined if no user is found.
   */
  protected override async params(): Promise<ContentParams> {
    return { user_id: (await this.userData.getUser())?.id };
  }

  protected override async request({ user_id }: ContentParams): Promise<{ data: Subscription[] }> {
    const answer = await this.services.getWithToken<{ data: Subscription[] }>('get_subscription_list', {
      user_id,
    });
    // Rejects instead of passing on an answer whose data is no array, so a malformed answer counts
    // as a failed request and not as an empty list.
    if (!Array.isArray(answer.data)) throw new Error('The answer holds no list');
    return answer;
  }

  protected unsubscribeProduct({ subscription_ids, subscribed_each_date }: Subscription): Promise<void> {
    return this.ending.run(async () => {
      const { ui_text_unsubscribe: header, ui_text_message_unsubscribe: message } = this.texts();
      // Nothing has been sent yet, so declining leaves everything as it was.
      if (!(await this.alerts.ask({ header, message }))) return;
      const ids = subscription_ids ?? [];
      // A single id leaves nothing to choose, so it is used as it is and the modal is skipped.
      const chosen = ids.length === 1 ? ids : await this.chooseDate(ids, subscribed_each_date ?? []);
      // No choice and an empty choice both end here without a request.
      if (chosen?.length) await this.doUnsubscribeProduct(chosen);
    });
  }

  private chooseDate(ids: Id[], dates: string[]): Promise<Id[] | undefined> {
    // The name falls back to the id where a date is missing: ids 7 and 8 with the one date
    // "Monday" give the names "Monday" and "8".
    const detailProps = ids.map((value, index) => ({ value, name: dates[index] ?? String(value) }));
    return this.modals.open<Id[]>('choose-unsubscribe-date', { detailProps });
  }

  private async doUnsubscribeProduct(subscription_ids: Id[]): Promise<void> {
    const { ui_text_unsubscribe: header, alert_loading } = this.texts();
    const answer = await this.alerts
      .busy(alert_loading, () =>
        this.services.postWithTokenInBody<{ result?: unknown }>('unsubscribe_product', { subscription_ids }),
      )
      .catch(() => undefined);
    // Only the exact string counts. A failed request has left the answer undefined, so it is
    // reported as a failure too.
    const hasEnded = answer?.result === 'success';
    await this.alerts.show({
      header,
      message: hasEnded ? 'Successfully unsubscribe product' : 'Failed to unsubscribe product',
    });
    // Done after a failure as well, since a lost answer does not prove that the server changed
    // nothing.
    await this.renew();
  }
}
