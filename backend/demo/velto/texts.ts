import type { Texts } from '../../client-record';
import { demo } from '../demo';

const petWords = {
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
};

/** The demo's words, under the name that this client has for French. */
const inFrench = (texts: Texts): Texts =>
  Object.fromEntries(
    Object.entries(texts).map(([key, { english, france }]) => [key, { english, Français: france }]),
  );

export const texts: Record<string, Texts> = {
  ...Object.fromEntries(Object.entries(demo.texts).map(([entity, own]) => [entity, inFrench(own)])),
  ui_texts_pets: Object.fromEntries(
    Object.entries(petWords).map(([key, [english, french]]) => [key, { english, Français: french }]),
  ),
};
export const menu_titles = inFrench(demo.menu_titles);
