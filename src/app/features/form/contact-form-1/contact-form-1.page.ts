/*
 * Shows a contact form and stores what is written as a user post under this page's post. The texts
 * feed the field names, placeholders and messages, and a known user's email and name are filled in
 * beforehand. Sending first looks for an empty field, then stores the post, and ends in an alert
 * either way. The form is emptied just after a success.
 */
import { Component, computed, inject } from '@angular/core';
import { uiTexts } from '@core/client/ui-texts';
import { DescribedForm } from '@core/forms/described-form';
import { Field } from '@core/forms/field';
import { UserPosts } from '@core/forms/user-posts';
import { Alerts } from '@core/overlays/alerts';
import { PostPage } from '@core/pages/post-page';
import { FormView } from '@ui/forms/form-view';
import { PageFrame } from '@ui/page-frame';
import { PageHeader } from '@ui/page-header';
import { contactForm1Texts } from './contact-form-1-texts';

/** A message to the client, from anybody. The post gives the title alone: the form is there without it. */
@Component({
  selector: 'app-contact-form-1',
  imports: [FormView, PageFrame, PageHeader],
  template: `
    <app-page-frame padded [page]="this" [refresh]="false">
      <app-page-header
        progressType="indeterminate"
        [title]="title()"
        [showSkeleton]="false"
        [showBackButton]="showBackButton()"
        [showMenuButton]="showMenuButton()"
        [showProgressBar]="form.submitProgress()"
      />
      <ng-template #content>
        <h1 class="zq-title">{{ texts().ui_text_title_fill_form }}</h1>
        <app-form
          [form]="form"
          [title]="texts().ui_list_header_fill_form"
          [button]="texts().text_button_submit"
          (submitted)="submitForm()"
        />
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    h1 {
      margin: 24px 0 32px;
      font-size: 3rem;
      line-height: 1.1;
      text-align: center;
      overflow-wrap: anywhere;
    }
  `,
})
export default class ContactForm1Page extends PostPage {
  private readonly alerts = inject(Alerts);
  private readonly userPosts = inject(UserPosts);

  /**
   * Set up before `words` and `form`; `form` takes this field as it is, so it has to come first.
   */
  protected readonly texts = uiTexts(contactForm1Texts);
  /** What to say of a field that is empty, and what stands in it until it is filled in. */
  private readonly words = computed((): Record<string, { placeholder: string; missing: string }> => {
    const texts = this.texts();
    return {
      email: { placeholder: texts.input_placeholder_email, missing: texts.input_required_error_email },
      name: { placeholder: texts.input_placeholder_name, missing: texts.input_required_error_name },
      content: { placeholder: texts.input_placeholder_content, missing: 'Content must be filled' },
    };
  });

  /**
   * `words` and `submitForm` look things up by these field keys. A new field also needs an entry
   * in `words`, or reading its placeholder fails.
   */
  protected readonly form = new DescribedForm({
    fields: (): Field[] => {
      const { input_text_email, input_text_name, input_text_content } = this.texts();
      return [
        { field_key: 'email', field_name: input_text_email, type: 'email', required: 'yes', autofocus: true },
        { field_key: 'name', field_name: input_text_name, type: 'text', required: 'yes' },
        { field_key: 'content', field_name: input_text_content, type: 'textarea', required: 'yes', rows: 5 },
      ];
    },
    screen: {
      texts: this.texts,
      placeholder: ({ field_key }) => this.words()[field_key].placeholder,
      hasClearButtons: true,
    },
    start: () => {
      // The empty object stands in when there is no user, and both fields then start as ''.
      const { email, username } = this.userData.user() ?? {};
      return { email: email ?? '', name: username ?? '' };
    },
    checkedWhenSent: ['email', 'text', 'textarea'],
  });

  protected submitForm(): Promise<void> {
    // The whole sending runs inside the form's own `submit`, including the early exit for an empty
    // field.
    return this.form.submit(async () => {
      // Any address will do: whoever wants an answer gives one that works.
      const empty = this.form.faults().find(({ fault }) => fault === 'missing');
      // Just a 'missing' fault stops the sending, and the first one found is the one that is told.
      // An email in the wrong format goes through.
      if (empty) {
        return this.presentAlert({ success: false, message: this.words()[empty.field.field_key].missing });
      }
      // The content becomes the post itself. The other fields, email and name, go together into
      // `meta` as JSON.
      const { content, ...sender } = this.form.toSend();
      // Made before the wait, so that it can tell afterwards whether the answer still has
      // somewhere to go.
      const asker = this.newAsker();
      const success = await this.userPosts.store(({ company_id, user_id }) => ({
        content: String(content),
        company_id,
        user_id,
        post_id: this.id,
        meta: JSON.stringify(sender),
      }));
      // Leaves without a reset or an alert, even if the post was stored.
      if (!asker.isAtPhone) return;
      // After a failure the fields keep what was typed, so it can be sent again.
      if (success) this.form.reset();
      else console.warn('Submit Contact Form Fail');
      const { alert_submit_form_success, alert_submit_form_failed } = this.texts();
      this.presentAlert({ success, message: success ? alert_submit_form_success : alert_submit_form_failed });
    });
  }

  /**
   * Used for an empty field as well as for the outcome of sending, so both have the same header
   * and differ in subheader and message. It doesn't wait for the alert to be closed.
   */
  private presentAlert({ success, message }: { success: boolean; message: string }): void {
    const { alert_contact_form_title, alert_text_success, alert_text_failed } = this.texts();
    void this.alerts.show({
      header: alert_contact_form_title,
      subHeader: success ? alert_text_success : alert_text_failed,
      message,
      buttons: [{ text: 'OK' }],
    });
  }
}
