/*
 * Checks how a raw post becomes a contact: parting numbers, finding what a link opens, sorting
 * links, telling an empty contact and choosing the language. Each case builds a small post and
 * runs it through readContact.
 */
import { ContentPost } from '@core/data/records';
import { isEmptyContact, readContact } from './contact';

const metas = (values: Record<string, string>) =>
  Object.entries(values).map(([key, value]) => ({ key, value }));
const post = (values: Record<string, string>): ContentPost => ({
  id: 1,
  title: 'A branch',
  post_meta: metas(values),
});

describe('A contact', () => {
  // In the second case "<br>" is found before the newline is tried, so the newline stays inside
  // the first number. Parts without any text are dropped.
  it.each([
    ['+1<br>+2', ['+1', '+2']],
    ['+1\n+2<br>+3', ['+1\n+2', '+3']],
    ['+1</br>+2<br/>', ['+1', '+2<br/>']],
    ['+1\n+2\n', ['+1', '+2']],
    ['<br> <br>', []],
    ['', []],
  ])('has in %j the numbers %j', (contacts, phones) => {
    expect(readContact(post({ contacts })).phones).toEqual(phones);
  });

  it.each([
    ['https://kelombari.example', 'https://kelombari.example'],
    ['see www.kelombari.example', 'see www.kelombari.example'],
    ['hello@kelombari.example', 'mailto:hello@kelombari.example'],
    ['live:heron', 'live:heron'],
    ['kelombari.example', undefined],
    ['@heron', undefined],
    ['+62 0000 4410', undefined],
    [undefined, undefined],
  ])('leads with %j to %j', (url, href) => {
    const [link] = readContact(post({ social_media: JSON.stringify([{ title: 'Here', url }]) })).links;
    expect(link).toMatchObject({ title: 'Here', href });
  });

  // Numbers sort by size, but as texts "10" comes before "9", since "1" is less than "9".
  it.each([
    [[10, 9, 10], '9 10 10'],
    [['9', '10'], '10 9'],
  ])('puts links in the order that is given: %j', (orders, sorted) => {
    const social_media = JSON.stringify(orders.map((order) => ({ order, url: 'x' })));
    const { links } = readContact(post({ social_media }));
    expect(links.map(({ order }) => order).join(' ')).toBe(sorted);
  });

  // A position alone leaves the contact empty, and a map title counts only where there is a map.
  // Broken JSON yields no links.
  it.each([
    [{ map_lat: '1', map_lng: '2' }, true, true],
    [{ map_title: 'Here' }, false, true],
    [{ map_title: 'Here' }, true, false],
    [{ contacts: '+1' }, false, false],
    [{ working_days: 'Monday' }, true, false],
    [{ social_media: '{"url":' }, true, true],
  ])('with %j, and a map: %s, is empty: %s', (values, hasMap, isEmpty) => {
    expect(isEmptyContact(readContact(post(values as Record<string, string>)), hasMap)).toBe(isEmpty);
  });

  // Once there are translated metas, the untranslated ones aren't mixed in: the e-mail address is
  // empty although the post has one.
  it('is read in one language only', () => {
    const translated = {
      ...post({ email: 'a@b.example' }),
      post_language_meta: metas({ city: 'Kelombari' }),
    };
    expect(readContact(translated)).toMatchObject({ city: 'Kelombari', email: '' });
  });
});
