import { breedName, speciesOf } from './breeds';

it.each([
  [1010, 'dog'],
  ['1010', 'dog'],
  [1011, 'cat'],
])('a pet of breed %j is a %s', (id_breed, species) => {
  expect(speciesOf({ id_breed })).toBe(species);
});

it.each([
  [{ name_breed_en: 'Poodle', name_breed_fr: 'Caniche' }, 'Poodle', 'Caniche'],
  [{ name_breed_en: 'Poodle', name_breed_fr: null }, 'Poodle', ''],
  [{ name_breed_en: '', name_breed_fr: 'Caniche' }, 'Caniche', 'Caniche'],
  [
    { name_breed_fr: 'Caniche', name_alt_breed_en: 'Curly', name_alt_breed_fr: '' },
    'Caniche (Curly)',
    'Caniche',
  ],
])('the breed %j is called %j in English, else %j', (breed, english, french) => {
  expect([breedName({ id_breed: 1, ...breed }, true), breedName({ id_breed: 1, ...breed }, false)]).toEqual([
    english,
    french,
  ]);
});
