/*
 * Builds the demo data of a loyalty programme: rewards, vouchers, rewards that users hold, a
 * history of points, and the friends that a user has referred. The history is mostly calculated.
 * Orders and held rewards are turned into entries, two manual corrections join them, and an
 * opening entry per user makes the sum agree with the points stored in users. The steps build on
 * each other as the module loads, so their order matters: held rewards need the prices of the
 * rewards, the opening entries need all later ones, and ids are given out at the very end.
 */
import type { Id } from '../../src/app/core/data/records';
import type { HeldRewardRecord, PointsRecord, RewardRecord } from '../client/rewards';
import { dayOf, words } from '../client/texts';
import type { ReferralRecord } from '../client/users';
import type { VoucherRecord } from '../client/vouchers';
import { orders } from './orders';
import { users } from './users';
import { prose } from './writing';

/**
 * Both users are picked by position. If the list in users is put in another order, the vouchers,
 * gifts, points and referrals below move to somebody else without an error.
 */
const sanna = users[0];
/**
 * Owns one voucher and one held reward, so that there is data to tell apart from that of the first
 * user.
 */
const yusra = users[1];

/**
 * Spread into the rewards that are handed over in person. It comes last in those entries, so a
 * tutorial or terms_conditions written above the spread would be replaced by this one. The copy is
 * shallow: the rewards share the same translated texts, and changing one of them in place would
 * change it for the others.
 */
const atTheCounter = {
  tutorial: words(
    prose(
      'Open the reward under <b>My Reward</b>, and hand your phone over the counter.',
      'Whoever stands there types a code, and the reward is yours. Please don’t look.',
    ),
    prose(
      'Buka hadiah ini di <b>Hadiah saya</b>, lalu sodorkan ponsel Anda ke kasir.',
      'Kasir mengetik kode, dan hadiahnya milik Anda. Jangan mengintip, ya.',
    ),
    prose(
      'Ouvrez le cadeau sous <b>Mes cadeaux</b> et tendez votre téléphone au comptoir.',
      'La personne tape un code, et le cadeau est à vous. Sans regarder, merci.',
    ),
  ),
  terms_conditions: words(
    prose('One each, once each. Points that are spent don’t come back, not even with the tide.'),
    prose('Satu orang satu. Poin yang sudah ditukar tidak kembali, meski airnya pasang.'),
    prose('Un par personne. Les points dépensés ne reviennent pas, même avec la marée.'),
  ),
  /** In real life, it changes with the wind. */
  till_code: 'anchor',
};

/**
 * The counterpart for rewards that end in a voucher code, used by 3103. It has no till_code,
 * because nobody has to type anything at a counter; that reward carries a voucher instead.
 */
const inTheCart = {
  tutorial: words(
    prose('You get a code at once. Copy it, and paste it into your shopping cart.'),
    prose('Anda langsung mendapat kode. Salin, lalu tempel di keranjang.'),
    prose('Vous recevez un code. Copiez-le, puis collez-le dans votre panier.'),
  ),
  terms_conditions: words(
    prose('For one order. Nothing is paid out, and nothing is left over.'),
    prose('Untuk satu pesanan. Tidak bisa diuangkan.'),
    prose('Pour une seule commande, et sans monnaie rendue.'),
  ),
};

/** What our members come back for. */
export const rewards: Record<Id, RewardRecord> = {
  3101: {
    name: words('Breakfast on the terrace', 'Sarapan di teras', 'Petit déjeuner en terrasse'),
    image: '/pictures/breakfast.svg',
    price: 400,
    quantity: 12,
    end_date: '31 March 2027',
    description: words(
      prose('Eggs, papaya, and as much coffee as you can carry. <b>The view is free for everybody.</b>'),
      prose('Telur, pepaya, dan kopi sekuat Anda. <b>Pemandangannya gratis untuk semua.</b>'),
      prose('Des œufs, de la papaye et du café à volonté. <b>La vue est gratuite pour tous.</b>'),
    ),
    ...atTheCounter,
  },
  3102: {
    name: words('A seat on the morning boat', 'Kursi di perahu pagi', 'Une place sur le bateau du matin'),
    image: '/pictures/morning-boat.svg',
    price: 250,
    quantity: 3,
    end_date: '26 December 2026',
    product_expiry_time_hrs: 6,
    description: words(
      prose('Out with Yusra at half past five, and back before the first guest is awake.'),
      prose('Berangkat bersama Yusra pukul setengah enam, pulang sebelum tamu pertama bangun.'),
      prose('Départ avec Yusra à cinq heures et demie, retour avant le réveil du premier client.'),
    ),
    ...atTheCounter,
  },
  3103: {
    name: words('15,000 off your next bag', 'Potongan 15.000', '15 000 de moins sur le prochain sac'),
    image: '/pictures/beans.svg',
    price: 150,
    description: words(
      prose('A code for your cart. It works at midnight, too, when we don’t.'),
      prose('Kode untuk keranjang Anda. Berlaku juga tengah malam, saat kami tidur.'),
      prose('Un code pour votre panier. Il marche aussi à minuit, pas nous.'),
    ),
    ...inTheCart,
    voucher: {
      value: 15_000,
      isOnce: true,
      message: words('Paid with shells.', 'Dibayar dengan kerang.', 'Payé en coquillages.'),
    },
  },
  3104: {
    name: words('The mug that survived', 'Mug yang selamat', 'La tasse rescapée'),
    image: '/pictures/mug.svg',
    price: 300,
    quantity: 0,
    description: words(
      prose('Enamel, with one honest dent. The others have gone overboard.'),
      prose('Enamel, dengan satu penyok yang jujur. Yang lain jatuh ke laut.'),
      prose('En émail, avec une bosse honnête. Les autres sont tombées à l’eau.'),
    ),
    ...atTheCounter,
  },
  3105: {
    name: words('An hour of cupping with Maren', 'Satu jam mencicip bersama Maren', 'Une heure avec Maren'),
    image: '/pictures/cupping.svg',
    price: 600,
    quantity: 8,
    end_date: '30 June 2027',
    description: words(
      prose('Eight cups, one spoon, and the right to be wrong.'),
      prose('Delapan cangkir, satu sendok, dan hak untuk keliru.'),
      prose('Huit tasses, une cuillère et le droit de se tromper.'),
    ),
    ...atTheCounter,
  },
  3106: {
    name: words('A night in the lagoon room', 'Semalam di kamar laguna', 'Une nuit dans la chambre du lagon'),
    image: '/pictures/lagoon-room.svg',
    price: 2400,
    quantity: 2,
    end_date: '30 September 2027',
    description: words(
      prose('For two, with the window open. The frogs are part of it.'),
      prose('Untuk dua orang, dengan jendela terbuka. Kataknya termasuk.'),
      prose('Pour deux, fenêtre ouverte. Les grenouilles sont comprises.'),
    ),
    ...atTheCounter,
  },
};

/** Vouchers that belong to somebody. */
export const vouchers: VoucherRecord[] = [
  {
    code: 'DRYSEASON',
    name: words('Before the rain', 'Sebelum hujan', 'Avant la pluie'),
    user_id: sanna.id,
    value: 25_000,
    from: 100_000,
    refused: 'expired',
    expired_date: '31 August 2026',
    message: '',
  },
  {
    code: 'FULLMOON',
    name: words('For the night market', 'Untuk pasar malam', 'Pour le marché de nuit'),
    user_id: sanna.id,
    percent: 10,
    refused: 'one_time',
    expired_date: '31 December 2026',
    message: '',
  },
  {
    code: 'RAINCOAT',
    name: words('For the wet ferry', 'Untuk feri yang basah', 'Pour le ferry mouillé'),
    user_id: sanna.id,
    value: 40_000,
    post_ids: [304],
    refused: 'one_time',
    expired_date: '31 January 2027',
    message: '',
  },
  {
    code: 'TWOBAGS',
    name: words('Two bags are better', 'Dua kantong lebih baik', 'Deux sacs valent mieux'),
    user_id: sanna.id,
    percent: 20,
    post_ids: [301, 302],
    refused: 'expired',
    expired_date: '30 September 2026',
    message: '',
  },
  {
    code: 'SHELL0815',
    name: rewards[3103].name,
    user_id: sanna.id,
    expired_date: '28 February 2027',
    ...rewards[3103].voucher!,
  },
  {
    code: 'FOGHORN',
    name: words('For your birthday', 'Untuk ulang tahun Anda', 'Pour votre anniversaire'),
    user_id: sanna.id,
    percent: 15,
    from: 150_000,
    expired_date: '31 March 2027',
    message: words('Many happy returns!', 'Selamat ulang tahun!', 'Joyeux anniversaire !'),
  },
  {
    code: 'OLDROPE',
    name: words('For the crew', 'Untuk awak', 'Pour l’équipage'),
    user_id: yusra.id,
    value: 30_000,
    post_ids: [301],
    message: words('Aye.', 'Siap.', 'À vos ordres.'),
  },
];

/**
 * Each reward_id has to be a key of rewards, since the price is looked up there further down.
 * Entry 3122 is bound to the voucher SHELL0815 by its code, and both give 28 February 2027 as
 * their last day, so change the two together. Entries 3123 and 3124 expire on the end_date of
 * their reward.
 */
export const heldRewards: HeldRewardRecord[] = [
  {
    id: 3121,
    reward_id: 3104,
    user_id: sanna.id,
    status: 'USED',
    acquired_date: '2 October 2026',
    expired_date: '2 November 2026',
  },
  {
    id: 3122,
    reward_id: 3103,
    user_id: sanna.id,
    status: 'ACTIVE',
    acquired_date: '28 November 2026',
    expired_date: '28 February 2027',
    voucher_code: 'SHELL0815',
  },
  {
    id: 3123,
    reward_id: 3101,
    user_id: sanna.id,
    status: 'ACTIVE',
    acquired_date: '12 December 2026',
    expired_date: '31 March 2027',
  },
  {
    id: 3124,
    reward_id: 3105,
    user_id: yusra.id,
    status: 'ACTIVE',
    acquired_date: '1 December 2026',
    expired_date: '30 June 2027',
  },
];

/**
 * Only the order statuses that don't earn points yet, or never will, are listed. The keys have to
 * match the text of the order status exactly, since whatever is not found here counts as approved
 * in the next step.
 */
const statusOfPoints: Record<string, PointsRecord['status']> = {
  Pending: 'PENDING',
  'In Process': 'PENDING',
  'Payment In Process': 'PENDING',
  Cancelled: 'CANCELLED',
  Expired: 'CANCELLED',
  Declined: 'REJECTED',
};

/**
 * An order earns one point for each full 10,000, rounded down: 185,000 gives 18 points, and 9,999
 * gives none. Orders that are pending or cancelled are kept in the history, but their status keeps
 * them out of the sum. Orders of other users are left out, so the second user has no purchases
 * here. The id is missing from the type because it depends on the place in the final list.
 */
const forOrders: Omit<PointsRecord, 'id'>[] = orders
  .filter(({ user_id }) => user_id === sanna.id)
  .map(({ order_id, date_created, total, status }) => ({
    user_id: sanna.id,
    membership_transaction_uid: order_id,
    date_created: dayOf(new Date(date_created)),
    points: Math.floor(total / 10_000),
    type: 'PURCHASE',
    status: statusOfPoints[status] ?? 'APPROVED',
    total_price: `Rp. ${total.toLocaleString('en-US')}`,
  }));

/**
 * The points are read from the current price of the reward, so a new price also rewrites what was
 * paid in the past. They stay positive, and REDEEM alone says that they were spent. A reward that
 * is already used costs the same as an active one. For the first user this makes 300 + 150 + 400 =
 * 850, for the second 600.
 */
const forRewards: Omit<PointsRecord, 'id'>[] = heldRewards.map(
  ({ id, reward_id, user_id, acquired_date }) => ({
    user_id,
    membership_transaction_uid: `GIFT-${id}`,
    date_created: acquired_date,
    points: rewards[reward_id].price,
    type: 'REDEEM',
    status: 'APPROVED',
    held_reward_id: id,
  }),
);

/**
 * The sign of the amount moves into the type: -20 becomes 20 points of ADMIN_SUB, and 50 stays 50
 * with ADMIN_ADD, as zero would. The identifier comes from the date alone, "8 September 2026"
 * giving NOTE-8SEPTEMBER2026, so two notes of one day share it. Without "as const" the type and
 * status would widen to string and no longer fit a PointsRecord.
 */
const adjustment = (
  user_id: number,
  points: number,
  date_created: string,
  text: PointsRecord['history_text'],
) => ({
  user_id,
  membership_transaction_uid: `NOTE-${date_created.replaceAll(' ', '').toUpperCase()}`,
  date_created,
  points: Math.abs(points),
  type: points < 0 ? ('ADMIN_SUB' as const) : ('ADMIN_ADD' as const),
  status: 'APPROVED' as const,
  history_text: text,
});

/**
 * Everything except the stamp cards, which are calculated from this list and therefore can't be
 * part of it. The entries stand in the order in which they get their ids; nothing sorts them by
 * date.
 */
const later = [
  ...forOrders,
  adjustment(
    sanna.id,
    -20,
    '8 September 2026',
    words('For the spoon in the sea', 'Untuk sendok di laut', 'Pour la cuillère dans la mer'),
  ),
  ...forRewards,
  adjustment(
    sanna.id,
    50,
    '20 December 2026',
    words(
      'For carrying sacks in the rain',
      'Karena memikul karung saat hujan',
      'Pour les sacs portés sous la pluie',
    ),
  ),
];

/** What the old stamp cards were worth, so that everything adds up to the points that a user has. */
const stampCard = ({ id, points }: (typeof users)[0]) => {
  // Only approved entries of this user count, and those that take points away are subtracted.
  // Apart from purchases, the first user comes to -20 - 850 + 50 = -820, and the second to -600.
  // The inner points belongs to the entry and hides the points of the user. Without entries the
  // sum is 0.
  const gained = later
    .filter(({ user_id, status }) => user_id === id && status === 'APPROVED')
    .reduce((sum, { type, points }) => sum + (['REDEEM', 'ADMIN_SUB'].includes(type) ? -points : points), 0);
  // The opening entry is whatever is missing to reach the user's points. With a balance of 100 and
  // a sum of -600 it would be 700. If more had been gained than the user has, the difference would
  // be negative and appear as a deduction.
  return adjustment(
    id,
    points - gained,
    '1 August 2025',
    words('Your old stamp cards', 'Kartu stempel lama Anda', 'Vos anciennes cartes à tampons'),
  );
};

/**
 * The stamp cards come first and take 3201 and 3202, so the later entries start at 3203. An entry
 * that is added or removed in the middle shifts the ids after it.
 */
export const points: PointsRecord[] = [stampCard(sanna), stampCard(yusra), ...later].map((entry, index) => ({
  id: 3201 + index,
  ...entry,
}));

/**
 * The position of a name decides its date below. The first names have to differ, since they alone
 * make up the addresses.
 */
const friends = [
  'Odile Marrane',
  'Bram Ostevik',
  'Putri Laksana',
  'Henk de Vloed',
  'Ilse Corvane',
  'Dewi Anggara',
  'Jonas Feld',
  'Ratna Sekar',
  'Milo Tessaro',
  'Agnes Holm',
  'Surya Wibawa',
  'Clémence Dorvac',
  'Pieter Naald',
  'Wulan Kirana',
  'Ansel Griek',
  'Nadira Tulen',
  'Oskar Lindvall',
  'Rini Pertala',
  'Theo Marchand',
  'Bayu Samodra',
  'Freya Nordal',
  'Hasan Merapu',
  'Lotte Brandaris',
];

/**
 * One friend every 15 days, starting on 4 January 2026. Date.UTC carries days over into the next
 * month: the third friend gets day 34 of January, which is 3 February, and the last of the 23
 * lands on 30 November. Only the first é is replaced, which is enough for Clémence; another accent
 * would stay in the address.
 */
export const referrals: ReferralRecord[] = friends.map((name, index) => ({
  user_id: sanna.id,
  recipient_username: name,
  recipient_email: `${name.split(' ')[0].toLowerCase().replace('é', 'e')}@boats.example`,
  created_at: dayOf(new Date(Date.UTC(2026, 0, 4 + index * 15))),
}));
