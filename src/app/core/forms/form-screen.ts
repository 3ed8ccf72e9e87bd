import { Field } from './field';
import { FormTexts } from './form-texts';

/** How a form looks, and what it says: pages differ in that. */
export interface FormScreen {
  texts: () => FormTexts;
  /** Tells that there is no map. Only forms that ask for places need it. */
  presentAlert?: (message: string) => unknown;
  /** Whether a field without a control still shows its name. */
  namesOthers?: boolean;
  /** What an empty control says; left out, the field's name. */
  placeholder?: (field: Field) => string;
  /** Whether a cross empties a line of text. */
  hasClearButtons?: boolean;
  /** Whether phone numbers lose whatever is no digit as soon as it is typed. */
  keepsDigitsOnly?: boolean;
  /** Whether a dialling code is kept by its name in the list, instead of its digits. */
  namesPhoneCodes?: boolean;
  /** How days are shown; left out, "MMM DD, YYYY". */
  dayOrder?: string;
  /** Whether the map always opens where the phone is, instead of at the place chosen last. */
  placesBeginHere?: boolean;
  /** Finds a choice by its bar code. */
  scanBarcode?: (field: Field) => Promise<string | undefined>;
  /** The window with the rules behind a tick; left out, that of the registration. */
  rulesWindow?: string;
}
