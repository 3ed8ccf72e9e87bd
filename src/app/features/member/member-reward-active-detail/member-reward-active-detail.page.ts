/*
 * Shows one reward that a member holds and, unless its type is DIGITAL, takes the code that
 * confirms the handover. The reward is read from the inherited answer; redeemReward sends the code
 * through RewardExchange and then either marks the reward as USED in place or, after a failure
 * other than a wrong code, loads it again. isWorking covers both the exchange and that second
 * loading, and isClosed adds the USED status, so another attempt is turned away while one is
 * running and after one has succeeded.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonInput } from '@ionic/angular/ion-input';
import { PageType } from '@core/backend/func-page-loader';
import { isAccepted } from '@core/backend/refused';
import { uiTexts, UiTextTable } from '@core/client/ui-texts';
import { OneAtATime } from '@core/data/one-at-a-time';
import { MemberPage } from '@core/pages/member-page';
import { CopyButton } from '@ui/copy-button';
import { FallbackPicture } from '@ui/fallback-picture';
import { FieldFrame } from '@ui/forms/field-frame';
import { PageFrame } from '@ui/page-frame';
import { RichText } from '@ui/rich-text';
import { HeldReward, MemberItem } from '../held-reward';
import { RewardExchange } from '../reward-exchange';

/**
 * The key is given where the name used in the code differs from the client's name for the text, as
 * with header and message in the refusal texts.
 */
const own = (text: string, key?: string): UiTextTable[string] => [
  text,
  'ui_texts_membership_member_items',
  key,
];

/** A reward that a member has: its voucher, or the field in which the merchant confirms that it was handed over. */
@Component({
  selector: 'app-member-reward-active-detail',
  imports: [
    CopyButton,
    FallbackPicture,
    FieldFrame,
    HeldReward,
    IonButton,
    IonFooter,
    IonInput,
    PageFrame,
    RichText,
  ],
  templateUrl: './member-reward-active-detail.page.html',
  styleUrl: './member-reward-active-detail.page.scss',
})
export default class MemberRewardActiveDetailPage extends MemberPage<{ member_item: MemberItem }> {
  private readonly exchange = inject(RewardExchange);

  protected override readonly pageType: PageType = 'membership-member-item-detail';
  protected override readonly about = ['member_item'] as const;
  override readonly showSkeleton = signal(false).asReadonly();
  /**
   * Shared by isWorking and redeemReward, so the exchange is asked about the very object that was
   * sent.
   */
  private readonly held = { item_id: this.id };
  private readonly lookingUp = new OneAtATime();
  readonly isWorking = computed(() => this.exchange.isWorkingOn(this.held) || this.lookingUp.isBusy());

  protected readonly texts = uiTexts({
    text_input_membership_member_item_label_redeem_password: own('Input Code (Filled by Merchant)'),
    text_input_membership_member_item_label_redeem_password_placeholder: own('Input code here...'),
    button_text_membership_member_item_confirm_button_submit: own('Get'),
    text_popup_redeem_password_success_title: own('Confirm Success'),
    text_popup_redeem_password_success_content: own('Reward confirmed successfully!'),
    text_popup_redeem_password_success_button_ok: own('OK'),
  });
  /**
   * VERIFICATION_FAILED is also the code that redeemReward compares with the answer's, so the two
   * have to stay spelt alike.
   */
  private readonly refusal = uiTexts({
    header: own('Confirm Failed', 'text_popup_redeem_password_failed_title'),
    message: own('Failed to confirm, please try again.', 'text_popup_redeem_password_failed_content'),
    ok: own('OK', 'text_popup_redeem_password_success_button_ok'),
    UNEXPECTED_ERROR: own(
      'An unexpected error occured. Please contact our admin.',
      'text_popup_redeem_password_failed_unexpected_error',
    ),
    ITEM_NOT_FOUND: own(
      'Item not found. Please contact our admin for more details.',
      'text_popup_redeem_password_failed_item_not_found',
    ),
    VERIFICATION_FAILED: own(
      'Failed to verify, please input the correct verification code.',
      'text_popup_redeem_password_failed_verification',
    ),
    otherwise: own(
      'Please check your internet connection and try again.',
      'text_popup_redeem_password_failed_connection_error',
    ),
  });

  protected readonly item = computed(() => this.answer()?.member_item);
  readonly title = computed(() => this.item()?.name ?? '');
  /** What the merchant has to confirm: not a voucher. */
  protected readonly awaited = computed(() => (this.item()?.type === 'DIGITAL' ? undefined : this.item()));
  /**
   * Before the reward has loaded there is no status to compare, so only running work closes the
   * form then.
   */
  protected readonly isClosed = computed(() => this.isWorking() || this.item()?.status === 'USED');
  /** As the merchant has typed it; absent while nobody has typed anything. */
  protected readonly inputCode = signal<string | undefined>(undefined);

  protected async redeemReward(member_item: MemberItem): Promise<void> {
    if (this.isClosed()) return;
    const asker = this.newAsker();
    const answer = await this.exchange.send(this.held, this.refusal(), asker, this.inputCode());
    // If the asker no longer reports this after the wait, the run ends here: the typed code stays,
    // the status is not changed, nothing is loaded again and no success is told.
    if (!asker.isAtPhone) return;
    // A missing answer lands here too. Its code is undefined, which differs from
    // VERIFICATION_FAILED, so it leads to a new loading just as the other failures do. After a
    // wrong code nothing is loaded, and the typed code stays in the field to be corrected.
    if (!isAccepted(answer)) {
      // Unless the code was wrong, it may have been handed over all the same.
      if (answer?.code !== 'VERIFICATION_FAILED') await this.lookingUp.run(() => this.renew());
      return;
    }
    this.inputCode.set('');
    // Copies the reward and changes its status alone, without asking the backend again. isClosed
    // reads that status through item, which is what blocks another confirmation from here on; this
    // comes before the message, so the form is closed while the message is still open.
    this.replace({ member_item: { ...member_item, status: 'USED' } });
    const texts = this.texts();
    await asker.tell({
      header: texts.text_popup_redeem_password_success_title,
      message: texts.text_popup_redeem_password_success_content,
      buttons: [{ text: texts.text_popup_redeem_password_success_button_ok }],
    });
  }
}
