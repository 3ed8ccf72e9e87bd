import { DataOption } from '@core/client/data-option';

/** Whether the client's users have codes for their friends. */
export function hasReferralCodes(options: DataOption): boolean {
  return options.isOn('referral_code_enabled') || options.isOn('ancery_enabled');
}
