import {
  afterRenderEffect,
  booleanAttribute,
  Component,
  ElementRef,
  inject,
  input,
  signal,
} from '@angular/core';

type KitField = HTMLIonInputElement | HTMLIonTextareaElement | HTMLIonSelectElement;

let frames = 0;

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
    <div [id]="wordsId">
      @if (hint()) {
        <p class="hint">{{ hint() }}</p>
      }
      @if (note()) {
        <p class="form-validator-note zq-dangerTxt" role="alert">{{ note() }}</p>
      }
    </div>
  `,
  // A select says so when it has been drawn.
  host: { '(ionStyle)': 'drawn.set($event)' },
  styleUrl: './field-frame.scss',
})
export class FieldFrame {
  readonly name = input('');
  readonly required = input(false, { transform: booleanAttribute });
  /** Whether a box shows where the control is. */
  readonly boxed = input(true);
  readonly hint = input<string>();
  readonly note = input<string>();

  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  protected readonly drawn = signal<Event | undefined>(undefined);
  protected readonly wordsId = `field-words-${++frames}`;

  constructor() {
    // The words belong to the control, so that whoever comes back to it hears them.
    afterRenderEffect(() => {
      this.drawn();
      const isWrong = String(!!this.note());
      const words = [this.hint(), this.note()].filter(Boolean).join(' ');
      // No id reaches into the kit's own fields: they take the words themselves, and show nothing of them.
      for (const field of this.host.querySelectorAll<KitField>('ion-input, ion-textarea, ion-select')) {
        field.helperText = words;
        const control = (field.shadowRoot ?? field).querySelector('input, textarea, button');
        control?.setAttribute('aria-invalid', isWrong);
        // The kit marks the required ones, which a button can't be.
        if (field.localName === 'ion-select') control?.setAttribute('role', 'combobox');
        // The kit's select only looks for the words when it is drawn first.
        control?.setAttribute('aria-describedby', words && `${control.id}-helper-text`);
      }
      for (const control of this.host.querySelectorAll('app-opener button, [role="radiogroup"]')) {
        control.setAttribute('aria-describedby', this.wordsId);
        control.setAttribute('aria-invalid', isWrong);
      }
    });
  }
}
