/*
 * Holds the crew, the island's web pages and the common questions as three small tables, and turns
 * them into posts and the terms that list them. Each table is mapped to pairs of id and record,
 * with ids counted up from a base of its own. The pairs are then joined into one lookup of posts,
 * while the terms take their id lists from the same pairs, so a new row shows up in both. Ids
 * follow the position in the table, so the order of rows matters wherever an id is written out by
 * hand.
 */
import type { Id } from '../../src/app/core/data/records';
import type { PostRecord, TermRecord } from '../client/content';
import { words } from '../client/texts';
import { comments, people, prose } from './writing';

/**
 * One text in three languages. The order is fixed, because the trios are spread into words() as
 * three plain arguments; two swapped entries would still compile and show up under the wrong
 * language.
 */
type Trio = [english: string, indonesia: string, france: string];

/** Who works here: the picture, the whole name, what the picture says, and what there is to tell. */
const crew: [picture: string, name: string, title: Trio, text: Trio][] = [
  [
    'maren',
    'Maren Tolasi',
    ['Maren, at the roaster', 'Maren, di mesin sangrai', 'Maren, au torréfacteur'],
    [
      'Borrowed the roaster for a weekend in 1998. The weekend is still going on.',
      'Meminjam mesin sangrai untuk satu akhir pekan pada 1998. Akhir pekannya belum selesai.',
      'A emprunté le torréfacteur pour un week-end en 1998. Le week-end dure encore.',
    ],
  ],
  [
    'yusra',
    'Yusra Denalo',
    ['Yusra, at the rudder', 'Yusra, di kemudi', 'Yusra, à la barre'],
    [
      'Nineteen years on the morning boat, and late once. The sea had started early.',
      'Sembilan belas tahun di perahu pagi, sekali terlambat. Lautnya yang mulai terlalu cepat.',
      'Dix-neuf ans sur le bateau du matin, et un seul retard. La mer avait commencé en avance.',
    ],
  ],
  [
    'inaya',
    'Inaya Rembulan',
    ['Inaya, on the reef', 'Inaya, di terumbu', 'Inaya, sur le récif'],
    [
      'Pours coffee until ten, then shows guests the fish. Has never mixed up the two, whatever Tomas says.',
      'Menyeduh kopi sampai pukul sepuluh, lalu memperkenalkan tamu kepada ikan. Tidak pernah tertukar, apa pun kata Tomas.',
      'Sert le café jusqu’à dix heures, puis présente les poissons. N’a jamais confondu les deux, quoi qu’en dise Tomas.',
    ],
  ],
  [
    'tomas',
    'Tomas Quillery',
    ['Tomas, under the sink', 'Tomas, di kolong wastafel', 'Tomas, sous l’évier'],
    [
      'Repairs what drips. Came as a guest, asked for a spanner on the second day, and has not been seen without it since.',
      'Memperbaiki apa saja yang menetes. Datang sebagai tamu, hari kedua minta kunci inggris, dan sejak itu tak pernah terlihat tanpanya.',
      'Répare ce qui goutte. Venu en client, il a demandé une clé le deuxième jour ; on ne l’a plus jamais vu sans.',
    ],
  ],
  [
    'lasmi',
    'Lasmi Horani',
    ['Lasmi, among the parcels', 'Lasmi, di antara paket', 'Lasmi, parmi les colis'],
    [
      'Teaches class six in the morning and ties parcels in the afternoon. Both are a matter of the right knot.',
      'Pagi mengajar kelas enam, sore mengikat paket. Dua-duanya soal simpul yang tepat.',
      'Fait la classe le matin et ficelle les colis l’après-midi. Dans les deux cas, tout est dans le nœud.',
    ],
  ],
  [
    '',
    'Dermaga',
    [
      'Dermaga, who would not sit still for the picture',
      'Dermaga, yang tidak mau diam saat difoto',
      'Dermaga, qui n’a pas tenu en place pour la photo',
    ],
    [
      'The dog. He was given his name by a vote of 61 to 58 and has not accepted the result.',
      'Si anjing. Namanya dipilih dengan 61 lawan 58 suara, dan ia belum menerima hasilnya.',
      'Le chien. Son nom a gagné par 61 voix contre 58, et il conteste toujours le résultat.',
    ],
  ],
];

/**
 * Gives the crew the ids 2400 to 2405. The title is what the picture says, and the person's name
 * goes into meta. The same text serves twice: as it is for the summary, and through prose(), one
 * language at a time, for the content. The cast is there because map() on a trio returns a plain
 * array, which can't be spread into fixed arguments. An empty picture stays empty thanks to &&,
 * where the template alone would give a path to a file without a name. Only the first row gets a
 * comment, and likes grow by seven a row: 12, 19, 26 and so on.
 */
const profiles = crew.map(([picture, name, title, text], index): [number, PostRecord] => [
  2400 + index,
  {
    title: words(...title),
    feature_type: 'profile',
    featured_image_path: picture && `/pictures/${picture}.svg`,
    summary: words(...text),
    content: words(...(text.map((one) => prose(one)) as Trio)),
    meta: { name },
    comment_status: 1,
    comment: index
      ? []
      : comments(['Yusra Denalo', '3 March 2025', 'She still will not say whose roaster it is.']),
    like: people(12 + 7 * index),
  },
]);

/** What the island has on the web: the page's name in backend/outside/. */
const sites: [page: string, title: Trio][] = [
  ['boats', ['When the boats go', 'Jadwal perahu', 'Les horaires des bateaux']],
  ['tides', ['The tide today', 'Pasang surut hari ini', 'La marée du jour']],
  [
    'crabs',
    [
      'Official results of the Saturday crab race, with the protests of the losing side',
      'Hasil resmi balap kepiting hari Sabtu, beserta protes pihak yang kalah',
      'Résultats officiels de la course de crabes du samedi, avec les réclamations des perdants',
    ],
  ],
];

/**
 * Gives the pages the ids 2420 to 2422. The first part of a row becomes the file name in the
 * address, so 'boats' leads to /outside/boats.html and has to match the page there. Twenty crew
 * members fill 2400 to 2419; one more would take the id of the first page.
 */
const webPages = sites.map(([page, title], index): [number, PostRecord] => [
  2420 + index,
  { title: words(...title), feature_type: 'webview-detail-1', meta: { url: `/outside/${page}.html` } },
]);

/**
 * The texts are used as they stand, without prose(), so an answer that needs paragraphs, lists or
 * buttons brings its own HTML. A button names its target as text in changeAppPage, and the
 * compiler can't check that: 'profile-list-1/250' is the feature type and the id of the crew's
 * term below, and has to follow if either changes. Markup is repeated in each language, so a
 * changed link or picture means three edits.
 */
const answers: [title: Trio, text: Trio][] = [
  [
    ['Is there a key to my room?', 'Apakah kamar saya ada kuncinya?', 'Y a-t-il une clé pour ma chambre ?'],
    [
      'There is one key. It hangs in the kitchen and fits every door, including the neighbours’.',
      'Ada satu. Tergantung di dapur dan cocok untuk semua pintu, termasuk pintu tetangga.',
      'Il y en a une. Elle pend dans la cuisine et ouvre toutes les portes, voisins compris.',
    ],
  ],
  [
    ['When is breakfast?', 'Sarapan pukul berapa?', 'À quelle heure est le petit-déjeuner ?'],
    [
      '<img class="image-zoomable" src="/pictures/breakfast.svg" alt="The breakfast table" /><p>From the first boat to the last egg. If you want to be sure of an egg, <a href="tel:+620000004410">call the kitchen</a>.</p>',
      '<img class="image-zoomable" src="/pictures/breakfast.svg" alt="Meja sarapan" /><p>Dari perahu pertama sampai telur terakhir. Supaya pasti kebagian telur, <a href="tel:+620000004410">telepon dapur</a>.</p>',
      '<img class="image-zoomable" src="/pictures/breakfast.svg" alt="La table du matin" /><p>Du premier bateau au dernier œuf. Pour être sûr d’avoir un œuf, <a href="tel:+620000004410">appelez la cuisine</a>.</p>',
    ],
  ],
  [
    ['Does it rain a lot?', 'Apakah sering hujan?', 'Pleut-il beaucoup ?'],
    [
      'In November, yes. In the other months it only rains when somebody has hung out sheets.',
      'November, ya. Bulan lain hanya kalau ada yang menjemur seprai.',
      'En novembre, oui. Les autres mois, seulement quand quelqu’un a étendu des draps.',
    ],
  ],
  [
    ['What may I take home?', 'Apa yang boleh saya bawa pulang?', 'Que puis-je rapporter chez moi ?'],
    [
      '<ul><li>Coffee, as much as you can carry.</li><li>One shell, if nobody lives in it.</li><li>Not the cat.</li></ul>',
      '<ul><li>Kopi, sekuat Anda mengangkatnya.</li><li>Satu kerang, asal tidak ada penghuninya.</li><li>Kucingnya jangan.</li></ul>',
      '<ul><li>Du café, autant que vous pouvez en porter.</li><li>Un coquillage, si personne n’y habite.</li><li>Pas le chat.</li></ul>',
    ],
  ],
  [
    ['And if I miss the boat?', 'Kalau saya ketinggalan perahu?', 'Et si je rate le bateau ?'],
    [
      '<p>Then you stay another night. Most of those who work here began that way.</p><button class="zq-button" onclick="changeAppPage(\'profile-list-1/250\')">Who works here</button>',
      '<p>Berarti menginap semalam lagi. Kebanyakan yang bekerja di sini mulanya begitu.</p><button class="zq-button" onclick="changeAppPage(\'profile-list-1/250\')">Siapa saja kami</button>',
      '<p>Alors vous restez une nuit de plus. C’est ainsi qu’ont commencé presque tous ceux qui travaillent ici.</p><button class="zq-button" onclick="changeAppPage(\'profile-list-1/250\')">Qui travaille ici</button>',
    ],
  ],
  [
    [
      'What am I called at the coffee school?',
      'Siapa nama saya di sekolah kopi?',
      'Quel est mon nom à l’école du café ?',
    ],
    [
      '<p>Whatever you like, as long as it fits on a cup.</p><button class="zq-button" onclick="changeAppPage(\'moodle-edit-profile\')">Your name there</button>',
      '<p>Terserah Anda, asal muat di cangkir.</p><button class="zq-button" onclick="changeAppPage(\'moodle-edit-profile\')">Nama Anda di sana</button>',
      '<p>Comme vous voulez, pourvu que cela tienne sur une tasse.</p><button class="zq-button" onclick="changeAppPage(\'moodle-edit-profile\')">Votre nom là-bas</button>',
    ],
  ],
  [
    ['Can the coffee come to me?', 'Bisakah kopinya yang datang?', 'Le café peut-il venir à moi ?'],
    [
      '<p>It can, on the morning boat. Tell us once where you live.</p><button class="zq-button" onclick="changeAppPage(\'address-list\')">Your addresses</button>',
      '<p>Bisa, dengan perahu pagi. Cukup sekali beri tahu kami alamat Anda.</p><button class="zq-button" onclick="changeAppPage(\'address-list\')">Alamat Anda</button>',
      '<p>Oui, par le bateau du matin. Dites-nous une fois où vous habitez.</p><button class="zq-button" onclick="changeAppPage(\'address-list\')">Vos adresses</button>',
    ],
  ],
];

/**
 * Gives the questions the ids 2440 to 2446, with the question as title and the answer as content.
 * The base leaves room for twenty web pages before the two ranges meet.
 */
const questions = answers.map(([title, text], index): [number, PostRecord] => [
  2440 + index,
  { title: words(...title), feature_type: 'content-only', content: words(...text) },
]);

/**
 * One lookup for all three kinds. If two pairs had the same id, the later one would silently
 * replace the earlier, which is why the ranges must stay apart.
 */
export const posts: Record<Id, PostRecord> = Object.fromEntries([...profiles, ...webPages, ...questions]);

/**
 * Takes the ids from the pairs in table order, as numbers. Reading them back from the joined
 * lookup would give strings, and all three kinds mixed.
 */
const idsOf = (some: [number, PostRecord][]) => some.map(([id]) => id);

/**
 * Three of the terms list a whole table, so they grow with it. Boat times is different: its
 * single_post is written out as 2420, the first row of the web pages. If another row were put
 * before 'boats', this term would open that page instead. The same post is also in the list of
 * 251, so it can be reached from two terms.
 */
export const terms: Record<Id, TermRecord> = {
  250: {
    title: words('The crew', 'Awak kami', 'L’équipe'),
    feature_type: 'profile-list-1',
    icon_code: 'people-outline',
    featured_image_path: '/pictures/maren.svg',
    posts: idsOf(profiles),
  },
  251: {
    title: words('The island on the web', 'Pulau kami di internet', 'L’île sur la toile'),
    feature_type: 'webview-list-1',
    icon_code: 'globe-outline',
    featured_image_path: '/pictures/island-map.svg',
    post_template_group_id: 24,
    posts: idsOf(webPages),
  },
  252: {
    title: words('Boat times', 'Jam perahu', 'Horaires des bateaux'),
    feature_type: 'webview-detail-1',
    icon_code: 'boat-outline',
    featured_image_path: '/pictures/harbour.svg',
    single_post: 2420,
  },
  253: {
    title: words('Good to know', 'Perlu diketahui', 'Bon à savoir'),
    feature_type: 'no-click',
    icon_code: 'help-circle-outline',
    featured_image_path: '/pictures/breakfast.svg',
    post_template_id: 3,
    posts: idsOf(questions),
  },
};
