import { parseList, toList } from '@core/data/json';

/** What a field can ask for. Each type has a control of its own. */
export const fieldTypes = [
  'text',
  'textarea',
  'email',
  'password',
  'number',
  'phone_number',
  // The dialling code: one for all phone numbers of a form, and chosen beside each of them.
  'phone_code',
  'date',
  'time',
  'radio',
  'dropdown',
  'checkbox',
  'search_selectable',
  'scan_barcode',
  'rating',
  'image',
  'location',
  'user_group_referral_code',
  // A tick that agrees to rules, which can be read behind a link.
  'checkbox_rules',
  // Opens a chat, and holds nothing.
  'wa_button',
] as const;
export type FieldType = (typeof fieldTypes)[number];

/** A field of a form, as the client describes it on the back-end. */
export interface CustomFormField {
  field_key: string;
  field_name: string;
  type: FieldType;
  /** Exactly "yes" */
  required?: string;
  /** What there is to choose from, or another detail of the type. */
  additional_option?: unknown;
  /** "yes" keeps the field off the forms that ask for it. */
  hidden?: string;
  /** The forms that show the field: "register", "profile", or "all". */
  column_show?: string;
}

export interface Choice {
  value: string;
  label: string;
  /** Ticked when the list opens. */
  checked?: boolean;
}

/** A described field with what the page adds to it. */
export interface Field extends CustomFormField {
  choices?: Choice[];
  /** Shown as it is, and no part of what is sent. */
  disabled?: boolean;
  /** Has the focus when the page opens. */
  autofocus?: boolean;
  /** Always below the field. */
  hint?: string;
  /** What the phone may fill in by itself, where that isn't plain from the type. */
  autocomplete?: string;
  /** How many lines a text area shows; left out, six. */
  rows?: number;
}

/** The dialling code of all phone numbers in a form. */
const phoneCode: Field = { type: 'phone_code', field_key: 'phone_code', field_name: 'Phone Code' };

/**
 * The fields of a list that came as JSON text. Where there are phone numbers, their dialling code stands at
 * the end. A field without a key has no place for its value, and is left out.
 */
export function readFields(text: unknown): Field[] {
  const fields = parseList<CustomFormField>(text)
    .filter(({ field_key }) => field_key)
    .map(withChoices);
  return fields.some(({ type }) => type === 'phone_number') ? [...fields, phoneCode] : fields;
}

/** Fields that every client's form has, under the names that this client gives them in a list of its own. */
export function withClientNames(fields: Field[], text: unknown): Field[] {
  const [names] = parseList<Record<string, { field_name?: string } | undefined>>(text);
  return fields.map((field) => ({
    ...field,
    field_name: names?.[field.field_key]?.field_name || field.field_name,
  }));
}

/** A choice that offers nothing must not stop a form that nobody could complete. */
function withChoices(field: CustomFormField): Field {
  const choices = readChoices(field);
  if (!choices) return field;
  return choices.some(({ value }) => value) ? { ...field, choices } : { ...field, choices, required: 'no' };
}

function readChoices({ type, additional_option: option }: CustomFormField): Choice[] | undefined {
  switch (type) {
    case 'radio':
    case 'dropdown':
    case 'search_selectable':
      return typeof option === 'string' ? option.split(';').map(choiceOf) : [];
    case 'checkbox':
      return toList(option as { name?: unknown; checked?: unknown }[])
        .filter(({ name }) => name)
        .map(({ name, checked }) => ({ ...choiceOf(String(name)), checked: checked === true }));
    default:
      return undefined;
  }
}

export function choiceOf(text: string): Choice {
  return { value: text, label: text };
}

/** The number behind a chat button. One without its country's code belongs to Indonesia. */
export function chatNumber({ additional_option }: CustomFormField): string | undefined {
  return (
    String(additional_option ?? '')
      .split(';')[0]
      .replace(/^0/, '62') || undefined
  );
}
