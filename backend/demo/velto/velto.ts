import type { ClientRecord } from '../../client-record';
import { demo } from '../demo';
import { accounts } from './accounts';
import { breeds } from './breeds';
import { stores } from './stores';
import { menu_titles, texts } from './texts';

/**
 * Quatre Pattes, pet shops with an account server of their own, at `?uuid=demo-velto`. Lumi signs in with
 * lumi@quatrepattes.example and "moustache".
 */
export const velto: ClientRecord = {
  ...demo,
  uuid: 'demo-velto',
  app: { ...demo.app, company_id: 1700, app_name: 'Quatre Pattes', home_id: 3900, home_terms: undefined },
  options: {
    ...demo.options,
    available_languages: ['english', 'Français'],
    velto_enabled: true,
    velto_choose_store: true,
    ancery_enabled: false,
  },
  texts,
  menu_titles,
  menu: [3900, 3901],
  terms: {
    3900: {
      title: { english: 'Quatre Pattes', Français: 'Quatre Pattes' },
      feature_type: 'article-list-1',
      icon_code: 'paw-outline',
      posts: [101, 102],
    },
    3901: {
      title: { english: 'Our stores', Français: 'Nos magasins' },
      feature_type: 'contact-list-velto',
      icon_code: 'location-outline',
    },
  },
  velto: { accounts, stores, breeds },
};
