/*
 * Works out which fields the profile form has, what they start with, and how a saved profile gets
 * back into the user on the phone. The client's options shape the fields, the user's record fills
 * them, and after saving only the differences are taken over.
 */
import { hasReferralCodes } from '@core/account/referral';
import { DataOption } from '@core/client/data-option';
import { toList } from '@core/data/json';
import { getMetaArray } from '@core/data/meta';
import { CompanyUser, MetaEntry } from '@core/data/records';
import { Field, readFields, withClientNames } from '@core/forms/field';
import { Answers, storedAnswers } from '@core/forms/field-values';

/** What users can see and change of their details here. Their e-mail address is what they are known by. */
export function profileFields(options: DataOption, text_referral_code: string): Field[] {
  // The username is locked if the option says NO, and also wherever users log in with it.
  const isNameFixed =
    options.getOption('is_username_editable') === 'NO' || options.getOption('login_mode') === 'username';
  const account: Field[] = [
    { field_key: 'email', field_name: 'Email', type: 'email', required: 'yes', disabled: true },
    { field_key: 'username', field_name: 'Username', type: 'text', required: 'yes', disabled: isNameFixed },
  ];
  // Locked unless the client's option allows changes: an option that is unset or empty counts as
  // NO.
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

/**
 * The record's own email, username and referral code come after the stored answers, so they win if
 * the meta has entries under the same keys.
 */
export function profileAnswers(fields: Field[], user: CompanyUser, username: string): Answers {
  const { company_user_meta, email = '', referral_code } = user;
  return {
    ...storedAnswers(fields, company_user_meta),
    email,
    username,
    referral_code: referral_code ?? '',
  };
}

/**
 * The user with what saving has changed. Whatever the answer tells as it was before, such as the picture, may have
 * changed here since.
 */
export function withSaved(user: CompanyUser, before: CompanyUser, saved: CompanyUser): CompanyUser {
  // Looks only at members the answer has, so one it leaves out stays as it is. company_user_meta
  // may be among them, but the merged list below is written last and replaces it.
  const members = (Object.keys(saved) as (keyof CompanyUser)[]).filter(
    (name) => !isSame(before[name], saved[name]),
  );
  const valuesOf = (key: string, { company_user_meta }: CompanyUser) =>
    getMetaArray(company_user_meta, key).map(({ value }) => value);
  // A key is exchanged with all its values. With "a" and "b" before and only "a" saved, both of
  // the user's entries go and the saved one comes in.
  const isChanged = ({ key }: MetaEntry) => !isSame(valuesOf(key, before), valuesOf(key, saved));
  return {
    ...user,
    ...Object.fromEntries(members.map((name) => [name, saved[name]])),
    company_user_meta: [
      ...toList(user.company_user_meta).filter((entry) => !isChanged(entry)),
      ...toList(saved.company_user_meta).filter(isChanged),
    ],
  };
}

/**
 * Compares JSON texts, so nested values count, and so does the order of keys: {"a":1,"b":2}
 * differs from {"b":2,"a":1}.
 */
const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);
