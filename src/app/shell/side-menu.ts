import { Component, computed, inject } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonButton } from '@ionic/angular/ion-button';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonContent } from '@ionic/angular/ion-content';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonItem } from '@ionic/angular/ion-item';
import { IonItemDivider } from '@ionic/angular/ion-item-divider';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonList } from '@ionic/angular/ion-list';
import { IonMenuToggle } from '@ionic/angular/ion-menu-toggle';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { SignOut } from '@core/account/sign-out';
import { buildSettings } from '@core/client/build-settings';
import { formatDecimal } from '@core/data/format-number';
import { AppIcon } from '@ui/app-icon';
import { FallbackPicture } from '@ui/fallback-picture';
import { Conditions, hasMemberAreaHeader, memberAreaEntries } from './menu-entries';
import { MenuRow } from './menu-row';
import { Session } from './session';
import { ShellState } from './shell-state';
import { Wallet } from './wallet';

/** The menu of a client app: the user, the member area, the client's own entries, and the rest. */
@Component({
  selector: 'app-side-menu',
  imports: [
    AppIcon,
    FallbackPicture,
    IonButton,
    IonButtons,
    IonContent,
    IonHeader,
    IonItem,
    IonItemDivider,
    IonLabel,
    IonList,
    IonMenuToggle,
    IonRouterLink,
    IonSpinner,
    IonToolbar,
    MenuRow,
    RouterLink,
  ],
  templateUrl: './side-menu.html',
  styleUrl: './side-menu.scss',
})
export class SideMenu {
  protected readonly shell = inject(ShellState);
  protected readonly session = inject(Session);
  protected readonly signOut = inject(SignOut);
  protected readonly wallet = inject(Wallet);

  protected readonly texts = this.shell.texts;
  protected readonly danaLogo = buildSettings.danaLogoUrl;
  protected readonly formatDecimal = formatDecimal;

  private readonly conditions = computed<Conditions>(() => ({
    signedIn: this.shell.is_user_logged_in(),
    reservationAdmin: this.shell.admin_login(),
    on: (option) => this.shell.isOn(option),
  }));
  protected readonly memberArea = computed(() => memberAreaEntries(this.conditions()));
  protected readonly hasMemberAreaHeader = computed(() => hasMemberAreaHeader(this.conditions()));

  protected readonly showsPoints = computed(
    () =>
      this.shell.isOn('membership_features_enabled') &&
      (this.shell.isOn('member_points_enabled') || this.shell.isOn('product_point_enabled')) &&
      this.shell.options().loyalty_integration_active === 'NO',
  );
  protected readonly showsLoyaltyPoints = computed(
    () => this.shell.isOn('loyalty_integration_active') && this.shell.loyalty_connect() === 'YES',
  );
  protected readonly asksForLoyalty = computed(
    () => this.shell.isOn('loyalty_integration_active') && this.shell.loyalty_connect() === 'NO',
  );
}
