/*
 * Passes field lists as JSON text through `readFields` and checks what comes out: which entries
 * stay, which choices they get, and whether an answer is still required.
 */
import { CustomFormField, readFields } from './field';

const read = (...fields: Partial<CustomFormField>[]) => readFields(JSON.stringify(fields));

describe('A field list from the back-end', () => {
  it('takes choices as they stand, empty ones included', () => {
    // The text is cut at each semicolon and not trimmed, so " Evening" keeps its space and the two
    // semicolons at the end leave two empty choices.
    const [{ choices }] = read({ field_key: 'boat', type: 'radio', additional_option: 'Morning; Evening;;' });
    expect(choices?.map(({ value }) => value)).toEqual(['Morning', ' Evening', '', '']);
  });

  it('ends with one dialling code for all its phone numbers', () => {
    const fields = read(
      { field_key: 'home', type: 'phone_number' },
      { field_key: 'mobile', type: 'phone_number' },
      { field_key: 'notes', type: 'textarea' },
    );
    expect(fields.map(({ field_key }) => field_key)).toEqual(['home', 'mobile', 'notes', 'phone_code']);
  });

  it.each<[what: string, fields: unknown, left: string[]]>([
    ['a broken list', '[{', []],
    ['no list', '{"field_key":"a"}', []],
    [
      'entries that are no fields',
      '[null, 7, "text", {"type":"text"}, {"field_key":"a","type":"text"}]',
      ['a'],
    ],
  ])('keeps what can be used of %s', (_, text, left) => {
    expect(readFields(text).map(({ field_key }) => field_key)).toEqual(left);
  });

  // Each ends without a usable choice in its own way: a checkbox wants records with a name, a
  // dropdown wants text, an empty text splits into one empty choice, and a missing option gives an
  // empty list.
  it.each<Partial<CustomFormField>>([
    { type: 'checkbox', additional_option: 'Pick;Carry' },
    { type: 'dropdown', additional_option: [{ name: 'Small' }] },
    { type: 'search_selectable', additional_option: '' },
    { type: 'radio' },
  ])('demands no choice where there is nothing to choose: %o', (field) => {
    expect(read({ field_key: 'a', required: 'yes', ...field })[0].required).toBe('no');
  });
});
