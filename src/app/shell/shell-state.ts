import { computed, inject, Injectable, linkedSignal, signal } from '@angular/core';
import { displayName } from '@core/account/sign-in';
import { uiTexts } from '@core/client/ui-texts';
import { getPostMeta } from '@core/data/meta';
import { ContentTerm } from '@core/data/records';
import { FirstPage } from '@core/navigation/first-page';
import { ReservationAdmin } from '@core/user/reservation-admin';
import { UserData } from '@core/user/user-data';
import { ShellOptions } from './shell-options';
import { menuTexts, shellTexts } from './shell-texts';

/** Everything that the root view and the side menu show. What belongs to the user follows the user. */
@Injectable({ providedIn: 'root' })
export class ShellState {
  /** The first page is there. Opened earlier, the page area would keep the waiting page below it. */
  readonly isStarted = signal(false);
  /** Empty until a client app has been applied. */
  readonly options = signal<ShellOptions>({});
  readonly appMenus = signal<ContentTerm[]>([]);
  readonly shareableAppLink = signal('');
  readonly appShareGlobal = signal('');

  /** The page that the newest tapped notice has led to. Its way back leads home, whatever lies below it. */
  noticePage?: unknown;

  readonly texts = uiTexts({ ...menuTexts, ...shellTexts });
  readonly text_please_connect_to_loyalty = computed(
    () =>
      this.texts().text_please_connect_to_loyalty +
      (this.options().loyalty_app_integration_apps_loyalty ?? ''),
  );

  readonly user = inject(UserData).user;
  readonly is_user_logged_in = computed(() => this.user() !== undefined);
  readonly username = computed(() => displayName(this.user()));
  readonly profile_pic = computed(() => this.userMeta('u_profile_pic'));
  readonly loyalty_connect = computed(() => this.userMeta('loyalty_connect'));
  /** Members of the client's loyalty programme have a balance there instead. */
  readonly points = linkedSignal<number | string>(() => {
    const isMember = this.isOn('loyalty_integration_active') && this.loyalty_connect() === 'YES';
    return ((isMember && this.userMeta('loyalty_balance')) || this.user()?.points?.approved_points) ?? 0;
  });
  readonly membership_user_group_name = computed(() => this.user()?.company_user_group?.name);
  readonly admin_login = inject(ReservationAdmin).isSignedIn;

  /** Absent while no e-wallet is known to be linked. */
  readonly dana_balance = computed(() => this.userMeta('dana_balance'));
  readonly showSpinnerPoint = signal(false);
  readonly showSpinnerDanaBalance = signal(false);

  readonly mustSignIn = inject(FirstPage).mustSignIn;
  /** What the root view shows: nothing but the waiting spinner until it is known what comes first. */
  readonly body = computed(() => {
    if (!this.isStarted() && !this.is_user_logged_in()) return 'none';
    return this.mustSignIn() ? 'sign-in-only' : 'full';
  });

  isOn(option: keyof ShellOptions): boolean {
    return this.options()[option] === 'YES';
  }

  private userMeta(key: string): string | undefined {
    return getPostMeta(this.user()?.company_user_meta, key) || undefined;
  }
}
