/*
 * Lets a user write or change a testimonial, while the words, the text to begin with and the
 * sending itself come from the page given as input. What is typed is kept apart from what the page
 * supplies and takes precedence over it. A press goes from submit() to send(), which looks up the
 * user, calls the page and leaves the outcome to tell(); only an accepted text closes the page.
 * Guests are sent to the login on arrival, and send() checks again, as the user may be gone by
 * then.
 */
import { Component, computed, inject, input, signal, Signal } from '@angular/core';
import { IonTextarea } from '@ionic/angular/ion-textarea';
import { SignInQuestion } from '@core/account/sign-in-question';
import { AppData } from '@core/client/app-data';
import { uiTexts } from '@core/client/ui-texts';
import { toText } from '@core/data/json';
import { OneAtATime } from '@core/data/one-at-a-time';
import { CommentEntry, CompanyUser } from '@core/data/records';
import { PageNavProvider } from '@core/navigation/page-nav-provider';
import { Alerts } from '@core/overlays/alerts';
import { Asker, askersHere } from '@core/overlays/asker';
import { UserData } from '@core/user/user-data';
import { AppIcon } from '@ui/app-icon';
import { FieldFrame } from '@ui/forms/field-frame';
import { FormPage } from '@ui/forms/form-page';
import { SubmitButton } from '@ui/forms/submit-button';

export interface EditorWords {
  title: string;
  /** Above the text */
  label?: string;
  button: string;
  /** Over what is told of the outcome */
  header: string;
  success: string;
  /**
   * Told when an answer arrives whose success is missing or false. A request that throws brings no
   * message from the editor.
   */
  failed: string;
  /**
   * Without it the buttons carry the general text from AppData.
   */
  ok?: string;
}

/** A page on which a user writes a testimonial. */
export interface TestimonialPage {
  /**
   * A signal, so the title and the button follow when the words change while the page is open.
   */
  readonly words: Signal<EditorWords>;
  /** What the user begins with; absent until it is known. */
  readonly testimonial: Signal<Partial<CommentEntry> | undefined>;
  /**
   * The code of the icon at the end of the button; without one the button has only its text.
   */
  readonly icon?: string;
  /** The content is absent when nothing has ever stood there. */
  send(content: string | undefined, user: CompanyUser): Promise<{ success?: unknown }>;
}

/** Where testimonials are written and changed. Only users get here. */
@Component({
  selector: 'app-testimonial-editor',
  imports: [AppIcon, FieldFrame, FormPage, IonTextarea, SubmitButton],
  template: `
    <app-form-page heading="" [title]="page().words().title">
      <form novalidate (submit)="submit($event)">
        <app-field-frame required [name]="page().words().label ?? ''">
          <ion-textarea
            [autofocus]="true"
            autocapitalize="sentences"
            wrap="soft"
            [rows]="6"
            [aria-label]="page().words().label ?? texts().placeholder_write_your_comment_here"
            [placeholder]="texts().placeholder_write_your_comment_here"
            [readonly]="!page().testimonial() || sending.isBusy()"
            [value]="comment() ?? ''"
            (ionInput)="typed.set($event.detail.value ?? '')"
          />
        </app-field-frame>
        <app-submit-button
          [text]="page().words().button"
          [isComplete]="page().testimonial() !== undefined"
          [isSending]="sending.isBusy()"
        >
          @if (page().icon; as icon) {
            <app-icon slot="end" [code]="icon" />
          }
        </app-submit-button>
      </form>
    </app-form-page>
  `,
  host: { class: 'ion-page' },
  styles: `
    ion-textarea {
      --highlight-height: 0;
    }
  `,
})
export class TestimonialEditor {
  readonly page = input.required<TestimonialPage>();

  private readonly alerts = inject(Alerts);
  private readonly appData = inject(AppData);
  private readonly newAsker = askersHere();
  private readonly pageNavProvider = inject(PageNavProvider);
  private readonly signInQuestion = inject(SignInQuestion);
  private readonly userData = inject(UserData);

  protected readonly texts = uiTexts({
    placeholder_write_your_comment_here: ['Write your comment here', 'ui_texts_testimonial'],
    alert_content_login_to_post_testimonial: ['Login to post testimonial', 'ui_texts_testimonial'],
  });
  /** Whatever arrives later leaves it alone. */
  protected readonly typed = signal<string | undefined>(undefined);
  /**
   * With ?? a text that the user has emptied stays empty; || would bring the old content back as
   * soon as the last letter is deleted.
   */
  protected readonly comment = computed(() => this.typed() ?? toText(this.page().testimonial()?.content));
  protected readonly sending = new OneAtATime();

  /**
   * A constructor can't wait, so the form may already be there when the answer about the user
   * comes.
   */
  constructor() {
    void this.userData.getUser().then((user) => {
      if (!user) void this.pageNavProvider.replacePage({ url: 'login-1' });
    });
  }

  /**
   * Without preventDefault() the browser would submit the form itself and load the page anew.
   * While an alert is open a press does nothing, so the text isn't sent again from behind the
   * message.
   */
  protected submit(event: Event): void {
    event.preventDefault();
    if (!this.alerts.isOpen) void this.sending.run(() => this.send());
  }

  private async send(): Promise<void> {
    const user = await this.userData.getUser();
    // The question isn't waited for: the run ends at once, and the field can be edited again while
    // the question is open.
    if (!user?.id) return void this.askToSignIn();
    // Made before the request leaves, so it belongs to the moment of the press and not to that of
    // the answer.
    const asker = this.newAsker();
    // A failure is turned into undefined, so it neither escapes from the run nor reaches tell().
    // The text stays in the field for another try.
    const answer = await this.page()
      .send(this.comment(), user)
      .catch(() => undefined);
    if (answer) void this.tell(Boolean(answer.success), asker);
  }

  private async askToSignIn(): Promise<void> {
    // The default steps in only when ok is undefined; an empty text would be used as it is.
    const { header, ok = this.appData.alert_button_ok() } = this.page().words();
    const message = this.texts().alert_content_login_to_post_testimonial;
    if (await this.signInQuestion.ask({ header, message, ok })) {
      await this.pageNavProvider.openPage({ url: 'login-1' });
    }
  }

  /** What is refused stays here, to be mended. */
  private async tell(isAccepted: boolean, asker: Asker): Promise<void> {
    const { header, success, failed, ok = this.appData.alert_button_ok() } = this.page().words();
    const message = isAccepted ? success : failed;
    const goesOn = await asker.tell({ header, message, buttons: [{ text: ok }] });
    // Both are needed: a refused text must not vanish with its page, and when the asker doesn't go
    // on, popPage() isn't called.
    if (isAccepted && goesOn) await this.pageNavProvider.popPage();
  }
}
