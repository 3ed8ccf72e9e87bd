/*
 * Gives the demo shop its one account, with pets and purchases inside the record. The card number
 * stands there plain, grouped and as stripes, so a new number has to be changed in all three.
 */
import type { VeltoRecord } from '../../client/velto';
import { rect, svg } from '../../pictures/drawing';
import { purchases } from './purchases';

/** A picture of the number as stripes, in the address itself. No till would read it. */
const stripes = (number: string) => {
  // A digit takes 24 units and two bars, whose widths come from its remainders by 4 and by 3, a
  // pair that differs for all ten digits: 7 gives 3 + 3 * 2 = 9 and 2 + 1 * 3 = 5.
  const bars = [...number].flatMap((digit, at) => [
    rect(16 + at * 24, 12, 3 + (Number(digit) % 4) * 2, 76, '#000000'),
    rect(29 + at * 24, 12, 2 + (Number(digit) % 3) * 3, 76, '#000000'),
  ]);
  const picture = svg(
    32 + number.length * 24,
    100,
    rect(0, 0, 32 + number.length * 24, 100, '#FFFFFF'),
    bars,
  );
  // Without the encoding, the # of the colours would start a fragment and cut the picture off.
  return `data:image/svg+xml,${encodeURIComponent(picture)}`;
};

/** Who can sign in; the password of everybody is "moustache". */
export const accounts: VeltoRecord['accounts'] = [
  {
    id: 1,
    password: 'moustache',
    session_id: 'lumi-at-home',
    fields: {
      first_name: 'Lumi',
      last_name: 'Sarrazin',
      email: 'lumi@quatrepattes.example',
      phone: '555 0134',
      mobile: '555 0177',
      address: '12 rue des Tilleuls',
      city: 'Sainte-Ondine',
      postalcode: 'S0N 1D3',
      id_store: 7,
      rewardscard: '40028117',
      formatted_rewardscard: '4002 8117',
      barcode: stripes('40028117'),
    },
    pets: [
      { id_pet: 31, name: 'Biscotte', id_breed: 36, id_breed_sub: 30 },
      { id_pet: 32, name: 'Moka', id_breed: 1019, id_breed_sub: null },
      { id_pet: 33, name: 'Capitaine Fracasse', id_breed: 18, id_breed_sub: 0 },
    ],
    purchases,
  },
];
