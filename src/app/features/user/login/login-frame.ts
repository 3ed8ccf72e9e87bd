import { Component, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCard } from '@ionic/angular/ion-card';
import { IonContent } from '@ionic/angular/ion-content';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { PageHeader } from '@ui/page-header';
import { LoginField } from './login-field';
import type { LoginPage } from './login-page';

/**
 * A whole login page: the welcome, the card with name and password, the button, and the way to an account. What the
 * tag holds stands in the card below the fields, its buttons below the card's.
 */
@Component({
  selector: 'app-login-frame',
  imports: [IonButton, IonCard, IonContent, IonSpinner, LoginField, PageHeader],
  templateUrl: './login-frame.html',
  styleUrl: './login-frame.scss',
  host: { class: 'ion-page' },
})
export class LoginFrame {
  readonly page = input.required<LoginPage>();
  /** Left out, what signing in needs. */
  readonly heading = input<string>();
  readonly button = input<string>();
  /** Whether the card asks for name and password. */
  readonly hasFields = input(true);
  readonly isForNewcomers = input(true);

  protected readonly nameLabels = {
    email: 'placeholder_email',
    username: 'placeholder_username',
    phone: 'placeholder_phone_number',
  } as const;
}
