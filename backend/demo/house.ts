import type { Id } from '../../src/app/core/data/records';
import type { PostRecord } from '../client/content';
import { words } from '../client/texts';
import { people, prose } from './writing';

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
