/*
 * Gives the wording of the custom forms and of the image upload dialog in three languages. Each
 * key has a row of English, Indonesian and French, and table, shared with the other texts, takes
 * the rows of one group at a time. The demo joins the two groups with its other text groups.
 */
import { table } from './texts';

/**
 * A string in a row carries no mark of its language; its place alone tells, so keep the order when
 * editing. The key button_text_take_photo stands in both groups, and the two are separate entries:
 * a new wording for one has to be repeated in the other if they are to stay alike. The French
 * texts use the curly apostrophe, which can stand inside single quotes without a backslash.
 */
export const formTexts = {
  ui_texts_custom_forms: table({
    title_text_form: ['Please Fill this Form', 'Isi formulir ini', 'Remplissez ce formulaire'],
    button_text_submit: ['Submit Form', 'Kirim formulir', 'Envoyer le formulaire'],
    popup_form_title: ['Form', 'Formulir', 'Formulaire'],
    popup_form_button_submit_success: ['Ok', 'Oke', 'OK'],
    popup_form_submit_success: [
      'Submit Form Success',
      'Formulir Anda sudah terkirim',
      'Votre formulaire est envoyé',
    ],
    popup_form_submit_failed: [
      'Failed to submit form, please check your internet connection and try again.',
      'Formulir gagal dikirim. Periksa koneksi internet Anda lalu coba lagi.',
      'Le formulaire n’a pas pu partir. Vérifiez votre connexion et réessayez.',
    ],
    ui_text_form: ['Form', 'Formulir', 'Formulaire'],
    ui_text_history: ['History', 'Riwayat', 'Historique'],
    ui_text_more: ['More', 'Selengkapnya', 'Plus'],
    ui_text_reply_list: ['Reply List', 'Balasan', 'Réponses'],
    ui_text_alert_position_camera: [
      'Place a Barcode inside the scan area',
      'Arahkan kode batang ke area pindai',
      'Placez le code-barres dans le cadre',
    ],
    ui_text_product_not_found: ['Product not found', 'Produk tidak ditemukan', 'Produit introuvable'],
    button_text_take_photo: ['Take Photo', 'Ambil foto', 'Prendre une photo'],
    placeholder_type_here: ['Type here', 'Ketik di sini', 'Écrivez ici'],
    placeholder_select_here: ['Select Here', 'Pilih di sini', 'Choisissez ici'],
    placeholder_select_one: ['Select One', 'Pilih salah satu', 'Choisissez'],
    ui_text_select_phone_code: ['Phone Code', 'Kode negara', 'Indicatif'],
    input_text_required: ['This field is required', 'Kolom ini wajib diisi', 'Ce champ est obligatoire'],
    input_text_invalid: ['Wrong Format', 'Format salah', 'Format incorrect'],
    text_get_location: ['Get Location', 'Pilih lokasi', 'Choisir un lieu'],
  }),
  ui_texts_upload_image: table({
    text_upload_image_modal: ['Upload Image', 'Unggah gambar', 'Ajouter une image'],
    text_upload_image_description: [
      'Please upload image using one of the option below',
      'Pilih salah satu cara di bawah ini',
      'Choisissez d’où vient l’image',
    ],
    button_text_take_photo: ['Take Photo', 'Ambil foto', 'Prendre une photo'],
    button_text_browse: ['Browse Image', 'Pilih gambar', 'Parcourir les images'],
  }),
};
