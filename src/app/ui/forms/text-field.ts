import { booleanAttribute, Component, computed, input, model } from '@angular/core';
import { IonInput } from '@ionic/angular/ion-input';
import { IonTextarea } from '@ionic/angular/ion-textarea';
import { FieldFrame } from './field-frame';

type Keys = Partial<Pick<IonInput, 'type' | 'inputmode' | 'autocapitalize' | 'autocomplete'>>;

/** What the phone's keyboard, and its memory of what the user is called, make of a field. */
const kinds = {
  text: {},
  number: { inputmode: 'tel' },
  name: { autocapitalize: 'words', autocomplete: 'name' },
  // With the type, a blank that keyboards add doesn't count.
  email: { type: 'email', inputmode: 'email', autocomplete: 'email' },
} satisfies Record<string, Keys>;

/**
 * A field of its own, outside of a described form, that takes a line of text, or with `rows` several:
 *
 *     <app-text-field name="Message" [rows]="6" [(value)]="message" />
 */
@Component({
  selector: 'app-text-field',
  imports: [FieldFrame, IonInput, IonTextarea],
  template: `
    <app-field-frame [name]="name()" [required]="required()">
      @if (rows()) {
        <ion-textarea
          autocapitalize="sentences"
          wrap="soft"
          [rows]="rows()"
          [attr.aria-label]="name()"
          [placeholder]="placeholder() ?? name()"
          [value]="value()"
          (ionInput)="value.set($event.detail.value ?? '')"
        />
      } @else {
        <ion-input
          [type]="keys().type ?? 'text'"
          [inputmode]="keys().inputmode"
          [autocapitalize]="keys().autocapitalize ?? 'off'"
          [autocomplete]="keys().autocomplete ?? 'off'"
          [clearInput]="clear()"
          [readonly]="readonly()"
          [attr.aria-label]="name()"
          [placeholder]="placeholder() ?? name()"
          [value]="value()"
          (ionInput)="value.set($event.detail.value ?? '')"
        />
      }
    </app-field-frame>
  `,
  styles: `
    ion-input,
    ion-textarea {
      --highlight-height: 0;

      min-height: 48px;

      /* A phone zooms into fields with smaller letters. */
      font-size: max(16px, 1rem);
    }
  `,
})
export class TextField {
  readonly name = input.required<string>();
  /** What an empty field says; left out, its name */
  readonly placeholder = input<string>();
  readonly kind = input<keyof typeof kinds>('text');
  readonly rows = input<number>();
  readonly required = input(false, { transform: booleanAttribute });
  readonly readonly = input(false, { transform: booleanAttribute });
  /** Whether a cross empties the field */
  readonly clear = input(false, { transform: booleanAttribute });
  readonly value = model('');

  protected readonly keys = computed((): Keys => kinds[this.kind()]);
}
