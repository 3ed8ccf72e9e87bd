import { ShellOptions } from './shell-options';
import { menuTexts, shellTexts } from './shell-texts';

export interface MenuEntry {
  icon: string;
  text: keyof typeof menuTexts | keyof typeof shellTexts;
  route: string;
}

interface MenuRule extends MenuEntry {
  isShown: (is: Conditions) => boolean;
}

export interface Conditions {
  signedIn: boolean;
  reservationAdmin: boolean;
  on: (option: keyof ShellOptions) => boolean;
}

/** The entries of the member area, in order, and who sees them. */
const memberArea: MenuRule[] = [
  {
    icon: 'time',
    text: 'transaction_history',
    route: '/transactions-velto',
    isShown: ({ on, signedIn }) => signedIn && on('velto_enabled'),
  },
  {
    icon: 'wallet',
    text: 'commission_list',
    route: '/ancery-list',
    isShown: ({ on, signedIn }) => signedIn && on('ancery_enabled'),
  },
  {
    icon: 'cart',
    text: 'shopping_cart',
    route: '/shopping-cart',
    isShown: ({ on }) => on('is_shopping_enabled'),
  },
  {
    icon: 'time',
    text: 'transaction_history',
    route: '/transaction-list',
    isShown: ({ on, signedIn }) => signedIn && on('is_shopping_enabled'),
  },
  {
    icon: 'search',
    text: 'search_transaction',
    route: '/search-transaction',
    isShown: ({ on, signedIn }) => !signedIn && on('is_shopping_enabled') && on('guest_checkout_enabled'),
  },
  {
    icon: 'time',
    text: 'booking_history',
    route: '/booking-history',
    isShown: ({ on }) => on('is_booking_enabled'),
  },
  {
    icon: 'ios-gift',
    text: 'text_membership_menu_rewards',
    route: '/member-reward-list',
    isShown: ({ on, signedIn }) => signedIn && on('membership_features_enabled'),
  },
  {
    icon: 'time',
    text: 'text_membership_menu_history',
    route: '/member-reward-history-list',
    isShown: ({ on, signedIn }) => signedIn && on('membership_features_enabled'),
  },
  {
    icon: 'md-gift',
    text: 'text_membership_menu_my_items',
    route: '/member-reward-active-list',
    isShown: ({ on, signedIn }) => signedIn && on('membership_features_enabled'),
  },
  {
    icon: 'add-circle-outline',
    text: 'menu_online_reservation_qr_code_scanner',
    route: '/qr-code-scanner',
    isShown: ({ on, reservationAdmin }) => reservationAdmin && on('is_online_reservation_enabled'),
  },
  {
    icon: 'add-circle-outline',
    text: 'menu_online_reservation_list_admin',
    route: '/reservation-list-admin',
    isShown: ({ on, reservationAdmin }) => reservationAdmin && on('is_online_reservation_enabled'),
  },
  {
    icon: 'add-circle-outline',
    text: 'menu_online_reservation_list',
    route: '/reservation-list',
    isShown: ({ on }) => on('is_online_reservation_enabled'),
  },
  {
    icon: 'pricetags',
    text: 'menu_my_vouchers',
    route: '/voucher-list',
    isShown: ({ on, signedIn }) =>
      signedIn &&
      on('promo_code_enabled') &&
      (on('referral_code_enabled') || on('membership_digital_reward')),
  },
  {
    icon: 'cash',
    text: 'ui_text_subscription_list',
    route: '/subscription-list',
    isShown: ({ on, signedIn }) => signedIn && on('subscription_enabled') && on('is_shopping_enabled'),
  },
  {
    icon: 'cash',
    text: 'ui_text_donation_history',
    route: '/donation-history',
    isShown: ({ on, signedIn }) => signedIn && on('is_donation_enabled'),
  },
  {
    icon: 'person',
    text: 'ui_text_user_referral_list',
    route: '/user-referral',
    isShown: ({ on, signedIn }) => signedIn && on('is_user_referral_list_enabled'),
  },
];

export function memberAreaEntries(conditions: Conditions): MenuEntry[] {
  return memberArea.filter((entry) => entry.isShown(conditions));
}

export function hasMemberAreaHeader({ on, signedIn }: Conditions): boolean {
  return (
    on('is_shopping_enabled') ||
    on('is_online_reservation_enabled') ||
    on('membership_features_enabled') ||
    on('is_booking_enabled') ||
    (signedIn && (on('velto_enabled') || on('ancery_enabled')))
  );
}
