import { Component, computed, inject, input, model } from '@angular/core';
import { showDay } from '@core/forms/field-values';
import { Modals } from '@core/overlays/modals';
import { Opener } from './opener';

/** Chooses a day, "YYYY-MM-DD", or with `presentation="time"` a time, "HH:mm". */
@Component({
  selector: 'app-date-select',
  imports: [Opener],
  template: `
    <app-opener
      [label]="label()"
      [text]="presentation() === 'date' ? day() : value()"
      [placeholder]="placeholder()"
      (opened)="open()"
    />
  `,
})
export class DateSelect {
  readonly label = input.required<string>();
  readonly placeholder = input('');
  readonly presentation = input<'date' | 'time'>('date');
  /** The hours and minutes that can be picked; left out, all of them */
  readonly hours = input<number[]>();
  readonly minutes = input<number[]>();
  /** The order in which a day is shown, such as "MMM DD, YYYY" */
  readonly dayOrder = input<string>();
  readonly value = model<string>('');

  private readonly modals = inject(Modals);
  protected readonly day = computed(() => showDay(this.value(), this.dayOrder()));

  protected async open(): Promise<void> {
    const picked = await this.modals.open<string>('date-picker', {
      presentation: this.presentation(),
      value: this.value(),
      hours: this.hours(),
      minutes: this.minutes(),
    });
    if (picked) this.value.set(picked);
  }
}
