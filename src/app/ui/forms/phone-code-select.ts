import { booleanAttribute, Component, inject, input, model } from '@angular/core';
import { PhoneCodes } from '@core/forms/phone-codes';
import { SearchSelect } from './search-select';

/** Chooses a country's dialling code, which it holds as digits, or by its name. */
@Component({
  selector: 'app-phone-code-select',
  imports: [SearchSelect],
  template: `
    <app-search-select
      [title]="title()"
      [placeholder]="title()"
      [choices]="byName() ? phoneCodes.names() : phoneCodes.list()"
      [(value)]="value"
      (click)="load()"
    />
  `,
})
export class PhoneCodeSelect {
  readonly title = input.required<string>();
  readonly byName = input(false, { transform: booleanAttribute });
  readonly value = model<string>('');

  protected readonly phoneCodes = inject(PhoneCodes);

  constructor() {
    this.load();
  }

  /** A list that didn't come is asked for again when it is opened. */
  protected load(): void {
    if (!this.phoneCodes.list().length) void this.phoneCodes.load();
  }
}
