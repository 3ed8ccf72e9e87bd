import { UiTextTable } from '@core/client/ui-texts';

/** The titles of the fixed menu entries. */
export const menuTexts = {
  login_text: ['Login', 'menu', 'login'],
  logout_text: ['Logout', 'menu', 'logout'],
  transaction_history: ['Transaction History', 'menu'],
  search_transaction: ['Search Transaction', 'menu'],
  commission_list: ['Commission List', 'menu'],
  booking_history: ['Booking History', 'menu'],
  settings: ['Setting', 'menu'],
  share: ['Share App', 'menu'],
  shopping_cart: ['Shopping Cart', 'menu', 'cart'],
  member_area: ['MEMBER AREA', 'menu'],
  menu_text_menu: ['MENU', 'menu', 'menu'],
  ui_text_not_login_note: ['Please login to have the full experience', 'menu'],
  menu_others: ['OTHERS', 'menu'],
  menu_online_reservation_qr_code_scanner: ['QR Code Scanner', 'menu'],
  menu_online_reservation_list: ['Reservation List', 'menu'],
  menu_online_reservation_list_admin: ['Reservation List (Admin)', 'menu'],
  menu_my_vouchers: ['My Vouchers', 'menu'],
} satisfies UiTextTable;

/** The shell's other texts: alerts, and what the menu shows of memberships and the e-wallet. */
export const shellTexts = {
  alert_title_exit_app: ['Exit Application ?', 'ui_texts_general'],
  alert_content_exit_app: ['Are you sure you want to exit app?', 'ui_texts_general'],
  alert_update_version_title: ['Update Available !', 'ui_texts_general'],
  alert_update_version_content: ['Please update our app to enjoy our latest features!', 'ui_texts_general'],
  alert_logged_in_title: ['Logged In', 'ui_texts_general'],
  alert_login_failed_bound_device: [
    'You are logged in to other device. Please login again with this device.',
    'ui_texts_general',
  ],
  text_membership_menu_history: ['Reward history', 'ui_texts_membership_menu'],
  text_membership_menu_my_items: ['My Reward', 'ui_texts_membership_menu'],
  text_membership_menu_rewards: ['Reward Item', 'ui_texts_membership_menu'],
  text_membership_menu_text_points: ['Points', 'ui_texts_membership_menu'],
  ui_text_please_sign_in: ['Please sign in or create an account', 'ui_texts_login'],
  /** Followed by the name of the loyalty app. */
  text_please_connect_to_loyalty: ['Please connect to ', 'ui_texts_general'],
  alert_app_not_published: ['Application is not published yet.', 'ui_texts_general'],
  ui_text_dana: ['DANA', 'ui_texts_dana'],
  ui_text_btn_activate: ['ACTIVATE', 'ui_texts_dana'],
  ui_text_subscription_list: ['Subscription List', 'ui_texts_subscription'],
  ui_text_donation_history: ['Donation Histories', 'ui_texts_donation'],
  ui_text_user_referral_list: ['User Referral List', 'ui_texts_user_referral'],
} satisfies UiTextTable;
