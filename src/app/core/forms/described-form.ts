import { computed, signal } from '@angular/core';
import { OneAtATime } from '@core/data/one-at-a-time';
import { Field, FieldType, fieldTypes } from './field';
import {
  Answers,
  asEntered,
  asHeld,
  asItCame,
  asMidnight,
  asNumber,
  asText,
  Converter,
  isEmpty,
  joined,
  onlyDigits,
  readPhone,
  stillOffered,
  Value,
  Values,
} from './field-values';
import { FormScreen } from './form-screen';

/** What makes a form that of its page. */
export interface FormSettings {
  fields: () => Field[];
  screen: FormScreen;

  /** The page's name in `column_show`. A page without one shows every field, the hidden ones too. */
  column?: 'register' | 'profile';
  /** Types that have no control on this page. What such a field holds is sent all the same. */
  without?: readonly FieldType[];
  /** What is known until the user changes it. */
  start?: () => Answers;
  /** What the page knows by itself, whatever has been typed. */
  fixed?: () => Values;

  /** The fewest characters of a password. */
  passwordLength?: number;
  /** The types that don't keep the button off: they are checked when the form is sent. */
  checkedWhenSent?: readonly FieldType[];
  /** Whether the page has no words for a fault. What was typed for a number and is none counts as nothing there. */
  isSilent?: boolean;
  /** How the values of a type are sent, where it isn't the way in which the back-end stores them. */
  sent?: Partial<Record<FieldType, Converter>>;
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
  /** What the user has changed here. */
  readonly entered = signal<Values>({});
  /** Once it has been sent, a form holds nothing, not even what it began with. */
  private readonly isSpent = signal(false);
  private readonly start = computed<Answers>(() => (this.isSpent() ? {} : (this.settings.start?.() ?? {})));
  private readonly startValues = computed(() => asEntered(this.fields(), this.start()));
  /** What was entered here, and what is fixed: both count more than that. */
  private readonly given = computed<Values>(() => ({
    ...stillOffered(this.fields(), this.entered()),
    ...this.settings.fixed?.(),
  }));

  /** One tick for all the rules in the form. */
  readonly agreed = signal(false);
  /** The country that was chosen for its dialling code, which it may share with others. */
  readonly country = signal('');
  private readonly submission = new OneAtATime();
  readonly submitProgress = this.submission.isBusy;

  readonly fields = computed(() => this.settings.fields());
  readonly shownFields = computed(() =>
    this.fields().filter(
      (field) =>
        field.type !== 'phone_code' &&
        this.isOnPage(field) &&
        (this.hasControl(field) || this.settings.screen.namesOthers),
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
    const values = [this.given(), this.startValues()].find((values) => Object.hasOwn(values, key));
    return values ? values[key] : this.isSpent() ? null : '';
  }

  /** The dialling code of a phone number: the one chosen for them all, or else that of the stored number. */
  phoneCode({ field_key }: Field): string {
    const stored = readPhone(this.start()[field_key]).phone_code;
    return asText(this.given()['phone_code'] ?? (stored || this.value('phone_code')));
  }

  enter(key: string, value: Value): void {
    this.entered.update((values) => ({ ...values, [key]: value }));
  }

  hasControl({ type }: Field): boolean {
    return fieldTypes.includes(type) && !this.settings.without?.includes(type);
  }

  /** What to tell below the field: nobody is told that it is empty before having been there. */
  noteOn(field: Field): Fault | undefined {
    const fault = this.faultOf(field);
    return fault === 'wrong' || Object.hasOwn(this.entered(), field.field_key) ? fault : undefined;
  }

  private faultOf(field: Field): Fault | undefined {
    const { type, field_key, required } = field;
    if (!this.isAsked(field)) return undefined;
    // A number leads nowhere without its country, which is chosen beside it.
    if (type === 'phone_number' && required === 'yes' && !this.phoneCode(field)) return 'missing';
    const value = type === 'checkbox_rules' ? Number(this.agreed()) || null : this.value(field_key);
    const isIgnored = this.settings.isSilent && Number.isNaN(value);
    return findFault(field, isIgnored ? null : value, this.settings.passwordLength);
  }

  /** Only what the user can see and change here is ever at fault. */
  private isAsked(field: Field): boolean {
    const isAnswer = !['phone_code', 'wa_button'].includes(field.type);
    return !field.disabled && isAnswer && this.isOnPage(field) && this.hasControl(field);
  }

  private isOnPage({ hidden, column_show }: Field): boolean {
    const { column } = this.settings;
    return !column || (hidden !== 'yes' && [column, 'all', '', undefined, null].includes(column_show));
  }

  /** The values by field, as the back-end takes them. */
  toSend(): Record<string, unknown> {
    const entries = this.fields()
      .filter((field) => !field.disabled && !(field.type === 'wa_button' && this.hasControl(field)))
      .map((field) => [field.field_key, this.answerTo(field)]);
    return Object.fromEntries(entries);
  }

  /** Only what was entered is converted: what nobody has touched goes back as it came. */
  private answerTo(field: Field): unknown {
    const { type, field_key } = field;
    const isKnown = Object.hasOwn(this.start(), field_key) && !this.isGiven(field);
    const own = this.settings.sent?.[type];
    if (isKnown && !own) return asItCame(type, this.start()[field_key]);
    const convert = own ?? usual[type] ?? asHeld;
    const value = this.value(field_key);
    if (type !== 'phone_number') return convert(value, field_key);
    const phone_code = this.phoneCode(field);
    return { phone_number: convert(value, field_key, phone_code), phone_code };
  }

  /** A phone number changes with its dialling code, where the user sees both. */
  private isGiven(field: Field): boolean {
    const has = (key: string) => Object.hasOwn(this.given(), key);
    return (
      has(field.field_key) || (field.type === 'phone_number' && this.isAsked(field) && has('phone_code'))
    );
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

  /** Begins anew, with what the form began with. Whatever has been entered since `old` stood there stays. */
  restart(old = this.entered()): void {
    const newer = Object.entries(this.entered()).filter(([key, value]) => !Object.is(value, old[key]));
    this.entered.set(Object.fromEntries(newer));
    this.isSpent.set(false);
    this.agreed.set(false);
    // The country goes with its dialling code.
    if (!Object.hasOwn(this.entered(), 'phone_code')) this.country.set('');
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
    Number.isNaN(value) ||
    (type === 'email' && !emailPattern.test(text)) ||
    (type === 'password' && text.length < passwordLength);
  return isWrong ? 'wrong' : undefined;
}
