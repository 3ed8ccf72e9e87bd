import type { Id } from '../../src/app/core/data/records';
import type { PostRecord } from '../client-record';
import { words } from '../words';
import { people, prose } from './writing';

export const rooms: Record<Id, PostRecord> = {
  141: {
    title: words('The lagoon room', 'Kamar laguna', 'La chambre du lagon'),
    feature_type: 'article-detail-1',
    published_date: '1 March 2025',
    featured_image_path: '/pictures/lagoon-room.svg',
    summary: words(
      'A wide bed, a wide window, and the tide twice a day.',
      'Ranjang lebar, jendela lebar, dan pasang dua kali sehari.',
      'Un grand lit, une grande fenêtre, et la marée deux fois par jour.',
    ),
    content: prose(
      'For two, with breakfast. The shutters open onto the water; leave them open and the room is fan enough.',
      'No television. There is a heron who comes at five.',
    ),
    hotel_room_master: { price: 640_000, avg_price_per_night: 690_000, available_room_count: 1 },
    meta: { stock: true, hot_product: true, hot_product_until: '2099-12-31' },
    comment_status: 1,
    like: people(18),
  },
  142: {
    title: words('The hill cabin', 'Pondok bukit', 'La cabane de la colline'),
    feature_type: 'article-detail-1',
    published_date: '1 March 2025',
    featured_image_path: '/pictures/hill-cabin.svg',
    summary: words(
      'On stilts among the coffee, for four people who like each other.',
      'Rumah panggung di tengah kebun kopi, untuk empat orang yang saling akur.',
      'Sur pilotis parmi les caféiers, pour quatre personnes qui s’aiment bien.',
    ),
    content: prose(
      'Two beds downstairs, two under the roof, and a veranda that is cool at noon. The path takes nine minutes up and four minutes down.',
      'In the harvest weeks you wake to voices among the trees. You may join in; baskets hang behind the door.',
    ),
    hotel_room_master: { price: 0, avg_price_per_night: 980_000, available_room_count: 3 },
    meta: { stock: true },
    comment_status: 1,
    like: people(25),
  },
  143: {
    title: words('Hammocks by the water', 'Ayunan di tepi air', 'Des hamacs au bord de l’eau'),
    feature_type: 'article-detail-1',
    published_date: '1 April 2025',
    featured_image_path: '/pictures/hammock.svg',
    summary: words(
      'Twelve hammocks, one roof, no door.',
      'Dua belas ayunan, satu atap, tanpa pintu.',
      'Douze hamacs, un toit, pas de porte.',
    ),
    content: prose(
      'The cheapest bed on the island, and the only one that the wind makes. Blankets are in the blue chest; so is the cat.',
    ),
    hotel_room_master: { price: 120_000, avg_price_per_night: 120_000, available_room_count: 12 },
    meta: { stock: true, new_product: true, new_product_until: '2099-12-31' },
    comment_status: 1,
    like: people(31),
  },
  144: {
    title: words('The keeper’s spare room', 'Kamar cadangan penjaga', 'La chambre d’amis du gardien'),
    feature_type: 'article-detail-1',
    published_date: '2 April 2025',
    featured_image_path: '/pictures/lighthouse.svg',
    summary: words(
      'Ninety-one steps up. Bring little.',
      'Sembilan puluh satu anak tangga. Bawa sedikit saja.',
      'Quatre-vingt-onze marches. Voyagez léger.',
    ),
    content: prose(
      'A round room with a round bed. The lamp goes past your window every eleven seconds; after the third night you miss it elsewhere.',
    ),
    hotel_room_master: { price: 450_000, avg_price_per_night: 450_000, available_room_count: 0 },
    meta: { stock: 0 },
    comment_status: 1,
    like: people(52),
  },
};

export const trips: Record<Id, PostRecord> = {
  151: {
    title: words('Kayaks at slack water', 'Kayak saat air tenang', 'En kayak à l’étale'),
    feature_type: 'article-detail-1',
    published_date: '2 March 2025',
    featured_image_path: '/pictures/kayaks.svg',
    summary: words('Two hours in the lagoon.', 'Dua jam di laguna.', 'Deux heures sur le lagon.'),
    content: prose('We leave when the water has made up its mind. Bring a hat; we bring the coffee.'),
    data_service: { is_open: true, price: 150_000 },
    comment_status: 1,
  },
  152: {
    title: words('The reef with Inaya', 'Terumbu bersama Inaya', 'Le récif avec Inaya'),
    feature_type: 'article-detail-1',
    published_date: '2 March 2025',
    featured_image_path: '/pictures/reef.svg',
    summary: words('Masks, fins, patience.', 'Masker, kaki katak, kesabaran.', 'Masque, palmes, patience.'),
    content: prose('Inaya knows every fish on the east side, and two of them know her. Six people at most.'),
    data_service: { is_open: false, price: 275_000 },
    comment_status: 1,
  },
  153: {
    title: words('A morning on the ridge', 'Pagi di punggung bukit', 'Une matinée sur la crête'),
    feature_type: 'article-detail-1',
    published_date: '2 March 2025',
    featured_image_path: '/pictures/ridge.svg',
    summary: words('Pick, carry, taste.', 'Petik, panggul, cicipi.', 'Cueillir, porter, goûter.'),
    content: prose(
      'Up with the pickers at six, breakfast among the trees at nine. You keep what you pick, roasted the same evening.',
    ),
    data_service: { is_open: true, price: 0 },
    comment_status: 1,
  },
};

/** Posts that have a menu entry of their own. */
export const house: Record<Id, PostRecord> = {
  131: {
    title: words('The mangrove fund', 'Dana bakau', 'Le fonds mangrove'),
    feature_type: 'article-detail-2',
    published_date: '1 January 2025',
    featured_image_path: '/pictures/mangroves.svg',
    summary: words(
      'One seedling for every bag of coffee. 14,310 so far.',
      'Satu bibit untuk setiap bungkus kopi. Sudah 14.310 batang.',
      'Un plant pour chaque paquet de café. Déjà 14 310.',
    ),
    content: words(
      prose(
        'Every bag we sell plants one mangrove in the bay behind the harbour. The nursery is run by class six, who are stricter than any auditor: a seedling counts when it has survived its first storm.',
        'You can plant one yourself. Low water, bare feet, ten minutes. Ask at the counter for the tide table.',
      ),
      prose(
        'Setiap bungkus yang kami jual menanam satu batang bakau di teluk belakang pelabuhan. Pembibitannya diurus kelas enam, yang lebih galak daripada auditor mana pun: bibit baru dihitung kalau selamat dari badai pertamanya.',
        'Anda juga bisa menanam sendiri. Air surut, kaki telanjang, sepuluh menit. Tanyakan jadwal pasang di konter.',
      ),
      prose(
        'Chaque paquet vendu plante une mangrove dans la baie derrière le port. La pépinière est tenue par la classe de sixième, plus sévère que n’importe quel auditeur : un plant compte quand il a survécu à sa première tempête.',
        'Vous pouvez en planter un vous-même. Marée basse, pieds nus, dix minutes. Demandez l’horaire des marées au comptoir.',
      ),
    ),
    meta: { image_list: ['/pictures/planting-day.svg', '/pictures/kayaks.svg'] },
    comment_status: 1,
    like: people(96),
  },
  132: {
    title: words('Our story', 'Cerita kami', 'Notre histoire'),
    feature_type: 'article-detail-1',
    published_date: '1 January 2025',
    featured_image_path: '/pictures/roastery.svg',
    summary: words(
      'It began with a borrowed roaster and a roof that leaked in the right place.',
      'Bermula dari mesin sangrai pinjaman dan atap yang bocor di tempat yang tepat.',
      'Tout a commencé par un torréfacteur emprunté et un toit qui fuyait au bon endroit.',
    ),
    content: words(
      prose(
        'In 1998 Maren Tolasi borrowed a roaster for a weekend. It weighed three hundred kilos and nobody wanted to carry it back.',
        'The rain came through the roof exactly where the cooling tray stood, which gave the first batches a taste that people still ask for. We have since mended the roof. We have not told them.',
        'Today nine of us roast, steer, cook and make beds. The roaster is the same one. Its owner comes by every Friday to see whether we are finished with it.',
      ),
      prose(
        'Tahun 1998 Maren Tolasi meminjam mesin sangrai untuk satu akhir pekan. Beratnya tiga ratus kilo, dan tidak ada yang mau memanggulnya pulang.',
        'Hujan menetes dari atap tepat di atas baki pendingin, sehingga sangraian pertama punya rasa yang masih ditanyakan orang sampai sekarang. Atapnya sudah kami perbaiki. Mereka belum kami beri tahu.',
        'Kini kami bersembilan menyangrai, mengemudi, memasak, dan merapikan ranjang. Mesinnya masih yang itu. Pemiliknya mampir setiap Jumat untuk melihat apakah kami sudah selesai memakainya.',
      ),
      prose(
        'En 1998, Maren Tolasi a emprunté un torréfacteur pour un week-end. Il pesait trois cents kilos et personne n’a voulu le rapporter.',
        'La pluie traversait le toit juste au-dessus du bac de refroidissement, ce qui a donné aux premières fournées un goût que l’on nous réclame encore. Depuis, nous avons réparé le toit. Nous ne l’avons dit à personne.',
        'Aujourd’hui nous sommes neuf à torréfier, barrer, cuisiner et faire les lits. La machine est toujours la même. Son propriétaire passe chaque vendredi voir si nous en avons fini.',
      ),
    ),
    comment_status: 1,
    like: people(64),
  },
  133: {
    title: words('Find us', 'Temukan kami', 'Nous trouver'),
    feature_type: 'contact',
    featured_image_path: '/pictures/island-map.svg',
    meta: {
      company_name: 'Kelombari Coffee & Stay',
      contacts: '+62 0000 4410<br>+62 0000 4411',
      address: 'Jalan Dermaga 3<br>behind the blue boats',
      postal_code: '00410',
      city: 'Kelombari',
      province: 'Outer Islands',
      country: 'Indonesia',
      email: 'hello@kelombari.example',
      working_days: 'Every day',
      working_hours: '06:00 to 21:00',
      map_title: 'Kelombari Coffee & Stay',
      map_lat: '-8.4731',
      map_lng: '119.8812',
      social_media: JSON.stringify([
        { type: 'website', title: 'kelombari.example', url: 'https://kelombari.example', order: 1 },
        {
          type: 'instagram',
          title: '@kelombari.coffee',
          url: 'https://social.example/kelombari.coffee',
          order: 2,
        },
        { type: 'whatsapp', title: '+62 0000 4410', url: 'https://chat.example/6200004410', order: 3 },
      ]),
    },
    comment_status: 0,
  },
};
