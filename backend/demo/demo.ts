import type { ClientRecord } from '../client/client-record';
import { accountTexts } from './account-texts';
import { addressTexts } from './addresses';
import { biller, billerTexts } from './biller';
import * as bookings from './bookings';
import { brewing } from './brewing';
import { campaignTexts } from './campaign-texts';
import * as campaigns from './campaigns';
import { complaints, problems } from './complaints';
import { diary } from './diary';
import * as flights from './flights';
import { formTexts } from './form-texts';
import * as forms from './forms';
import { gallery } from './gallery';
import { house } from './house';
import { joined } from './joined';
import { journal } from './journal';
import { libraryPosts } from './library';
import { notices } from './notices';
import { options } from './options';
import { orders, parcels } from './orders';
import { registerOptions, registerTexts } from './registration';
import { reservations, reservationTexts } from './reservations';
import { rewardTexts } from './reward-texts';
import * as rewards from './rewards';
import { taxes, vouchers } from './shop/checkout';
import { branches, rates } from './shop/delivery';
import { products } from './shop/shelves';
import { shopTexts } from './shop/texts';
import { vendor_categories, vendor_industries, vendors } from './shop/vendors';
import { rooms, stayTexts, trips } from './stays';
import * as storefront from './storefront';
import { menu, terms } from './terms';
import { menu_titles, texts } from './texts';
import { theme } from './theme';
import { groups, users } from './users';
import { visitPosts } from './visits';

/** Kelombari Coffee & Stay: a roastery on a small island, with a few rooms, boats and mangroves. */
export const demo: ClientRecord = {
  uuid: 'demo',
  app: {
    company_id: 1001,
    email: 'app@kelombari.example',
    password: 'demo-account',
    app_name: 'Kelombari Coffee & Stay',
    home_id: 1,
    home_terms: storefront.homeTerms,
  },
  theme,
  options: { ...options, ...registerOptions },
  texts: joined(
    texts,
    shopTexts,
    formTexts,
    addressTexts,
    registerTexts,
    accountTexts,
    rewardTexts,
    storefront.texts,
    bookings.texts,
    billerTexts,
    campaignTexts,
    reservationTexts,
    stayTexts,
  ),
  menu_titles,
  menu,
  terms,
  posts: joined(
    journal,
    brewing,
    rooms,
    trips,
    house,
    gallery,
    products,
    diary,
    libraryPosts,
    forms.posts,
    visitPosts,
    campaigns.posts,
    storefront.posts,
    flights.posts,
  ),
  vendors,
  vendor_industries,
  vendor_categories,
  users,
  groups,
  vouchers: [...vouchers, ...rewards.vouchers],
  rewards: rewards.rewards,
  held_rewards: rewards.heldRewards,
  points: rewards.points,
  referrals: rewards.referrals,
  taxes,
  free_delivery_from: 400_000,
  rates,
  shipper_accounts: [],
  branches,
  notices,
  user_posts: [...forms.userPosts, ...bookings.userPosts],
  orders: [...campaigns.gifts, ...orders],
  problems,
  complaints,
  biller,
  parcels,
  reservations,
  learning: {
    address: '/outside/school.html',
    profiles: { 501: { firstname: 'Sanna', lastname: 'Ekberg' } },
  },
  vendor_meta: [],
  pwa: { have_domain: 'YES', domain_name: 'app.kelombari.example' },
  country_has_cities: ['ID'],
};
