import { computed, inject, Injectable } from '@angular/core';
import { AppData } from '@core/client/app-data';
import { DataOption } from '@core/client/data-option';
import { UserData } from '@core/user/user-data';
import { PageRequest } from './page-request';

/** The pages on the way to an account ask nobody to have one. */
const wayIn = [
  'login',
  'login-1',
  'login-velto',
  'otp-verification',
  'reset-password-1',
  'custom-register',
  'register-velto',
  'registration-tnc',
];

/** Which page comes first, for this client app and user. Every way back ends there. */
@Injectable({ providedIn: 'root' })
export class FirstPage {
  private readonly appData = inject(AppData);
  private readonly dataOption = inject(DataOption);
  private readonly user = inject(UserData).user;

  /** The page that the user has come for, by a link or a tapped notice. It opens once. */
  destination?: PageRequest;

  /** Whether nobody gets past the login page now. */
  readonly mustSignIn = computed(() => this.dataOption.isOn('login_required') && !this.user());

  /** Absent while the client app isn't known, and when it has no home page. */
  get page(): PageRequest | undefined {
    return this.barrier() ?? this.home;
  }

  /** The destination, unless something stands before it. */
  takeDestination(): PageRequest | undefined {
    const page = this.destination;
    if (!page || this.barrier(page)) return undefined;
    this.destination = undefined;
    return page;
  }

  isHome({ url, id }: PageRequest): boolean {
    return url === this.home?.url && String(id) === this.home.id;
  }

  private get loginPage(): string {
    return this.dataOption.isOn('velto_enabled') ? 'login-velto' : 'login-1';
  }

  private get home(): PageRequest | undefined {
    const { homeTemplate, homeId } = this.appData;
    return homeTemplate && homeId ? { url: homeTemplate, id: homeId } : undefined;
  }

  /** The page that stands before this one, or before all others. */
  barrier(page?: PageRequest): PageRequest | undefined {
    if (this.dataOption.isOn('maintenance_enabled')) return { url: 'maintenance' };
    const isWayIn = page !== undefined && wayIn.includes(page.url.split(/[/?]/)[0]);
    return this.mustSignIn() && !isWayIn ? { url: this.loginPage } : undefined;
  }
}
