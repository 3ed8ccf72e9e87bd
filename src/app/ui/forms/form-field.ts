import {
  ChangeDetectionStrategy,
  Component,
  computed,
  effect,
  ElementRef,
  inject,
  input,
  viewChild,
} from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { IonInput } from '@ionic/angular/ion-input';
import { IonInputPasswordToggle } from '@ionic/angular/ion-input-password-toggle';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { IonTextarea } from '@ionic/angular/ion-textarea';
import { FuncProvider } from '@core/actions/func-provider';
import { AppData } from '@core/client/app-data';
import { DescribedForm } from '@core/forms/described-form';
import { chatNumber, Field, FieldType } from '@core/forms/field';
import { onlyDigits, stillOffered, Value } from '@core/forms/field-values';
import { PhoneCode } from '@core/forms/phone-codes';
import { Modals } from '@core/overlays/modals';
import { AppIcon } from '../app-icon';
import { Stars } from '../stars';
import type { ListAction } from './choice-list';
import { DateSelect } from './date-select';
import { FieldFrame } from './field-frame';
import { PhoneCodeSelect } from './phone-code-select';
import { PictureField } from './picture-field';
import { PlaceField } from './place-field';
import { SearchSelect } from './search-select';

/** The fields that take a line of text, each with its keyboard, and with what the phone may fill in by itself. */
const lines: Partial<
  Record<FieldType, Partial<Record<'type' | 'inputmode' | 'autocomplete' | 'icon', string>>>
> = {
  text: { type: 'text' },
  user_group_referral_code: { type: 'text' },
  number: { type: 'number', inputmode: 'numeric' },
  email: { type: 'email', autocomplete: 'email', icon: 'mail' },
  password: { type: 'password', autocomplete: 'new-password', icon: 'key' },
  phone_number: { type: 'tel', inputmode: 'numeric', autocomplete: 'tel-national' },
};

/** These look like what they are without a box around them. */
const unboxed: (FieldType | undefined)[] = ['rating', 'image', 'checkbox_rules', 'wa_button', undefined];

/** One field of a described form: its name, the control of its type, and what is wrong with it. */
@Component({
  selector: 'app-form-field',
  // Forms may have a hundred fields, of which one changes at a time.
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AppIcon,
    DateSelect,
    FieldFrame,
    IonButton,
    IonCheckbox,
    IonInput,
    IonInputPasswordToggle,
    IonSelect,
    IonSelectOption,
    IonTextarea,
    PhoneCodeSelect,
    PictureField,
    PlaceField,
    SearchSelect,
    Stars,
  ],
  templateUrl: './form-field.html',
  styleUrl: './form-field.scss',
})
export class FormField {
  readonly form = input.required<DescribedForm>();
  readonly field = input.required<Field>();

  private readonly funcProvider = inject(FuncProvider);
  private readonly modals = inject(Modals);
  protected readonly appData = inject(AppData);

  /** Absent where the page has no control for the type. */
  protected readonly type = computed(() =>
    this.form().hasControl(this.field()) ? this.field().type : undefined,
  );
  protected readonly line = computed(() => lines[this.type()!]);
  protected readonly screen = computed(() => this.form().settings.screen);
  protected readonly texts = computed(() => this.screen().texts());
  protected readonly placeholder = computed(
    () => this.screen().placeholder?.(this.field()) ?? this.field().field_name,
  );
  private readonly key = computed(() => this.field().field_key);
  protected readonly value = computed(() => this.form().value(this.key()));
  /** What is no number stays in its control, which shows it by itself. */
  protected readonly text = computed(() => (Number.isNaN(this.value()) ? '' : String(this.value() ?? '')));
  protected readonly note = computed(() => {
    const { input_text_required, input_text_invalid, input_text_email_wrong_format } = this.texts();
    const fault = this.form().noteOn(this.field());
    const wrong = (this.type() === 'email' && input_text_email_wrong_format) || input_text_invalid;
    return fault && { missing: input_text_required, wrong }[fault];
  });

  protected readonly isRequired = computed(() => this.field().required === 'yes');
  protected readonly isBoxed = computed(() => !unboxed.includes(this.type()));
  /** These say their names themselves. */
  protected readonly hasName = computed(() => !['checkbox_rules', 'wa_button'].includes(this.type() ?? ''));
  /**
   * What is ticked when the list first opens, and counts once the user has agreed to it. The kit only reports
   * an answer that differs from what it has: the empty entry makes sure of that.
   */
  protected readonly ticked = computed(() => {
    const ticked = this.field().choices?.filter(({ checked }) => checked) ?? [];
    return this.value() === '' && ticked.length ? [...ticked.map(({ value }) => value), ''] : undefined;
  });
  /** What the list has ticked. Of a choice that isn't offered, the kit would report that it was taken back. */
  protected readonly selected = computed(() => {
    const offered = stillOffered([this.field()], { [this.key()]: this.value() });
    return this.ticked() ?? (offered[this.key()] || undefined);
  });
  /** A tap on an entry is enough there, but the kit needs seconds to open a long list. */
  protected readonly opensBeside = computed(
    () => this.type() === 'dropdown' && (this.field().choices?.length ?? 0) <= 50,
  );
  protected readonly scanning = computed<ListAction | undefined>(() => {
    const { scanBarcode } = this.screen();
    const canScan = this.type() === 'scan_barcode' && scanBarcode;
    return canScan ? { text: 'Scan Barcode', run: () => scanBarcode(this.field()) } : undefined;
  });

  private readonly control = viewChild<unknown, ElementRef<HTMLElement>>('control', { read: ElementRef });

  constructor() {
    // What a browser couldn't read has never reached the kit, which finds nothing to empty when a form begins anew.
    effect(() => {
      const isNumber = !Number.isNaN(this.value());
      const typed = this.control()?.nativeElement.querySelector('input');
      if (isNumber && typed?.validity.badInput) typed.value = '';
    });
    // The control alone knows what that was. When it goes, or comes to serve another field, nothing is left.
    effect((onCleanup) => {
      const [form, key] = [this.form(), this.key()];
      onCleanup(() => {
        if (Number.isNaN(form.value(key))) form.enter(key, null);
      });
    });
  }

  protected enter(value: Value): void {
    this.form().enter(this.key(), value);
  }

  protected choose({ value, phone_code: name }: PhoneCode): void {
    this.form().enter('phone_code', this.screen().namesPhoneCodes ? name : value);
    this.form().country.set(name);
  }

  /** Some browsers report what they fill in by themselves as a change only. */
  protected typed({ target, currentTarget }: Event): void {
    const control = target as HTMLInputElement;
    if (this.type() === 'phone_number' && this.screen().keepsDigitsOnly) {
      control.value = onlyDigits(control.value);
    }
    const { value } = control;
    const isNumber = this.line()?.inputmode === 'numeric';
    // A browser hands out nothing of what it can't read as a number.
    const isUnreadable = (currentTarget as Element).querySelector('input')?.validity.badInput;
    this.enter(isUnreadable ? NaN : isNumber ? value || null : value);
  }

  protected openCustomRules(): void {
    const { field_key, field_name } = this.field();
    const rulesWindow = this.screen().rulesWindow ?? 'registration-custom-rules';
    void this.modals.open(rulesWindow, { field_key, field_name });
  }

  protected openWhatsApp(): void {
    const phone_no = chatNumber(this.field());
    this.funcProvider.execFunction({ action: 'direct_whatsapp', data: { phone_no } });
  }
}
