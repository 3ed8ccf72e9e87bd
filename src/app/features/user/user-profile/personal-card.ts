/*
 * Lists the user's email and registration answers, preceded by a referral code that can be copied
 * or shared. Which answers appear, and in what order, is decided by personalInformation from the
 * configured fields and the user; the template only draws the result. Copying reports its outcome
 * in a toast, while sharing passes a message built by referralMessage to FuncSocialShare. Both
 * actions read the options, texts or user at the moment of the tap.
 */
import { Component, computed, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { hasReferralCodes } from '@core/account/referral';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { OneAtATime } from '@core/data/one-at-a-time';
import { CompanyUser } from '@core/data/records';
import { FuncSocialShare } from '@core/files/func-social-share';
import { CustomFormField } from '@core/forms/field';
import { FuncGeneral } from '@core/overlays/func-general';
import { Toasts } from '@core/overlays/toasts';
import { Clipboard } from '@device/clipboard';
import { DevicePlatform } from '@device/device-platform';
import { AppIcon } from '@ui/app-icon';
import { StoredAnswer } from '@ui/forms/stored-answer';
import { ProfileCard } from '../profile/profile-card';
import { personalInformation, referralMessage } from './personal-information';

/** What the user has told about themselves, and their code for friends. */
@Component({
  selector: 'app-personal-card',
  imports: [AppIcon, IonButton, ProfileCard, StoredAnswer],
  template: `
    <app-profile-card [title]="texts().card_header_personal_information">
      <dl>
        @if (is_referral_code_enabled() && user().referral_code; as code) {
          <dt class="zq-card-subtitle">{{ texts().text_referral_code }}</dt>
          <dd class="code">
            <ion-button fill="outline" size="small" (click)="copyReferralCode(code)">
              {{ code }}
              <app-icon slot="end" code="copy" />
            </ion-button>
            <ion-button fill="clear" size="small" aria-label="Share" (click)="shareReferralCode()">
              <app-icon slot="icon-only" code="share-social" />
            </ion-button>
          </dd>
        }
        <dt class="zq-card-subtitle">{{ texts().input_field_type_email }}</dt>
        <dd>{{ user().email }}</dd>
        @for (one of personal_informations(); track $index) {
          <dt class="zq-card-subtitle">{{ one.field_name }}</dt>
          <dd><app-stored-answer [type]="one.type" [answer]="one.value" /></dd>
        }
      </dl>
    </app-profile-card>
  `,
  styleUrl: '../profile/profile-facts.scss',
  styles: `
    .code {
      display: flex;
      align-items: center;
    }

    .code [slot='end'] {
      margin-inline-start: 8px;
      font-size: 18px;
    }
  `,
})
export class PersonalCard {
  readonly user = input.required<CompanyUser>();

  private readonly clipboard = inject(Clipboard);
  private readonly funcGeneral = inject(FuncGeneral);
  private readonly funcSocialShare = inject(FuncSocialShare);
  private readonly options = inject(DataOption);
  private readonly platform = inject(DevicePlatform);
  private readonly toasts = inject(Toasts);
  /**
   * Copying and sharing have a guard each, so a share that is still under way does not hold up a
   * copy.
   */
  private readonly copying = new OneAtATime();
  private readonly sharing = new OneAtATime();

  protected readonly texts = uiTexts({
    card_header_personal_information: ['Personal Information', 'ui_texts_profile'],
    text_referral_code: ['Referral Code', 'ui_texts_register'],
    text_click_here_to_register: ['Click here to register', 'ui_texts_register'],
    input_field_type_email: ['Email', 'ui_texts_general'],
  });
  /**
   * Stands before the code in the template's condition on purpose: the alias there takes the value
   * of the whole expression, which is the code itself when this is true. In the other order the
   * alias would be a boolean.
   */
  protected readonly is_referral_code_enabled = computed(() => hasReferralCodes(this.options));
  /**
   * Answers follow the order of the user's metas, not that of the fields, and the group's code
   * comes last. A field with hidden "yes" or column_show "register" is left out, whereas one
   * without column_show counts as "all" and stays.
   */
  protected readonly personal_informations = computed(() =>
    personalInformation(this.options.getList<CustomFormField>('custom_register_fields'), this.user()),
  );

  protected copyReferralCode(code: string): Promise<void> {
    return this.copying.run(async () => {
      // In a preview the method ends with a notice, before the clipboard is touched.
      if (this.platform.isPreview) return this.funcGeneral.showUnavailableFeature();
      // Success and failure both become a text, so one toast serves for either. As the second
      // argument of then, the error handler sees failures of the write alone.
      const outcome = await this.clipboard.write(code).then(
        () => `${this.texts().text_referral_code} copied`,
        (error: Error) => error.message,
      );
      await this.toasts.show(outcome, 3000);
    });
  }

  /**
   * Without a value for url_pwa the message is just the user's own words. With one, a second line
   * adds the invitation and the registration page, where the code is URL-encoded: "A&B" travels as
   * "A%26B".
   */
  protected shareReferralCode(): Promise<void> {
    return this.sharing.run(() =>
      this.funcSocialShare.shareReferralCode({
        message: referralMessage(
          this.user(),
          this.options.getOption('url_pwa'),
          this.texts().text_click_here_to_register,
        ),
        subject: '',
        chooserTitle: 'Share your Referral Code using',
      }),
    );
  }
}
