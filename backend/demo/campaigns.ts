/*
 * Builds demo campaigns of three kinds, donations, charities and shares in businesses, along with
 * the orders of those who gave. Everything is computed once, while the module loads, so the order
 * of declarations matters: the gifts must exist before the donations, which add them up. Charities
 * and businesses take their figures from their own arguments instead. Each builder returns an id
 * with its post; these pairs become the exported posts, and their ids fill the lists in the terms.
 */
import type { Id } from '../../src/app/core/data/records';
import type { PostRecord, TermRecord } from '../client/content';
import type { OrderRecord } from '../client/orders';
import { words } from '../client/texts';
import type { PictureName } from '../pictures/pictures';
import { comments, people, prose } from './writing';

/**
 * A tuple and not string[], so that it can be spread into words() as exactly three arguments, in
 * this order.
 */
type Trio = [english: string, indonesia: string, france: string];

/**
 * Takes one parameter, so it can go straight to map(), which also passes an index. 'rain' gives
 * /pictures/rain.svg, and a name outside PictureName does not compile.
 */
const picture = (name: PictureName) => `/pictures/${name}.svg`;

// ---- Who has given what

const sanna = 501;
/**
 * These four ids tie both sides together: a gift carries one as product_ids, and the donation post
 * of the same id looks for it with ===. Both must stay numbers, or the sums drop to zero.
 */
const well = 3360;
const roof = 3361;
const kayaks = 3362;
const seedlings = 3363;

/**
 * Shared by all calls of gift(), and declared above the gifts because their list calls it while
 * the module loads.
 */
let lastId = 3400;

/**
 * Makes one order for one campaign. Unless the last argument says otherwise, the giver is user
 * 700, the gift is settled and paid by 'vt'. The day must be written YYYY-MM-DD, since a fixed UTC
 * time is appended to it.
 */
function gift(
  product_ids: number,
  [name, total, day, donation_content = '']: [name: string, total: number, day: string, message?: string],
  { user_id = 700 as Id, status = 'Settlement', paid = 'vt', later = {} as OrderRecord['later'] } = {},
): OrderRecord {
  // Raised before use, so the first gift is 3401, with order_id KLB-3401. Numbers follow the order
  // of the calls: a gift inserted early in the list renumbers all that come after it.
  const id = ++lastId;
  return {
    id,
    order_id: `KLB-${id}`,
    user_id,
    date_created: `${day}T08:20:00Z`,
    status,
    total,
    body: { is_donation: 'YES', product_ids, qtys: 1, name, donation_content, payment_type: paid },
    later,
  };
}

/**
 * The third of a month, counted from July 2024. Date.UTC carries months past December into the
 * next year: index 0 gives 2024-07-03, and index 18 gives month 24, so 2026-01-03. Staying in UTC
 * keeps the server's time zone from moving the day.
 */
const month = (index: number) => new Date(Date.UTC(2024, 6 + index, 3)).toISOString().slice(0, 10);

/**
 * The list is not sorted by date. User 501 has nineteen settled monthly gifts, 475,000 in all, and
 * then four that show other states. Changing an amount or a campaign here also changes the figures
 * on the donation pages.
 */
export const gifts: OrderRecord[] = [
  gift(well, ['Pak Wiro', 250_000, '2026-01-08', 'For tea. Coffee has enough friends.']),
  gift(well, ['Anonymous', 1_000_000, '2026-01-19']),
  gift(well, ['Lasmi', 75_000, '2026-02-02', 'My grandmother carried that water for forty years.']),
  gift(well, ['Tomas', 120_000, '2026-02-14', 'Three repaired bicycles.']),
  gift(well, ['Class six', 83_500, '2026-02-27', 'We sold lemonade. Nobody asked what was in it.']),
  gift(well, ['ANONYMOUS', 40_000, '2026-03-05', 'You know who.']),
  gift(well, ['The Thursday boat', 300_000, '2026-04-16', 'From the crew, and one seasick guest.']),
  gift(well, ['Inaya', 150_000, '2026-05-11', 'The fish have plenty. You should, too.']),
  gift(roof, ['Maren Tolasi', 2_000_000, '2025-05-02', 'I know about roofs.']),
  gift(roof, ['Odile Marin', 1_500_000, '2025-06-17']),
  gift(kayaks, ['Yusra', 400_000, '2025-09-09', 'I want the red one.']),
  gift(seedlings, ['Class six', 60_000, '2026-03-21', 'They are ours anyway.']),
  // The first Tuesday's tip jar, as she says
  ...Array.from({ length: 19 }, (_, index) =>
    gift(well, ['Sanna Ekberg', 25_000, month(index)], { user_id: sanna }),
  ),
  gift(kayaks, ['Sanna Ekberg', 50_000, '2026-02-20'], {
    user_id: sanna,
    status: 'Cancelled',
    later: { metas: { reason_cancel_transaction: 'Given twice by a wet thumb' } },
  }),
  gift(roof, ['Anonymous', 125_000, '2026-03-30'], {
    user_id: sanna,
    status: 'Declined',
    paid: 'global_payment',
  }),
  gift(seedlings, ['Sanna Ekberg', 80_000, '2026-05-02'], { user_id: sanna, status: 'Pending' }),
  gift(well, ['Sanna Ekberg', 200_000, '2026-05-05', 'Dig.'], {
    user_id: sanna,
    status: 'Pending',
    paid: 'manual',
  }),
];

// ---- What there is to give to

function donation(
  id: number,
  [name, title, published_date, summary]: [PictureName, Trio, string, Trio],
  { target = 0, days = 0, least = 0 },
  ...text: string[]
): [number, PostRecord] {
  // Cancelled gifts are left out, pending ones count. For the kayaks that leaves 400,000 from one
  // gift, without the cancelled 50,000; the seedlings get 60,000 + 80,000 = 140,000 from two. The
  // number of users is the number of gifts, so somebody who gives twice counts twice.
  const given = gifts.filter(({ body, status }) => body.product_ids === id && status !== 'Cancelled');
  const post: PostRecord = {
    title: words(...title),
    feature_type: 'donation-detail-1',
    published_date,
    featured_image_path: picture(name),
    summary: words(...summary),
    content: prose(...text),
    donation_day_left: days,
    meta: {
      donation_current_amount: given.reduce((sum, { total }) => sum + total, 0),
      donation_total_users: given.length,
      ...(target && { donation_total_amount: target }),
      ...(least && { donation_minimum_amount: least }),
      is_vote_enabled: false,
    },
    comment_status: 1,
    comment: comments(['Lasmi', '3 May 2026', 'Is there a shovel left for me?']),
    like: people(17),
  };
  // A target or least of 0 spreads nothing into meta, so the key is absent rather than zero.
  return [id, post];
}

/**
 * The days go into the post as given, so the kayaks keep their -30. The seedlings name no target
 * and are the only ones with a minimum.
 */
const donations = [
  donation(
    well,
    [
      'rain',
      ['A well for the north shore', 'Sumur untuk pantai utara', 'Un puits pour la côte nord'],
      '6 January 2026',
      [
        'Eleven houses, one spring, a very long path.',
        'Sebelas rumah, satu mata air, jalan yang panjang.',
        'Onze maisons, une source, un très long sentier.',
      ],
    ],
    { target: 5_000_000, days: 41 },
    'The spring on the north shore is good. It is also nine hundred steps below the houses that drink from it, and whoever goes down with two empty cans comes up with two full ones.',
    'Twenty-two metres of drilling, a hand pump, and a roof for those who wait and talk. The drill comes on the Thursday boat as soon as the money is there.',
  ),
  donation(
    roof,
    [
      'hill-cabin',
      ['A roof for class six', 'Atap untuk kelas enam', 'Un toit pour la classe de sixième'],
      '2 May 2025',
      [
        'It stayed dry for a whole rainy season. So did the homework.',
        'Kering sepanjang musim hujan. Pekerjaan rumah juga.',
        'Sec pendant toute une saison des pluies. Les devoirs aussi.',
      ],
    ],
    { target: 3_500_000, days: 12 },
    'Thank you. Maren stood below it with a bucket for the first three storms, out of habit.',
  ),
  donation(
    kayaks,
    [
      'kayaks',
      [
        'Two small kayaks for the reef school',
        'Dua kayak kecil untuk sekolah terumbu',
        'Deux petits kayaks pour l’école du récif',
      ],
      '1 September 2025',
      ['We got as far as the paddles.', 'Baru cukup untuk dayungnya.', 'Nous en sommes restés aux pagaies.'],
    ],
    { target: 6_000_000, days: -30 },
    'The days have run out before the kayaks came in. The paddles hang in the boathouse, and we will ask again after the harvest.',
  ),
  donation(
    seedlings,
    [
      'planting-day',
      ['As many mangroves as it takes', 'Bakau sebanyak yang perlu', 'Autant de mangroves qu’il faudra'],
      '1 March 2026',
      [
        'No target. The sea hasn’t named one either.',
        'Tanpa target. Laut juga tidak punya.',
        'Pas d’objectif. La mer n’en a pas non plus.',
      ],
    ],
    { days: 240, least: 25_000 },
    'A seedling, a stick to hold it, and ten minutes of somebody’s low tide: that is what 25,000 buys.',
  ),
];

/**
 * The sums are passed in and have no orders behind them: a gift added above changes nothing here.
 */
function charity(
  id: number,
  [name, more, title]: [PictureName, PictureName[], Trio],
  { target, given, givers, days }: { target: number; given: number; givers: number; days: number },
  meta: Record<string, string>,
  ...text: string[]
): [number, PostRecord] {
  // The percentage is rounded but not capped: 7,240,000 of 18,000,000 gives 40, and 9,310,000 of
  // 9,000,000 gives 103. The caller's meta is spread first, so it cannot replace the target or the
  // pictures.
  const post: PostRecord = {
    title: words(...title),
    feature_type: 'charity-detail-1',
    featured_image_path: picture(name),
    content: prose(...text),
    progress_charity: {
      progress_pct: Math.round((100 * given) / target),
      total_donation: given,
      total_donate: givers,
      remaining_days: days,
    },
    meta: { ...meta, donation_target: target, image_list: more.map(picture) },
  };
  return [id, post];
}

const charities = [
  charity(
    3370,
    [
      'coffee-cherries',
      ['drying-beds', 'ridge'],
      ['New eyes for Pak Danu', 'Mata baru untuk Pak Danu', 'De nouveaux yeux pour Pak Danu'],
    ],
    { target: 18_000_000, given: 7_240_000, givers: 63, days: 25 },
    {
      fundraiser: 'The pickers of the ridge',
      type: 'Donation',
      patient_name: 'Pak Danu, 61',
      patient_diseases: 'Cataracts in both eyes',
    },
    'Pak Danu has picked our ripest cherries for thirty years. Since last harvest he picks by touch, and he is still faster than any of us.',
    'The clinic on the mainland can do both eyes in one week. The money pays for the operation, the boat, and a bed for his wife, who has never let him travel alone.',
  ),
  charity(
    3371,
    [
      'breakfast',
      ['market'],
      ['Breakfast before the first lesson', 'Sarapan sebelum pelajaran', 'Un petit déjeuner avant l’école'],
    ],
    { target: 9_000_000, given: 9_310_000, givers: 118, days: 3 },
    { fundraiser: 'Lasmi’s kitchen', type: 'School' },
    'Forty-one children, rice porridge, an egg. The first lesson is arithmetic, and it has become noticeably quieter.',
  ),
];

/**
 * Target, price and shares sold are enough; the other progress figures, apart from the days, are
 * worked out from them.
 */
function shares(
  id: number,
  status_crowdfunding: string,
  [name, title, business_category, effect_type]: [PictureName, Trio, string, string],
  { target, price, sold, days = 0 }: { target: number; price: number; sold: number; days?: number },
  ...text: string[]
): [number, PostRecord] {
  // For the roaster, 96 shares at 500,000 make 48,000,000, which is 40 percent of 120,000,000; of
  // 240 shares 144 are left. Investors are reckoned at three shares each, rounded up, so 32. The
  // target must be a whole multiple of the price, or total_stock becomes a fraction.
  const post: PostRecord = {
    title: words(...title),
    feature_type: 'crowdfunding-detail-1',
    featured_image_path: picture(name),
    content: prose(...text),
    progress_crowdfunding: {
      progress_pct: Math.round((100 * sold * price) / target),
      total_invest: sold * price,
      total_stock: target / price - sold,
      total_investor: Math.ceil(sold / 3),
      remaining_days: days,
    },
    meta: {
      image_list: [picture('beans'), picture('coffee-bags')],
      status_crowdfunding,
      effect_type,
      business_category,
      investment_target: target,
      minimum_investment: price,
      publisher: 'Kelombari Coffee & Stay',
      total_shares_distributed: 35,
      total_investor_profit: '1200000 - 2600000',
      dividend_period: 6,
      average_devidend_yield: 8.5,
      payback_time: 48,
      campaign_period: 'Profit sharing',
      map_lat: '-8.4731',
      map_lng: '119.8812',
    },
  };
  return [id, post];
}

/**
 * One business for each of five statuses. The status is set by hand and not derived from the
 * sales, so keep the two in step: 3381 to 3383 have sold every share, 3384 none.
 */
const businesses = [
  shares(
    3380,
    'stock_offer',
    [
      'roastery',
      ['A second roaster', 'Mesin sangrai kedua', 'Un deuxième torréfacteur'],
      'Food and drink',
      'Shares',
    ],
    { target: 120_000_000, price: 500_000, sold: 96, days: 33 },
    'The old one is borrowed, as everybody knows by now. The new one would be ours, twice as large, and quiet enough to hear the boat come in.',
    'Every share gets its part of what the extra bags earn, twice a year, and a bag of the first batch.',
  ),
  shares(
    3381,
    'funding_fulfilled',
    ['cold-brew', ['The ice house', 'Rumah es', 'La glacière'], 'Fishing', 'Shares'],
    { target: 60_000_000, price: 250_000, sold: 240, days: 4 },
    'All shares are sold, most of them to people who own fish.',
  ),
  shares(
    3382,
    'submission_of_funds',
    [
      'drying-beds',
      ['Drying beds under glass', 'Para-para di bawah kaca', 'Des lits de séchage sous verre'],
      'Farming',
      'Sukuk',
    ],
    { target: 45_000_000, price: 300_000, sold: 150 },
    'The glass is on its way. It has a cabin of its own on the ferry.',
  ),
  shares(
    3383,
    'dividend_distribution',
    ['morning-boat', ['The Thursday boat', 'Kapal hari Kamis', 'Le bateau du jeudi'], 'Transport', 'Shares'],
    { target: 210_000_000, price: 1_000_000, sold: 210 },
    'She carries parcels, guests, and since last year a profit.',
  ),
  shares(
    3384,
    'pre_order',
    ['mangroves', ['Mangrove honey', 'Madu bakau', 'Le miel de mangrove'], 'Farming', 'Shares'],
    { target: 30_000_000, price: 150_000, sold: 0, days: 60 },
    'Six hives on a raft. The bees have been asked, and are thinking about it.',
  ),
];

/**
 * Ids must differ across the three groups, because a later pair with the same id would silently
 * replace the earlier one.
 */
export const posts: Record<Id, PostRecord> = Object.fromEntries([...donations, ...charities, ...businesses]);

/**
 * Reads the ids from the pairs, still as numbers and in the order written above, which becomes the
 * order in each list.
 */
const idsOf = (some: [number, PostRecord][]) => some.map(([id]) => id);

/**
 * 3350 holds no posts itself and leads to the other three through children, so a new group needs
 * its id there as well as its own entry.
 */
export const terms: Record<Id, TermRecord> = {
  3350: {
    title: words('Lend a hand', 'Ulurkan tangan', 'Un coup de main'),
    feature_type: 'home-13',
    icon_code: 'heart-outline',
    featured_image_path: picture('planting-day'),
    children: [3351, 3352, 3353],
  },
  3351: {
    title: words('For the island', 'Untuk pulau', 'Pour l’île'),
    feature_type: 'donation-list-1',
    icon_code: 'water-outline',
    featured_image_path: picture('rain'),
    posts: idsOf(donations),
    post_template_name: 'donation-detail-1',
  },
  3352: {
    title: words('For a neighbour', 'Untuk tetangga', 'Pour un voisin'),
    feature_type: 'charity-list-1',
    icon_code: 'people-outline',
    featured_image_path: picture('coffee-cherries'),
    posts: idsOf(charities),
  },
  3353: {
    title: words('Own a piece of it', 'Miliki sebagian', 'Une part pour vous'),
    feature_type: 'crowdfunding-list-1',
    icon_code: 'pie-chart-outline',
    featured_image_path: picture('roastery'),
    posts: idsOf(businesses),
  },
};
