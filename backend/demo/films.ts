/*
 * Holds two sets of film posts, one for everybody and one for guests, and a menu term for each
 * set. The sets differ in where the film's address sits: a public film has it in meta.video_link,
 * a guest film in private_film on the post itself. Either may be left out, as in 2202 and 2211,
 * whose text tells why there is nothing to watch. The ids in the terms are read from the sets, and
 * the sets are merged at the end into the one record that is exported.
 */
import type { Id } from '../../src/app/core/data/records';
import type { PostRecord, TermRecord } from '../client/content';
import { words } from '../client/texts';
import { comments, people, prose } from './writing';

/**
 * Gives the address under which a post's file is fetched, so 'morning-boat.mp4' becomes
 * /v1/get-file?type=posts&filename=morning-boat.mp4. The name goes into the query as it stands,
 * without encoding, so it should be made of plain letters, digits, dots and hyphens. The public
 * films ask for an mp4 file, the guest film for an m3u8 playlist.
 */
const file = (name: string) => `/v1/get-file?type=posts&filename=${name}`;

/** Films for everybody, which play in a browser or the video application. */
const island: Record<Id, PostRecord> = {
  2200: {
    title: words('Twelve seconds of morning', 'Dua belas detik pagi', 'Douze secondes de matin'),
    feature_type: 'video-detail-1',
    published_date: '14 March 2025',
    featured_image_path: '/pictures/morning-boat.svg',
    summary: words(
      'The first boat comes in. That is the whole plot.',
      'Perahu pertama merapat. Itu seluruh ceritanya.',
      'Le premier bateau arrive. C’est toute l’histoire.',
    ),
    content: words(
      prose(
        'Filmed from the end of the jetty by Sanna Ekberg, who had one battery and no second take.',
        'If you watch closely, the sun is up before the boat is in. It usually wins.',
      ),
      prose(
        'Direkam dari ujung dermaga oleh Sanna Ekberg, dengan satu baterai dan tanpa pengulangan.',
        'Perhatikan baik-baik: matahari terbit sebelum perahu merapat. Biasanya ia yang menang.',
      ),
      prose(
        'Filmé du bout du ponton par Sanna Ekberg, avec une seule batterie et aucune deuxième prise.',
        'Regardez bien : le soleil est levé avant que le bateau n’accoste. Il gagne souvent.',
      ),
    ),
    comment_status: 1,
    comment: comments(
      ['Yusra Denalo', '15 March 2025', 'I was not racing.'],
      ['Celia Montrand', '15 March 2025', 'Le drapeau est à l’envers.'],
    ),
    like: people(31),
    meta: { video_link: file('morning-boat.mp4') },
  },
  2201: {
    title: words(
      'How to carry forty kilos up a plank without saying anything you will regret in front of your grandmother',
      'Cara memanggul empat puluh kilo di atas papan tanpa mengucapkan hal yang akan Anda sesali di depan nenek',
      'Porter quarante kilos sur une planche sans rien dire que l’on regretterait devant sa grand-mère',
    ),
    feature_type: 'video-detail-1',
    published_date: '2 March 2025',
    featured_image_path: '/pictures/harbour.svg',
    content: prose('One shoulder. Never two. Breathe out on the plank.'),
    comment_status: 1,
    like: people(18),
    meta: { video_link: file('morning-boat.mp4') },
  },
  2202: {
    title: words('The octopus, uncut', 'Gurita, versi lengkap', 'Le poulpe, version intégrale'),
    feature_type: 'video-detail-1',
    published_date: '20 February 2025',
    featured_image_path: '/pictures/reef.svg',
    content: prose(
      'There was a film. There was also an octopus, and it wanted the camera more than we did. We will put the film here when it gives it back.',
    ),
    comment_status: 1,
    like: people(64),
  },
};

/** Films for the guests of the house, which play in the page. */
const guests: Record<Id, PostRecord> = {
  2210: {
    title: words('Your arrival, rehearsed', 'Gladi resik kedatangan Anda', 'Votre arrivée, en répétition'),
    feature_type: 'private-video-detail-1',
    published_date: '10 January 2025',
    featured_image_path: '/pictures/welcome.svg',
    content: words(
      prose(
        'This is the boat you will be on, and this is the jetty. Sit on the left. Somebody will take your bag; it is meant kindly.',
        'Breakfast is forty steps behind the camera. <button class="zq-button" onclick="changeAppPage(\'article-detail-1/101\')">More about the boat</button>',
      ),
      prose(
        'Inilah perahu yang akan Anda naiki, dan inilah dermaganya. Duduklah di kiri. Tas Anda akan dibawakan; maksudnya baik.',
        'Sarapan ada empat puluh langkah di belakang kamera. <button class="zq-button" onclick="changeAppPage(\'article-detail-1/101\')">Tentang perahu ini</button>',
      ),
      prose(
        'Voici votre bateau, et voici le ponton. Asseyez-vous à gauche. Quelqu’un prendra votre sac ; c’est gentil.',
        'Le petit-déjeuner est à quarante pas derrière la caméra. <button class="zq-button" onclick="changeAppPage(\'article-detail-1/101\')">Le bateau</button>',
      ),
    ),
    private_film: file('morning-boat.m3u8'),
  },
  2211: {
    title: words('Where the spare key is', 'Tempat kunci cadangan', 'Où se trouve la clé de secours'),
    feature_type: 'private-video-detail-1',
    published_date: '10 January 2025',
    featured_image_path: '/pictures/hill-cabin.svg',
    content: prose(
      'We took this one down again. Too many guests had watched it, and so had the neighbour’s goat.',
    ),
  },
};

/**
 * Object.keys returns strings, even for keys written as numbers, and the terms need numbers:
 * '2200' becomes 2200. Passing Number directly to map works because it looks at its first argument
 * only and ignores the index that map adds. Keys like these come out in ascending order, whatever
 * order they were written in, so the id and not the place in the source decides where a film
 * stands in its list.
 */
const idsOf = (posts: Record<Id, PostRecord>): Id[] => Object.keys(posts).map(Number);

/**
 * A film added to either set shows up in its term by itself: 230 now gets 2200, 2201 and 2202, and
 * 231 gets 2210 and 2211. Posts without a film are listed like the others. To keep the two
 * audiences apart, a film must be put in the right set, since nothing here looks at its
 * feature_type.
 */
export const terms: Record<Id, TermRecord> = {
  230: {
    title: words('Films from the jetty', 'Film dari dermaga', 'Films du ponton'),
    feature_type: 'video-list-1',
    icon_code: 'videocam-outline',
    featured_image_path: '/pictures/morning-boat.svg',
    posts: idsOf(island),
  },
  231: {
    title: words('For our guests', 'Untuk tamu kami', 'Pour nos hôtes'),
    feature_type: 'private-video-list-1',
    icon_code: 'film-outline',
    featured_image_path: '/pictures/welcome.svg',
    posts: idsOf(guests),
  },
};

/**
 * The ids of the two sets must not overlap. For an id found in both, the guest film would replace
 * the public one here, while both terms would go on listing that id.
 */
export const posts: Record<Id, PostRecord> = { ...island, ...guests };
