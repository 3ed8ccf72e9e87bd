import { Component, input } from '@angular/core';
import { SignUpPage } from '@core/pages/sign-up-page';
import { FooterButton } from './footer-button';

/** Signs the user up for what the page shows, and then says so. */
@Component({
  selector: 'app-sign-up-button',
  imports: [FooterButton],
  template: `
    <app-footer-button
      [waiting]="page().showSkeleton()"
      [text]="page().isSignedUp() ? page().words().done : page().words().offer"
      [disabled]="page().isSignedUp()"
      [busy]="page().isSending()"
      (pressed)="page().signUp()"
    />
  `,
})
export class SignUpButton {
  readonly page = input.required<SignUpPage>();
}
