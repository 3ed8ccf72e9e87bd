/*
 * Builds the shop's category tree and the items filed under it. An item belongs to a category by
 * `id_category`, which has to be a number used in the tree. Bagged food is multiplied out by
 * `foods` from kinds and sizes, while the other items are written by hand.
 */
import type { VeltoItemRecord, VeltoRecord } from '../../client/velto';

/**
 * Takes the English label before the French one. A category without children gets an empty
 * `childs` list, never undefined, so the tree can be walked without a check.
 */
const category = (
  id_category: number,
  label_en: string,
  label_fr: string,
  ...childs: VeltoRecord['categories']
) => ({
  id_category,
  label_fr,
  label_en,
  childs,
});

/** Not in the order of their numbers. */
export const categories: VeltoRecord['categories'] = [
  category(
    3,
    'Dogs',
    'Chiens',
    category(
      31,
      'Food',
      'Nourriture',
      category(311, 'Dry food', 'Croquettes'),
      category(312, 'Treats', 'Gâteries'),
    ),
    category(32, 'Toys', 'Jouets'),
  ),
  category(2, 'Cats', 'Chats', category(21, 'Dry food', 'Croquettes'), category(22, 'Bowls', 'Gamelles')),
  category(9, 'Grooming', 'Toilettage'),
  category(5, 'Birds', 'Oiseaux'),
  category(4, 'Fish', 'Poissons'),
];

const views = (name: string) => ['', '-close', '-outside'].map((view) => `/pictures/${name}${view}.svg`);
/**
 * Counts go to the stores by position: `stocks(12, 7)` puts 12 in Sainte-Ondine and 7 in
 * Port-aux-Loutres. A count left out becomes 0, and a third one would be ignored.
 */
const stocks = (...counts: number[]) =>
  ['Sainte-Ondine', 'Port-aux-Loutres'].map((name, index) => ({ name, qty: counts[index] ?? 0 }));

/**
 * What the bags of one brand and category share. The order of `kinds` matters, as the position
 * goes into the item number: the 6 kg bag of duck and pear is 311 * 100 + 1 * 10 + 1 = 31111 and
 * costs 6 * 7.5 = 45. An eleventh kind would run into the next category's numbers, 31200 and up.
 */
interface Food {
  category: number;
  picture: string;
  brand: string;
  kinds: [english: string, french: string][];
  /** In dollars a kilo */
  price: number;
}

/**
 * Kilos a bag. The position ends up in the item number and lowers the first store's stock, 4 -
 * size, so a new size belongs at the end; a sixth would make that stock negative.
 */
const sizes = [2, 6, 12];

/** Each kind of food comes in three bags. */
const foods = ({ category, picture, brand, kinds, price }: Food): VeltoItemRecord[] =>
  kinds.flatMap(([english, french], kind) =>
    sizes.map((kilos, size) => ({
      id_item: category * 100 + kind * 10 + size,
      id_category: category,
      name_en: `${english}, ${kilos} kg`,
      name_fr: `${french}, ${kilos} kg`,
      brand,
      images: views(picture),
      prices: [{ prix: kilos * price }],
      desc_en: `<p>${english}, baked in small batches with oats and nothing else that we would not eat.</p><p>One measure in the morning, one in the evening.</p>`,
      desc_fr: `<p>${french}, cuit en petites fournées, avec de l’avoine et rien que nous ne mangerions pas.</p><p>Une mesure le matin, une le soir.</p>`,
      stocks: stocks(4 - size, kind),
    })),
  );

/**
 * Readers must cope with uneven records: `prix` is a number or a string, `prices` may be empty, a
 * French name may be blank, and the coat brush has no prices, pictures or stocks at all.
 */
export const items: VeltoItemRecord[] = [
  ...foods({
    category: 311,
    picture: 'food-dog',
    brand: 'Bon Museau',
    kinds: [
      ['Lamb and barley', 'Agneau et orge'],
      ['Duck and pear', 'Canard et poire'],
      ['Old dog’s supper', 'Souper du vieux chien'],
    ],
    price: 7.5,
  }),
  {
    id_item: 3200,
    id_category: 32,
    name_en: 'Ball that floats',
    name_fr: 'Balle qui flotte',
    brand: null,
    images: views('ball'),
    prices: [{ prix: '6.95' }],
    desc_en: '<p>For lakes, rivers and very large puddles.</p>',
    desc_fr: '<p>Pour les lacs, les rivières et les très grandes flaques.</p>',
    stocks: stocks(12, 7),
  },
  {
    id_item: 2200,
    id_category: 22,
    name_en: 'Bowl that stays where it is',
    name_fr: '',
    brand: 'Minuit',
    images: views('bowl'),
    prices: [],
    desc_en: '<p>Heavy enough for the most thorough licker.</p>',
    desc_fr: '',
    stocks: stocks(),
  },
  ...foods({
    category: 21,
    picture: 'food-cat',
    brand: 'Minuit',
    kinds: [
      ['River trout', 'Truite de rivière'],
      ['Hen and pumpkin', 'Poule et courge'],
    ],
    price: 9,
  }),
  ...foods({
    category: 5,
    picture: 'food-bird',
    brand: 'Sifflet',
    kinds: [['Seeds for singers', 'Graines pour chanteurs']],
    price: 4.25,
  }),
  { id_item: 9000, id_category: 9, name_en: 'Coat brush', name_fr: 'Brosse à poil' },
];
