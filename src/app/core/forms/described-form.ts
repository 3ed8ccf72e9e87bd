import { computed, signal } from '@angular/core';
import { OneAtATime } from '@core/data/one-at-a-time';
import { Field, FieldType, fieldTypes } from './field';
import {
  asHeld,
  asMidnight,
  asNumber,
  asText,
  Converter,
  isEmpty,
  joined,
  onlyDigits,
  Value,
  Values,
} from './field-values';
import { FormTexts } from './form-texts';

/** What makes a form that of its page. */
export interface FormSettings {
  fields: () => Field[];
  texts: () => FormTexts;
  /** Shows a message in the page's own alert. */
  presentAlert: (message: string) => unknown;

  /** The page's name in `column_show`. A page without one shows every field, the hidden ones too. */
  column?: 'register' | 'profile';
  /** Types that have no control on this page. What such a field holds is sent all the same. */
  without?: readonly FieldType[];
  /** Whether a field without a control still shows its name. */
  namesOthers?: boolean;
  /** What the fields hold until the user changes them. */
  start?: () => Values;
  /** What the page knows by itself, whatever has been typed. */
  fixed?: () => Values;

  /** The fewest characters of a password. */
  passwordLength?: number;
  /** The types that don't keep the button off: they are checked when the form is sent. */
  checkedWhenSent?: readonly FieldType[];
  /** How the values of a type are sent, where it isn't the usual way. */
  sent?: Partial<Record<FieldType, Converter>>;

  /** What an empty control says; left out, the field's name. */
  placeholder?: (field: Field) => string;
  /** Whether a cross empties a line of text. */
  hasClearButtons?: boolean;
  /** Whether phone numbers lose whatever is no digit as soon as it is typed. */
  keepsDigitsOnly?: boolean;
  /** Whether a dialling code is kept by its name in the list, instead of its digits. */
  namesPhoneCodes?: boolean;
  /** How days are shown; left out, "MMM DD, YYYY". */
  dayOrder?: string;
  /** Whether the map always opens where the phone is, instead of at the place chosen last. */
  placesBeginHere?: boolean;
  /** Finds a choice by its bar code. */
  scanBarcode?: (field: Field) => Promise<string | undefined>;
  /** The window with the rules behind a tick; left out, that of the registration. */
  rulesWindow?: string;
}

const usual: Partial<Record<FieldType, Converter>> = {
  number: asNumber,
  phone_number: asText,
  date: asMidnight,
  checkbox: joined,
};

/**
 * A form that the client describes on the back-end, without its screen: `<app-form [form]="form" />` draws
 * it. What the user enters is kept apart from the fields, and so outlives every new list of them.
 */
export class DescribedForm {
  private readonly entered = signal<Values>({});
  /** Once it has been sent, a form holds nothing, not even what it began with. */
  private readonly isSpent = signal(false);
  private readonly start = computed<Values>(() => (this.isSpent() ? {} : (this.settings.start?.() ?? {})));

  /** One tick for all the rules in the form. */
  readonly agreed = signal(false);
  private readonly submission = new OneAtATime();
  readonly submitProgress = this.submission.isBusy;

  readonly fields = computed(() => this.settings.fields());
  readonly shownFields = computed(() =>
    this.fields().filter(
      (field) =>
        field.type !== 'phone_code' &&
        this.isOnPage(field) &&
        (this.hasControl(field) || this.settings.namesOthers),
    ),
  );
  /** In the order of the fields. */
  readonly faults = computed(() =>
    this.fields().flatMap((field) => {
      const fault = this.faultOf(field);
      return fault ? [{ field, fault }] : [];
    }),
  );
  /** Whether the button is on. */
  readonly isComplete = computed(() => {
    const late: readonly FieldType[] = ['checkbox_rules', ...(this.settings.checkedWhenSent ?? [])];
    return this.faults().every(({ field }) => late.includes(field.type));
  });

  constructor(readonly settings: FormSettings) {}

  value(key: string): Value {
    const sources = [this.settings.fixed?.() ?? {}, this.entered(), this.start()];
    const values = sources.find((values) => Object.hasOwn(values, key));
    return values ? values[key] : this.isSpent() ? null : '';
  }

  enter(key: string, value: Value): void {
    this.entered.update((values) => ({ ...values, [key]: value }));
  }

  hasControl({ type }: Field): boolean {
    return fieldTypes.includes(type) && !this.settings.without?.includes(type);
  }

  /** What to tell below the field: nothing before the user has been there. */
  noteOn(field: Field): Fault | undefined {
    return Object.hasOwn(this.entered(), field.field_key) ? this.faultOf(field) : undefined;
  }

  /** Only what the user can see and change here is ever at fault. */
  private faultOf(field: Field): Fault | undefined {
    if (field.disabled || field.type === 'wa_button' || !this.isOnPage(field) || !this.hasControl(field)) {
      return undefined;
    }
    const value =
      field.type === 'checkbox_rules' ? Number(this.agreed()) || null : this.value(field.field_key);
    return findFault(field, value, this.settings.passwordLength);
  }

  private isOnPage({ hidden, column_show }: Field): boolean {
    const { column } = this.settings;
    return !column || (hidden !== 'yes' && [column, 'all', '', undefined, null].includes(column_show));
  }

  /** The values by field, as the back-end takes them. */
  toSend(): Record<string, unknown> {
    const phone_code = asText(this.value('phone_code'), 'phone_code');
    const entries = this.fields()
      .filter((field) => !field.disabled && !(field.type === 'wa_button' && this.hasControl(field)))
      .map(({ type, field_key }) => {
        const convert = this.settings.sent?.[type] ?? usual[type] ?? asHeld;
        const value = convert(this.value(field_key), field_key);
        return [field_key, type === 'phone_number' ? { phone_number: value, phone_code } : value];
      });
    return Object.fromEntries(entries);
  }

  /** Sends the form, once: a second tap while that is under way does nothing. */
  submit(send: () => Promise<unknown>): Promise<void> {
    return this.submission.run(send);
  }

  /** Empties a form that has been sent, but for the fields named. */
  reset(...kept: string[]): void {
    const values = Object.fromEntries(kept.map((key) => [key, this.value(key)]));
    this.restart();
    this.entered.set(values);
    this.isSpent.set(true);
  }

  /** Begins anew, with what the form began with. */
  restart(): void {
    this.entered.set({});
    this.isSpent.set(false);
    this.agreed.set(false);
  }
}

/** A field that needs something holds nothing, or what it holds can't be right. */
export type Fault = 'missing' | 'wrong';

/** Anything may stand for the dot of the domain, so there need be none. */
export const emailPattern = /^[a-zA-Z0-9_.+-]+@[a-zA-Z0-9-]+.[a-zA-Z0-9-.]+$/;

export function findFault({ type, required }: Field, value: Value, passwordLength = 0): Fault | undefined {
  if (isEmpty(type === 'phone_number' ? onlyDigits(value) : value)) {
    return required === 'yes' ? 'missing' : undefined;
  }
  const text = String(value);
  const isWrong =
    (type === 'email' && !emailPattern.test(text)) || (type === 'password' && text.length < passwordLength);
  return isWrong ? 'wrong' : undefined;
}
