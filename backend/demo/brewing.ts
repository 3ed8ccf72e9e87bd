import type { Id } from '../../src/app/core/data/records';
import type { PostRecord } from '../client/content';
import { words } from '../client/texts';
import { people, prose } from './writing';

/** How to make a good cup at home. */
export const brewing: Record<Id, PostRecord> = {
  121: {
    title: words('Pour-over for one', 'Seduh tuang untuk satu orang', 'Un filtre pour soi'),
    feature_type: 'article-detail-3',
    published_date: '5 March 2025',
    featured_image_path: '/pictures/pour-over.svg',
    summary: words(
      '15 grams, 250 millilitres, three minutes without looking at anything else.',
      '15 gram, 250 mililiter, tiga menit tanpa melihat hal lain.',
      '15 grammes, 250 millilitres, trois minutes sans rien regarder d’autre.',
    ),
    content: words(
      prose(
        'Rinse the filter, or your coffee will taste of stationery. Grind 15 grams about as coarse as beach sand and shake it level.',
        '<b>0:00</b> Pour 40 ml, just enough to wake it. It rises, it sighs, it settles. Wait half a minute.',
        '<b>0:30</b> Pour to 150 ml in slow circles, never touching the paper.',
        '<b>1:15</b> Pour to 250 ml. Put the kettle down where you cannot reach it.',
        'It should be through at about three minutes. Faster: grind finer. Slower: grind coarser. Cold: you read this first and brewed second.',
      ),
      prose(
        'Bilas dulu saringannya, supaya kopi Anda tidak berasa kertas. Giling 15 gram sekasar pasir pantai, lalu ratakan.',
        '<b>0:00</b> Tuang 40 ml, sekadar membangunkan. Kopi naik, menghela napas, lalu tenang. Tunggu setengah menit.',
        '<b>0:30</b> Tuang sampai 150 ml dengan putaran pelan, jangan menyentuh kertas.',
        '<b>1:15</b> Tuang sampai 250 ml. Taruh ketel di tempat yang tak terjangkau.',
        'Sekitar tiga menit, selesai. Terlalu cepat: giling lebih halus. Terlalu lambat: giling lebih kasar.',
      ),
      prose(
        'Rincez le filtre, sinon votre café aura un goût de papeterie. Moulez 15 grammes, gros comme du sable de plage, et égalisez.',
        '<b>0:00</b> Versez 40 ml, juste de quoi le réveiller. Il monte, il soupire, il retombe. Attendez une demi-minute.',
        '<b>0:30</b> Versez jusqu’à 150 ml en cercles lents, sans toucher le papier.',
        '<b>1:15</b> Versez jusqu’à 250 ml. Posez la bouilloire hors de portée.',
        'Tout doit être passé vers trois minutes. Plus vite : moulez plus fin. Plus lentement : moulez plus gros.',
      ),
    ),
    comment_status: 1,
    like: people(40),
  },
  122: {
    title: words('Tubruk, the island way', 'Tubruk cara pulau', 'Le tubruk, à la mode de l’île'),
    feature_type: 'article-detail-3',
    published_date: '18 February 2025',
    featured_image_path: '/pictures/terrace-cup.svg',
    summary: words(
      'No filter, no machine, no hurry. The grounds go down when they are ready.',
      'Tanpa saringan, tanpa mesin, tanpa buru-buru. Ampasnya turun kalau sudah mau.',
      'Ni filtre, ni machine, ni hâte. Le marc descend quand il veut bien.',
    ),
    content: prose(
      'One heaped spoon of fine coffee in a glass, sugar if your grandmother is watching, boiling water to the rim. Stir once, cover with the saucer.',
      'Now comes the difficult part, which is nothing. Four minutes of it. If you lift the saucer to look, the four minutes begin again; this is not science, but it is the rule.',
      'Drink from the top and stop when it gets quiet. The last finger belongs to the glass.',
    ),
    comment_status: 1,
    like: people(35),
  },
  123: {
    title: words(
      'Cold brew on a hot porch',
      'Kopi dingin di teras yang panas',
      'Café froid sur une terrasse chaude',
    ),
    feature_type: 'article-detail-3',
    published_date: '2 February 2025',
    featured_image_path: '/pictures/cold-brew.svg',
    summary: words(
      'Made the evening before by the person you will thank the next day.',
      'Dibuat malam sebelumnya oleh orang yang akan Anda syukuri besok.',
      'Préparé la veille par la personne que vous remercierez demain.',
    ),
    content: prose(
      'A hundred grams of coarse coffee, one litre of cold water, a jar with a lid. Stir, close, forget. Twelve hours in the shade, or sixteen if you oversleep.',
      'Strain it through a clean cloth without squeezing. Squeezing is how cold brew learns to be bitter.',
      'Half a glass of it, half a glass of coconut water, ice to the top. Then find the hammock.',
    ),
    comment_status: 1,
    like: people(51),
  },
  124: {
    title: words(
      'Grind size, explained with sand',
      'Ukuran gilingan, dijelaskan dengan pasir',
      'La mouture expliquée par le sable',
    ),
    feature_type: 'article-detail-3',
    published_date: '12 January 2025',
    featured_image_path: '/pictures/beans.svg',
    summary: words(
      'We have four beaches and four grinds. This is not a coincidence.',
      'Kami punya empat pantai dan empat gilingan. Ini bukan kebetulan.',
      'Nous avons quatre plages et quatre moutures. Ce n’est pas un hasard.',
    ),
    content: prose(
      '<b>East beach</b>, coarse and full of shells: French press and cold brew.',
      '<b>Harbour beach</b>, the one that sticks to towels: pour-over.',
      '<b>North beach</b>, squeaks underfoot: moka pot.',
      '<b>The little cove</b>, finds its way into everything you own: tubruk and espresso.',
      'Take a pinch between two fingers and close your eyes. You knew this already; you only had to come to the sea to remember.',
    ),
    comment_status: 0,
  },
};
