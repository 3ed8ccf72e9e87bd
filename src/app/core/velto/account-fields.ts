import { Field, FieldType } from '@core/forms/field';

/** What an account tells of its owner, and the password twice. */
const fields = {
  id_store: ['dropdown', 'Store', 'Magasin'],
  first_name: ['text', 'First Name', 'Prénom'],
  last_name: ['text', 'Last Name', 'Nom de Famille'],
  // Whatever people write into a phone number is kept.
  phone: ['text', 'Home Phone', 'Téléphone Fixe'],
  mobile: ['text', 'Mobile Phone', 'Téléphone Portable'],
  address: ['textarea', 'Address', 'Adresse'],
  city: ['text', 'City', 'Ville'],
  postalcode: ['text', 'Postal Code', 'Code Postal'],
  email: ['email', 'Email', 'Email'],
  password: ['password', 'Password', 'Mot de Passe'],
  passwordConf: ['password', 'Confirm Password', 'Confirmez le Mot de Passe'],
  rewardscard: ['text', 'Rewards Card', 'Carte Avantages'],
} satisfies Record<string, [FieldType, english: string, french: string]>;
export type AccountField = keyof typeof fields;

/** These fields, all of them required, with what the page changes about some. */
export function accountFields(
  isFrench: boolean,
  keys: AccountField[],
  changes: Partial<Record<AccountField, Partial<Field>>> = {},
): Field[] {
  return keys.map((field_key) => {
    const [type, english, french] = fields[field_key];
    const field_name = isFrench ? french : english;
    return { field_key, field_name, type: type as FieldType, required: 'yes', ...changes[field_key] };
  });
}
