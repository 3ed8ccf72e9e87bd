/*
 * Builds the demo biller's catalogue and open bills, with the terms and wording of the pages that
 * sell from it. The goods are first written out by group, then a loop adds phone credit and data
 * for each operator, and only then is the list flattened into products. That order matters,
 * because goods added after biller is built would not be among its products. Bills point to what
 * is owed by code, which is a product's code or, for TVINDVS, a group's.
 */
import type { Id } from '../../src/app/core/data/records';
import type { BillerRecord } from '../client/biller';
import type { TermRecord } from '../client/content';
import { words } from '../client/texts';
import { table } from './texts';

/** The numbers and codes of types, groups and meters are the biller's own; its customers and goods are not. */
const types: BillerRecord['types'] = [
  { category: 2, type: 1, name: 'Electricity' },
  { category: 2, type: 2, name: 'Spring water' },
  { category: 2, type: 4, name: 'Television' },
  { category: 2, type: 17, name: 'Taxes' },
  { category: 2, type: 23, name: 'ZAKAT' },
  { category: 3, type: 10, name: 'Shell Purse' },
  { category: 3, type: 19, name: 'Ferry card' },
  { category: 3, type: 20, name: 'Harbour laundry' },
  { category: 3, type: 21, name: 'Phone credit' },
];

/**
 * The type is one from the list above, and product_group_id, not id, is the key under which goods
 * keeps the group's products. The group with product_group_id 43 has no goods, as its bill goes by
 * the group's own code. Types 1, 21 and 23 have no group here.
 */
const groups: BillerRecord['groups'] = [
  { id: 201, product_group_id: 41, type: 2, code: 'SPRING', name: 'Spring water' },
  { id: 202, product_group_id: 42, type: 4, code: 'TVGEN', name: 'Reef TV, by the month' },
  { id: 203, product_group_id: 43, type: 4, code: 'TVINDVS', name: 'Lagoon Vision, by bill' },
  { id: 204, product_group_id: 44, type: 4, code: 'TVPORT', name: 'Harbour Channel, one match' },
  { id: 205, product_group_id: 69, type: 17, code: 'PBB', name: 'Land and houses (PBB)' },
  { id: 206, product_group_id: 70, type: 17, code: 'PKB', name: 'Boats and bicycles (PKB)' },
  { id: 207, product_group_id: 51, type: 10, code: 'SHELL', name: 'Shell Purse' },
  { id: 208, product_group_id: 52, type: 19, code: 'FERRY', name: 'Morning boat' },
  { id: 209, product_group_id: 53, type: 19, code: 'FERRYN', name: 'Night boat' },
  { id: 210, product_group_id: 54, type: 20, code: 'WASH', name: 'Harbour laundry' },
];

/**
 * Read by position. Goods without a price, such as a monthly bill, end up with price undefined,
 * and only the electricity tokens carry an admin_fee: TOKEN20 costs 20,000 with a fee of 2,500.
 */
type Goods = [code: string, name: string, price?: number, admin_fee?: number];
/**
 * Keys are product_group_id values, except for 1, which has no group and holds the electricity
 * goods.
 */
const goods: Record<Id, Goods[]> = {
  1: [
    ['PLNPRAH', 'Prepaid meter'],
    ['PLNPASCH', 'Monthly bill'],
    ['PLNNONH', 'New connection'],
    ...[20, 50, 100, 200].map((k): Goods => [`TOKEN${k}`, `Token ${k}K`, 1000 * k, 2500]),
  ],
  41: [
    ['WATERN', 'Houses on the north side'],
    ['WATERS', 'Houses on the south side'],
  ],
  42: [
    ['REEF1', 'Reef TV, 30 days (Rp. 45,000)', 45_000],
    ['REEF3', 'Reef TV, 90 days (Rp. 120,000)', 120_000],
  ],
  44: [['MATCH', 'Island against mainland (Rp. 15,000)', 15_000]],
  51: [25, 50, 100].map((k): Goods => [`SHELL${k}`, `Shell Purse ${k}K`, 1000 * k + 1000]),
  52: [
    ['FERRY10', 'Ten crossings', 80_000],
    ['FERRY30', 'Thirty crossings', 210_000.5],
  ],
  53: [['FERRYN10', 'Ten crossings by lantern light', 110_000]],
  54: [['WASH5', 'Five baskets, folded', 60_000]],
  69: [['PBB1', 'Kelombari, land and houses']],
  70: [['PKB1', 'Kelombari, boats and bicycles']],
};

/**
 * The numbers become part of the keys in goods, so "pulsa 11" and "data_paket 11" both belong to
 * Gull.
 */
const operators = { 11: 'Gull', 13: 'Heron', 14: 'Tern', 15: 'Plover', 16: 'Pelican' };
for (const [id, name] of Object.entries(operators)) {
  // The price is the credit in thousands plus 500, so Gull10 is named "Gull 10K" and costs 10,500.
  goods[`pulsa ${id}`] = [10, 25, 50, 100].map((k) => [`${name}${k}`, `${name} ${k}K`, 1000 * k + 500]);
  goods[`data_paket ${id}`] = [
    [`${name}D2`, `${name} 2 GB, 7 days`, 18_000],
    [`${name}D12`, `${name} 12 GB, 30 days`, 65_000],
  ];
}

/**
 * Product ids are given by position after flattening. Object.entries lists the whole-number keys
 * in ascending order first, then the operators' keys as they were added, so PLNPRAH is 6000,
 * WATERN is 6007 and Gull10 is 6021. A product put in the middle shifts the id of each one after
 * it.
 */
export const biller: BillerRecord = {
  types,
  groups,
  products: Object.entries(goods)
    .flatMap(([group, list]) => list.map((product) => ({ group, product })))
    .map(({ group, product: [code, name, price, admin_fee] }, index) => ({
      id: 6000 + index,
      group,
      code,
      name,
      price,
      admin_fee,
    })),
  bills: [
    { customer_id: '112233445566', code: 'PLNPASCH', due: 152_500 },
    { customer_id: '112233445566', code: 'TVINDVS', due: 89_000 },
    { customer_id: '112233445566', code: 'WATERN', due: 34_750.5 },
    { customer_id: '112233445566', code: 'PBB1', due: 410_000 },
    { customer_id: '112233445566', code: 'PKB1', due: 75_000 },
    { customer_id: '112233445577', code: 'PLNPASCH', due: 0 },
  ],
};

/**
 * Term 3450 is the parent, and its children are named by their keys in this same record, so
 * renumbering one means changing that list too.
 */
export const terms: Record<Id, TermRecord> = {
  3450: {
    title: words('Bills and credit', 'Tagihan dan pulsa', 'Factures et crédit'),
    feature_type: 'digital-product-list',
    icon_code: 'flash-outline',
    featured_image_path: '/pictures/lanterns.svg',
    children: [3451, 3452, 3453],
  },
  3451: {
    title: words('Pay a bill', 'Bayar tagihan', 'Payer une facture'),
    feature_type: 'bills-product-list',
    post_template_name: 'bills-product-list',
    featured_image_path: '/pictures/lanterns.svg',
  },
  3452: {
    title: words('Top up', 'Isi saldo', 'Recharger'),
    feature_type: 'top-up-product-list',
    post_template_name: 'top-up-product-list',
    featured_image_path: '/pictures/morning-boat.svg',
  },
  3453: {
    title: words('Phone credit', 'Pulsa', 'Crédit téléphonique'),
    feature_type: 'top-up-pulsa',
    post_template_name: 'top-up-pulsa',
    featured_image_path: '/pictures/harbour.svg',
  },
};

/**
 * text_category and text_category_pulsa differ in English only, "Category" and "What for".
 */
export const billerTexts = {
  ui_texts_top_up_pulsa: table({
    text_nomor_handphone: ['Phone number', 'Nomor handphone', 'Numéro de téléphone'],
    button_text_search: ['Search', 'Cari', 'Rechercher'],
    text_category: ['Category', 'Kategori', 'Catégorie'],
    text_product_name: ['Product', 'Produk', 'Produit'],
    text_login_alert: [
      'Please login first before checkout',
      'Silakan masuk dulu sebelum membayar',
      'Connectez-vous avant de payer',
    ],
    text_category_pulsa: ['What for', 'Kategori', 'Catégorie'],
    text_nominal: ['Amount', 'Nominal', 'Montant'],
    text_select_nominal: ['Choose an amount', 'Pilih nominal', 'Choisissez un montant'],
    text_top_up: ['Top up', 'Isi ulang', 'Recharger'],
    alert_text_invalid_number: ['Invalid number', 'Nomor tidak valid', 'Numéro invalide'],
  }),
  ui_texts_digital_products: table({
    ui_text_please_alert_digital_product: [
      'Please log in to pay bills and top up',
      'Silakan masuk untuk membayar tagihan dan isi ulang',
      'Connectez-vous pour payer et recharger',
    ],
  }),
};
