import { booleanAttribute, Component, inject, input, output } from '@angular/core';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { AppData } from '@core/client/app-data';
import { Choice } from '@core/forms/field';
import { AppIcon } from '../app-icon';
import { FieldFrame } from './field-frame';

/**
 * A field of its own, outside of a form, that takes one of a few entries:
 *
 *     <app-choice-field name="Payment Type" [choices]="types()" [value]="type()" (chosen)="change($event)" />
 */
@Component({
  selector: 'app-choice-field',
  imports: [AppIcon, FieldFrame, IonSelect, IonSelectOption],
  template: `
    <app-field-frame [name]="name()" [required]="required()">
      <ion-select
        toggleIcon="svg/chevron-down.svg"
        [interface]="compact() ? 'popover' : 'alert'"
        [attr.aria-label]="name()"
        [interfaceOptions]="compact() ? {} : { header: name() }"
        [placeholder]="placeholder()"
        [disabled]="disabled()"
        [value]="value()"
        [cancelText]="appData.alert_button_cancel()"
        [okText]="appData.alert_button_ok()"
        (ionChange)="chosen.emit($event.detail.value)"
      >
        @if (icon()) {
          <app-icon slot="start" [code]="icon()" />
        }
        @for (choice of choices(); track choice.value) {
          <ion-select-option [value]="choice.value">{{ choice.label }}</ion-select-option>
        }
      </ion-select>
    </app-field-frame>
  `,
  styles: `
    :host {
      display: block;
      margin-inline: 16px;
    }

    ion-select {
      --highlight-height: 0;

      min-height: 48px;
    }

    ion-select::part(container) {
      flex: 1;
    }
  `,
})
export class ChoiceField {
  readonly name = input.required<string>();
  readonly placeholder = input('');
  readonly required = input(false, { transform: booleanAttribute });
  readonly disabled = input(false);
  /** Whether the entries open beside the field, where a tap on one is enough. */
  readonly compact = input(false, { transform: booleanAttribute });
  readonly icon = input<string>();
  readonly choices = input.required<Choice[]>();
  readonly value = input<string>();
  readonly chosen = output<string>();

  protected readonly appData = inject(AppData);
}
