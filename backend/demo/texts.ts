/*
 * Supplies the demo's interface wording in three languages. The function table turns compact rows
 * into the localized form by passing each one through words, and both exports are built with it
 * when the module loads: menu_titles is a single table, while texts has one more level that sorts
 * the tables into named groups. The function is exported too, and storefront.ts uses it to build a
 * group of its own in the same shape. The keys are what a text is looked up by, so wording can be
 * changed freely, but a renamed key is a different text.
 */
import type { Texts } from '../client-record';
import { words } from '../words';

/** One line a text: its key, then English, Indonesian, French. */
export function table(rows: Record<string, [string, string, string]>): Texts {
  // Splits the object into key and row pairs, replaces each row by the result of words, and puts
  // the pairs together again under the same keys. A row such as share: ['Share App', 'Bagikan
  // aplikasi', 'Partager l’application'] becomes share: words('Share App', 'Bagikan aplikasi',
  // 'Partager l’application'). The tuple type demands exactly three strings, so a forgotten
  // language fails to compile, and a word that is the same everywhere, like MENU, still has to be
  // written three times. Two languages in the wrong order would pass unnoticed, since all are
  // strings. The rows passed in are not modified, and an empty object gives an empty table.
  return Object.fromEntries(Object.entries(rows).map(([key, texts]) => [key, words(...texts)]));
}

/** The English words are the application's own, so that the demo reads like any new client app. */
export const menu_titles = table({
  login: ['Login', 'Masuk', 'Connexion'],
  logout: ['Logout', 'Keluar', 'Déconnexion'],
  transaction_history: ['Transaction History', 'Riwayat transaksi', 'Mes commandes'],
  search_transaction: ['Search Transaction', 'Cari transaksi', 'Trouver une commande'],
  commission_list: ['Commission List', 'Daftar komisi', 'Mes commissions'],
  booking_history: ['Booking History', 'Riwayat pemesanan', 'Mes réservations'],
  settings: ['Setting', 'Pengaturan', 'Réglages'],
  share: ['Share App', 'Bagikan aplikasi', 'Partager l’application'],
  cart: ['Shopping Cart', 'Keranjang', 'Panier'],
  no_cart_item: ['Your shopping cart is empty', 'Keranjang Anda masih kosong', 'Votre panier est vide'],
  remove_item_hint: [
    '*Swipe left on your order item to remove it',
    '*Geser barang ke kiri untuk menghapusnya',
    '*Glissez un article vers la gauche pour le retirer',
  ],
  member_area: ['MEMBER AREA', 'AREA ANGGOTA', 'ESPACE MEMBRE'],
  menu: ['MENU', 'MENU', 'MENU'],
  menu_others: ['OTHERS', 'LAINNYA', 'AUTRES'],
  notification: ['Notification', 'Pemberitahuan', 'Notifications'],
  menu_my_vouchers: ['My Vouchers', 'Voucher saya', 'Mes bons'],
  menu_online_reservation_qr_code_scanner: ['QR Code Scanner', 'Pemindai kode QR', 'Lecteur de QR code'],
  menu_online_reservation_list: ['Reservation List', 'Daftar reservasi', 'Mes places réservées'],
  menu_online_reservation_list_admin: [
    'Reservation List (Admin)',
    'Daftar reservasi (admin)',
    'Places réservées (admin)',
  ],
  ui_text_forgot_password: ['Forgot Password ?', 'Lupa kata sandi?', 'Mot de passe oublié ?'],
  ui_text_not_login_note: [
    'Please login to have the full experience',
    'Masuk untuk pengalaman yang lengkap',
    'Connectez-vous pour profiter de tout',
  ],
});

/**
 * A text is identified by its group and key together, so the same key may occur in several groups:
 * button_text_open exists for files and for webviews, button_text_download for audios and files.
 * Such copies are independent, and a change in wording has to be made in each. Some texts are only
 * the beginning of a line, such as 'Period: ' or 'Wrong Format : ', and end in a space in all
 * three languages; trimming them would make whatever is appended stick to the colon. A translation
 * of these has to keep the open end, so that it still reads well with a value after it.
 */
export const texts: Record<string, Texts> = {
  ui_texts_general: table({
    alert_button_ok: ['OK', 'Oke', 'OK'],
    alert_button_cancel: ['Cancel', 'Batal', 'Annuler'],
    alert_title_exit_app: ['Exit Application ?', 'Keluar dari aplikasi?', 'Quitter l’application ?'],
    alert_content_exit_app: [
      'Are you sure you want to exit app?',
      'Anda yakin ingin keluar dari aplikasi?',
      'Voulez-vous vraiment quitter l’application ?',
    ],
    alert_update_version_title: ['Update Available !', 'Versi baru tersedia!', 'Mise à jour disponible !'],
    alert_update_version_content: [
      'Please update our app to enjoy our latest features!',
      'Perbarui aplikasi untuk menikmati fitur terbaru kami!',
      'Mettez l’application à jour pour profiter des nouveautés !',
    ],
    alert_logged_in_title: ['Logged In', 'Sudah masuk', 'Déjà connecté'],
    alert_login_failed_bound_device: [
      'You are logged in to other device. Please login again with this device.',
      'Akun Anda sedang dipakai di perangkat lain. Silakan masuk lagi di perangkat ini.',
      'Votre compte est ouvert sur un autre appareil. Reconnectez-vous sur celui-ci.',
    ],
    alert_loading: ['Loading..., Please Wait', 'Memuat, mohon tunggu…', 'Chargement, un instant…'],
    alert_app_not_published: [
      'Application is not published yet.',
      'Aplikasi ini belum diterbitkan.',
      'L’application n’est pas encore publiée.',
    ],
    text_pull_to_refresh: ['Pull to refresh', 'Tarik untuk menyegarkan', 'Tirez pour actualiser'],
    text_loading: ['Refreshing...', 'Menyegarkan…', 'Actualisation…'],
    ui_text_loading_more_text: ['Loading more...', 'Memuat lagi…', 'Encore un instant…'],
    ui_text_empty_text: ['Nothing here yet', 'Belum ada apa-apa di sini', 'Rien ici pour le moment'],
    text_no_data_found: ['No data found.', 'Data tidak ditemukan.', 'Aucun résultat.'],
    text_more: ['More..', 'Selengkapnya…', 'Plus…'],
    text_type_here: ['Type here...', 'Ketik di sini…', 'Écrivez ici…'],
    text_login: ['Login', 'Masuk', 'Connexion'],
    text_share: ['Share', 'Bagikan', 'Partager'],
    text_send: ['Send', 'Kirim', 'Envoyer'],
    text_comment_like: ['Likes', 'Suka', 'J’aime'],
    text_comment_button: ['Comment', 'Komentar', 'Commentaires'],
    text_comment_placeholder: [
      'Type your comment here',
      'Tulis komentar Anda di sini',
      'Écrivez votre commentaire ici',
    ],
    text_comment_alert_success: [
      'Successfully posted comment',
      'Komentar Anda sudah terkirim',
      'Votre commentaire est publié',
    ],
    text_comment_alert_error: [
      'Failed to post comment. Please check your internet connection and try again.',
      'Komentar gagal dikirim. Periksa koneksi internet Anda lalu coba lagi.',
      'Le commentaire n’a pas pu partir. Vérifiez votre connexion et réessayez.',
    ],
    text_comment_btn_login_to_comment: [
      'Please Login To Post Comment',
      'Masuk untuk menulis komentar',
      'Connectez-vous pour commenter',
    ],
    text_comment_btn_login: ['Login', 'Masuk', 'Connexion'],
    header_text_back: ['Back', 'Kembali', 'Retour'],
    ui_text_close: ['Close', 'Tutup', 'Fermer'],
    input_text_field_required: [
      'This field is required',
      'Kolom ini wajib diisi',
      'Ce champ est obligatoire',
    ],
    input_text_email_wrong_format: [
      'Please input correct email format',
      'Tulis alamat email yang benar',
      'Indiquez une adresse e-mail valide',
    ],
    alert_text_success: [' Success', 'Berhasil', 'C’est fait'],
    alert_text_failed: ['Failed', 'Gagal', 'Échec'],
    alert_content_please_fill_required: [
      'Please fill all required fields',
      'Lengkapi semua kolom wajib',
      'Remplissez tous les champs obligatoires',
    ],
    alert_content_need_maps_api_key: [
      'Maps API Key is needed to show map',
      'Peta butuh kunci API',
      'Il manque la clé API des cartes',
    ],
    text_confirm_location: ['Confirm Location', 'Pakai lokasi ini', 'Valider ce lieu'],
    alert_content_wrong_format: ['Wrong Format : ', 'Format salah: ', 'Format incorrect : '],
    input_field_type_email: ['Email', 'Email', 'E-mail'],
  }),
  ui_texts_language: table({
    title_select_language: ['Settings', 'Pengaturan', 'Réglages'],
    subtitle_select_language: [
      'Configure your app here',
      'Atur aplikasi Anda di sini',
      'Réglez votre application ici',
    ],
    title_set_language: ['Set Language', 'Pilih bahasa', 'Choisir la langue'],
    confirm_language_title: ['Change Language', 'Ganti bahasa', 'Changer de langue'],
    confirm_language_content: [
      'Do you want to change to this language?',
      'Ganti ke bahasa ini?',
      'Passer à cette langue ?',
    ],
    alert_confirm_language_success: [
      'Successfully set language as',
      'Bahasa aplikasi sekarang',
      'La langue est maintenant',
    ],
  }),
  ui_texts_login: table({
    ui_text_welcome: ['Welcome', 'Selamat datang', 'Bienvenue'],
    ui_text_welcome_subtitle: [
      'Login to have the full experience',
      'Masuk untuk pengalaman yang lengkap',
      'Connectez-vous pour profiter de tout',
    ],
    ui_text_login_here: ['Login Here', 'Masuk di sini', 'Connectez-vous ici'],
    ui_text_please_sign_in: [
      'Please sign in or create an account',
      'Silakan masuk atau buat akun',
      'Connectez-vous ou créez un compte',
    ],
    placeholder_email: ['Email', 'Email', 'E-mail'],
    placeholder_username: ['Username', 'Nama pengguna', 'Nom d’utilisateur'],
    placeholder_password: ['Password', 'Kata sandi', 'Mot de passe'],
    button_text_login: ['Login', 'Masuk', 'Connexion'],
    button_text_register: ['Register', 'Daftar', 'S’inscrire'],
    ui_text_dont_have_account: ["Don't have any account ?", 'Belum punya akun?', 'Pas encore de compte ?'],
    ui_text_click_here: ['Tap Here', 'Ketuk di sini', 'Touchez ici'],
    alert_login_success: ['Login success!', 'Anda sudah masuk!', 'Vous êtes connecté !'],
    alert_login_failed_requirement_email: [
      'Email and password must be filled.',
      'Email dan kata sandi harus diisi.',
      'Indiquez votre e-mail et votre mot de passe.',
    ],
    alert_login_failed_wrong_email_password: [
      'Wrong email or password',
      'Email atau kata sandi salah',
      'E-mail ou mot de passe incorrect',
    ],
    alert_login_failed_unapproved: [
      'Your account has not been approved by our Administrator.',
      'Akun Anda belum disetujui oleh pengelola.',
      'Votre compte n’a pas encore été validé.',
    ],
    alert_login_failed_connection: [
      'Login Failed. Please check your internet connection and try again',
      'Gagal masuk. Periksa koneksi internet Anda lalu coba lagi',
      'Connexion impossible. Vérifiez votre réseau et réessayez',
    ],
    alert_logout_confirm_title: ['Logout', 'Keluar', 'Déconnexion'],
    alert_logout_confirm_content: [
      'Are you sure you want to logout?',
      'Anda yakin ingin keluar?',
      'Voulez-vous vraiment vous déconnecter ?',
    ],
    alert_logout_confirm_button_ok: ['Yes, logout', 'Ya, keluar', 'Oui, me déconnecter'],
    alert_logout_confirm_button_cancel: ['Cancel', 'Batal', 'Annuler'],
  }),
  ui_texts_settings: table({
    text_change_password_title: ['Change Password', 'Ganti kata sandi', 'Changer le mot de passe'],
    button_text_change_password: ['Change Password', 'Ganti kata sandi', 'Changer le mot de passe'],
    input_title_old_password: ['Old Password', 'Kata sandi lama', 'Ancien mot de passe'],
    input_title_new_password: ['New Password', 'Kata sandi baru', 'Nouveau mot de passe'],
    input_title_password_confirmation: [
      'New Password Confirmation',
      'Ulangi kata sandi baru',
      'Confirmer le mot de passe',
    ],
  }),
  ui_texts_ancerys: table({
    ui_text_commission_list: ['Commission List', 'Daftar komisi', 'Mes commissions'],
    ui_text_period: ['Period: ', 'Periode: ', 'Période : '],
    ui_text_total_sales: ['Total Sales: ', 'Total penjualan: ', 'Total des ventes : '],
    ui_text_total_commission: ['Total Commission: ', 'Total komisi: ', 'Total des commissions : '],
  }),
  ui_texts_search: table({
    title_search: ['Search', 'Cari', 'Recherche'],
    text_search_here: ['Search Here', 'Cari di sini', 'Rechercher ici'],
    text_search_label: [
      'Search something and it will search any page from this app',
      'Cari apa saja, semua halaman aplikasi ini ikut dicari',
      'Cherchez un mot dans toutes les pages de l’application',
    ],
    text_searching: ['Searching', 'Mencari', 'Recherche en cours'],
    text_result: ['result found for keyword', 'hasil untuk kata kunci', 'résultat(s) pour'],
    text_search_failed: [
      'Please check your internet connection and try again.',
      'Periksa koneksi internet Anda lalu coba lagi.',
      'Vérifiez votre connexion et réessayez.',
    ],
  }),
  ui_texts_audios: table({
    button_text_download: ['Download', 'Unduh', 'Télécharger'],
    button_text_play: ['Play', 'Putar', 'Écouter'],
    text_loading_download_complete: ['Download Complete', 'Unduhan selesai', 'Téléchargement terminé'],
    ui_text_download_failed: [
      'Download Audio Failed. Please Check Your Internet Connection and Try Again',
      'Audio gagal diunduh. Periksa koneksi internet Anda lalu coba lagi',
      'Le téléchargement a échoué. Vérifiez votre connexion et réessayez',
    ],
  }),
  ui_texts_files: table({
    button_text_open: ['Open', 'Buka', 'Ouvrir'],
    button_text_open_pdf: ['Open PDF', 'Buka PDF', 'Ouvrir le PDF'],
    button_text_download: ['Download', 'Unduh', 'Télécharger'],
    text_loading_download_complete: ['Download Complete', 'Unduhan selesai', 'Téléchargement terminé'],
  }),
  ui_texts_video: table({ play_btn_text: ['Play', 'Putar', 'Regarder'] }),
  ui_texts_webviews: table({ button_text_open: ['Open', 'Buka', 'Ouvrir'] }),
  ui_texts_home: table({
    text_generating_app_content: [
      'Generating app content.',
      'Menyiapkan isi aplikasi.',
      'Un instant, nous préparons tout.',
    ],
    text_show_more: ['Show more', 'Lihat lagi', 'Voir plus'],
    text_empty: [
      'This section is currently empty or being filled.',
      'Bagian ini masih kosong atau sedang diisi.',
      'Cette rubrique est vide ou en cours de rédaction.',
    ],
    list_header_other_menu: ['Other Menu', 'Menu lain', 'Autres rubriques'],
  }),
  ui_texts_membership_menu: table({
    text_membership_menu_rewards: ['Reward Item', 'Hadiah', 'Cadeaux'],
    text_membership_menu_history: ['Reward history', 'Riwayat hadiah', 'Historique des cadeaux'],
    text_membership_menu_my_items: ['My Reward', 'Hadiah saya', 'Mes cadeaux'],
    text_membership_menu_text_points: ['Points', 'Poin', 'Points'],
    text_membership_menu_points: ['Points', 'Poin', 'Points'],
    text_points_get: ['Get', 'Dapat', 'Gagnez'],
    text_points_points: ['Points', 'poin', 'points'],
  }),
  ui_texts_vote: table({
    text_vote: ['Vote', 'Pilih', 'Voter'],
    text_voted: ['Voted', 'Sudah memilih', 'A voté'],
    text_alert_vote_success: [
      'Thank you for your vote!',
      'Terima kasih atas suara Anda!',
      'Merci pour votre vote !',
    ],
    text_login_to_vote: ['Please login to vote', 'Masuk untuk memilih', 'Connectez-vous pour voter'],
  }),
};
