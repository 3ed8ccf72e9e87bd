import { Options } from '@core/client/data-option';
import { toText } from '@core/data/json';

/** The shell's switches and settings, and the option that each is copied from. */
const copied = {
  velto_enabled: 'velto_enabled',
  ancery_enabled: 'ancery_enabled',
  is_shopping_enabled: 'shopping_enabled',
  is_login_enabled: 'login_enabled',
  maintenance_enabled: 'maintenance_enabled',
  is_booking_enabled: 'booking_enabled',
  is_online_reservation_enabled: 'reservation_enabled',
  is_device_login: 'is_device_login',
  membership_features_enabled: 'membership_features_enabled',
  membership_group_rules_enabled: 'membership_group_rules_enabled',
  member_points_enabled: 'member_points_enabled',
  product_point_enabled: 'product_point_enabled',
  loyalty_integration_active: 'loyalty_integration_active',
  loyalty_app_integration_apps_loyalty: 'loyalty_app_integration_apps_loyalty',
  promo_code_enabled: 'promocode_enabled',
  referral_code_enabled: 'referral_code_enabled',
  membership_digital_reward: 'membership_digital_reward',
  guest_checkout_enabled: 'guest_checkout_enabled',
} as const;

/** These stand as they are when the option is absent or empty. */
const withDefault = {
  dana_enabled: ['dana_enabled', 'NO'],
  price_currency: ['price_currency', 'Rp.'],
  subscription_enabled: ['subscription_enabled', 'NO'],
} as const;

/** These keep their earlier value when the option is absent or empty. */
const kept = {
  is_donation_enabled: 'feature_donation_enabled',
  is_user_referral_list_enabled: 'user_referral_list_enabled',
  school_enabled: 'school_enabled',
} as const;

type Field = keyof typeof copied | keyof typeof withDefault | keyof typeof kept;
export type ShellOptions = Partial<Record<Field, string>>;

export function readShellOptions(options: Options, earlier: ShellOptions): ShellOptions {
  const read = (key: string) => toText(options[key]);
  const fields = <T extends object>(
    table: T,
    value: (row: T[keyof T], field: keyof T) => string | undefined,
  ) =>
    Object.fromEntries(
      Object.entries(table).map(([field, row]) => [field, value(row as T[keyof T], field as keyof T)]),
    );

  return {
    ...fields(copied, (key) => read(key)),
    ...fields(withDefault, ([key, otherwise]) => read(key) || otherwise),
    ...fields(kept, (key, field) => read(key) || earlier[field]),
  };
}
