/*
 * Shows a form that is described in a post's meta and sends what the user fills in. The post's
 * field list runs through readFields and withProducts into DescribedForm, which calls back into
 * the page for alerts, placeholders and bar codes. Submitting checks that form's values, stores
 * them through UserPosts and reports the outcome in an alert. Scanning and storing both use
 * formId, so they name the same post.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { uiTexts } from '@core/client/ui-texts';
import { toList } from '@core/data/json';
import { getPostMeta } from '@core/data/meta';
import { DescribedForm } from '@core/forms/described-form';
import { choiceOf, Field, FieldType, readFields } from '@core/forms/field';
import { asDialledText, readPlace } from '@core/forms/field-values';
import { UserPosts } from '@core/forms/user-posts';
import { Alerts } from '@core/overlays/alerts';
import { PostPage } from '@core/pages/post-page';
import { FormView } from '@ui/forms/form-view';
import { PageFrame } from '@ui/page-frame';
import { PageHeader } from '@ui/page-header';
import { RichText } from '@ui/rich-text';
import { Segments } from '@ui/segments';
import { Skeleton, textBars } from '@ui/skeleton';
import { ViewerPicture } from '@ui/viewer-picture';
import { BarcodeLookup } from './barcode-lookup';
import { form1Texts } from './form-1-texts';
import { FormHistory } from './form-history';

/** What the controls say while they are empty; the others say the field's name. */
const placeholders: Partial<Record<FieldType, keyof typeof form1Texts>> = {
  text: 'placeholder_type_here',
  number: 'placeholder_type_here',
  password: 'placeholder_type_here',
  email: 'placeholder_type_here',
  textarea: 'placeholder_type_here',
  date: 'placeholder_select_here',
  time: 'placeholder_select_here',
  checkbox: 'placeholder_select_here',
  radio: 'placeholder_select_one',
  dropdown: 'placeholder_select_one',
};

/** A form that the client has described in a post. Where the client answers, users find earlier ones in History. */
@Component({
  selector: 'app-form-1',
  imports: [
    FormHistory,
    FormView,
    IonToolbar,
    PageFrame,
    PageHeader,
    RichText,
    Segments,
    Skeleton,
    ViewerPicture,
  ],
  templateUrl: './form-1.page.html',
  styleUrl: './form-1.page.scss',
})
export default class Form1Page extends PostPage {
  /**
   * The alerts that presentAlert shows, for the form's own messages as well as for the outcome of
   * a submission.
   */
  private readonly alerts = inject(Alerts);
  private readonly barcodeLookup = inject(BarcodeLookup);
  private readonly userPosts = inject(UserPosts);

  protected readonly bars = textBars;
  protected readonly texts = uiTexts(form1Texts);
  protected readonly by_category = signal('form');
  /**
   * Only the exact text "YES" switches this on; "yes", or a post without that meta, gives false.
   */
  protected readonly reply_to_enabled = computed(() => this.meta('reply_to_enabled') === 'YES');
  protected readonly segments = computed((): [string, string][] => [
    ['form', this.texts().ui_text_form],
    ['history', this.texts().ui_text_history],
  ]);
  /** A language version stands for its base post. */
  protected readonly formId = computed(() => this.post()?.post_id ?? this.post()?.id ?? this.id);

  /**
   * The callbacks below are arrow functions that read signals when they are called, so the form
   * can be built before the post is there.
   */
  protected readonly form = new DescribedForm({
    // Read from the post at every call, so the fields appear once it has loaded and change when it
    // is loaded again.
    fields: () => readFields(this.meta('custom_form_fields')).map((field) => this.withProducts(field)),
    screen: {
      texts: this.texts,
      presentAlert: (message) => this.presentAlert(message),
      placeholder: ({ type, field_name }) => {
        // A type without an entry falls back to the field's name: a text field says "Type here" by
        // default, a location field says its own name.
        const text = placeholders[type];
        return text ? this.texts()[text] : field_name;
      },
      // formId is read at the moment of the scan, so the post's own id is sent once it is known,
      // and not the id that stands in for it before.
      scanBarcode: ({ field_key }) => this.barcodeLookup.scan(this.formId(), field_key),
    },
    without: ['checkbox_rules', 'wa_button', 'user_group_referral_code'],
    checkedWhenSent: ['image'],
    sent: { phone_number: asDialledText },
  });

  /** Two routes lead here, and share one copy. */
  protected override copyKey(): string {
    // The id keeps the copies of different forms apart: id 12 gives "form-1_12", whichever route
    // was taken.
    return `form-1_${this.id}`;
  }

  protected override params() {
    return { have_scan_barcode: true };
  }

  private meta(key: string): string | undefined {
    return getPostMeta(this.post()?.post_meta, key);
  }

  /**
   * Gives a scan_barcode field the names of its products as choices, found in the post under the
   * field's key. The spread makes a new object, so the field that was read stays as it was; fields
   * of other types pass through untouched.
   */
  private withProducts(field: Field): Field {
    if (field.type !== 'scan_barcode') return field;
    const products = toList(this.post()?.barcode_products?.[field.field_key]);
    return { ...field, choices: products.map(({ name }) => choiceOf(name)) };
  }

  protected populateDataByCategory(category: string): void {
    this.by_category.set(category);
    // Going back to the form loads the post again. History needs no call here, because its list
    // fetches by itself when it opens.
    if (category === 'form') void this.load();
  }

  protected submitForm(): Promise<void> {
    return this.form.submit(async () => {
      const { alert_content_please_fill_required, popup_form_submit_failed, popup_form_submit_success } =
        this.texts();
      // Both checks must pass before anything is sent, and they share one message. The second
      // catches places that count as filled in but lack a name.
      if (this.form.faults().length || this.form.fields().some((field) => this.isNameless(field))) {
        return this.presentAlert(alert_content_please_fill_required);
      }
      // Turned into text once, before the request, so what the user changes during the wait isn't
      // part of this submission.
      const meta = JSON.stringify(this.form.toSend());
      // Taken before the wait, since the check after it concerns whoever started this submission.
      const asker = this.newAsker();
      const isStored = await this.userPosts.store(({ user_id, company_id }) => ({
        post_id: this.formId(),
        user_id,
        company_id,
        meta,
        content: '',
      }));
      // By now the request is over; leaving here only skips the reset and the alert, and doesn't
      // take back what was stored.
      if (!asker.isAtPhone) return;
      // A failed submission keeps its values, so the user can try again without filling in the
      // form anew.
      if (isStored) this.form.reset();
      this.presentAlert(isStored ? popup_form_submit_success : popup_form_submit_failed);
    });
  }

  /** A place that was confirmed without a search has no name, which is no answer where one is required. */
  private isNameless({ type, required, field_key }: Field): boolean {
    // A required location with coordinates but no name counts as nameless, and so does one without
    // a readable place. An optional location passes either way.
    return type === 'location' && required === 'yes' && !readPlace(this.form.value(field_key))?.name;
  }

  private presentAlert(message: string): void {
    const { popup_form_title: header, popup_form_button_submit_success: text } = this.texts();
    // Not awaited, so a submission is over without waiting for the alert.
    void this.alerts.show({ header, message, buttons: [{ text }] });
  }
}
