/*
 * Lists commissions page by page, on top of a base class for paged lists. Its part is to fetch one
 * page from the service and add the two fields that tell whether and where the list goes on. When
 * the service refuses the user, a dialog is shown, and once it is confirmed the sign-in is
 * forgotten and the login page opens. The error still goes back to the caller, whatever becomes of
 * the dialog.
 */
import { Component, computed, inject } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import { IonItem } from '@ionic/angular/ion-item';
import { IonList } from '@ionic/angular/ion-list';
import { AnceryData, isRefusal } from '@core/account/ancery-data';
import { SignIn } from '@core/account/sign-in';
import { ContentParams } from '@core/backend/func-page-loader';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { formatNumber } from '@core/data/format-number';
import { toNumber } from '@core/data/json';
import { Alerts } from '@core/overlays/alerts';
import { PagedAnswer, PagedListPage } from '@core/pages/paged-list-page';
import { EmptyState } from '@ui/empty-state';
import { PageFrame } from '@ui/page-frame';
import { Bar, Skeleton } from '@ui/skeleton';

interface Commission {
  period: string;
  /** What was sold in the period, and the user's share of it. */
  total_revenue: number;
  total_amount: number;
  status: string;
}

/**
 * The service counts pages in its own way; request() adds has_next and next_page to it for the
 * base class.
 */
interface CommissionAnswer extends PagedAnswer {
  data: Commission[];
  current_page: number | string;
  /** Null on the last page. */
  next_page_url: string | null;
}

/**
 * Placeholder for one commission: a short bar for the heading and three lines of text, with gaps
 * between entries.
 */
const entryBars: Bar[] = [['25%', '24px'], 'gap', ['100%', '18px'], ['100%', '18px'], ['75%', '18px'], 'gap'];

/** The user's commissions, period by period, as the commission service keeps them. */
@Component({
  selector: 'app-ancery-list',
  imports: [EmptyState, IonBadge, IonItem, IonList, PageFrame, Skeleton],
  templateUrl: './ancery-list.page.html',
  styles: `
    p {
      margin: 2px 0;
    }
    ion-item > div {
      padding: 12px 0;
    }
  `,
})
export default class AnceryListPage extends PagedListPage<CommissionAnswer, Commission> {
  private readonly alerts = inject(Alerts);
  private readonly anceryData = inject(AnceryData);
  private readonly signIn = inject(SignIn);
  /**
   * The dialog now open, or undefined. It is cleared when the dialog's whole sequence ends, so a
   * later refusal can raise a new one.
   */
  private expiry?: Promise<void>;

  protected override readonly keepsCopy = false;
  protected override readonly about = ['data'] as const;
  /**
   * Two entries' worth of placeholders, twelve items with the gaps.
   */
  protected readonly bars = [...entryBars, ...entryBars];
  protected readonly currency = inject(DataOption).getOption('price_currency') ?? '';
  protected readonly formatNumber = formatNumber;

  protected readonly texts = uiTexts({
    title: ['Commission List', 'ui_texts_ancerys', 'ui_text_commission_list'],
    txtPeriod: ['Period: ', 'ui_texts_ancerys', 'ui_text_period'],
    txtSales: ['Total Sales: ', 'ui_texts_ancerys', 'ui_text_total_sales'],
    txtCommission: ['Total Commission: ', 'ui_texts_ancerys', 'ui_text_total_commission'],
  });
  /**
   * Computed from the texts, so the title changes along with them.
   */
  readonly title = computed(() => this.texts().title);

  protected override needsUser(): boolean {
    return true;
  }

  protected override async request({ page = 1 }: ContentParams): Promise<CommissionAnswer> {
    // Taken before the request and looked at after it, so that a refusal which comes in when the
    // user is no longer on the page raises no dialog.
    const asker = this.newAsker();
    try {
      const query = { type: 'periodic', per_page: 10, page };
      const answer = await this.anceryData.get<CommissionAnswer>('/api/user/ancery', query);
      const { current_page, next_page_url } = answer;
      // Null as the next address ends the list. The next page is counted from the page the service
      // names: 2 leads to 3. Where toNumber gets no number out of it, the page that was asked for
      // is used instead.
      return { ...answer, has_next: next_page_url !== null, next_page: (toNumber(current_page) ?? page) + 1 };
    } catch (error) {
      if (isRefusal(error) && asker.isOnPage) {
        // A refresh may ask twice; the user hears of it once.
        this.expiry ??= this.showExpiry().finally(() => (this.expiry = undefined));
      }
      // Thrown again so that the caller learns of the failure. The dialog isn't awaited, so the
      // error doesn't wait for the user's tap.
      throw error;
    }
  }

  /** The service knows users by their password alone, so they have to sign in anew. */
  private async showExpiry(): Promise<void> {
    const isRead = await this.alerts.show({
      header: 'Session Timeout',
      message: 'Your session is expired, please login again.',
      buttons: [{ text: 'OK' }],
      canDismiss: true,
    });
    // Closed without a truthy answer, the dialog changes nothing: the user stays on the page and
    // the sign-in is kept.
    if (!isRead) return;
    // Awaited first, so the login page opens only after the old sign-in is gone.
    await this.signIn.forget();
    await this.pageNavProvider.openPage({ url: 'login-1' });
  }
}
