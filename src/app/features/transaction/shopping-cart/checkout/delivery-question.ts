import { booleanAttribute, Component, input, output } from '@angular/core';
import { Choice } from '@core/forms/field';
import { ChoiceField } from '@ui/forms/choice-field';
import { FieldFrame } from '@ui/forms/field-frame';
import { SearchSelect } from '@ui/forms/search-select';

/** Something that a courier has to know. Long lists open with a search field. */
@Component({
  selector: 'app-delivery-question',
  imports: [ChoiceField, FieldFrame, SearchSelect],
  template: `
    @if (isLong()) {
      <app-field-frame required [name]="name()">
        <app-search-select
          [title]="name()"
          [placeholder]="placeholder()"
          [disabled]="disabled()"
          [choices]="choices()"
          [waiting]="waiting()"
          [shown]="shown()"
          [value]="value()"
          (valueChange)="chosen.emit($event)"
        />
      </app-field-frame>
    } @else {
      <app-choice-field
        required
        [name]="name()"
        [placeholder]="placeholder()"
        [disabled]="disabled()"
        [choices]="choices()"
        [value]="value()"
        (chosen)="chosen.emit($event)"
      />
    }
  `,
  styles: `
    app-field-frame {
      margin-inline: 16px;
    }
  `,
})
export class DeliveryQuestion {
  readonly name = input.required<string>();
  readonly placeholder = input.required<string>();
  readonly choices = input.required<Choice[]>();
  /** Whether the choices are still on their way */
  readonly waiting = input(false);
  readonly value = input.required<string>();
  readonly isLong = input(false, { transform: booleanAttribute });
  readonly disabled = input(false);
  /** What the closed field says in the place of a long entry */
  readonly shown = input<string>();
  readonly chosen = output<string>();
}
