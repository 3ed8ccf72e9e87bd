import type { ClientRecord } from '../../client/client-record';
import { demo } from '../demo';
import { accounts } from './accounts';
import { breeds } from './breeds';
import { categories, items } from './catalogue';
import { groomers } from './groomers';
import { shopTexts } from './shop-texts';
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
    // What is for sale is told by the shops' own server, and bought in the shops.
    shopping_enabled: false,
    booking_enabled: false,
    reservation_enabled: false,
    membership_features_enabled: false,
    promocode_enabled: false,
    feature_donation_enabled: false,
    user_referral_list_enabled: false,
  },
  texts: { ...texts, ...shopTexts },
  menu_titles,
  menu: [3900, 3901, 3930],
  terms: {
    3900: {
      title: { english: 'Quatre Pattes', Français: 'Quatre Pattes' },
      feature_type: 'home-velto',
      icon_code: 'paw-outline',
      featured_image_path: '/pictures/media/categories/cat.jpeg',
    },
    3901: {
      title: { english: 'Our stores', Français: 'Nos magasins' },
      feature_type: 'contact-list-velto',
      icon_code: 'location-outline',
    },
    3930: {
      title: { english: 'Grooming', Français: 'Toilettage' },
      feature_type: 'booking-velto',
      icon_code: 'cut-outline',
      single_post: 3931,
      posts: [3931],
    },
  },
  posts: {
    3931: {
      title: { english: 'Grooming', Français: 'Toilettage' },
      feature_type: 'booking-velto',
      meta: { lang_title: { english: 'Book a groomer', Français: 'Prendre rendez-vous' } },
    },
  },
  velto: { accounts, stores, breeds, categories, items, groomers, appointments: [] },
};
