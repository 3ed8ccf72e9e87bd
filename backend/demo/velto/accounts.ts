import type { VeltoRecord } from '../../client-record';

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
      barcode: '/pictures/mug.svg',
    },
  },
];
