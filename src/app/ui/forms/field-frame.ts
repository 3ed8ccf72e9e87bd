import { booleanAttribute, Component, input } from '@angular/core';

/** A field of a form: its name above its control, and what there is to say below. */
@Component({
  selector: 'app-field-frame',
  template: `
    @if (name()) {
      <div class="zq-input-title">
        {{ name() }}
        @if (required()) {
          <span class="zq-dangerTxt" aria-hidden="true">*</span>
        }
      </div>
    }
    <div [class.box]="boxed()"><ng-content /></div>
    @if (hint()) {
      <p class="hint">{{ hint() }}</p>
    }
    @if (note()) {
      <p class="form-validator-note zq-dangerTxt" role="alert">{{ note() }}</p>
    }
  `,
  styleUrl: './field-frame.scss',
})
export class FieldFrame {
  readonly name = input('');
  readonly required = input(false, { transform: booleanAttribute });
  /** Whether a box shows where the control is. */
  readonly boxed = input(true);
  readonly hint = input<string>();
  readonly note = input<string>();
}
