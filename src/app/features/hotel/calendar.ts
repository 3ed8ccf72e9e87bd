import {
  afterNextRender,
  Component,
  computed,
  ElementRef,
  inject,
  Injector,
  input,
  linkedSignal,
  ViewEncapsulation,
} from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { AppData } from '@core/client/app-data';
import { daysAfter, monthsAfter, today, weeksOf } from '@core/data/days';
import { windowCloser } from '@core/overlays/window-closer';
import { AppIcon } from '@ui/app-icon';

const months = ['Jan', 'Feb', 'March', 'April', 'May', 'June', 'July', 'Aug', 'Sept', 'Oct', 'Nov', 'Dec'];
const weekdays = [
  ['Su', 'Sunday'],
  ['M', 'Monday'],
  ['T', 'Tuesday'],
  ['W', 'Wednesday'],
  ['T', 'Thursday'],
  ['F', 'Friday'],
  ['S', 'Saturday'],
];
/** By how many days the arrow keys go on. */
const steps: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1, ArrowUp: -7, ArrowDown: 7 };
const turns: Record<string, number> = { PageUp: -1, PageDown: 1 };

/** The days of a month to choose one from, in a small window. It hands back the marked day once that is set. */
@Component({
  selector: 'app-calendar',
  imports: [AppIcon, IonButton, IonSelect, IonSelectOption],
  templateUrl: './calendar.html',
  styleUrl: './calendar.scss',
  // The window is the modal's own element, outside of this one.
  encapsulation: ViewEncapsulation.None,
  host: { class: 'zq-card' },
})
export default class Calendar {
  readonly value = input('');
  /** Earlier days can't be chosen. */
  readonly first = input(today());
  readonly texts = input.required<Record<'text_select_check_in_date' | 'text_today' | 'text_set', string>>();

  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly injector = inject(Injector);
  protected readonly appData = inject(AppData);
  protected readonly close = windowCloser();
  protected readonly today = today();
  protected readonly weekdays = weekdays;

  protected readonly marked = linkedSignal(() => this.notTooEarly(this.value() || this.today));
  protected readonly month = linkedSignal(() => this.marked().slice(0, 7));
  protected readonly weeks = computed(() => weeksOf(this.month()));
  /** The day that the tab key finds. */
  protected readonly tabStop = computed(() => {
    const days = this.weeks().flat();
    return days.includes(this.marked()) ? this.marked() : days.find((day) => day && day >= this.first());
  });
  protected readonly year = computed(() => this.month().slice(0, 4));
  protected readonly years = computed(() => {
    const [from, shown] = [this.first(), this.month()].map((day) => Number(day.slice(0, 4)));
    return Array.from({ length: Math.max(10, shown - from + 1) }, (_, index) => String(from + index));
  });
  protected readonly months = computed(() =>
    months
      .map((name, index) => ({ name, month: monthsAfter(`${this.year()}-01`, index) }))
      .filter(({ month }) => month >= this.first().slice(0, 7)),
  );

  protected show(month: string): void {
    this.month.set(this.notTooEarly(`${month}-31`).slice(0, 7));
  }

  protected turn(months: number): void {
    this.show(monthsAfter(this.month(), months));
  }

  protected turnByKey(event: KeyboardEvent): void {
    const { key } = event;
    const day = this.tabStop();
    if (day && key in steps) this.marked.set(this.notTooEarly(daysAfter(day, steps[key])));
    else if (key in turns) this.turn(turns[key]);
    else return;
    event.preventDefault();
    const focus = () => this.element.querySelector<HTMLElement>('td [tabindex="0"]')?.focus();
    afterNextRender(focus, { injector: this.injector });
  }

  /** The whole date, for those who don't see the month above. */
  protected nameOf(day: string): string {
    return new Date(day).toLocaleDateString('en-US', { dateStyle: 'full', timeZone: 'UTC' });
  }

  private notTooEarly(day: string): string {
    return day < this.first() ? this.first() : day;
  }
}
