/*
 * Supplies one customer's saved addresses and the wording of the pages that list and edit them.
 * Each address pairs a shipping side with a payment side, and the two have separate ids, such as
 * 901 and 902. The sides all start from one base object, either used as it is or spread and partly
 * overridden. The texts are handed to table with three wordings to a key.
 */
import type { AddressRecord, AddressSideRecord } from '../client/addresses';
import { table } from './texts';

/**
 * Address 901 uses this very object for both its sides, so a change made to it in place would show
 * in both; replace a side instead of writing into it. Address 903 spreads it, and whatever is not
 * overridden there comes from here: the Parents side has the phone code 46 but keeps this
 * phone_number. Phone and postal codes are strings, which preserves leading zeros and the space in
 * "621 56".
 */
const sannaAtHome: AddressSideRecord = {
  address_name: 'Home',
  name: 'Sanna Ekberg',
  email: 'sanna@kelombari.example',
  phone_code: '62',
  phone_number: '00004410',
  address: 'Jalan Dermaga 4',
  postal: '86554',
  region: 10101010101,
};

/** One address for everything, and one whose bills go abroad. */
export const sannasAddresses: AddressRecord[] = [
  { id: 901, shipping: sannaAtHome, payment_id: 902, payment: sannaAtHome },
  {
    id: 903,
    shipping: {
      ...sannaAtHome,
      address_name: 'Studio',
      address: 'Jalan Raya Ubud 21',
      postal: '80571',
      region: 10102020101,
    },
    payment_id: 904,
    payment: {
      ...sannaAtHome,
      address_name: 'Parents',
      name: 'Majken Ekberg',
      email: 'majken@ekberg.example',
      phone_code: '46',
      address: 'Strandgatan 9',
      postal: '621 56',
      region: 106,
    },
  },
];

/**
 * Wordings stand in the order English, Indonesian, French. Keys with the same English are not
 * interchangeable: text_change_address is "Modifier" in French, while title_change_address is
 * "Modifier l’adresse".
 */
export const addressTexts = {
  ui_texts_address_list: table({
    text_address_list: ['Address List', 'Daftar alamat', 'Mes adresses'],
    text_select_active_address: [
      'Select Active Address',
      'Pilih alamat aktif',
      'Choisissez l’adresse active',
    ],
    text_shipping_address: ['Shipping Address', 'Alamat pengiriman', 'Adresse de livraison'],
    text_billing_address: ['Billing Address', 'Alamat penagihan', 'Adresse de facturation'],
    text_change_address: ['Change address', 'Ubah alamat', 'Modifier'],
    text_delete_address: ['Delete', 'Hapus', 'Supprimer'],
    text_add_new_address: ['Add New Address', 'Tambah alamat', 'Ajouter une adresse'],
    text_address_deleted: ['Address deleted', 'Alamat dihapus', 'Adresse supprimée'],
    title_add_address: ['Add new address', 'Alamat baru', 'Nouvelle adresse'],
    button_add_address: ['Add address', 'Simpan alamat', 'Ajouter l’adresse'],
    title_change_address: ['Change address', 'Ubah alamat', 'Modifier l’adresse'],
    item_divider_fill_shipping: [
      'Please fill in your Shipping Address',
      'Isi alamat pengiriman Anda',
      'Votre adresse de livraison',
    ],
    item_divider_fill_billing: [
      'Please fill in your Billing Address',
      'Isi alamat penagihan Anda',
      'Votre adresse de facturation',
    ],
    text_same_with_shipping: [
      'Same as Shipping Address',
      'Sama dengan alamat pengiriman',
      'Identique à l’adresse de livraison',
    ],
    placeholder_type_here: ['Type here', 'Ketik di sini', 'Écrivez ici'],
    ui_text_home: ['Home', 'Rumah', 'Maison'],
    text_address_name: ['Address Name', 'Nama alamat', 'Nom de l’adresse'],
    text_name: ['Name', 'Nama', 'Nom'],
    text_email: ['Email', 'Email', 'E-mail'],
    text_phone_number: ['Phone Number', 'Nomor telepon', 'Téléphone'],
    ui_text_select_phone_code: ['Phone Code', 'Kode negara', 'Indicatif'],
    text_address: ['Address', 'Alamat', 'Adresse'],
    text_country: ['Country', 'Negara', 'Pays'],
    text_state: ['State', 'Negara bagian', 'État'],
    text_province: ['Province', 'Provinsi', 'Province'],
    text_city: ['City', 'Kota', 'Ville'],
    text_suburb: ['Suburb', 'Kecamatan', 'District'],
    text_area: ['Area', 'Kelurahan', 'Quartier'],
    text_postal_code: ['Postal Code', 'Kode pos', 'Code postal'],
    text_please_complete_shipping_address: [
      'Please fill the address completely',
      'Lengkapi alamatnya dulu',
      'Complétez d’abord l’adresse',
    ],
  }),
};
