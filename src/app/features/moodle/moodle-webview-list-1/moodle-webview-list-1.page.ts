import { Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { SignInQuestion } from '@core/account/sign-in-question';
import { ApiService } from '@core/backend/api-service';
import { uiTexts } from '@core/client/ui-texts';
import { toText } from '@core/data/json';
import { TermResponse } from '@core/data/records';
import { Alerts } from '@core/overlays/alerts';
import { ContentPage } from '@core/pages/content-page';
import { PageFrame } from '@ui/page-frame';

/** The way to the client's learning platform, which opens by itself for whoever is signed in. */
@Component({
  selector: 'app-moodle-webview-list-1',
  imports: [IonButton, PageFrame],
  template: `
    <app-page-frame [page]="this" [refresh]="false">
      <ng-template #content>
        @if (userData.user()) {
          <div class="middle">
            <p class="zq-title title-big">{{ texts().ui_text_information }}</p>
            <ion-button class="zq-button" [disabled]="!moodleUrl()" (click)="openPlatform()">
              {{ texts().button_text_open }}
            </ion-button>
          </div>
        }
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    p {
      margin: 0 0 24px;
    }
  `,
})
export default class MoodleWebviewList1Page extends ContentPage<TermResponse> {
  private readonly alerts = inject(Alerts);
  private readonly services = inject(ApiService);
  private readonly signInQuestion = inject(SignInQuestion);

  protected override readonly keepsCopy = false;
  protected override readonly asksOnEntry = true;
  protected override readonly needsId = true;
  protected override readonly about = ['term'] as const;

  protected readonly texts = uiTexts({
    button_text_open: ['Open', 'ui_texts_moodle'],
    ui_text_information: ['Click the button to go to Moodle Website', 'ui_texts_moodle'],
    alert_text_header: ['Notification', 'ui_texts_moodle'],
    alert_text_login: ['Please Login First', 'ui_texts_moodle'],
  });
  readonly title = computed(() => this.answer()?.term?.title ?? '');
  protected readonly moodleUrl = signal('');

  override ionViewWillEnter(): void {
    super.ionViewWillEnter();
    void this.enterPlatform();
  }

  private async enterPlatform(): Promise<void> {
    const { alert_text_header: header, alert_text_login: message } = this.texts();
    if (!(await this.signInQuestion.getUser({ header, message, ok: 'OK' }))) return;
    // A request that fails has logged it.
    const answer = await this.alerts
      .busy('Please Wait...', () =>
        this.services.get<{ data?: { moodle_url?: unknown } }>('get_moodle_setting'),
      )
      .catch(() => undefined);
    const url = toText(answer?.data?.moodle_url);
    if (!url) return;
    this.moodleUrl.set(url);
    this.openPlatform();
  }

  protected openPlatform(): void {
    this.execFunction({ action: 'open_url', data: { url: this.moodleUrl() } });
  }
}
