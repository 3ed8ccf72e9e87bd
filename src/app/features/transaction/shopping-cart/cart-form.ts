import { computed, inject, Injectable, untracked } from '@angular/core';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { DescribedForm } from '@core/forms/described-form';
import { Field, readFields, withClientNames } from '@core/forms/field';
import { Answers, asHeld, asText, storedAnswers, Values } from '@core/forms/field-values';
import { formTexts, wrongFormatText } from '@core/forms/form-texts';
import { Alerts, AlertText } from '@core/overlays/alerts';
import { CartAddress } from './cart-address';
import { CartBuyer } from './cart-buyer';
import { CartLines } from './cart-lines';
import { CartOptions } from './cart-options';

const buyerFields: Field[] = [
  { field_key: 'username', field_name: 'Name', type: 'text', required: 'yes' },
  { field_key: 'email', field_name: 'Email', type: 'text', required: 'yes' },
];

/** What the buyer has to say for the order. */
@Injectable()
export class CartForm {
  private readonly alerts = inject(Alerts);
  private readonly address = inject(CartAddress);
  private readonly buyer = inject(CartBuyer);
  private readonly cartOptions = inject(CartOptions);
  private readonly lines = inject(CartLines);
  private readonly options = inject(DataOption);
  private readonly texts = uiTexts({
    ...formTexts,
    ...wrongFormatText,
    input_text_required: ['This field is required', 'ui_texts_custom_forms'],
    ui_text_select_phone_code: ['Select Phone Code', 'ui_texts_address_list'],
    ui_text_required_field: ['Required Field', 'ui_texts_custom_forms'],
    alert_header_location_service: ['Location Service', 'ui_texts_general'],
  });

  private readonly fields = computed<Field[]>(() => {
    const names = this.cartOptions.getOption('default_transaction_fields');
    const disabled = this.address.guestAddress() !== undefined;
    // Clients may describe two fields for an address. One is for carts that need none besides.
    const isWithoutAddress = this.address.isInUse() || this.lines.kinds().nftEnabled;
    const left = isWithoutAddress ? 'address' : 'vex_address';
    return [
      ...withClientNames(buyerFields, names).map((field) => ({ ...field, disabled })),
      ...readFields(this.cartOptions.getOption('custom_transaction_fields')).filter(
        ({ field_key }) => field_key !== left,
      ),
    ];
  });
  /** A guest's address says who they are. */
  private readonly fixed = computed((): Values => {
    const guest = this.address.guestAddress();
    if (!guest) return {};
    return { username: guest.name ?? '', email: guest.email ?? '' };
  });
  /** What is known of the buyer: earlier answers, and the address. */
  private readonly start = computed<Answers>(() => {
    const user = this.buyer.isGuest() ? undefined : this.buyer.user();
    const stored = storedAnswers(this.fields(), user?.company_user_meta);
    const { name = '', phone_code = '', phone_number = '' } = this.address.userAddress() ?? {};
    // Beside a phone number stands its dialling code; in a line of text it is a part of the number.
    const hasCode = this.fields().some(
      (field) => field.field_key === 'phone' && field.type === 'phone_number',
    );
    const phone = hasCode ? { phone_number, phone_code } : (phone_code && `+${phone_code}`) + phone_number;
    const buyer = { username: user?.username ?? '', email: user?.email ?? '' };
    return { full_name: name, phone, ...stored, ...buyer };
  });
  /** Each buyer has one of their own. What they have typed is there when they come back to the page. */
  readonly form = computed(() => {
    this.buyer.id();
    return untracked(() => this.begin());
  });
  readonly isComplete = computed(() => this.form().isComplete());

  /** Rules that the buyer hasn't agreed to */
  missingRule(): AlertText | undefined {
    const rule = this.form()
      .faults()
      .find(({ field }) => field.type === 'checkbox_rules');
    return rule && { header: rule.field.field_name, message: this.texts().ui_text_required_field };
  }

  /** After an order */
  refreshFields(): void {
    this.form().reset('username', 'email');
  }

  /** What can't be changed here is part of the order all the same. */
  toSend(): Record<string, unknown> {
    const isForGuests = this.options.isOn('guest_checkout_enabled');
    const answers: Record<string, unknown> = { ...this.form().toSend(), ...(isForGuests && this.fixed()) };
    const { email } = answers;
    // Guests find their order by it, and a keyboard may have added a blank.
    return typeof email === 'string' ? { ...answers, email: email.trim() } : answers;
  }

  private begin(): DescribedForm {
    return new DescribedForm({
      fields: this.fields,
      screen: {
        texts: this.texts,
        presentAlert: (message) =>
          this.alerts.show({ header: this.texts().alert_header_location_service, message }),
        namesOthers: true,
        placeholder: ({ type, field_name }) => (type === 'password' ? type : field_name),
        rulesWindow: 'shopping-custom-rules',
      },
      without: ['scan_barcode', 'user_group_referral_code', 'wa_button'],
      start: this.start,
      fixed: this.fixed,
      // An order has lists and records, however the buyer's earlier answers are stored.
      sent: { checkbox: asHeld, phone_number: asText },
    });
  }
}
