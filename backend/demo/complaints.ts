/*
 * Holds the demo data for complaints: what can go wrong, which solutions fit, three sample
 * complaints and the wording of the pages. A complaint names only the id of its solution. Since
 * those ids differ across all problems, that one number also tells the problem: 21 belongs to
 * problem 2. All three samples concern order 711, and only the last is open and has a discussion.
 * There the seller's entry carries a vendor_id, the merchant's an author, and the customer's
 * neither.
 */
import type { ComplaintRecord, ProblemRecord } from '../client/complaints';
import { words } from '../client/texts';
import { workshop } from './shop/vendors';

/**
 * These four answers are shared between problems, so a change of wording here shows wherever the
 * answer is offered. The ids are not shared: this one appears as 12, 22, 32 and 42, the problem's
 * number followed by its place in that problem's list.
 */
const refund = words('Give me my money back', 'Kembalikan uang saya', 'Remboursez-moi');
/**
 * Offered as 11, 31 and 41. Complaint 3003 asks for it by 11, so moving or renumbering the
 * solutions of problem 1 would change what that customer wants.
 */
const another = words('Send me another one', 'Kirim barang pengganti', 'Envoyez-m’en un autre');
/**
 * Fits only problem 2, as 21, and is what complaint 3001 asked for and was granted.
 */
const rest = words('Send what is missing', 'Kirim yang kurang', 'Envoyez ce qui manque');
/**
 * Offered only for broken goods, as 13. Complaint 3002 chose it and was turned down, which is why
 * that record, alone of the three, has a rejection_reason.
 */
const discount = words('Take something off the price', 'Beri potongan harga', 'Baissez un peu le prix');

/** What can go wrong between two islands, and what helps. */
export const problems: ProblemRecord[] = [
  {
    id: 1,
    text: words(
      'It arrived broken, or tastes of sea water',
      'Barangnya rusak, atau rasanya seperti air laut',
      'C’est arrivé cassé, ou avec un goût d’eau de mer',
    ),
    solutions: [
      { id: 11, text: another },
      { id: 12, text: refund },
      { id: 13, text: discount },
    ],
  },
  {
    id: 2,
    text: words('Something is missing', 'Ada yang kurang', 'Il manque quelque chose'),
    solutions: [
      { id: 21, text: rest },
      { id: 22, text: refund },
    ],
  },
  {
    id: 3,
    text: words('It is not what I ordered', 'Bukan ini yang saya pesan', 'Ce n’est pas ce que j’ai commandé'),
    solutions: [
      { id: 31, text: another },
      { id: 32, text: refund },
    ],
  },
  {
    id: 4,
    text: words(
      'It says delivered, but nobody has seen it',
      'Katanya sudah sampai, tetapi tak ada yang melihatnya',
      'On le dit livré, mais personne ne l’a vu',
    ),
    solutions: [
      { id: 41, text: another },
      { id: 42, text: refund },
    ],
  },
];

/** All about one dripper, oldest first. */
export const complaints: ComplaintRecord[] = [
  {
    id: 3001,
    order_id: 711,
    solution: 21,
    created_at: '2026-02-03T08:10:00Z',
    status: 'Closed',
    acceptance: 'Accepted',
    message: 'The filters that should have come along stayed on the mainland.',
    discussion: [],
  },
  {
    id: 3002,
    order_id: 711,
    solution: 13,
    created_at: '2026-02-05T06:45:00Z',
    status: 'Closed',
    acceptance: 'Rejected',
    rejection_reason: 'The potter says that a jug may lean a little. So does he.',
    message: 'The jug leans to the left.',
    discussion: [],
  },
  {
    id: 3003,
    order_id: 711,
    solution: 11,
    created_at: '2026-02-09T17:20:00Z',
    status: 'Open',
    acceptance: 'Waiting',
    message: 'On Sunday the handle came off. It had been warned about the kettle, and so had I.',
    image_evidence: '/pictures/drip-kit-close.svg',
    discussion: [
      {
        tag: 'Customer',
        date_created: '2026-02-09T17:24:00Z',
        message: 'I have both parts here. They fit together perfectly, for about a second.',
      },
      {
        tag: 'Seller',
        vendor_id: workshop,
        date_created: '2026-02-10T07:05:00Z',
        message:
          'That was the last handle of the old clay. We have a new one in the kiln; it comes out on Thursday, if the rain lets it.',
      },
      {
        tag: 'Merchant',
        author: 'Lasmi Horani',
        date_created: '2026-02-10T09:30:00Z',
        message:
          'I’ll put it on the Friday boat, in a box inside a box. Keep the old jug: it makes a fine vase.',
      },
    ],
  },
];

/** What the pages about complaints say: English, Indonesian, French. */
export const complaintTexts: Record<string, [string, string, string]> = {
  ui_text_complaint_status: ['Status', 'Status', 'État'],
  ui_text_add_complain: ['Add New Complaint', 'Ajukan keluhan baru', 'Nouvelle réclamation'],
  title_complaint_detail: ['Complaint Detail', 'Rincian keluhan', 'Votre réclamation'],
  ui_text_complaint_acceptance: ['Acceptance', 'Keputusan', 'Décision'],
  ui_text_rejection_reason: ['Rejection Reason', 'Alasan penolakan', 'Motif du refus'],
  ui_text_complaint_problem: ['Problem', 'Masalah', 'Problème'],
  ui_text_complaint_solution: ['Solution', 'Penyelesaian', 'Solution'],
  ui_text_complaint_message: ['Message', 'Pesan', 'Message'],
  ui_text_complaint_image_evidence: ['Image Evidence', 'Foto bukti', 'Photo'],
  text_button_complaint_discussion: ['See Discussion', 'Lihat percakapan', 'Voir la discussion'],
  title_complaint_discussion: ['Complaint Discussion', 'Percakapan', 'Discussion'],
  ui_label_customer: ['Customer', 'Pembeli', 'Client'],
  ui_label_seller: ['Seller', 'Penjual', 'Vendeur'],
  ui_label_merchant: ['Merchant', 'Toko', 'Boutique'],
  ui_text_choose_solution: [
    'Choose one of the reason below and input your problem in the message box',
    'Pilih penyelesaian, lalu ceritakan masalahnya',
    'Choisissez une solution et racontez ce qui s’est passé',
  ],
  ui_text_image_complain: ['Image', 'Gambar', 'Image'],
  ui_text_submit_complain_button: ['Submit Complaint', 'Kirim keluhan', 'Envoyer la réclamation'],
  ui_text_title_submit_complain: ['Complaint Submission', 'Pengajuan keluhan', 'Réclamation'],
  ui_text_message_submit_complain_success: [
    'Your complaint has been successfully submitted.',
    'Keluhan Anda sudah terkirim.',
    'Votre réclamation est bien partie.',
  ],
  ui_text_message_submit_complain_failed: [
    'Your complaint has failed to be submitted. Please try again.',
    'Keluhan gagal dikirim. Silakan coba lagi.',
    'La réclamation n’a pas pu partir. Veuillez réessayer.',
  ],
  ui_text_message_submit_complain_unfinished: [
    'Cannot submit this complaint. You still have unresolved complaint submission.',
    'Keluhan ini belum bisa dikirim. Masih ada keluhan yang belum selesai.',
    'Impossible pour le moment : une réclamation est encore en cours.',
  ],
};

/**
 * Same layout as complaintTexts: English, Indonesian, French. The tuple type makes a forgotten
 * language fail to compile, but the keys are plain strings, so a misspelt one goes unnoticed. No
 * key occurs in both records, so the two can be merged without one text replacing another; keep it
 * so when adding more.
 */
export const problemTexts: Record<string, [string, string, string]> = {
  title_complaint_list: ['Complaint List', 'Daftar keluhan', 'Réclamations'],
  title_problem_list: ['Problem List', 'Daftar masalah', 'Problèmes'],
  title_complained_reason: ['Complained Reason', 'Isi keluhan', 'Votre réclamation'],
  ui_text_choose_one_problem_list: [
    'Choose one problem from the list below',
    'Pilih satu masalah di bawah ini',
    'Que s’est-il passé ?',
  ],
};
