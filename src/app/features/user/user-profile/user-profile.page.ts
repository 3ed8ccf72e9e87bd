/*
 * Gathers what the profile page shows about the signed-in user and decides, each time the page is
 * entered, whether the user belongs here at all. Entering leads to another kind of profile page,
 * to the login, or to a reload of the membership points. The values are computed from the user
 * signal, so they follow when the user data changes. The page also provides the ProfileProgress
 * that its child components share.
 */
import { Component, computed, inject } from '@angular/core';
import type { ViewWillEnter } from '@ionic/angular';
import { IonContent } from '@ionic/angular/ion-content';
import { Membership } from '@core/account/membership';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { formatDecimal } from '@core/data/format-number';
import { getPostMeta } from '@core/data/meta';
import { PageNavProvider } from '@core/navigation/page-nav-provider';
import { UserData } from '@core/user/user-data';
import { PageHeader } from '@ui/page-header';
import { ProfileCard } from '../profile/profile-card';
import { LoyaltyCard } from './loyalty-card';
import { PersonalCard } from './personal-card';
import { groupedCode } from './personal-information';
import { ProfilePicture } from './profile-picture';
import { ProfileProgress } from './profile-progress';
import { ProfileRow } from './profile-row';
import { SettingsCard } from './settings-card';
import { WalletCard } from './wallet-card';

/** What the client knows of the signed-in user, and what the user can do about it. */
@Component({
  selector: 'app-user-profile',
  imports: [
    IonContent,
    LoyaltyCard,
    PageHeader,
    PersonalCard,
    ProfileCard,
    ProfilePicture,
    ProfileRow,
    SettingsCard,
    WalletCard,
  ],
  templateUrl: './user-profile.page.html',
  styles: `
    .group {
      display: inline-block;
      padding: 2px 10px;
    }
  `,
  providers: [ProfileProgress],
})
export default class UserProfilePage implements ViewWillEnter {
  private readonly membership = inject(Membership);
  private readonly pageNavProvider = inject(PageNavProvider);
  private readonly userData = inject(UserData);
  protected readonly options = inject(DataOption);
  /**
   * The instance from this component's own providers, the same one ProfilePicture counts its
   * uploads in.
   */
  protected readonly progress = inject(ProfileProgress);

  protected readonly texts = uiTexts({
    title_profile: ['My Profile', 'ui_texts_profile'],
    card_header_membership_information: ['Membership Information', 'ui_texts_profile'],
    text_membership_menu_text_group_name: ['Group Name', 'ui_texts_profile'],
    text_membership_menu_text_points: ['Points', 'ui_texts_membership_menu'],
    ui_text_code: ['Code', 'ui_texts_profile'],
  });
  /** Nobody, where the client's users have a profile page of another kind. */
  protected readonly user = computed(() =>
    this.options.isOn('velto_enabled') ? undefined : this.userData.user(),
  );
  /**
   * A missing or empty option counts as 'NO'. Any other value, such as 'YES', hides the membership
   * part even when the membership features are on.
   */
  protected readonly showsMembership = computed(
    () =>
      this.options.isOn('membership_features_enabled') &&
      (this.options.getOption('loyalty_integration_active') || 'NO') === 'NO',
  );
  /**
   * Without a user or without points this formats 0, so there is always a number to show.
   */
  protected readonly points = computed(() => formatDecimal(this.user()?.points?.approved_points ?? 0));
  protected readonly membership_code = computed(() => groupedCode(this.meta('membership_member_code') ?? ''));

  /**
   * Ionic calls this on every entry, not just the first. The order matters: with velto_enabled on,
   * user() is undefined by design, so that case is settled before anyone is sent to the login.
   */
  async ionViewWillEnter(): Promise<void> {
    if (this.options.isOn('velto_enabled')) {
      await this.pageNavProvider.openPage({ url: 'user-profile-velto' }, { replaceUrl: true });
    } else if (!(await this.userData.getUser())) {
      // Like the redirect above, this replaces the current URL, so going back does not return to a
      // profile without a user.
      await this.pageNavProvider.openPage({ url: 'login-1' }, { replaceUrl: true });
    } else if (this.options.isOn('membership_features_enabled') || this.meta('loyalty_connect') === 'YES') {
      // Points are reloaded when the client has the membership features, or when this user's own
      // loyalty_connect meta is exactly 'YES'.
      await this.membership.reloadMembershipPoint();
    }
  }

  private meta(key: string): string | undefined {
    return getPostMeta(this.user()?.company_user_meta, key);
  }
}
