import type { Texts } from '../../client-record';
import { demo } from '../demo';
import { table } from '../texts';

const petTexts = table({
  text_pet_list: ['Pet List', 'Daftar hewan', 'Mes animaux'],
  btn_text_add_new_pet: ['Add New Pet', 'Tambah hewan', 'Ajouter un animal'],
  text_no_pets: ['No Pets', 'Belum ada hewan', 'Aucun animal'],
  title_add_pet: ['Add Pet', 'Tambah hewan', 'Ajouter un animal'],
  title_update_pet: ['Update Pet', 'Ubah hewan', 'Modifier l’animal'],
  text_pet_name: ['Pet Name', 'Nama hewan', 'Nom de l’animal'],
  text_species: ['Species', 'Jenis', 'Espèce'],
  placeholder_select_species: ['Select Species', 'Pilih jenis', 'Choisir une espèce'],
  text_breed: ['Breed', 'Ras', 'Race'],
  title_select_breed: ['Select Breed', 'Pilih ras', 'Choisir une race'],
  text_cross: ['Cross', 'Silangan', 'Croisement'],
  title_select_cross: ['Select Cross', 'Pilih silangan', 'Choisir un croisement'],
  text_dog: ['Dog', 'Anjing', 'Chien'],
  text_cat: ['Cat', 'Kucing', 'Chat'],
});

/** The demo's words, under the name that this client has for French. */
const inFrench = (texts: Texts): Texts =>
  Object.fromEntries(
    Object.entries(texts).map(([key, { english, france }]) => [key, { english, Français: france }]),
  );

export const texts = Object.fromEntries(
  Object.entries({ ...demo.texts, ui_texts_pets: petTexts }).map(([entity, own]) => [entity, inFrench(own)]),
);
export const menu_titles = inFrench(demo.menu_titles);
