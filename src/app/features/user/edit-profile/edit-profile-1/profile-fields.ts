import { hasReferralCodes } from '@core/account/referral';
import { DataOption } from '@core/client/data-option';
import { CompanyUser } from '@core/data/records';
import { Field, readFields, withClientNames } from '@core/forms/field';
import { Answers, storedAnswers } from '@core/forms/field-values';

/** What users can see and change of their details here. Their e-mail address is what they are known by. */
export function profileFields(options: DataOption, text_referral_code: string): Field[] {
  const isNameFixed =
    options.getOption('is_username_editable') === 'NO' || options.getOption('login_mode') === 'username';
  const account: Field[] = [
    { field_key: 'email', field_name: 'Email', type: 'email', required: 'yes', disabled: true },
    { field_key: 'username', field_name: 'Username', type: 'text', required: 'yes', disabled: isNameFixed },
  ];
  const referral: Field = {
    field_key: 'referral_code',
    field_name: text_referral_code,
    type: 'text',
    disabled: (options.getOption('is_referral_code_editable') || 'NO') === 'NO',
  };
  return [
    ...(hasReferralCodes(options) ? [referral] : []),
    ...withClientNames(account, options.getOption('default_register_fields')),
    ...readFields(options.getOption('custom_register_fields')).filter(
      ({ type }) => type !== 'user_group_referral_code',
    ),
  ];
}

export function profileAnswers(fields: Field[], user: CompanyUser, username: string): Answers {
  const { company_user_meta, email = '', referral_code } = user;
  return {
    ...storedAnswers(fields, company_user_meta),
    email,
    username,
    referral_code: referral_code ?? '',
  };
}
