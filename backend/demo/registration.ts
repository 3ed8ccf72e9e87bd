/*
 * Describes the registration of the demo: the fields to fill in, the terms to agree to, and the
 * words on the page in three languages. The form has two parts of different shape: the default
 * fields are one object keyed by field, while the custom ones are a flat list in which each entry
 * carries its own key. What additional_option holds depends on the type: choices split by
 * semicolons for radio, dropdown and search_selectable, objects with a name and a checked flag for
 * checkbox, one sentence for checkbox_rules and a phone number for wa_button. A semicolon inside a
 * choice would therefore split it in two.
 */
import type { CustomFormField } from '../../src/app/core/forms/field';
import { table } from './texts';
import { prose } from './writing';

/** What we ask our new regulars: one field of each type that a registration can have. */
const regulars: CustomFormField[] = [
  { field_key: 'nickname', field_name: 'What shall we shout across the counter?', type: 'text' },
  { field_key: 'mobile', field_name: 'Phone number', type: 'phone_number', required: 'yes' },
  { field_key: 'second_email', field_name: 'An e-mail for emergencies', type: 'email' },
  { field_key: 'born', field_name: 'Birthday', type: 'date' },
  { field_key: 'first_cup', field_name: 'First cup of the day', type: 'time' },
  { field_key: 'cups', field_name: 'Cups a day', type: 'number' },
  {
    field_key: 'milk',
    field_name: 'Milk',
    type: 'radio',
    required: 'yes',
    additional_option: 'Never;A drop;Mostly milk',
  },
  { field_key: 'mug', field_name: 'Your mug', type: 'dropdown', additional_option: 'Small;Medium;Bucket' },
  {
    field_key: 'news',
    field_name: 'What may we write to you about?',
    type: 'checkbox',
    additional_option: [
      { name: 'New roasts', checked: true },
      { name: 'Boat times', checked: true },
      { name: 'Gossip', checked: false },
    ],
  },
  {
    field_key: 'shore',
    field_name: 'Your side of the island',
    type: 'search_selectable',
    additional_option: 'Harbour;Lighthouse;Mangroves;North shore;Reef;Ridge;School;South shore',
  },
  { field_key: 'door', field_name: 'Where do we leave your bag?', type: 'location' },
  { field_key: 'u_profile_pic', field_name: 'Your picture', type: 'image' },
  { field_key: 'mornings', field_name: 'How are you in the morning?', type: 'rating' },
  { field_key: 'locker', field_name: 'Word for your mug’s locker', type: 'password' },
  { field_key: 'club', field_name: 'Code of your coffee club', type: 'user_group_referral_code' },
  { field_key: 'notes', field_name: 'Anything else?', type: 'textarea' },
  {
    field_key: 'house_rules',
    field_name: 'House rules',
    type: 'checkbox_rules',
    required: 'yes',
    additional_option: 'I know the house rules',
  },
  { field_key: 'ask', field_name: 'Ask Yusra', type: 'wa_button', additional_option: '081200004420' },
];

/**
 * The key custom_form_rules_house_rules ends in the field_key of the checkbox_rules field above,
 * so the two have to be renamed together, or the rules lose their link to the box that accepts
 * them. Both long texts go through prose() with one argument for each paragraph; the terms put
 * their headings in as arguments of their own, already marked up. The four default fields only get
 * their labels here, and what the page asks beyond them comes from the custom list, where phone
 * number, milk and house rules are required.
 */
export const registerOptions = {
  default_register_fields: [
    {
      email: { field_name: 'E-mail' },
      password: { field_name: 'Password' },
      passwordConf: { field_name: 'Password, once more' },
      username: { field_name: 'Your name' },
    },
  ],
  custom_register_fields: regulars,
  register_tnc_enabled: true,
  register_tnc: prose(
    '<h2>Your account</h2>',
    'It is yours, and so is what you tell us. We use it to write your name on the right cup.',
    'When you have had enough of us, tell whoever stands behind the counter, and it is gone by the next boat.',
    '<h2>Your points</h2>',
    'They are worth coffee and nothing else. They don’t grow old.',
  ),
  custom_form_rules_house_rules: prose(
    'Bring your mug back.',
    'The hammock belongs to whoever gets up for the morning boat.',
    'Nobody feeds the geckos. They have arrangements of their own.',
  ),
};

/**
 * Each row is English, Indonesian, French, in that order, and table() gets them by position. Some
 * texts end in a space on purpose: the welcome after a successful registration and the
 * wrong-format error are beginnings, and whatever is put behind them would stick to the last word
 * without it. The minimum of 6 characters is part of the sentence, so another minimum means
 * changing all three languages. Several keys share the same words, such as title_register and
 * alert_register_title; they are separate entries, and changing one leaves the others as they are.
 */
export const registerTexts = {
  ui_texts_register: table({
    title_register: ['Registration', 'Pendaftaran', 'Inscription'],
    ui_text_register: ['Registration', 'Pendaftaran', 'Inscription'],
    ui_text_register_subtitle: [
      'Become our user to get all the benefit',
      'Jadilah anggota dan nikmati semuanya',
      'Créez votre compte et profitez de tout',
    ],
    button_register: ['Register', 'Daftar', 'S’inscrire'],
    text_registration_tnc_agree: [
      'By clicking the button below, you have accepted our',
      'Dengan menekan tombol di bawah ini, Anda menyetujui',
      'En touchant le bouton ci-dessous, vous acceptez nos',
    ],
    text_registration_tnc_title: ['Terms and Conditions', 'Syarat dan Ketentuan', 'Conditions générales'],
    input_error_text_min_characters: [
      'Must be 6 characters minimum.',
      'Paling sedikit 6 karakter.',
      'Au moins 6 caractères.',
    ],
    text_get_location: ['Get Location', 'Pilih lokasi', 'Choisir un lieu'],
    input_error_text_wrong_format: ['Wrong format : ', 'Format salah: ', 'Format incorrect : '],
    input_error_password_match: [
      'Password and Password Confirmation does not match.',
      'Kedua kata sandi tidak sama.',
      'Les deux mots de passe sont différents.',
    ],
    alert_register_title: ['Registration', 'Pendaftaran', 'Inscription'],
    alert_subheader_success: ['Success', 'Berhasil', 'C’est fait'],
    alert_subheader_failed: ['Failed', 'Gagal', 'Échec'],
    alert_register_success: [
      'Successfully registered. Welcome ',
      'Akun Anda sudah jadi. Selamat datang, ',
      'Votre compte est créé. Bienvenue, ',
    ],
    alert_register_failed_unknown: [
      'Register failed, unknown error. Please contact your admin or try again.',
      'Pendaftaran gagal. Hubungi pengelola atau coba lagi.',
      'L’inscription a échoué. Réessayez, ou écrivez-nous.',
    ],
    alert_creating_account: ['Creating your account...', 'Membuat akun Anda…', 'Création de votre compte…'],
  }),
  ui_texts_otp_verification: table({
    ui_text_account_verification: ['Account Verification', 'Verifikasi akun', 'Vérifier mon compte'],
    alert_message_account_verification: [
      'Please login and insert your phone number for verification',
      'Masuk dulu, lalu isi nomor ponsel Anda',
      'Connectez-vous, puis indiquez votre numéro',
    ],
    ui_text_back_to_login: ['Back to Login', 'Kembali', 'Retour à la connexion'],
    ui_text_otp_verification: ['OTP Verification', 'Verifikasi OTP', 'Code de vérification'],
    ui_text_note_verify: [
      'Please type the verification code send to',
      'Ketik kode yang dikirim ke',
      'Tapez le code envoyé au',
    ],
    ui_text_not_receive_otp: ["Didn't receive the OTP ?", 'Belum menerima kode?', 'Pas de code reçu ?'],
    ui_text_resend_code: ['RESEND CODE', 'KIRIM LAGI', 'RENVOYER'],
    ui_text_resend_code_in: ['Resend Code In', 'Kirim lagi dalam', 'Nouveau code dans'],
    ui_text_get_via_sms: ['Get OTP via SMS', 'Kode lewat SMS', 'Code par SMS'],
    ui_text_get_via_wa: ['Get OTP via WA', 'Kode lewat WA', 'Code par WA'],
    button_text_verify: ['Verify', 'Verifikasi', 'Vérifier'],
    alert_invalid_otp: [
      'The OTP you entered is invalid. Please enter the correct OTP',
      'Kode yang Anda ketik salah. Coba lagi',
      'Ce code n’est pas le bon. Réessayez',
    ],
    alert_otp_expired: ['Your OTP has expired', 'Kode Anda sudah tidak berlaku', 'Votre code a expiré'],
    alert_invalid_phone_number: ['Invalid Phone Number', 'Nomor ponsel tidak valid', 'Numéro incorrect'],
    alert_message_phone_number_already_used: [
      'Phone number already used',
      'Nomor ponsel sudah dipakai',
      'Ce numéro a déjà un compte',
    ],
  }),
};
