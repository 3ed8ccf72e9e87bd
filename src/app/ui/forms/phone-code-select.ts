import { Component, inject, input, output } from '@angular/core';
import { PhoneCode, PhoneCodes } from '@core/forms/phone-codes';
import { SearchSelect } from './search-select';

/** Chooses a country for its dialling code. */
@Component({
  selector: 'app-phone-code-select',
  imports: [SearchSelect],
  template: `
    <app-search-select
      [title]="title()"
      [placeholder]="title()"
      [choices]="phoneCodes.names()"
      [waiting]="phoneCodes.isLoading()"
      [value]="phoneCodes.nameOf(code(), country())"
      (valueChange)="choose($event)"
      (click)="load()"
    />
  `,
})
export class PhoneCodeSelect {
  readonly title = input.required<string>();
  /** The digits, or the country's name */
  readonly code = input.required<string>();
  /** The one that was chosen last: others may have the same digits. */
  readonly country = input('');
  readonly chosen = output<PhoneCode>();

  protected readonly phoneCodes = inject(PhoneCodes);

  constructor() {
    this.load();
  }

  protected choose(name: string): void {
    const code = this.phoneCodes.find(name);
    if (code) this.chosen.emit(code);
  }

  /** A list that didn't come is asked for again when it is opened. */
  protected load(): void {
    if (!this.phoneCodes.list().length) void this.phoneCodes.load();
  }
}
