/*
 * Shows the thread of a complaint and lets the user add to it. The thread comes from told by way
 * of complaintDiscussion, while the text being typed lives in message. Sending first looks for a
 * user, then posts, and only after a success empties the field and puts the new message at the end
 * of the thread. The thread shown is thus brought up to date without asking for the whole of it
 * again, unless a request for it is still under way.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonInput } from '@ionic/angular/ion-input';
import { uiTexts } from '@core/client/ui-texts';
import { toList } from '@core/data/json';
import { OneAtATime } from '@core/data/one-at-a-time';
import { CompanyUser } from '@core/data/records';
import { Alerts } from '@core/overlays/alerts';
import { ShopAlerts } from '@core/shop/shop-alerts';
import { AppIcon } from '@ui/app-icon';
import { EmptyState } from '@ui/empty-state';
import { FieldFrame } from '@ui/forms/field-frame';
import { StatusBadge } from '@ui/orders/status-badge';
import { PageFrame } from '@ui/page-frame';
import { ComplaintPage } from '../complaint-page';
import { ThreadEnd } from './thread-end';

interface DiscussionMessage {
  /** Who speaks: "Customer", "Seller" or "Merchant" */
  tag: string;
  message?: string;
  date_created?: string;
  vendor?: { name?: string } | null;
  company_user?: { username?: string } | null;
}

interface DiscussionAnswer {
  result?: string;
  complainDiscussion?: DiscussionMessage[];
}

/**
 * The answer brings back only the text and its date; sendAs adds who spoke.
 */
interface SentAnswer {
  result?: string;
  submittedDiscussion?: Pick<DiscussionMessage, 'message' | 'date_created'>;
}

/** What buyer and seller say to each other about a complaint. */
@Component({
  selector: 'app-complaint-discussion',
  imports: [
    AppIcon,
    EmptyState,
    FieldFrame,
    IonButton,
    IonFooter,
    IonInput,
    PageFrame,
    StatusBadge,
    ThreadEnd,
  ],
  templateUrl: './complaint-discussion.page.html',
  styleUrl: './complaint-discussion.page.scss',
})
export default class ComplaintDiscussionPage extends ComplaintPage<DiscussionAnswer> {
  private readonly alerts = inject(Alerts);
  private readonly shopAlerts = inject(ShopAlerts);

  protected readonly ask = () =>
    this.services.getWithToken<DiscussionAnswer>('get_discussion_list', { id: this.id });

  protected readonly texts = uiTexts({
    title_complaint_discussion: ['Complaint Discussion', 'ui_texts_transactions'],
    ui_label_customer: ['Customer', 'ui_texts_transactions'],
    ui_label_seller: ['Seller', 'ui_texts_transactions'],
    ui_label_merchant: ['Merchant', 'ui_texts_transactions'],
    text_type_here: ['Type here...', 'ui_texts_general'],
    text_send: ['Send', 'ui_texts_general'],
    alert_loading: ['Loading...', 'ui_texts_general'],
  });
  readonly title = computed(() => this.texts().title_complaint_discussion);
  /**
   * The base class has a constant false here; this page shows its skeleton for as long as it
   * waits.
   */
  override readonly showSkeleton = this.isWaiting;

  /**
   * The keys are the values a message's tag can have, and roleNames uses the same ones, so a new
   * kind of speaker needs an entry in both.
   */
  protected readonly roles = { Customer: 'success', Seller: 'warning', Merchant: 'danger' };
  protected readonly roleNames = computed((): Record<string, string> => {
    const {
      ui_label_customer: Customer,
      ui_label_seller: Seller,
      ui_label_merchant: Merchant,
    } = this.texts();
    return { Customer, Seller, Merchant };
  });

  protected readonly complaintDiscussion = computed(() => toList(this.told()?.complainDiscussion));
  protected readonly message = signal('');
  private readonly sending = new OneAtATime();

  protected async send(event: Event): Promise<void> {
    // Keeps the browser from handling the event itself, as it would by submitting a form and
    // loading the page anew.
    event.preventDefault();
    if (!this.message() || this.alerts.isOpen) return;
    await this.sending.run(async () => {
      // The base page lets guests in when they come from an order, so there may be no user even
      // here. The login page then opens and the typed text stays in the field.
      const user = await this.userData.getUser();
      if (user) await this.sendAs(user);
      else await this.pageNavProvider.pushPage({ url: 'login-1' });
    });
  }

  private async sendAs(user: CompanyUser): Promise<void> {
    const body = { complain_id: this.id, company_user_id: user.id, message: this.message() };
    const answer = await this.alerts
      .busy(this.texts().alert_loading, () =>
        this.services.postWithTokenInBody<SentAnswer | null>('submit_complaint_discussion', body),
      )
      .catch(() => undefined);
    // Both a failed request, which the catch turns into undefined, and an answer of null end up
    // here. The text is still in the field for another try.
    if (!answer) {
      // It may have arrived all the same.
      void this.renew();
      return this.shopAlerts.tellFailure();
    }
    // Leaving before the field is emptied keeps the text of a message that was not accepted.
    if (answer.result !== 'success') return;
    this.message.set('');
    const { result, submittedDiscussion: sent } = answer;
    // A thread that was asked for before may come without it.
    if (this.isWaiting()) return void this.load();
    if (!sent) return;
    // The tag and the user come after the spread, so they hold whatever the answer contains.
    // 'Customer' is also the key under which roles and roleNames find this speaker.
    const added = { ...sent, tag: 'Customer', company_user: user };
    // The result has to go along, since told passes over an answer whose result is not 'success'.
    // A thread of four messages becomes a new list of five, with the added one last.
    this.replace({ result, complainDiscussion: [...this.complaintDiscussion(), added] });
  }
}
