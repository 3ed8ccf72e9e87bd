import { signal } from '@angular/core';
import { DescribedForm, FormSettings } from './described-form';
import { choiceOf, Field, fieldTypes, readFields } from './field';
import { asDialledNumber, asDialledText, asHeld, Value, Values } from './field-values';
import { FormTexts } from './form-texts';

const formOf = (fields: Partial<Field>[], settings: Partial<FormSettings> = {}) =>
  new DescribedForm({
    fields: () => fields.map((field) => ({ field_key: 'a', field_name: 'A', type: 'text', ...field })),
    screen: { texts: () => ({}) as FormTexts },
    ...settings,
  });

describe('What a form sends', () => {
  it.each<[type: Field['type'], entered: Value, sent: unknown, way?: FormSettings['sent']]>([
    ['text', ' as typed ', ' as typed '],
    ['number', '1.50', 1.5],
    ['number', null, null],
    // Rounded to a number, an identity card would be somebody else's.
    ['number', '9471010101010101', '9471010101010101'],
    // An account or a postcode is another one without its first digits.
    ['number', '0095123456', '0095123456'],
    ['number', '0', 0],
    ['number', '0.5', 0.5],
    // In many countries, a dot stands between thousands.
    ['number', '150.000', '150.000'],
    ['date', '2024-03-05', '2024-03-05T00:00:00.000Z'],
    ['date', '2024-03-05', '2024-03-05', { date: asHeld }],
    ['checkbox', ['Pick', 'Taste'], 'Pick,Taste'],
    ['checkbox', [], ''],
    ['checkbox', ['Pick', 'Taste'], ['Pick', 'Taste'], { checkbox: asHeld }],
    ['phone_number', '0812 345', { phone_number: '0812 345', phone_code: '' }],
    ['phone_number', '0812 345', { phone_number: '812345', phone_code: '' }, { phone_number: asDialledText }],
    ['phone_number', '0812 345', { phone_number: 812345, phone_code: '' }, { phone_number: asDialledNumber }],
    ['rating', 4, 4],
  ])('%s: %o as %o', (type, entered, sent, way) => {
    const form = formOf([{ type }], { sent: way });
    form.enter('a', entered);
    expect(form.toSend()).toEqual({ a: sent });
    expect(form.toSend(), 'a second time').toEqual({ a: sent });
  });

  it.each([
    ['+62 812-345', '812345'],
    ['+62 (0) 812 345', '812345'],
    ['62 812', '62812'],
    ['+61 4 12', '61412'],
  ])('the number %s without the code that was chosen beside it', (entered, phone_number) => {
    const form = formOf([{ type: 'phone_number' }], { sent: { phone_number: asDialledText } });
    form.enter('phone_code', '62');
    form.enter('a', entered);
    expect(form.toSend()).toEqual({ a: { phone_number, phone_code: '62' } });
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

describe('What nobody has touched', () => {
  const phone = (phone_number: string, phone_code: string) => ({ phone_number, phone_code });
  const known = {
    seat: '00120',
    table: 'A-17',
    born: '1998-03-05',
    work: 'Pick, Taste',
    home: JSON.stringify(phone('0441', '1')),
    old: '0441 2',
    mobile: JSON.stringify(phone('0812', '62')),
  };
  const fields: Partial<Field>[] = [
    { field_key: 'name' },
    { field_key: 'seat', type: 'number' },
    { field_key: 'table', type: 'number' },
    { field_key: 'born', type: 'date' },
    { field_key: 'work', type: 'checkbox' },
    { field_key: 'home', type: 'phone_number', hidden: 'yes' },
    { field_key: 'old', type: 'phone_number', column_show: 'register' },
    { field_key: 'mobile', type: 'phone_number' },
    { field_key: 'office', type: 'phone_number' },
    { field_key: 'phone_code', type: 'phone_code' },
  ];
  const asKnown = { ...known, home: phone('0441', '1'), mobile: phone('0812', '62') };

  it.each<[entered: Values, sent: object]>([
    [{ name: 'Sanna' }, { name: 'Sanna' }],
    [{ seat: '120' }, { seat: 120 }],
    [{ mobile: '0813' }, { mobile: phone('0813', '62') }],
    // One code is chosen for all the numbers on screen, and for no other.
    [{ phone_code: '65' }, { mobile: phone('0812', '65'), office: phone('', '65'), phone_code: '65' }],
  ])('goes back as it came, with %o', (entered, sent) => {
    const form = formOf(fields, { column: 'profile', start: () => known });
    for (const [key, value] of Object.entries(entered)) form.enter(key, value);
    const rest = { name: '', office: phone('', '62'), phone_code: '62' };
    expect(form.toSend()).toEqual({ ...asKnown, ...rest, ...sent });
  });

  it('keeps its own dialling code beside others', () => {
    const form = formOf(fields, { start: () => known });
    form.enter('home', '0442');
    expect(form.toSend()).toMatchObject({ home: phone('0442', '1'), mobile: phone('0812', '62') });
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
    [{ type: 'number' }, NaN, ['wrong']],
    [{ type: 'number' }, 'A-17', []],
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
      { without: ['rating'], screen: { texts: () => ({}) as FormTexts, namesOthers: true } },
      true,
    ],
    ['of an unknown type', { type: 'hologram' as 'text' }, {}, false],
    ['read-only', { disabled: true }, {}, true],
  ])('is never a field that is %s', (_, field, settings, isShown) => {
    const form = formOf([{ required: 'yes', ...field }], settings);
    expect(form.faults()).toEqual([]);
    expect(form.shownFields()).toHaveLength(Number(isShown));
  });

  it.each<[what: string, fields: Partial<Field>[], isMissing: boolean]>([
    ['without a number', [], false],
    ['of an optional number', [{}], false],
    ['of a required number', [{ required: 'yes' }], true],
    ['of a required number before a hidden one', [{ required: 'yes' }, { hidden: 'yes' }], true],
    ['of a number on another page', [{ required: 'yes', column_show: 'profile' }, {}], false],
  ])('is the missing country %s: %s', (_, phones, isMissing) => {
    const list = phones.map((phone, index) => ({ ...phone, field_key: `${index}`, type: 'phone_number' }));
    const form = formOf([], { fields: () => readFields(JSON.stringify(list)), column: 'register' });
    for (const { field_key } of list) form.enter(field_key, '0812');
    expect(form.isComplete()).toBe(!isMissing);
    form.enter('phone_code', '62');
    expect(form.isComplete()).toBe(true);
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

  it('is told at once of a stored answer that keeps the button off', () => {
    const form = formOf([{ type: 'email' }], { start: () => ({ a: 'pigeon' }) });
    expect(form.isComplete()).toBe(false);
    expect(form.noteOn(form.fields()[0])).toBe('wrong');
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

  it.each<[type: Field['type'], entered: Value, left: Value]>([
    ['dropdown', 'Small', ''],
    ['dropdown', 'Large', 'Large'],
    ['search_selectable', 'Small', ''],
    ['checkbox', ['Small', 'Large'], ['Large']],
    ['checkbox', ['Small'], ''],
    ['scan_barcode', 'Small', 'Small'],
  ])('loses what is no longer offered: %s %o', (type, entered, left) => {
    const offered = signal(['Small', 'Large']);
    const form = formOf([], {
      fields: () => [{ field_key: 'a', field_name: 'A', type, choices: offered().map(choiceOf) }],
    });
    form.enter('a', entered);
    expect(form.value('a')).toEqual(entered);
    offered.set(['Large']);
    expect(form.value('a')).toEqual(left);
  });

  it('counts when any field of its key takes it', () => {
    const choices = (...texts: string[]) => ({ required: 'yes', choices: texts.map(choiceOf) });
    const form = formOf(
      [
        { type: 'radio', column_show: 'register', ...choices('Never', 'A drop') },
        { type: 'radio', column_show: 'profile', ...choices('Never', 'Oats') },
        { field_key: 'b', type: 'checkbox', column_show: 'register', ...choices('Pick', 'Taste') },
        { field_key: 'b', type: 'checkbox', column_show: 'profile', ...choices('Taste', 'Carry') },
        { field_key: 'c', column_show: 'register' },
        { field_key: 'c', type: 'dropdown', column_show: 'profile', ...choices('Small') },
      ],
      { column: 'register' },
    );
    form.enter('a', 'A drop');
    form.enter('b', ['Pick', 'Taste']);
    form.enter('c', 'Medium');
    expect(form.faults()).toEqual([]);
    expect(form.toSend()).toEqual({ a: 'A drop', b: 'Pick,Taste', c: 'Medium' });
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
