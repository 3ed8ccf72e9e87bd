/*
 * Holds the two demo vendors and the two label tables that their numbers refer to. The exported
 * ids tie the data together: they are the keys of vendors, and shelves and vendor terms elsewhere
 * use the same constants. Each vendor lists its industries and product categories as numbers,
 * which match the keys of the tables above it.
 */
import { type Localized, words } from '../../client/texts';
import type { VendorRecord } from '../../client/vendors';

/**
 * Used as a computed key in vendors and as vendor_id on shelves, so the number can be changed here
 * without touching those places.
 */
export const roastery = 81;
/**
 * Must differ from the roastery's id, or the second entry in vendors would replace the first.
 */
export const workshop = 82;

/**
 * The numbers are separate from those of vendor_categories, although both run from 1 to 5. A 1
 * means food and drink here but coffee there, so the two lists in a vendor record must not be
 * swapped; the types would not notice, as both are plain number keys.
 */
export const vendor_industries: Record<number, Localized> = {
  1: words('Food and drink', 'Makanan dan minuman', 'Alimentation'),
  2: words('Crafts', 'Kerajinan', 'Artisanat'),
  3: words('Clothing', 'Pakaian', 'Vêtements'),
  4: words('Boats and sea', 'Perahu dan laut', 'Bateaux et mer'),
  5: words('Books and music', 'Buku dan musik', 'Livres et musique'),
};

/**
 * Renumbering a row changes what the vendors below are listed under, because they store only the
 * number. The roastery's [1, 4] reads as coffee and gifts, the workshop's [2, 3] as kitchenware
 * and clothes.
 */
export const vendor_categories: Record<number, Localized> = {
  1: words('Coffee', 'Kopi', 'Cafés'),
  2: words('Kitchenware', 'Peralatan dapur', 'Vaisselle'),
  3: words('Clothes', 'Pakaian', 'Vêtements'),
  4: words('Gifts', 'Hadiah', 'Cadeaux'),
  5: words('To read and hear', 'Bacaan dan musik', 'À lire, à écouter'),
};

/**
 * Descriptions are HTML paragraphs, one complete string for each language, while names and
 * addresses are single strings shared by the languages. The phone number is kept as text because
 * its leading zeros would be lost in a number, and the country code is stored apart from it
 * without a plus sign. The second address line may be left out, as the workshop does.
 */
export const vendors: Record<number, VendorRecord> = {
  [roastery]: {
    name: 'Kelombari Roastery',
    image_path: '/pictures/roastery.svg',
    street_address_1: 'Jalan Dermaga 3',
    street_address_2: 'behind the blue boats',
    location: 'Kelombari harbour',
    map_lat: -8.4731,
    map_lng: 119.8812,
    ships_from: 'Kelombari harbour',
    phone: { phone_code: '62', phone_number: '00004410' },
    email: 'roastery@kelombari.example',
    description: words(
      '<p>One borrowed roaster, nine people, and the smell that brings the boats in.</p>',
      '<p>Satu mesin sangrai pinjaman, sembilan orang, dan wangi yang memanggil perahu pulang.</p>',
      '<p>Un torréfacteur emprunté, neuf personnes, et l’odeur qui fait rentrer les bateaux.</p>',
    ),
    industries: [1],
    product_categories: [1, 4],
  },
  [workshop]: {
    name: 'Kilometre 9 Workshop',
    image_path: '/pictures/market.svg',
    street_address_1: 'Jalan Lingkar, kilometre 9',
    location: 'Windward side',
    map_lat: -8.4512,
    map_lng: 119.9147,
    ships_from: 'Windward jetty',
    phone: { phone_code: '62', phone_number: '00009009' },
    email: 'hello@kilometre9.example',
    description: words(
      '<p>A potter, two seamstresses and a carpenter under one roof. They share the kettle and argue about the radio.</p>',
      '<p>Seorang perajin keramik, dua penjahit, dan seorang tukang kayu di bawah satu atap. Ketelnya dipakai bersama, radionya diperebutkan.</p>',
      '<p>Un potier, deux couturières et un menuisier sous le même toit. Ils partagent la bouilloire et se disputent la radio.</p>',
    ),
    industries: [2, 3],
    product_categories: [2, 3],
  },
};
