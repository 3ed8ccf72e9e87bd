import { Component, computed, inject, input, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCard } from '@ionic/angular/ion-card';
import { IonContent } from '@ionic/angular/ion-content';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { ApiService } from '@core/backend/api-service';
import { uiTexts } from '@core/client/ui-texts';
import { OneAtATime } from '@core/data/one-at-a-time';
import { CompanyUser } from '@core/data/records';
import { windowCloser } from '@core/overlays/window-closer';
import { RichText } from '@ui/rich-text';
import { WindowHeader } from '@ui/window-header';
import { LoginField } from '../login/login-field';

interface LoyaltyAnswer {
  /** 0 when the accounts are linked now. */
  err_code?: unknown;
  /** What the loyalty program knows of its member. */
  data?: unknown;
}

/** Links the user's account to that of a loyalty program, and hands back what the program knows of its member. */
@Component({
  selector: 'app-login-loyalty',
  imports: [IonButton, IonCard, IonContent, IonSpinner, LoginField, RichText, WindowHeader],
  template: `
    <app-window-header />
    <ion-content class="zq-page ion-padding">
      <form novalidate (submit)="$event.preventDefault(); connectLoyalty()">
        <ion-card class="zq-card">
          <h1 class="zq-card-title">Login to {{ loyalty_app_name() }}</h1>
          <app-login-field kind="email" label="Email" [disabled]="isConnecting()" [(text)]="email" />
          <app-login-field kind="password" label="Password" [disabled]="isConnecting()" [(text)]="password" />
          <app-rich-text class="zq-card-subtitle" [html]="hint()" />
          <ion-button
            class="zq-button"
            type="submit"
            expand="block"
            size="large"
            shape="round"
            [disabled]="isConnecting()"
          >
            @if (isConnecting()) {
              <ion-spinner aria-label="Loading" />
            } @else {
              Login
            }
          </ion-button>
        </ion-card>
      </form>
    </ion-content>
  `,
  styles: `
    ion-card {
      max-width: 440px;
      margin: 0 auto;
      padding: 20px;
    }

    h1 {
      margin: 0 0 16px;
      font-size: 1.25rem;
    }

    app-rich-text {
      margin: 16px 0;
      font-size: 0.875rem;
    }

    ion-button {
      margin-inline: 0;
    }
  `,
  host: { class: 'ion-page' },
})
export default class LoginLoyaltyPage {
  readonly loyalty_app_name = input('');
  /** The program's name on the back-end. */
  readonly loyalty_app_integration = input('');
  readonly loyalty_merchant_code = input('');
  /** Whose account is linked. */
  readonly user = input<CompanyUser>();

  private readonly services = inject(ApiService);
  private readonly close = windowCloser();
  private readonly texts = uiTexts({ text_loyalty_register: ['', 'ui_texts_membership_menu'] });

  protected readonly email = signal('');
  protected readonly password = signal('');
  private readonly connecting = new OneAtATime();
  protected readonly isConnecting = this.connecting.isBusy;
  protected readonly hint = computed(() => {
    const app = `${this.loyalty_app_name()} app`;
    return (
      this.texts().text_loyalty_register || `If you don't have account in ${app}, please register on ${app}`
    );
  });

  protected connectLoyalty(): Promise<void> {
    return this.connecting.run(() => this.connect());
  }

  private async connect(): Promise<void> {
    const answer = await this.services
      .post<LoyaltyAnswer>('post_login_loyalty', {
        app_integration: this.loyalty_app_integration(),
        email_integration: this.user()?.email,
        email: this.email() || undefined,
        phone: '',
        password: this.password() || undefined,
        merchant_code: this.loyalty_merchant_code(),
        user_id: this.user()?.id,
      })
      .catch(() => undefined);
    if (answer?.err_code === 0) await this.close(answer.data);
  }
}
