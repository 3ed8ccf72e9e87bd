import { toList } from '@core/data/json';
import { CompanyUser } from '@core/data/records';
import { CustomFormField } from '@core/forms/field';
import { showAnswer } from '@core/forms/field-values';

export interface PersonalInformation {
  type: CustomFormField['type'];
  field_name: string;
  value: string;
}

/** What a user has told at the registration, as far as the profile shows it, and the code of the user's group. */
export function personalInformation(fields: CustomFormField[], user: CompanyUser): PersonalInformation[] {
  const [ofGroup, asked] = [true, false].map((isOfGroup) =>
    fields.filter(({ type }) => (type === 'user_group_referral_code') === isOfGroup),
  );
  const shown = asked.filter(
    ({ hidden, column_show }) => hidden !== 'yes' && ['profile', 'all'].includes(column_show || 'all'),
  );
  return [
    ...toList(user.company_user_meta).flatMap(({ key, value }) =>
      shown
        .filter(({ field_key }) => field_key === key)
        .map(({ type, field_name }) => ({ type, field_name, value })),
    ),
    ...ofGroup.map(({ type, field_name }) => ({
      type,
      field_name,
      value: user.user_group_referral_code ?? '',
    })),
  ].filter(({ type, value }) => showAnswer(type, value));
}

/** A member's code in groups of four, to be read out. */
export function groupedCode(code: string): string {
  return code.replace(/\w{4}/g, '$& ').trim();
}

/** What users send to others who may want to join: their words, and where to register with their code. */
export function referralMessage(
  { share_referral_code_message, referral_code }: CompanyUser,
  webAddress: string | undefined,
  invitation: string,
): string {
  const message = share_referral_code_message ?? '';
  if (!webAddress) return message;
  const page = `${webAddress.replace(/\/+$/, '')}/custom-register`;
  return `${message}\r\n${invitation}: ${page}?rc=${encodeURIComponent(referral_code ?? '')}`;
}
