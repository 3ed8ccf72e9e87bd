/*
 * Shows the user's loyalty membership and lets them connect or disconnect it. The card keeps no
 * membership of its own: it reads the metas of the user it is given, where loyalty_connect decides
 * between the member's details and the connect button. Connecting takes a member from the login
 * modal and stores it in the metas, while disconnecting first asks the back-end and then changes
 * that one meta. Both write through UserData, and the card shows the outcome once its user input
 * carries the new metas.
 */
import { Component, computed, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { ApiService } from '@core/backend/api-service';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { formatDecimal } from '@core/data/format-number';
import { getPostMeta } from '@core/data/meta';
import { OneAtATime } from '@core/data/one-at-a-time';
import { CompanyUser } from '@core/data/records';
import { askersHere, noAnswerAlert } from '@core/overlays/asker';
import { Modals } from '@core/overlays/modals';
import { UserData } from '@core/user/user-data';
import { ProfileCard } from '../profile/profile-card';
import { ProfileProgress } from './profile-progress';
import { ProfileRow } from './profile-row';

/**
 * Each part may be missing or null, and numbers may come as numbers; showLoginLoyalty turns them
 * all into strings before they are stored.
 */
type LoyaltyMember = Partial<
  Record<'balance' | 'reward' | 'code' | 'name' | 'email' | 'phone', string | number | null>
>;

/** The user's account with the client's loyalty programme. */
@Component({
  selector: 'app-loyalty-card',
  imports: [IonButton, ProfileCard, ProfileRow],
  template: `
    <app-profile-card [title]="appName()">
      @if (loyalty_connect() === 'YES') {
        <app-profile-row [label]="texts().text_balance">
          {{ options.currency() }} {{ balance() }}
        </app-profile-row>
        <app-profile-row [label]="texts().text_reward">{{ meta('loyalty_reward') || 0 }}</app-profile-row>
        <app-profile-row [label]="texts().text_email">{{ meta('loyalty_email') }}</app-profile-row>
        <app-profile-row [label]="texts().text_name">{{ meta('loyalty_name') }}</app-profile-row>
        <app-profile-row [label]="texts().text_phone">{{ meta('loyalty_phone') }}</app-profile-row>
        <app-profile-row [label]="texts().text_member_code">
          {{ meta('loyalty_member_code') }}
        </app-profile-row>
        <ion-button
          class="zq-button"
          expand="block"
          [disabled]="changing.isBusy()"
          (click)="disconnectLoyalty()"
        >
          {{ texts().text_membership_menu_text_disconnect_loyalty }}{{ appName() }}
        </ion-button>
      } @else if (loyalty_connect() === 'NO') {
        <ion-button class="zq-button" expand="block" (click)="showLoginLoyalty()">
          {{ texts().text_membership_menu_text_connect_loyalty }}{{ appName() }}
        </ion-button>
      }
    </app-profile-card>
  `,
  styles: `
    ion-button {
      margin: 8px 0 0;
    }
  `,
})
export class LoyaltyCard {
  readonly user = input.required<CompanyUser>();

  private readonly modals = inject(Modals);
  private readonly newAsker = askersHere();
  private readonly services = inject(ApiService);
  private readonly userData = inject(UserData);
  protected readonly options = inject(DataOption);
  private readonly progress = inject(ProfileProgress);
  /**
   * Shared by connecting and disconnecting, because both write loyalty_connect and should not
   * overlap.
   */
  protected readonly changing = new OneAtATime();

  protected readonly texts = uiTexts({
    text_balance: ['Balance', 'ui_texts_profile'],
    text_reward: ['Reward', 'ui_texts_profile'],
    text_email: ['Email', 'ui_texts_profile'],
    text_name: ['Name', 'ui_texts_profile'],
    text_phone: ['Phone', 'ui_texts_profile'],
    text_member_code: ['Member Code', 'ui_texts_profile'],
    // The name of the loyalty app ends both.
    text_membership_menu_text_connect_loyalty: ['Connect to ', 'ui_texts_membership_menu'],
    text_membership_menu_text_disconnect_loyalty: ['Disconnect from ', 'ui_texts_membership_menu'],
  });
  protected readonly appName = computed(
    () => this.options.getOption('loyalty_app_integration_apps_loyalty') ?? '',
  );
  /**
   * The template knows exactly "YES" and "NO". A missing or empty meta counts as "NO" and so
   * offers to connect; a different value shows neither the details nor a button.
   */
  protected readonly loyalty_connect = computed(() => this.meta('loyalty_connect') || 'NO');
  /**
   * The fallback covers the empty string too, which is what connecting stores for a member without
   * a balance, so such a member sees a formatted 0.
   */
  protected readonly balance = computed(() => formatDecimal(this.meta('loyalty_balance') || 0));

  protected meta(key: string): string | undefined {
    return getPostMeta(this.user().company_user_meta, key);
  }

  protected showLoginLoyalty(): Promise<void> {
    return this.changing.run(async () => {
      // Read once, before the modal opens, so the metas go to the user who began the login even if
      // the input changes while it is open.
      const user = this.user();
      const member = await this.modals.open<LoyaltyMember>('login-loyalty', {
        loyalty_app_name: this.appName(),
        loyalty_app_integration: this.options.getOption('loyalty_app_integration') ?? '',
        loyalty_merchant_code: this.options.getOption('loyalty_merchant_code') ?? '',
        user,
      });
      // Without a member from the modal the metas stay as they were.
      if (!member) return;
      const { balance, reward, code, name, email, phone } = member;
      // All seven metas are written together, so details of an earlier membership are replaced and
      // not mixed with the new ones. Only null and undefined become empty strings: a balance of 0
      // is stored as "0".
      await this.userData.changeMetas(user.id, {
        loyalty_connect: 'YES',
        loyalty_balance: String(balance ?? ''),
        loyalty_reward: String(reward ?? ''),
        loyalty_member_code: String(code ?? ''),
        loyalty_name: String(name ?? ''),
        loyalty_email: String(email ?? ''),
        loyalty_phone: String(phone ?? ''),
      });
    });
  }

  protected disconnectLoyalty(): Promise<void> {
    return this.changing.run(async () => {
      const { id } = this.user();
      // Made before the request starts, so it dates from the tap and not from the answer.
      const asker = this.newAsker();
      // The answer's content is replaced by true, so that an empty body is not mistaken for a
      // missing answer in the test below.
      const answer = await this.progress.during(
        this.services.post('post_logout_loyalty', { user_id: id }).then(() => true),
      );
      // Written only once the back-end has answered, so a failed request leaves the user connected
      // and able to try again. The other loyalty metas stay stored, but the template does not show
      // them while this one is "NO".
      if (answer) await this.userData.changeMetas(id, { loyalty_connect: 'NO' });
      else await asker.tell(noAnswerAlert(this.appName()));
    });
  }
}
