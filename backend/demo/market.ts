/*
 * Builds the vendors of a marketplace, their goods, the terms that list them and some interface
 * texts, which marketplace.ts merges into its client record. Most vendors come from stall; others
 * are shop records given a new place, or plain literals. The goods table is turned round: 83:
 * [310, 314] gives posts 310 and 314, copies of the shop's products with vendor_id 83. Those
 * copies replace whole posts of the same id in the demo, whereas terms and texts pass through
 * joined, which throws on an id already taken, so a new term needs an unused id.
 */
import type { Id } from '../../src/app/core/data/records';
import type { ClientRecord } from '../client/client-record';
import { words } from '../client/texts';
import type { VendorRecord } from '../client/vendors';
import type { PictureName } from '../pictures/pictures';
import { products, shopTerms } from './shop/shelves';
import { roastery, vendors, workshop } from './shop/vendors';
import { table } from './texts';

/** The lamp post in the middle of the market: everybody is so many kilometres north and east of it. */
const place = (north: number, east: number) => ({
  map_lat: -6.229557 + north / 110.6,
  map_lng: 106.825374 + east / 110.7,
  ships_from: 'Kelombari harbour',
});

/**
 * The order matters: stall takes the three texts apart by position and hands them to words in the
 * same order. A stall with a language missing doesn't compile, but one with two languages swapped
 * does, since all three are strings. Lantern Lane and the terms call words directly and keep to
 * the same order by hand.
 */
type Trio = [english: string, indonesia: string, france: string];

/**
 * Makes a vendor from the values that differ between stalls. north and east are kilometres from
 * the lamp post, negative for south and west; place divides them by the length of a degree, so
 * [0.1, 0.2] gives latitude -6.228653 and longitude 106.827181. The divisor for longitude fits
 * only near this latitude, as those degrees narrow towards the poles. The single industry is
 * wrapped in a list, while product categories arrive as one. more is spread last, so it can add a
 * phone or an email, and would also override a field set before it, coordinates included.
 */
const stall = (
  name: string,
  picture: PictureName,
  street_address_1: string,
  location: string,
  [north, east]: [north: number, east: number],
  industry: Id,
  product_categories: Id[],
  [english, indonesia, france]: Trio,
  more: Partial<VendorRecord> = {},
): VendorRecord => ({
  name,
  image_path: `/pictures/${picture}.svg`,
  street_address_1,
  location,
  ...place(north, east),
  description: words(`<p>${english}</p>`, `<p>${indonesia}</p>`, `<p>${france}</p>`),
  industries: [industry],
  product_categories,
  ...more,
});

/**
 * Puts together the longer description of Lantern Lane, called once per language so that the
 * picture and the page behind the button stay the same in all three and only the wording changes.
 * The page is a feature type and a post id joined by a slash, and the notice about the morning
 * boat leads to the same one. The texts enter the markup as they are, so a literal ampersand or
 * less-than sign has to be written as an entity. The paragraphs are already wrapped here, so the
 * result goes straight to words; passing it through stall would wrap it a second time.
 */
const lanternLane = (about: string, end: string, button: string) =>
  `<p>${about}</p><img class="image-zoomable" src="/pictures/lanterns.svg" alt="" /><p>${end}</p>` +
  `<button class="zq-button" onclick="changeAppPage('article-detail-1/101')">${button}</button>`;

// prettier-ignore
const stalls: Record<number, VendorRecord> = {
  [roastery]: { ...vendors[roastery], ...place(-0.3, 0.2) },
  [workshop]: { ...vendors[workshop], ...place(5.2, 6.1) },
  83: stall('Siesta Stand', 'bag-siesta', 'Table 4', 'Lantern side', [0.1, 0.2], 1, [1], ['Coffee for people who have to sleep afterwards.', 'Kopi untuk yang sesudahnya harus tidur.', 'Du café pour ceux qui doivent dormir ensuite.']),
  84: stall('Green Bean, Blue Boat', 'green-beans', 'Jetty 2', 'Kelombari harbour', [-1.1, 0.6], 1, [1], ['Sold from the boat that brought it. Mind the gap.', 'Dijual dari perahu yang membawanya. Awas celahnya.', 'Vendu depuis le bateau qui l’a apporté. Attention à la marche.']),
  85: stall('Second Kiln', 'mug', 'Table 11', 'Lantern side', [0.2, -0.3], 2, [2], ['The first kiln is a long story.', 'Tungku pertama ceritanya panjang.', 'Le premier four, c’est une longue histoire.'], { phone: { phone_code: '62', phone_number: '00004485' } }),
  86: stall('Heron & Daughters', 'kettle', 'Jalan Pandai Besi 7', 'Hilltop Ridge', [2.4, -1.2], 2, [2], ['Kettles that pour where you look.', 'Ketel yang menuang ke arah pandangan Anda.', 'Des bouilloires qui versent où l’on regarde.'], { email: 'kettles@heron.example' }),
  87: stall('Paper Boat', 'postcards', 'Table 12', 'Lantern side', [0.2, -0.4], 2, [2, 4], ['Whatever can be folded, is.', 'Apa pun yang bisa dilipat, dilipat.', 'Tout ce qui se plie est plié.']),
  88: stall('The Tin Quarter', 'tins', 'Jalan Seng 1', 'Behind the school', [-2.2, 2.9], 2, [2], ['Tins that shut, and one that doesn’t. It is the cheap one.', 'Kaleng yang menutup rapat, dan satu yang tidak. Itu yang murah.', 'Des boîtes qui ferment, et une qui ne ferme pas. C’est la moins chère.']),
  89: stall('What the Tide Left', 'scoop', 'Driftwood hut', 'Windward side', [6.4, 4.8], 4, [2], ['New goods twice a day, at low water.', 'Barang baru dua kali sehari, saat air surut.', 'Du nouveau deux fois par jour, à marée basse.']),
  90: stall('Hat by Hat', 'hat', 'Table 21', 'Harbour side', [-0.4, -0.5], 3, [3], ['One hat at a time. Please queue in the shade.', 'Satu topi setiap kali. Silakan antre di tempat teduh.', 'Un chapeau à la fois. Merci de patienter à l’ombre.']),
  91: stall('Odd Socks Only', 'socks', 'Table 22', 'Harbour side', [-0.5, -0.5], 3, [3], ['Pairs are available on request, and with some regret.', 'Yang sepasang ada, asal diminta, dengan berat hati.', 'Les paires existent, sur demande et à regret.']),
  92: stall('Rainmakers', 'cape', 'Jalan Hujan 11', 'Hilltop Ridge', [2.9, -0.8], 3, [3], ['Capes from November to April, and long faces the rest of the year.', 'Mantel dari November sampai April, sisanya muka masam.', 'Des capes de novembre à avril, des soupirs le reste de l’année.']),
  93: stall('The Bag Sisters', 'market-bag', 'Table 23', 'Harbour side', [-0.5, -0.7], 3, [3, 4], ['Each bag has carried a week of fish before it is sold. Then it is washed.', 'Setiap tas sudah seminggu membawa ikan sebelum dijual. Lalu dicuci.', 'Chaque sac a porté du poisson une semaine avant la vente. Puis on le lave.']),
  94: {
    name: 'Lantern Lane',
    image_path: '/pictures/lantern-kit.svg',
    street_address_1: 'Table 1',
    street_address_2: 'under the big red one',
    location: 'Lantern side',
    ...place(0.05, 0.1),
    phone: { phone_code: '62', phone_number: '00004494' },
    email: 'light@lanternlane.example',
    description: words(
      lanternLane('Two hundred lanterns, one ladder. Whoever lights the last one chooses the music.', 'They go out when the morning boat comes in.', 'Meet the morning boat'),
      lanternLane('Dua ratus lentera, satu tangga. Yang menyalakan lentera terakhir boleh memilih musik.', 'Semuanya padam saat perahu pagi datang.', 'Kenali perahu pagi'),
      lanternLane('Deux cents lanternes, une échelle. Qui allume la dernière choisit la musique.', 'Elles s’éteignent à l’arrivée du bateau du matin.', 'Voir le bateau du matin'),
    ),
    industries: [2],
    product_categories: [4],
  },
  95: stall('Ribbon & Knot', 'gift-box', 'Table 14', 'Lantern side', [0.3, -0.4], 2, [4], ['Knots by a retired sailor. Bring scissors.', 'Simpulnya buatan pensiunan pelaut. Bawalah gunting.', 'Les nœuds sont d’un marin à la retraite. Prévoyez des ciseaux.']),
  96: stall('Mangrove Nursery', 'seedling', 'The muddy end of Jalan Bakau', 'Mangroves', [-4.6, -3.1], 4, [4], ['Trees for people with wet feet.', 'Pohon untuk orang berkaki basah.', 'Des arbres pour ceux qui ont les pieds dans l’eau.']),
  97: stall('Hammocks for Two', 'hammock-for-two', 'Between the last two palms', 'Lagoon', [-3.2, 4.4], 4, [4], ['Open when the owner is up.', 'Buka kalau pemiliknya sudah bangun.', 'Ouvert quand le patron est levé.']),
  98: stall('Slow Press', 'e-book', 'Jalan Sekolah 5', 'Behind the school', [-1.9, 2.6], 5, [5], ['One book a year, if the rain allows.', 'Satu buku setahun, kalau hujan mengizinkan.', 'Un livre par an, si la pluie le permet.'], { email: 'hello@slowpress.example' }),
  99: stall('Five Strings', 'album', 'The stage', 'Lantern side', [0.15, 0.2], 5, [5], ['The sixth string broke in 2011.', 'Senar keenam putus pada 2011.', 'La sixième corde a cassé en 2011.']),
  100: { name: 'Grandfather’s table', ...place(0.6, 0.4) },
};

/** Whose table each product lies on, where that isn't the roastery's or the workshop's. */
const goods: Record<number, number[]> = {
  83: [310, 314],
  84: [311, 313],
  85: [305, 318],
  86: [316, 321],
  87: [317, 329],
  88: [319],
  89: [320],
  90: [324],
  91: [326],
  92: [327],
  93: [325],
  94: [328, 331],
  95: [306],
  96: [307],
  97: [330],
  98: [332, 334],
  99: [333],
};

/** Twenty vendors, and the two marketplaces where they stand. */
export const market = {
  vendors: stalls,
  posts: Object.fromEntries(
    Object.entries(goods).flatMap(([vendor, ids]) =>
      ids.map((id) => [id, { ...products[id], vendor_id: Number(vendor) }]),
    ),
  ),
  terms: {
    3050: {
      title: words('Markets', 'Pasar', 'Marchés'),
      feature_type: 'multi-vendor-list-1',
      icon_code: 'storefront-outline',
      featured_image_path: '/pictures/lanterns.svg',
      children: [3051, 3052],
    },
    3051: {
      title: words('Everybody at the market', 'Semua pedagang', 'Tous les étals'),
      feature_type: 'vendor-list-1',
      icon_code: 'people-outline',
      featured_image_path: '/pictures/market.svg',
      children: [3053],
    },
    3052: {
      title: words('Along the water', 'Di tepi air', 'Au bord de l’eau'),
      feature_type: 'vendor-list',
      icon_code: 'boat-outline',
      featured_image_path: '/pictures/harbour.svg',
      children: [3053],
      vendors: [roastery, 84, 89, 96, 97],
    },
    3053: {
      ...shopTerms[281],
      title: words('On the table', 'Di atas meja', 'Sur la table'),
      vendor_id: undefined,
    },
  },
  texts: {
    ui_texts_vendor: table({
      ui_text_get_current_location: ['Get My Location', 'Cari lokasi saya', 'Me localiser'],
      ui_text_current_location: ['My Location', 'Lokasi saya', 'Ma position'],
      ui_text_change_industry: ['Change Industry', 'Ganti bidang usaha', 'Changer de métier'],
      ui_text_change_category: ['Change Category', 'Ganti kategori', 'Changer de catégorie'],
      ui_text_clear_selection: ['Clear Selection', 'Hapus pilihan', 'Effacer le choix'],
      ui_text_current_industry: ['Industry', 'Bidang usaha', 'Métier'],
      ui_text_current_category: ['Category', 'Kategori', 'Catégorie'],
      ui_text_vendor_description: ['Description', 'Keterangan', 'Description'],
    }),
  },
} satisfies Partial<ClientRecord>;
