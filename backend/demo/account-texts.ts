import { table } from './texts';

/** The words of the pages on which users look after their accounts. */
export const accountTexts = {
  ui_texts_profile: table({
    title_profile: ['My Profile', 'Profil saya', 'Mon profil'],
    card_header_membership_information: ['Membership Information', 'Keanggotaan', 'Mon adhésion'],
    text_membership_menu_text_group_name: ['Group Name', 'Grup', 'Groupe'],
    ui_text_code: ['Code', 'Kode', 'Code'],
    card_header_online_payment: ['Online Payment', 'Pembayaran online', 'Paiement en ligne'],
    card_header_personal_information: ['Personal Information', 'Data pribadi', 'Mes informations'],
    card_header_user_settings: ['Profile Settings', 'Pengaturan profil', 'Réglages du profil'],
    text_get_location: ['Get Location', 'Pilih lokasi', 'Choisir un lieu'],
    alert_update_title: ['Update Profile', 'Ubah profil', 'Modifier mon profil'],
    alert_update_success: [
      'Successfully updated profile',
      'Profil Anda sudah diubah',
      'Votre profil est à jour',
    ],
    alert_update_failed_connection: [
      'Failed to change profile, please check your internet connection and try again',
      'Profil gagal diubah. Periksa koneksi internet Anda lalu coba lagi',
      'Votre profil n’a pas changé. Vérifiez votre connexion et réessayez',
    ],
    prompt_confirm_save_title: ['Save Changes Confirmation', 'Simpan perubahan', 'Enregistrer'],
    prompt_confirm_save_content: [
      'Do you want to save the changes ?',
      'Simpan perubahan Anda?',
      'Enregistrer les modifications ?',
    ],
    alert_change_picture_success_title: ['Success', 'Berhasil', 'C’est fait'],
    alert_change_picture_success_content: [
      'Successfully saved pictured!',
      'Foto Anda sudah disimpan!',
      'Votre photo est enregistrée !',
    ],
    alert_change_picture_failed_title: ['Failed', 'Gagal', 'Échec'],
    alert_change_picture_failed_content: [
      'Failed to change picture, please check your internet connection and try again',
      'Foto gagal diubah. Periksa koneksi internet Anda lalu coba lagi',
      'La photo n’a pas changé. Vérifiez votre connexion et réessayez',
    ],
  }),
  ui_texts_reset_password: table({
    ui_text_reset_password: ['Reset Password', 'Atur ulang kata sandi', 'Nouveau mot de passe'],
    ui_text_reset_password_subtitle: [
      'Fill your email below to reset password',
      'Isi email Anda untuk mengatur ulang kata sandi',
      'Indiquez votre e-mail pour choisir un nouveau mot de passe',
    ],
    ui_text_item_label_email: ['Email', 'Email', 'E-mail'],
    button_reset_password: ['Reset Password', 'Atur ulang', 'Envoyer'],
    title_reset_password: ['Reset Password', 'Atur ulang kata sandi', 'Nouveau mot de passe'],
    alert_reset_password_success: [
      'An email on how to reset your password has been sent. Please check your email',
      'Kami sudah mengirim email berisi petunjuk. Silakan periksa kotak masuk Anda',
      'Nous vous avons écrit comment faire. Regardez vos e-mails',
    ],
  }),
  ui_texts_dana: table({
    ui_text_btn_connected: ['Connected', 'Terhubung', 'Connecté'],
    ui_text_btn_not_connected: ['Not Connected', 'Belum terhubung', 'Non connecté'],
  }),
};
