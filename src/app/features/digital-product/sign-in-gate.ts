import { Component, inject } from '@angular/core';
import { uiTexts } from '@core/client/ui-texts';
import { UserData } from '@core/user/user-data';
import { SignInPrompt } from '@ui/sign-in-prompt';

/** Shows what it holds to signed-in users, and to guests the way to become one. */
@Component({
  selector: 'app-sign-in-gate',
  imports: [SignInPrompt],
  template: `
    @if (userData.user()) {
      <ng-content />
    } @else {
      <app-sign-in-prompt [text]="texts().ui_text_please_alert_digital_product" />
    }
  `,
})
export class SignInGate {
  protected readonly userData = inject(UserData);
  protected readonly texts = uiTexts({
    ui_text_please_alert_digital_product: [
      'Please login first before access this feature',
      'ui_texts_digital_products',
    ],
  });
}
