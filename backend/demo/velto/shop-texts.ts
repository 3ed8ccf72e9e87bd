/*
 * Supplies the English and French wording of the pet shop's own screens, grouped by the part of
 * the app that shows it. Pairs of strings go through `table`, which turns them into records keyed
 * by language. The client record in `velto.ts` lays these groups over the general demo texts, so a
 * group here replaces a whole group of the same name instead of filling its gaps.
 */
import type { Texts } from '../../client/texts';

/**
 * Turns `text_dog: ['Dog', 'Chien']` into `text_dog: { english: 'Dog', Français: 'Chien' }`. The
 * two language names have to match `available_languages` in the client record, accent and capital
 * included. English comes first in a pair; as both halves are strings, the type checker won't
 * notice a swap.
 */
const table = (rows: Record<string, [english: string, french: string]>): Texts =>
  Object.fromEntries(
    Object.entries(rows).map(([key, [english, french]]) => [key, { english, Français: french }]),
  );

/**
 * Keys need to be unique only within their group. `text_species`, `text_breed` and `text_cross`
 * stand under both `ui_texts_pets` and `ui_texts_appointment`, and neither copy follows the other,
 * so a change of wording has to be made twice. A new group needs its own call of `table`, because
 * the bare pairs don't fit the `Texts` type.
 */
export const shopTexts: Record<string, Texts> = {
  ui_texts_pets: table({
    text_pet_list: ['Pet List', 'Mes animaux'],
    btn_text_add_new_pet: ['Add New Pet', 'Ajouter un animal'],
    text_no_pets: ['No Pets', 'Aucun animal'],
    title_add_pet: ['Add Pet', 'Ajouter un animal'],
    title_update_pet: ['Update Pet', 'Modifier l’animal'],
    text_pet_name: ['Pet Name', 'Nom de l’animal'],
    text_species: ['Species', 'Espèce'],
    placeholder_select_species: ['Select Species', 'Choisir une espèce'],
    text_breed: ['Breed', 'Race'],
    title_select_breed: ['Select Breed', 'Choisir une race'],
    text_cross: ['Cross', 'Croisement'],
    title_select_cross: ['Select Cross', 'Choisir un croisement'],
    text_dog: ['Dog', 'Chien'],
    text_cat: ['Cat', 'Chat'],
  }),
  ui_texts_days: table({
    ui_text_monday: ['Monday', 'Lundi'],
    ui_text_tuesday: ['Tuesday', 'Mardi'],
    ui_text_wednesday: ['Wednesday', 'Mercredi'],
    ui_text_thursday: ['Thursday', 'Jeudi'],
    ui_text_friday: ['Friday', 'Vendredi'],
    ui_text_saturday: ['Saturday', 'Samedi'],
    ui_text_sunday: ['Sunday', 'Dimanche'],
  }),
  ui_texts_vendor: table({ ui_text_clear_selection: ['Clear Selection', 'Effacer le choix'] }),
  ui_texts_contacts: table({ button_text_get_direction: ['Get Direction', 'Itinéraire'] }),
  ui_texts_appointment: table({
    alert_please_login: [
      'Please login first before access this feature',
      'Connectez-vous pour prendre rendez-vous',
    ],
    text_choose_pet: ['Choose Pet', 'Votre animal'],
    title_select_pet: ['Select Pet', 'Choisir un animal'],
    text_species: ['Species', 'Espèce'],
    text_breed: ['Breed', 'Race'],
    text_cross: ['Cross', 'Croisement'],
    text_service: ['Service', 'Service'],
    text_special_request: ['Special Request', 'Demande particulière'],
    text_branch: ['Branch', 'Magasin'],
    title_choose_your_branch: ['Choose your branch', 'Choisir un magasin'],
    text_time_slot: ['Time Slot', 'Heure'],
    title_select_time: ['Select Time', 'Choisir une heure'],
    placeholder_choose_time: ['Choose Time', 'Choisir une heure'],
    btn_text_submit: ['Submit', 'Envoyer'],
    title_alert_take_online_appointment: ['Take Online Appointment', 'Rendez-vous en ligne'],
    feedback_success_appointment: ['Successfully take online appointment.', 'Votre rendez-vous est pris.'],
    feedback_fail_appointment: ['Failed to take online appointment', 'Le rendez-vous n’a pas pu être pris'],
    serivce_washing_and_drying: ['Washing and Drying', 'Lavage et séchage'],
    service_shearing: ['Shearing', 'Tonte'],
    service_scissors_cut: ['Scissors Cut', 'Coupe aux ciseaux'],
    text_time: ['Time', 'Durée'],
    text_price: ['Price', 'Prix'],
    text_detail: ['Detail', 'Détail'],
    starting_from: ['Starting from', 'À partir de'],
    service_detail_washing_and_drying: [
      'Bath with a mild shampoo, drying, brushing, claw cut, ear cleaning',
      'Bain au shampoing doux, séchage, brossage, griffes, oreilles',
    ],
    service_detail_shearing: [
      'Bath, drying, shearing by breed, claw cut, ear cleaning',
      'Bain, séchage, tonte selon la race, griffes, oreilles',
    ],
    service_detail_scissors_cut: [
      'Bath, drying, scissors cut by breed, claw cut, ear cleaning, scented finish',
      'Bain, séchage, coupe selon la race, griffes, oreilles, parfum léger',
    ],
  }),
};
