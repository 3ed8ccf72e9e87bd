/*
 * Holds the default wordings of the appointment page and the fixed list of groomings it offers. A
 * text entry pairs a default wording with the name of a group of texts. A grooming doesn't hold
 * its name and detail as wordings but as keys of the text table, which the page looks up in its
 * current texts. Its code is what an appointment keeps as the chosen service and sends to the
 * back-end as `type_grooming`, while time and price are plain strings that are shown as they
 * stand.
 */
import { UiTextTable } from '@core/client/ui-texts';

/**
 * `satisfies` checks the shape of the table but keeps its exact keys as the type. Together with
 * `as const` on the groomings, that lets the page write `this.texts()[name]` with the compiler
 * checking that the key exists. Renaming a key here therefore means renaming it in the groomings
 * too: the code `LS`, for example, finds its label under `serivce_washing_and_drying`.
 */
export const appointmentTexts = {
  alert_please_login: ['Please login first before access this feature', 'ui_texts_appointment'],
  text_choose_pet: ['Choose Pet', 'ui_texts_appointment'],
  title_select_pet: ['Select Pet', 'ui_texts_appointment'],
  text_species: ['Species', 'ui_texts_appointment'],
  text_breed: ['Breed', 'ui_texts_appointment'],
  text_cross: ['Cross', 'ui_texts_appointment'],
  text_service: ['Service', 'ui_texts_appointment'],
  text_special_request: ['Special Request', 'ui_texts_appointment'],
  text_branch: ['Branch', 'ui_texts_appointment'],
  title_choose_your_branch: ['Choose your branch', 'ui_texts_appointment'],
  text_time_slot: ['Time Slot', 'ui_texts_appointment'],
  title_select_time: ['Select Time', 'ui_texts_appointment'],
  placeholder_choose_time: ['Choose Time', 'ui_texts_appointment'],
  btn_text_submit: ['Submit', 'ui_texts_appointment'],
  title_alert_take_online_appointment: ['Take Online Appointment', 'ui_texts_appointment'],
  feedback_success_appointment: ['Successfully take online appointment.', 'ui_texts_appointment'],
  feedback_fail_appointment: ['Failed to take online appointment', 'ui_texts_appointment'],
  // The clients' texts are stored under this spelling.
  serivce_washing_and_drying: ['Washing and Drying', 'ui_texts_appointment'],
  service_shearing: ['Shearing', 'ui_texts_appointment'],
  service_scissors_cut: ['Scissors Cut', 'ui_texts_appointment'],
  text_time: ['Time', 'ui_texts_appointment'],
  text_price: ['Price', 'ui_texts_appointment'],
  text_detail: ['Detail', 'ui_texts_appointment'],
  starting_from: ['Starting from', 'ui_texts_appointment'],
  service_detail_washing_and_drying: [
    'Bath with a mild shampoo, drying, brushing, claw cut, ear cleaning',
    'ui_texts_appointment',
  ],
  service_detail_shearing: [
    'Bath, drying, shearing by breed, claw cut, ear cleaning',
    'ui_texts_appointment',
  ],
  service_detail_scissors_cut: [
    'Bath, drying, scissors cut by breed, claw cut, ear cleaning, scented finish',
    'ui_texts_appointment',
  ],
  alert_loading: ['Loading... Please Wait', 'ui_texts_general'],
  text_login: ['Login', 'ui_texts_general'],
  title_search: ['Search', 'ui_texts_search'],
  text_dog: ['Dog', 'ui_texts_pets'],
  text_cat: ['Cat', 'ui_texts_pets'],
} satisfies UiTextTable;

/** What can be done for a pet. Time and price are only told. */
export const groomings = [
  {
    code: 'LS',
    name: 'serivce_washing_and_drying',
    time: '120 min',
    price: '75$',
    detail: 'service_detail_washing_and_drying',
  },
  {
    code: 'TONTE',
    name: 'service_shearing',
    time: '120 min',
    price: '80$',
    detail: 'service_detail_shearing',
  },
  {
    code: 'COUPE',
    name: 'service_scissors_cut',
    time: '150 min',
    price: '100$',
    detail: 'service_detail_scissors_cut',
  },
] as const;
