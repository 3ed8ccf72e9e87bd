import { orderOptions } from './orders';
import { checkoutFields, termsOfSale } from './shop/checkout';
import { selectedCouriers } from './shop/delivery';

/** What the demo offers. `true` is "YES"; whatever is missing is off. */
export const options: Record<string, unknown> = {
  available_languages: ['english', 'indonesia', 'france'],
  default_language: 'english',

  login_enabled: true,
  login_required: false,
  login_mode: 'email',
  maintenance_enabled: false,
  is_device_login: false,
  force_update_android: false,
  force_update_ios: false,

  /** The home country: addresses go down to the area. */
  app_origin: 'id',

  shopping_enabled: true,
  guest_checkout_enabled: true,
  price_currency: 'Rp.',
  stock_status_visible: true,
  product_list_quantity_enabled: true,
  /** Some products have no count, only "there is some". */
  sku_enabled: false,
  wholesale_enabled: true,
  digital_content_enabled: true,
  initial_fee_enabled: true,
  whatsapp_share_product_enabled: true,
  whatsapp_share_product_content: {
    content: 'Hello Kelombari, is this still on the shelf?',
    whatsapp_number: JSON.stringify({ phone_code: '62', phone_number: '00004410' }),
  },
  booking_enabled: true,
  reservation_enabled: true,
  /** The crew checks the guests in. */
  reservation_admin: ['3'],

  membership_features_enabled: true,
  member_points_enabled: true,
  membership_group_rules_enabled: true,
  product_point_enabled: true,
  loyalty_integration_active: false,
  referral_code_enabled: true,
  membership_digital_reward: true,
  promocode_enabled: true,
  membership_group_discount_enabled: true,
  membership_group_point_enabled: true,
  product_notes_enabled: true,
  tip_enabled: true,
  tip_value: [{ value: 5000 }, { value: 10_000 }, { value: 20_000 }],
  tax_enabled: true,
  vt_payment_service: true,
  shopping_tnc: termsOfSale,
  default_transaction_fields: [
    { username: { field_name: 'Your name' }, email: { field_name: 'Your e-mail' } },
  ],
  custom_transaction_fields: checkoutFields,
  payment_type: [{ manual: 'YES', vt: 'YES', cod: 'YES' }],
  address_list_enabled: true,
  shipper_enabled: true,
  shipper_selected_services: selectedCouriers,
  custom_delivery_enabled: true,
  shipper_intl_enabled: true,
  shipper_intl_origin: '4870',
  rajaongkir_enabled: true,
  /** The post has a service of its own here. */
  rajaongkir_selected_services: { jne: true, tiki: true, pos: false },
  go_send_enabled: true,
  gosend_display_city: 'Kelombari',
  gosend_origin_lat: '-8.49',
  gosend_origin_lng: '119.88',
  pos_indonesia_enabled: true,
  pick_up_delivery_enabled: true,
  pickup_cod_enabled: true,
  dropship_enabled: true,
  dana_enabled: false,
  subscription_enabled: true,
  feature_donation_enabled: false,
  user_referral_list_enabled: true,
  ancery_enabled: true,
  rajabiller_enabled: true,
  ...orderOptions,
  key_google_maps: 'demo',

  link_playstore: 'https://play.google.com/store/apps/details?id=example.kelombari',
  link_appstore: 'https://apps.apple.com/app/id0000000000',
};
