/*
 * Follows answers from storage to the screen. Metas pass through `storedAnswers` and then
 * `asEntered`, which gives what the controls hold, while `showAnswer` and `showDay` put a single
 * answer into words. The cases share nothing but the name of the month.
 */
import { choiceOf, Field, FieldType } from './field';
import { asEntered, showAnswer, showDay, storedAnswers } from './field-values';

/**
 * Asked of the runtime, because `showDay` names months in the language of the machine that runs
 * this.
 */
const january = new Date(2026, 0, 31).toLocaleString(undefined, { month: 'short' });

describe('Stored answers', () => {
  it('fill a form as they were entered', () => {
    const metas = [
      { key: 'born', value: '1998-03-05T00:00:00.000Z' },
      { key: 'work', value: 'Pick,Taste' },
      { key: 'home', value: '{"phone_number":"0812345","phone_code":"62"}' },
      { key: 'old', value: '0441 2' },
      { key: 'name', value: 'Sanna' },
      { key: 'name', value: 'Somebody else' },
    ];
    const types: Record<string, FieldType> = {
      born: 'date',
      work: 'checkbox',
      home: 'phone_number',
      old: 'phone_number',
      name: 'text',
      notes: 'textarea',
      phone_code: 'phone_code',
    };
    const fields = Object.entries(types).map(([field_key, type]): Field => ({
      field_key,
      field_name: '',
      type,
    }));
    // The code 62 comes from `home`: `old` is no record, so its code is empty and is passed over,
    // although it stands later. `notes` has no meta and gets no key at all, and of the two metas
    // called `name` the first counts.
    expect(asEntered(fields, storedAnswers(fields, metas))).toEqual({
      born: '1998-03-05',
      work: ['Pick', 'Taste'],
      home: '0812345',
      old: '0441 2',
      name: 'Sanna',
      phone_code: '62',
    });
    expect(storedAnswers(fields, null)).toEqual({});
  });

  it.each([
    ['Tea, green,Coffee', ['Tea, green', 'Coffee']],
    ['Tea,Coffee', ['Tea', 'Coffee']],
    ['Coffee,Milk, warm', ['Coffee', 'Milk', ' warm']],
  ])('name the choices that are offered, whatever commas these have: %s', (drinks, entered) => {
    // "Tea" and "Tea, green" both fit the start of the first text, and the longer one wins. "Milk,
    // warm" isn't offered, so it breaks at its comma and the second piece keeps its space.
    const choices = ['Tea', 'Tea, green', 'Coffee'].map(choiceOf);
    const fields: Field[] = [{ field_key: 'drinks', field_name: '', type: 'checkbox', choices }];
    expect(asEntered(fields, { drinks })).toEqual({ drinks: entered });
  });

  // A 0 is an answer, not a gap. The dots are six for any password, so they don't tell its length.
  it.each<[FieldType, unknown, string]>([
    ['text', undefined, ''],
    ['number', 0, '0'],
    ['phone_number', { phone_number: '812345', phone_code: '62' }, '62812345'],
    ['phone_number', '{"phone_number":812345}', '812345'],
    ['phone_number', '0812345', '0812345'],
    ['location', '{"name":"Harbour, Kelombari","lat":-8.4,"lng":119.8}', 'Harbour, Kelombari'],
    ['location', 'somewhere', 'somewhere'],
    ['password', 'heron', '••••••'],
    ['password', '', ''],
    ['date', '2026-01-31T00:00:00.000Z', `${january} 31, 2026`],
    ['date', 'soon', 'soon'],
  ])('are shown as what they are: %s %o', (type, answer, shown) => {
    expect(showAnswer(type, answer)).toBe(shown);
  });

  it('name a day in the order that the page wants', () => {
    expect(showDay('2026-01-31', 'MMM YYYY, DD')).toBe(`${january} 2026, 31`);
  });
});
