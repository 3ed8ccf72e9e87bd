/*
 * Pairs the keys of the address forms' texts with a wording and the name of a text group, and
 * derives from that table the type in which the forms receive their texts. The table holds the
 * pairs; SideForm, AddressSide and the region pickers work with plain strings under the same keys.
 * A key therefore has to exist here before a form can read it.
 */
import { UiTextTable } from '@core/client/ui-texts';
import { formTexts } from '@core/forms/form-texts';

/**
 * A key that is repeated below the spread replaces the one from `formTexts`. RegionPickers builds
 * its titles as `text_` plus the level, so 'suburb' reads `text_suburb`: the six level keys have
 * to keep that pattern.
 */
export const addressTexts = {
  ...formTexts,
  title_add_address: ['Add new address', 'ui_texts_address_list'],
  button_add_address: ['Add address', 'ui_texts_address_list'],
  title_change_address: ['Change address', 'ui_texts_address_list'],
  text_change_address: ['Change address', 'ui_texts_address_list'],
  item_divider_fill_shipping: ['Please fill in your Shipping Address', 'ui_texts_address_list'],
  item_divider_fill_billing: ['Please fill in your Billing Address', 'ui_texts_address_list'],
  text_same_with_shipping: ['Same as Shipping Address', 'ui_texts_address_list'],
  placeholder_type_here: ['Type here', 'ui_texts_address_list'],
  ui_text_home: ['Home', 'ui_texts_address_list'],
  text_address_name: ['Address Name', 'ui_texts_address_list'],
  text_name: ['Name', 'ui_texts_address_list'],
  text_email: ['Email', 'ui_texts_address_list'],
  text_phone_number: ['Phone Number', 'ui_texts_address_list'],
  ui_text_select_phone_code: ['Phone Code', 'ui_texts_address_list'],
  text_address: ['Address', 'ui_texts_address_list'],
  text_country: ['Country', 'ui_texts_address_list'],
  text_state: ['State', 'ui_texts_address_list'],
  text_province: ['Province', 'ui_texts_address_list'],
  text_city: ['City', 'ui_texts_address_list'],
  text_suburb: ['Suburb', 'ui_texts_address_list'],
  text_area: ['Area', 'ui_texts_address_list'],
  text_postal_code: ['Postal Code', 'ui_texts_address_list'],
  text_please_complete_shipping_address: ['Please fill the address completely', 'ui_texts_address_list'],
  input_text_required: ['This field is required', 'ui_texts_custom_forms'],
  input_text_invalid: ['Wrong Format', 'ui_texts_custom_forms'],
  popup_form_submit_success: ['Submit Form Success', 'ui_texts_custom_forms'],
  popup_form_submit_failed: [
    'Failed to submit form, please check your internet connection and try again.',
    'ui_texts_custom_forms',
  ],
} satisfies UiTextTable;

/**
 * Follows the table's keys, so an entry added above needs no second edit here.
 */
export type AddressFormTexts = Record<keyof typeof addressTexts, string>;
