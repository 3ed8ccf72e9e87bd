import type { VendorRecord } from '../../client-record';
import { words } from '../../words';

export const roastery = 81;
export const workshop = 82;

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
    industries: words('Food and drink', 'Makanan dan minuman', 'Alimentation'),
    product_categories: words('Coffee and gifts', 'Kopi dan hadiah', 'Cafés et cadeaux'),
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
    industries: words('Crafts', 'Kerajinan', 'Artisanat'),
    product_categories: words(
      'Kitchenware and clothes',
      'Peralatan dapur dan pakaian',
      'Vaisselle et vêtements',
    ),
  },
};
