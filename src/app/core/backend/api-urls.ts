/**
 * Where each named function of the back-end lives.
 *
 * `{name}` is replaced by the call's own value of that name, or else by the setting of that name
 * (`appId`, `lang`, `env`, `uuid`), percent-encoded. A piece in square brackets is left out when
 * the call gives no value for it. An address without a host of its own belongs to the back-end.
 *
 * A function that `asks` may be asked again by an impatient user. One that `sends` orders, pays, books,
 * or delivers what somebody has written: done twice, it would count twice, so it is given more time, and no
 * cache ever answers in its place.
 */
export type UrlValues = Record<string, unknown>;
/**
 * The mark and the address travel in one text, such as "sends /v1/likes?lang={lang}". The type
 * refuses an address without a mark, so whoever adds a function has to decide whether doing it
 * twice would harm. ApiService picks its patience by that decision.
 */
export type MarkedUrl = `${'asks' | 'sends'} ${string}`;
/**
 * A function serves where the shape of the address, or its mark, depends on the call. It returns a
 * template with its placeholders still in it; a value written straight into the text would miss
 * the percent-encoding that placeholders get.
 */
export type UrlTemplate = MarkedUrl | ((values: UrlValues) => MarkedUrl);

/**
 * "asks /v1/generate-token" becomes "/v1/generate-token". Only the first space is a border; later
 * ones stay part of the address.
 */
export function withoutMark(url: MarkedUrl): string {
  // A text without a space would come back whole, since indexOf gives -1 and the cut then starts
  // at 0.
  return url.slice(url.indexOf(' ') + 1);
}

/** Where each kind of content lives. */
export const contentPaths = {
  post: '/v1/posts/{id}',
  term: '/v1/terms/{id}[/{user_id}]',
  list: '/v1/lists/{id}[/{user_id}]',
  notification: '/v1/notification/{id}',
  'transaction-detail': '/v1/transaction-detail/{id}',
  'transaction-list': '/v1/transaction-list/{id}',
  'admin-reservation-list': '/v1/get-admin-reservation-list/{id}',
  'all-reservation': '/v1/get-all-reservation/{id}',
  'get-post-comments': '/v1/get-post-comments/{id}',
  'admin-reservation-detail': '/v1/get-admin-reservation-detail/{id}',
  'reservation-detail': '/v1/reservation-detail/{id}',
  'get-testimony': '/v1/comment/{id}',
  'booking-history': '/v1/booking-history/{id}',
  'membership-products': '/v1/membership-products/{appId}',
  'membership-product-detail': '/v1/membership-product-detail/{id}',
  'membership-member-items': '/v1/membership-member-items/{appId}/{id}',
  'membership-member-item-detail': '/v1/membership-member-item-detail/{appId}/{id}',
  'membership-history': '/v1/membership-history/{appId}/{id}',
  'membership-history-detail': '/v1/membership-history-detail/{id}',
  'shipper-countries': '/v1/get-shipper-countries',
  'shipper-provinces': '/v1/get-shipper-provinces',
  'shipper-cities': '/v1/get-shipper-city/{id}',
  'shipper-areas': '/v1/get-shipper-area/{id}',
  'shipper-suburbs': '/v1/get-shipper-suburbs/{id}',
};

/**
 * These paths carry no mark of their own, because postForm puts "sends" before whichever it picks.
 * A form that merely asks would not fit in here.
 */
const formPaths: Record<string, string> = {
  register: '/v1/company-user-register',
  transaction: '/v1/update-transaction/{id}',
  'register-device': '/v1/register-device',
};

/**
 * Unlike the forms above, this group mixes reading and writing, so each entry has its own mark:
 * get-breed asks, while add-pet sends. A new entry needs the mark that fits what it does on the
 * server.
 */
const veltoPetPaths: Record<string, MarkedUrl> = {
  'get-breed': 'asks {veltoBase}/list/breed/{appId}?species={species}&page_size=all',
  'get-account-pets': 'asks {veltoBase}/pet/account/{appId}?session_id={session_id}',
  'add-pet': 'sends {veltoBase}/pet/create/{appId}',
  'update-pet': 'sends {veltoBase}/pet/set/{appId}',
  'find-appointment': 'asks {veltoBase}/appointment/find/{appId}',
  'set-appointment': 'sends {veltoBase}/appointment/set/{appId}',
};

/**
 * The call's type picks the path, and its other values fill the query. The result is marked "asks"
 * for each type, so only kinds of content that are merely read belong in contentPaths.
 */
function getContent({ type, category }: UrlValues): MarkedUrl {
  // Names that may go into the query, in the order in which they appear there. A value passed
  // under a name that is neither here nor in the rest of the template has no placeholder to fill,
  // so a new filter has to be added to this list.
  const optional = [
    'hotel_room_date',
    'night_of_stay',
    'room_qty',
    'guest_count',
    'user_id',
    'user_posts_user_id',
    'page',
    'order_by',
    'category',
    'search',
    'vendor_id',
    'userLat',
    'userLng',
  ];
  // The cast is for the compiler alone and checks nothing at run time: the type has to be a key of
  // contentPaths when the call is made.
  const path = contentPaths[type as keyof typeof contentPaths];
  // For page this gives [&page={page}], which drops out as a whole when the call has no page.
  // Category has three outcomes: 5 gives &category=5, none leaves the piece out, and "all" gives
  // &category= with nothing behind it, which stays because it has no brackets.
  const rest = optional
    // "all" is the choice of no category at all, which the back-end knows as an empty one.
    .map((name) => (name === 'category' && category === 'all' ? '&category=' : `[&${name}={${name}}]`))
    .join('');
  // env comes first and is not optional, so the question mark is there in any case and each later
  // piece can begin with &, whichever of them drop out. A post with id 12 and page 2 gives
  // /v1/posts/12?env=...&page=2&lang=... in the end.
  return `asks ${path}?env={env}${rest}&lang={lang}[&have_scan_barcode={have_scan_barcode}]`;
}

/**
 * Marked "sends" whatever the type, so a registration and an update of a transaction both get the
 * long patience.
 */
function postForm({ type }: UrlValues): MarkedUrl {
  // String turns a missing type into "undefined", which has no entry. Like other unknown types it
  // leaves the path empty, and only the mark remains.
  return `sends ${formPaths[String(type)] ?? ''}`;
}

/**
 * The mark comes with the chosen entry, so one and the same function name asks or sends depending
 * on the call's type.
 */
function getPostVelto({ type }: UrlValues): MarkedUrl {
  // A missing or unknown type falls back on the bare base address, marked as a question.
  return veltoPetPaths[String(type)] ?? 'asks {veltoBase}';
}

/**
 * Writes pairs that are filled in later: query('wt', 'cod') gives "wt={wt}&cod={cod}". The pairs
 * have no square brackets, so they stay in the address even when the call has no value for them.
 * There is no ? or & at either end; whoever uses the text has to add those.
 */
const query = (...names: string[]) => names.map((name) => `${name}={${name}}`).join('&');

/**
 * Both kinds of delivery rates build their query from the same five places, followed by a second
 * group. They differ in their path and in that second group.
 */
function getShipperDeliveryRates(): MarkedUrl {
  const places = query(
    'cid',
    'origin_area_id',
    'destination_area_id',
    'origin_suburb_id',
    'destination_suburb_id',
  );
  // The two city ids and vendor_id are what this list has beyond the custom rates; the other eight
  // names are the same in both.
  const rest = query(
    'origin_city_id',
    'destination_city_id',
    'wt',
    'l',
    'w',
    'h',
    'v',
    'type',
    'cod',
    'lang',
    'vendor_id',
  );
  // The two groups need the & between them, since query puts none at its ends.
  return `asks /v1/cst-expedition/get-available-rates?${places}&${rest}`;
}

/**
 * The places are written out here once more, not shared with the function above, so a name changed
 * in one list stays as it was in the other.
 */
function getCustomDeliveryRates(): MarkedUrl {
  const places = query(
    'cid',
    'origin_area_id',
    'destination_area_id',
    'origin_suburb_id',
    'destination_suburb_id',
  );
  // The city ids and vendor_id have no place in this address, so a caller that passes them for
  // custom rates does not change it.
  return `asks /v1/cst-expedition/get-custom-rates?${places}&${query('wt', 'l', 'w', 'h', 'v', 'type', 'cod', 'lang')}`;
}

/**
 * Has both kinds of parameters: seven that are part of each request, and two filters that appear
 * only when the call gives them.
 */
function getVendorList(): MarkedUrl {
  // Since these pairs are fixed, a caller should supply the position, the page and the term
  // itself; lang alone among them can come from the settings.
  const always = query('sortByLoc', 'userLat', 'userLng', 'per_page', 'page', 'term_id', 'lang');
  // The fixed part ends without an &, so each optional piece brings its own in front. With a
  // category but no industry the address ends in &category=..., and with neither it ends after
  // lang.
  return `asks /v1/nearby/show-vendor-list/{appId}?${always}[&category={category}][&industry={industry}]`;
}

/**
 * The mark goes by what a function does, not by its HTTP method: post_login is posted and yet
 * asks, while cancel_booking is fetched with a GET and yet sends. The satisfies at the end checks
 * that each entry is a marked template but keeps the exact names. Declared as Record<string,
 * UrlTemplate> instead, the table would turn ApiFunction into any string, and a misspelt name in a
 * call would compile.
 */
export const apiUrls = {
  // App, start-up and search
  post_token: 'asks /v1/generate-token',
  get_app_data: 'asks /v1/get-company-by-uuid?env={env}',
  get_app: 'asks /v1/company/{appId}[/{userId}]?env={env}',
  get_content: getContent,
  get_asset: 'asks /v1/get-file?type=posts&filename={filename}&uuid={uuid}&lang={lang}',
  search_in_app: 'asks /v1/app/search?q={query}[&page={page}][&user={user_id}][&lang={lang}]',
  post_check_app_version: 'asks /v1/company-check-version',
  post_form: postForm,
  get_menu: () => 'asks Not Implemented yet',
  get_theme: 'asks {placeholderThemeUrl}',
  // Accounts and sign-in
  post_login: 'asks /v1/company-user-login?lang={lang}',
  post_change_password: 'sends /v1/company-user-change-password?lang={lang}',
  post_reset_password: 'sends /v1/company-user-forgot-password?lang={lang}',
  // One function name for reading and for changing a profile, told apart by the value type and not
  // by the HTTP method. Type "post" sends, and gets 120 seconds; anything else, a missing type
  // included, asks, and gets 30. A caller that changes a profile must therefore post and pass type
  // "post" as well. Only the question names the user in its address.
  post_edit_profile: ({ type }) =>
    type === 'post'
      ? 'sends /v1/company-user-profile?lang={lang}'
      : 'asks /v1/company-user-profile?user_id={user_id}&env={env}&lang={lang}',
  post_delete_account: 'sends /v1/delete-account/{appId}/{user_id}',
  logout_user:
    'sends /v1/company-user-logout?user_id={user_id}&company_id={appId}&device_id={device_id}&lang={lang}',
  get_device_id: 'asks /v1/get-company-user-device-id?user_id={user_id}&company_id={appId}&lang={lang}',
  check_phone_number: 'asks /v1/zenziva/check-phone-number/{appId}',
  send_otp_via_wa: 'asks /v1/zenziva/send-otp-via-wa/{appId}',
  send_otp_via_sms: 'asks /v1/zenziva/send-otp-via-sms/{appId}',
  verify_otp: 'asks /v1/zenziva/check-otp-verification/{appId}',
  post_login_loyalty: 'asks /v1/loyalty/get-data-member?lang={lang}',
  post_logout_loyalty: 'sends /v1/loyalty/disconnect?lang={lang}',
  post_reload_membership_point: 'asks /v1/membership-reload-points/{appId}?lang={lang}',

  // Content, comments and forms
  post_contact: 'sends /v1/user-post?lang={lang}',
  post_testimonial: 'sends /v1/comments?lang={lang}',
  edit_testimonial: 'sends /v1/comment/{id}/?lang={lang}',
  post_like: 'sends /v1/likes?lang={lang}',
  post_vote: 'sends /v1/votes?lang={lang}',
  get_user_posts: 'asks /v1/get-user-posts/{post_id}/{user_id}',
  get_detail_user_post: 'asks /v1/get-detail-user-post/{user_post_id}',
  get_barcode_product: 'asks /v1/search-barcode-product',
  get_private_data: 'asks /v1/get-private-data/{post_id}',
  get_reservation_product: 'asks /v1/get-reservation-product/{post_id}/{reservation_product_id}',
  post_reservation: 'sends /v1/create-reservation/{user_id}/{post_id}?lang={lang}',
  attend_reservation: 'sends /v1/attend-reservation/{id}?lang={lang}',
  cancel_booking: 'sends /v1/cancel-booking/{id}',
  get_moodle_setting: 'asks /v1/moodle/get-moodle-setting/{appId}',
  get_moodle_user_profile: 'asks /v1/moodle/get-moodle-user-profile/{appId}/{user_id}',
  update_moodle_user_profile: 'sends /v1/moodle/update-moodle-user-profile',

  // Cart and checkout
  post_transaction: 'sends /v1/companies/{company_id|appId}/send-email?lang={lang}',
  post_check_voucher: 'asks /v1/voucher/check/{appId}/{user_id}?lang={lang}',
  check_is_product_post_different: 'asks /v1/check-is-product-post-different',
  check_is_product_shippment_origin_different: 'asks /v1/check-is-product-shipment-origin-different',
  get_product_company_id: 'asks /v1/get-product-company-id',
  get_products_vendor_id: 'asks /v1/get-products-vendor-id',
  get_guest_user: 'asks /v1/get-default-guest-checkout-user/{appId}',
  // The test is for the key, not for its value. { amount: 100 } leaves state_id out, while {
  // amount: 100, state_id: undefined } keeps the piece in, which square brackets would not do. A
  // caller without a state must leave the key away altogether. The donation list further down
  // treats page in the same manner.
  calculate_tax: (record) =>
    `asks /v1/calculate-tax?amount={amount}${'state_id' in record ? '&state_id={state_id}' : ''}`,
  check_membership_group_point: 'asks /v1/check-membership-group-point/{appId}/{user_id}',
  check_membership_group_discount: 'asks /v1/check-membership-group-discount/{appId}/{user_id}',
  check_user_group_point_conversion: 'asks /v1/get-conversion-by-user-group/{appId}/{user_id}',
  check_free_delivery_by_cart_amount: 'asks /v1/check-free-delivery-by-amount/{appId}?token={token}',
  get_order_delivery: 'asks /v1/get-order-delivery/{appId}',
  get_order_payment_type: 'asks /v1/order-payment-type/{appId}',
  get_takeaway_address: 'asks /v1/get-pick-up-address/{appId}/{vendor_id}',

  // Delivery rates and tracking
  get_shipper_delivery_rates: getShipperDeliveryRates,
  get_custom_delivery_rates: getCustomDeliveryRates,
  get_shipper_intl_delivery_rates:
    'asks /v1/get-shipper-intl-rate/{area_id}/{destination_id}/{weight}/{dimension_max}/{dimension_sc}/{dimension_min_sum}/{price_before_tax}/{type}?lang={lang}',
  get_rajaongkir_provinces: 'asks /v1/raja-ongkir-province/0?lang={lang}',
  get_rajaongkir_cities: 'asks /v1/raja-ongkir-city/0/{id}?lang={lang}',
  get_rajaongkir_cost: 'asks /v1/raja-ongkir-cost/{city_id}/{sender_city_id}/{weight}/{service}?lang={lang}',
  get_gosend_estimated_cost:
    'asks /v1/gosend/estimate-price/{origin_lat}/{origin_lng}/{destination_lat}/{destination_lng}?lang={lang}',
  get_pos_malaysia_zones: 'asks /v1/pos-malaysia/get-type-of-zone?lang={lang}',
  get_pos_malaysia_cost: 'asks /v1/pos-malaysia/get-pos-laju-domestic/{weight}/{zone}?lang={lang}',
  get_shipper_account: 'asks /v1/postmen/get-shipper-account/{appId}',
  get_postmen_country_list: 'asks /v1/postmen/get-country-list',
  post_postmen_calculate_rate: 'asks /v1/postmen/calculate-rate/{appId}',
  ship_time_rates: 'asks /v1/ship-time/rates',
  ship_time_tracking: 'asks /v1/ship-time/track/{id}/{vendor_id}',
  canada_post_get_rates: 'asks /v1/canada-post/get-rates/{appId}',
  canada_post_tracking: 'asks /v1/canada-post/track/{appId}/{id}',
  pos_indonesia_get_rates: 'asks /v1/pos-indonesia/get-fee',
  pos_indonesia_tracking: 'asks /v1/pos-indonesia/get-tracking/{appId}/{transaction_id}',

  // Addresses and regions
  get_address_list: 'asks /v1/address-list/{appId}/{user_id}',
  add_address_list: 'sends /v1/add-address-list/{appId}/{user_id}',
  update_address_list: 'sends /v1/update-address-list/{appId}/{user_id}/{address_id}',
  delete_address_list: 'sends /v1/delete-address-list/{appId}/{address_id}',
  save_default_address_list: 'sends /v1/save-default-address/{appId}/{user_id}',
  get_default_address_list: 'asks /v1/get-default-address/{appId}/{user_id}',
  get_address_list_country: 'asks /v1/get-countries/{app_origin}',
  get_address_list_state: 'asks /v1/get-states/{app_origin}/{country_id}',
  get_address_list_province: 'asks /v1/get-provinces/{app_origin}',
  get_address_list_city: 'asks /v1/get-cities/{app_origin}/{province_id}',
  get_address_list_suburb: 'asks /v1/get-suburbs/{app_origin}/{city_id}',
  get_address_list_area: 'asks /v1/get-areas/{app_origin}/{suburb_id}',
  get_phone_code: 'asks /v1/get-phone-code[?app_origin={app_origin}]',

  // Orders, payments and complaints
  post_midtrans_token: 'sends /v1/generate-token-midtrans?lang={lang}',
  post_midtrans_token_rajabiller: 'sends /v1/generate-token-midtrans-rajabiller?lang={lang}',
  create_order_peristyle: 'sends /v1/peristyle/create-order/{appId}/{transaction_id}',
  paypal_create_order: 'sends /v1/paypal/create-order/{appId}/{transaction_id}',
  change_payment_type: 'sends /v1/change-payment-type',
  complete_transaction: 'sends /v1/set-complete-transaction/{appId}',
  approve_user_transaction: 'sends /v1/user-approve-transaction?lang={lang}',
  search_transaction: 'asks /v1/get-transaction-by-email-id/{appId}',
  get_complain_problem: 'asks /v1/get-complain-problem-list/{appId}',
  get_complain_solution: 'asks /v1/get-complain-solution-list/{appId}/{id}',
  submit_transaction_complain: 'sends /v1/submit-complain/{appId}',
  get_complaint_list: 'asks /v1/show-complain-list/{appId}/{trans_id}',
  get_complaint_detail: 'asks /v1/show-complain-detail/{appId}/{complaint_id}',
  get_discussion_list: 'asks /v1/view-discussion/{appId}/{id}',
  submit_complaint_discussion: 'sends /v1/user-submit-discussion/{appId}',
  post_moneris_dev: 'sends {monerisTestUrl}/HPPDP/index.php',
  post_moneris_prod: 'sends {monerisUrl}/HPPDP/index.php',
  post_global_payment_hpp_json: 'sends /v1/global-payment/get-request-json/',

  // E-wallet
  post_dana_login: 'asks /v1/dana/login/{appId}',
  check_dana_account: 'asks /v1/dana/check-account/{appId}/{userId}',
  disconnect_dana_account: 'sends /v1/dana/disconnect-account/{appId}/{userId}',
  dana_get_ott: 'sends /v1/dana/get-ott/{appId}/{userId}',
  dana_create_order: 'sends /v1/dana/create-order/{appId}',
  dana_order_detail: 'asks /v1/dana/order-detail/{appId}',
  dana_request_refund: 'sends /v1/dana/request-refund/{appId}',

  // Membership, vouchers, referral and subscriptions
  post_redeem_membership_item: 'sends /v1/membership-redeem-item/{appId}?lang={lang}',
  post_membership_redeem_code: 'sends /v1/membership-redeem-password/{appId}?lang={lang}',
  get_my_vouchers: 'asks /v1/voucher/get-vouchers/{appId}/{user_id}',
  get_voucher_detail: 'asks /v1/voucher/get-voucher-detail/{voucher_id}',
  get_user_referral: 'asks /v1/user-referral/{user_id}?page={page}',
  get_subscription_list: 'asks /v1/get-subscription-list/{appId}/{user_id}',
  unsubscribe_product: 'sends /v1/unsubscribe-product',

  // Donations
  get_user_donation_list: (record) => `asks /v1/donation/{id}${'page' in record ? '?page={page}' : ''}`,
  get_donation_history: 'asks /v1/donation-user/{user_id}?page={page}',

  // Digital products (biller)
  get_pulsa_by_operator: 'asks /v1/rajabiller/get-pulsa-by-operator?operator={operator}',
  get_product_group_ppob: 'asks /v1/rajabiller/get-product-group?type={type}',
  get_types_ppob: 'asks /v1/rajabiller/get-types?category={id}',
  get_product_ppob: 'asks /v1/rajabiller/get-product?product_group_id={id}&company_id={appId}',
  get_categories_ppob: 'asks /v1/rajabiller/get-categories',
  inquiry_ppob: 'asks /v1/rajabiller/inquiry',
  inquiry_bpjs_ppob: 'asks /v1/rajabiller/bpjs-inquiry',
  post_ppob_transaction: 'sends /v1/rajabiller/create-ppob-transaction',
  get_ppob_transaction_list: 'asks /v1/rajabiller/ppob-transaction-list?user_id={user_id}[&page={page}]',
  get_ppob_transaction_detail: 'asks /v1/rajabiller/ppob-transaction-detail/{transaction_id}',

  // Marketplace vendors
  get_vendor_list: getVendorList,
  get_vendor_category: 'asks /v1/nearby/get-all-product-category/{appId}',
  get_vendor_industry: 'asks /v1/nearby/get-all-vendor-industry/{appId}',

  // Airline
  post_request_flight: 'asks /v1/opsigo/request-flight?lang={lang}',
  get_airports: 'asks /v1/opsigo/get-airports-by-country-code/{id}?lang={lang}',
  post_airline_origin: 'asks /v1/opsigo/getAirportsByCountryCodes?lang={lang}',

  // The Velto edition's server
  get_category_list_velto: 'asks {veltoBase}/categories/{appId}',
  get_item_velto: 'asks {veltoBase}/item/{appId}?item_id={item_id}',
  get_items_velto:
    'asks {veltoBase}/items/{appId}?category_id={category_id}&page_num={page_num}&search={search}&lang={lang}',
  post_login_velto: 'asks {veltoBase}/login/{appId}',
  get_account_velto: 'asks {veltoBase}/account/get/{appId}',
  get_store_list_velto: 'asks {veltoBase}/stores/{appId}',
  register_velto: 'sends {veltoBase}/register/{appId}',
  post_edit_profile_velto: 'sends {veltoBase}/account/set/{appId}',
  transactions_velto: 'asks {veltoBase}/transactions/{appId}?page_num={page_num}',
  get_post_velto: getPostVelto,
} satisfies Record<string, UrlTemplate>;

/** The name of a function of the back-end. */
export type ApiFunction = keyof typeof apiUrls;
