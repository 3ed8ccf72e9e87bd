import { computed, Directive, inject, input } from '@angular/core';
import { DataOption } from '@core/client/data-option';

/** The rules that a form asks its user to agree to, behind the link of a tick-box field. */
@Directive()
export abstract class CustomRules {
  readonly field_key = input<string>();
  /** The field's caption. */
  readonly field_name = input('');

  private readonly dataOption = inject(DataOption);
  protected readonly content = computed(() =>
    this.dataOption.getOption(`custom_form_rules_${this.field_key()}`),
  );
}
