import { signal } from '@angular/core';
import { DescribedForm, FormSettings } from './described-form';
import { Field, fieldTypes, readFields } from './field';
import { asDialledText, asHeld, Value } from './field-values';
import { FormTexts } from './form-texts';

const formOf = (fields: Partial<Field>[], settings: Partial<FormSettings> = {}) =>
  new DescribedForm({
    fields: () => fields.map((field) => ({ field_key: 'a', field_name: 'A', type: 'text', ...field })),
    texts: () => ({}) as FormTexts,
    presentAlert: () => undefined,
    ...settings,
  });

describe('What a form sends', () => {
  it.each<[type: Field['type'], entered: Value, sent: unknown, way?: FormSettings['sent']]>([
    ['text', ' as typed ', ' as typed '],
    ['number', '1.50', 1.5],
    ['number', null, null],
    // Rounded to a number, an identity card would be somebody else's.
    ['number', '9471010101010101', '9471010101010101'],
    ['date', '2024-03-05', '2024-03-05T00:00:00.000Z'],
    ['date', '2024-03-05', '2024-03-05', { date: asHeld }],
    ['checkbox', ['Pick', 'Taste'], 'Pick,Taste'],
    ['checkbox', [], ''],
    ['checkbox', ['Pick', 'Taste'], ['Pick', 'Taste'], { checkbox: asHeld }],
    ['phone_number', '0812 345', { phone_number: '0812 345', phone_code: '' }],
    ['phone_number', '0812 345', { phone_number: '812345', phone_code: '' }, { phone_number: asDialledText }],
    ['rating', 4, 4],
  ])('%s: %o as %o', (type, entered, sent, way) => {
    const form = formOf([{ type }], { sent: way });
    form.enter('a', entered);
    expect(form.toSend()).toEqual({ a: sent });
    expect(form.toSend(), 'a second time').toEqual({ a: sent });
  });

  it('is the empty text for what was never touched, and nothing at all once it has been sent', () => {
    const form = formOf([{ field_key: 'a' }, { field_key: 'day', type: 'date' }]);
    expect(form.toSend()).toEqual({ a: '', day: null });
    form.reset();
    expect(form.toSend()).toEqual({ a: null, day: null });
  });

  it('holds every field in order: hidden ones and those without a control, but no read-only ones or buttons', () => {
    const fields: Partial<Field>[] = [
      { field_key: 'email', disabled: true },
      { field_key: 'chat', type: 'wa_button' },
      { field_key: 'group', hidden: 'yes' },
      { field_key: 'bag', type: 'scan_barcode' },
    ];
    const start = () => ({ email: 'a@b.example', group: 'Crew', bag: 'Harbour Blend' });
    const form = formOf(fields, { column: 'register', without: ['scan_barcode'], start });
    expect(Object.entries(form.toSend())).toEqual([
      ['group', 'Crew'],
      ['bag', 'Harbour Blend'],
    ]);
  });
});

describe('What is wrong in a form', () => {
  const faultsOf = (field: Partial<Field>, value?: Value, settings?: Partial<FormSettings>) => {
    const form = formOf([field], settings);
    if (value !== undefined) form.enter('a', value);
    return form.faults().map(({ fault }) => fault);
  };

  it.each<[Partial<Field>, Value | undefined, string[]]>([
    [{ required: 'yes' }, undefined, ['missing']],
    [{ required: 'yes' }, ' ', []],
    [{ required: 'YES' }, '', []],
    [{ required: 'yes', type: 'checkbox' }, [], ['missing']],
    [{ required: 'yes', type: 'phone_number' }, '+', ['missing']],
    [{ type: 'email' }, '', []],
    [{ type: 'email' }, 'sanna@home', []],
    [{ type: 'email' }, 'sanna@ab', ['wrong']],
    [{ type: 'email' }, 'sanna ekberg@home.example', ['wrong']],
    [{ type: 'password' }, '12345', ['wrong']],
    [{ type: 'password' }, '123456', []],
    [{ type: 'password' }, '', []],
  ])('%o with %o', (field, value, faults) => {
    expect(faultsOf(field, value, { passwordLength: 6 })).toEqual(faults);
  });

  it.each<[what: string, field: Partial<Field>, settings: Partial<FormSettings>, isShown: boolean]>([
    ['hidden', { hidden: 'yes' }, { column: 'register' }, false],
    ['of another page', { column_show: 'profile' }, { column: 'register' }, false],
    ['without a control here', { type: 'rating' }, { without: ['rating'] }, false],
    [
      'without a control here, but a name',
      { type: 'rating' },
      { without: ['rating'], namesOthers: true },
      true,
    ],
    ['of an unknown type', { type: 'hologram' as 'text' }, {}, false],
    ['read-only', { disabled: true }, {}, true],
  ])('is never a field that is %s', (_, field, settings, isShown) => {
    const form = formOf([{ required: 'yes', ...field }], settings);
    expect(form.faults()).toEqual([]);
    expect(form.shownFields()).toHaveLength(Number(isShown));
  });

  it('keeps the button off, but for what is only checked when the form is sent', () => {
    const rules: Partial<Field> = { field_key: 'rules', type: 'checkbox_rules', required: 'yes' };
    const picture: Partial<Field> = { field_key: 'picture', type: 'image', required: 'yes' };
    expect(formOf([rules, picture]).isComplete()).toBe(false);
    expect(formOf([rules, picture], { checkedWhenSent: ['image'] }).isComplete()).toBe(true);
    expect(formOf([{ required: 'yes' }], { checkedWhenSent: fieldTypes }).isComplete()).toBe(true);

    const form = formOf([rules, { ...rules, field_key: 'more rules' }]);
    expect(form.faults()).toHaveLength(2);
    form.agreed.set(true);
    expect(form.faults()).toEqual([]);
  });

  it('is told below a field once the user has been there', () => {
    const form = formOf([{ required: 'yes' }]);
    const [field] = form.fields();
    expect(form.noteOn(field)).toBeUndefined();
    form.enter('a', '');
    expect(form.noteOn(field)).toBe('missing');
    form.reset();
    expect(form.noteOn(field)).toBeUndefined();
  });
});

describe('What was entered', () => {
  it('outlives a new list of fields, and new values from the back-end', () => {
    const list = signal('[{"field_key":"name","type":"text"},{"field_key":"hat","type":"text"}]');
    const stored = signal({ name: 'Sanna', hat: 'Small' });
    const form = formOf([], { fields: () => readFields(list()), start: stored });
    form.enter('name', 'Sanna Ekberg');
    list.set('[{"field_key":"hat","type":"text"},{"field_key":"name","type":"text"}]');
    stored.set({ name: 'S. Ekberg', hat: 'Medium' });
    expect(form.toSend()).toEqual({ hat: 'Medium', name: 'Sanna Ekberg' });
  });

  it('goes with the form, but for the fields that are kept', () => {
    const form = formOf([{ field_key: 'name' }, { field_key: 'notes' }], {
      start: () => ({ name: 'Sanna' }),
    });
    form.enter('notes', 'Geckos');
    form.reset('name');
    expect(form.toSend()).toEqual({ name: 'Sanna', notes: null });
    form.restart();
    expect(form.toSend()).toEqual({ name: 'Sanna', notes: '' });
  });

  it('is sent once, however often the button is tapped', async () => {
    const form = formOf([]);
    let sent = 0;
    const send = async () => void sent++;
    await Promise.all([form.submit(send), form.submit(send)]);
    expect(sent).toBe(1);
    await form.submit(async () => Promise.reject(new Error('No network'))).catch(() => undefined);
    expect(form.submitProgress()).toBe(false);
  });
});
