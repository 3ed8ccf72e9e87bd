import { computed, inject, Injectable, untracked } from '@angular/core';
import { uiTexts } from '@core/client/ui-texts';
import { DescribedForm } from '@core/forms/described-form';
import { Field, withClientNames } from '@core/forms/field';
import { formTexts } from '@core/forms/form-texts';
import { Alerts, AlertText } from '@core/overlays/alerts';
import { CartBuyer } from './cart-buyer';
import { CartOptions } from './cart-options';

const buyerFields: Field[] = [
  { field_key: 'username', field_name: 'Name', type: 'text', required: 'yes' },
  { field_key: 'email', field_name: 'Email', type: 'text', required: 'yes' },
];

/** What the buyer has to say for the order. */
@Injectable()
export class CartForm {
  private readonly alerts = inject(Alerts);
  private readonly buyer = inject(CartBuyer);
  private readonly options = inject(CartOptions);
  private readonly texts = uiTexts({
    ...formTexts,
    ui_text_required_field: ['Required Field', 'ui_texts_custom_forms'],
  });

  private readonly fields = computed(() =>
    withClientNames(buyerFields, this.options.getOption('default_transaction_fields')),
  );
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

  private begin(): DescribedForm {
    const { username = '', email = '' } = (!this.buyer.isGuest() && this.buyer.user()) || {};
    return new DescribedForm({
      fields: this.fields,
      texts: this.texts,
      presentAlert: (message) => this.alerts.show({ header: '', message }),
      start: () => ({ username, email }),
      rulesWindow: 'shopping-custom-rules',
    });
  }
}
