/*
 * Shows one reward that can be had for points, with three texts to switch between, and carries out
 * the claim. redeemItem keeps a fixed order: turn away a reward already taken, ask the member,
 * send through RewardExchange, tell of the success, then move on to the reward now held. Nothing
 * is sent before the member agrees. What the page displays is derived from the one inherited
 * answer, so it needs no updating by hand.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { PageType } from '@core/backend/func-page-loader';
import { isAccepted } from '@core/backend/refused';
import { uiTexts, UiTextTable } from '@core/client/ui-texts';
import { toNumber } from '@core/data/json';
import { Id } from '@core/data/records';
import { Alerts } from '@core/overlays/alerts';
import { MemberPage } from '@core/pages/member-page';
import { FallbackPicture } from '@ui/fallback-picture';
import { FooterButton } from '@ui/footer-button';
import { PageFrame } from '@ui/page-frame';
import { RichText } from '@ui/rich-text';
import { Segments } from '@ui/segments';
import { Bar, Skeleton } from '@ui/skeleton';
import { RewardExchange } from '../reward-exchange';
import { MembershipProduct, RewardFacts } from '../reward-facts';

const own = (text: string, key?: string): UiTextTable[string] => [text, 'ui_texts_membership_products', key];

/** A reward, and the way to have it. */
@Component({
  selector: 'app-member-reward-detail',
  imports: [
    FallbackPicture,
    FooterButton,
    IonBadge,
    IonFooter,
    IonToolbar,
    PageFrame,
    RewardFacts,
    RichText,
    Segments,
    Skeleton,
  ],
  templateUrl: './member-reward-detail.page.html',
  styleUrl: './member-reward-detail.page.scss',
})
export default class MemberRewardDetailPage extends MemberPage<{ membership_product: MembershipProduct }> {
  private readonly alerts = inject(Alerts);
  private readonly exchange = inject(RewardExchange);

  protected override readonly pageType: PageType = 'membership-product-detail';
  protected override readonly asksOnEntry = false;
  protected override readonly isForAll = true;
  protected override readonly about = ['membership_product'] as const;
  /**
   * This object and the one built in redeemItem are separate but carry the same id under the same
   * key. Keep their shape alike, or the exchange may not see them as one reward.
   */
  readonly isWorking = computed(() => this.exchange.isWorkingOn({ membership_product_id: this.id }));
  /**
   * Eleven entries: a tall bar, a gap and nine lines. fill puts the same array in all nine places,
   * so changing one of them would change them all.
   */
  protected readonly bars: Bar[] = [['100%', '50vh'], 'gap', ...Array<Bar>(9).fill(['75%', '16px'])];

  protected readonly texts = uiTexts({
    title: own('Reward Name'),
    button_text_membership_product_description: own('Description'),
    button_text_membership_product_tutorial: own('How to Redeem'),
    button_text_membership_product_terms_conditions: own('Term & Condition'),
    button_text_membership_product_buy: own('Claim Reward'),
    ui_text_hour_left: own(' hour(s) left !'),
    text_popup_redeem_item_title: own('Redeem Item'),
    text_popup_redeem_item_content: own('Are you sure you want to redeem this item?'),
    text_popup_redeem_item_button_no: own('No'),
    text_popup_redeem_item_button_yes: own('Yes'),
    text_popup_redeem_item_success_title: own('Redeem Item Success'),
    text_popup_redeem_item_success_content: own('Successfully redeemed this item!'),
    text_popup_redeem_item_success_button_ok: own('OK'),
  });
  private readonly refusal = uiTexts({
    header: own('Redeem Item Failed', 'text_popup_redeem_item_failed_title'),
    message: own('Failed to redeem item!', 'text_popup_redeem_item_failed_content'),
    ok: own('OK', 'text_popup_redeem_item_failed_button_ok'),
    INSUFFICIENT_POINTS: own(
      'Please get more points to redeem this item.',
      'text_popup_redeem_item_failed_insufficient_points',
    ),
    STOCK_UNAVAILABLE: own('This item is out of stock.', 'text_popup_redeem_item_failed_stock_unavailable'),
    UNEXPECTED_ERROR: own(
      'An unexpected error occurred. Please let us know by contacting us.',
      'text_popup_redeem_item_failed_unexpected_error',
    ),
  });

  protected readonly reward = computed(() => this.answer()?.membership_product);
  readonly title = computed(() => this.reward()?.name ?? this.texts().title);
  /**
   * Gives a text for 24 hours or less: with the default words, 24 becomes "24 hour(s) left !",
   * while 25 gives undefined. A missing or unreadable number gives undefined as well. The space
   * after the number belongs to the text itself, so a client's own wording has to bring one.
   */
  protected readonly hoursLeft = computed(() => {
    const hours = toNumber(this.reward()?.product_expiry_time_hrs);
    return hours !== undefined && hours <= 24 ? `${hours}${this.texts().ui_text_hour_left}` : undefined;
  });

  /**
   * The first entry of each is the id by which shownText picks its text. These ids, the starting
   * value of category and the names in shownText have to change together.
   */
  protected readonly segments = computed((): [string, string, string][] => [
    ['desc', this.texts().button_text_membership_product_description, 'ios-paper'],
    ['howto', this.texts().button_text_membership_product_tutorial, 'help'],
    ['terms', this.texts().button_text_membership_product_terms_conditions, 'clipboard'],
  ]);
  protected readonly category = signal('desc');
  protected readonly shownText = computed(() => {
    const { description: desc, tutorial: howto, terms_conditions: terms } = this.reward() ?? {};
    // The short names are given to the fields while they are unpacked, so that they match the
    // segment ids. A Map finds just these three; an unknown id, or a reward that has not loaded,
    // gives undefined.
    return new Map(Object.entries({ desc, howto, terms })).get(this.category());
  });

  protected async redeemItem(membership_product_id: Id): Promise<void> {
    const reward = { membership_product_id };
    // Stands before the question, so a reward that the exchange already counts as taken does not
    // open the dialog again.
    if (this.exchange.isTaken(reward)) return;
    const texts = this.texts();
    const isWanted = await this.alerts.ask({
      header: texts.text_popup_redeem_item_title,
      message: texts.text_popup_redeem_item_content,
      cancel: texts.text_popup_redeem_item_button_no,
      ok: texts.text_popup_redeem_item_button_yes,
    });
    if (!isWanted) return;
    // Made after the member has agreed, so the time spent on the question is not part of what this
    // asker goes with.
    const asker = this.newAsker();
    const answer = await this.exchange.send(reward, this.refusal(), asker);
    // Ends without a message of its own, as send was handed the refusal texts and the asker.
    // Checking for a missing answer also narrows the type, which reading item_id below relies on.
    if (!answer || !isAccepted(answer)) return;
    const goesOn = await asker.tell({
      header: texts.text_popup_redeem_item_success_title,
      message: texts.text_popup_redeem_item_success_content,
      buttons: [{ text: texts.text_popup_redeem_item_success_button_ok }],
    });
    // The claim has already been accepted at this point; stopping here leaves out the change of
    // page and undoes nothing.
    if (!goesOn) return;
    const { item_id: id } = answer;
    // With an item_id the member goes straight to the reward just claimed; without one, to the
    // list of held rewards, which needs no id.
    const url = id ? 'member-reward-active-detail' : 'member-reward-active-list';
    await this.pageNavProvider.pushPage({ url, id });
  }
}
