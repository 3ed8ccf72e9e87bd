/*
 * Puts the parent's text above a login button that opens the login page through PageNavProvider.
 * It doesn't check whether the user is a guest, so the parent decides when to show it.
 */
import { Component, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { uiTexts } from '@core/client/ui-texts';
import { PageNavProvider } from '@core/navigation/page-nav-provider';

/** What guests see in the place of something that only users have. */
@Component({
  selector: 'app-sign-in-prompt',
  imports: [IonButton],
  template: `
    <div class="middle">
      <p class="zq-title bold">{{ text() }}</p>
      <ion-button class="zq-button" expand="block" size="large" (click)="signIn()">
        {{ texts().button_text_login }}
      </ion-button>
    </div>
  `,
  styles: `
    ion-button {
      width: min(60vw, 280px);
      margin: 8px auto 0;
    }
  `,
})
export class SignInPrompt {
  readonly text = input.required<string>();

  private readonly pageNavProvider = inject(PageNavProvider);
  protected readonly texts = uiTexts({ button_text_login: ['Login', 'ui_texts_login'] });

  protected signIn(): void {
    // Nothing waits for the page to open, which `void` makes plain, and only the address is passed
    // along.
    void this.pageNavProvider.openPage({ url: 'login-1' });
  }
}
