/*
 * Composes whole pictures of sea and shore from the pieces of nature and things, plus shapes of
 * their own. Each entry of seaScenes is a function that returns a finished SVG. Shapes are listed
 * from the farthest to the nearest, because SVG paints later ones over earlier ones, and much of
 * the work is done by that covering: water hides the feet of islands, and floors and beaches hide
 * the edge of the water.
 */
import {
  across,
  at,
  circle,
  dice,
  ellipse,
  fade,
  faint,
  glow,
  mirrored,
  path,
  rect,
  repeat,
  stroke,
  svg,
  type Shape,
} from './drawing';
import { clouds, glitter, hills, island, palm, sea, sky, stars, sun } from './nature';
import { boat, lantern, lanterns, person, sitter, stiltHouse } from './things';

/**
 * For the wide format; the upright welcome picture calls svg itself with 900 by 1200.
 */
const scene = (...shapes: Shape[]) => svg(1200, 800, ...shapes);

/**
 * In the order palm expects: front fronds first, then the darker ones behind.
 */
const palmDark: [string, string] = ['#0E3F3D', '#0A302F'];

/** The jetty of the harbour, seen along its planks; 0,0 is where it meets the shore. */
const jetty = (length: number, colour: string, shade: string): Shape => [
  repeat(7, (i) => rect(i * (length / 7) + 14, 0, 9, 62 - i * 3, shade)),
  path(`M-20 -6L${length} -14V0L-20 14Z`, colour),
  path(`M-20 14L${length} 0V5L-20 22Z`, shade),
];

/**
 * The sea starts at or a little above the foot of the islands and is listed after them, as with
 * 396 against 400 in the first scene. That overlap leaves no gap at the waterline, so move both
 * values together.
 */
export const seaScenes = {
  'morning-boat': () =>
    scene(
      sky(400, '#2F6E7E', '#E99C7C', '#FBD9A4'),
      sun(760, 372, 54, '#FFF3CF'),
      clouds(4, '#FFE6C4', 4, 110, 270),
      island(260, 400, 620, 120, '#86929A', 3),
      island(1050, 400, 520, 84, '#9E9C9B', 5),
      sea(396, ['#F2B48A', '#5A9C98', '#1B6468', '#0B3F48'], '#FFE9C8'),
      glitter(760, 396, 800, '#FFF0C9'),
      at(470, 596, 1.28, [
        faint(0.35, ellipse(0, 10, 120, 10, '#062A33')),
        at(72, -42, 1, sitter('#D9763A', '#8A5A3C', '#F1D9A0')),
        at(-62, -38, 0.94, sitter('#F6EFE2', '#9A6745')),
        boat('#F6EFE2', '#1E7A78'),
        rect(-30, -62, 54, 30, '#C9A26B', 8),
        rect(-18, -84, 46, 26, '#B88D55', 8),
        stroke('M150 -58L176 -108', '#5A3A28', 5),
      ]),
      faint(0.6, stroke('M250 640Q330 622 400 632M560 640Q660 620 760 634', '#FFF6E0', 5)),
    ),

  // Houses and palms come before the sea, which starts at 404 and so covers the lowest 20 units of
  // houses placed at 424. The rows mix numbers and strings, so their parts have a joint type and
  // need the casts.
  harbour: () =>
    scene(
      sky(400, '#16405A', '#6E7F93', '#E7A98A', '#F9D7A8'),
      sun(880, 346, 44, '#FFF0C4'),
      clouds(9, '#F7C9A5', 4, 90, 250),
      hills(12, 392, 60, '#7E8B90', 5),
      island(240, 406, 760, 110, '#35636A', 7),
      [
        [96, 0.52, '#F1D9B5', '#A8503A'],
        [228, 0.6, '#E9C08C', '#7B3B34'],
        [372, 0.5, '#CFE0D2', '#9B4A37'],
        [494, 0.44, '#F1D9B5', '#6A3A3A'],
      ].map(([x, size, wall, roof]) =>
        at(x as number, 424, size as number, stiltHouse(wall as string, roof as string)),
      ),
      palm(20, 436, 190, 26, '#24302F', palmDark),
      palm(562, 430, 150, -24, '#24302F', palmDark),
      sea(404, ['#EBB08C', '#6C9396', '#24636C', '#0E3D49'], '#FCE3BE', 8),
      glitter(880, 404, 800, '#FFEFC6', 2),
      at(-10, 520, 1, jetty(560, '#9A6B48', '#5B3D2C')),
      at(700, 520, 0.62, boat('#D9763A', '#F6EFE2')),
      at(930, 586, 0.9, mirrored(boat('#1E7A78', '#F3C65F'))),
      at(370, 690, 1.25, [faint(0.3, ellipse(0, 10, 120, 10, '#062A33')), boat('#F6EFE2', '#B5473C')]),
      at(470, 506, 0.6, person('#F6EFE2', '#2D4A5C', '#8A5A3C', '#E9C77E')),
    ),

  // Sea and glitter end at 1000, where the floor begins. The floor lines spread towards the
  // viewer: i * i * 2.6 + i * 6 gives steps of 8.6, then 13.8, and the ninth falls below the edge.
  // The boat precedes the railing and so lies behind it, and the big palm has its foot at 1220,
  // out of sight.
  welcome: () =>
    svg(
      900,
      1200,
      sky(640, '#1C2F55', '#7A4A72', '#E27F5E', '#FBC784'),
      stars(3, 40, 300),
      sun(560, 560, 62, '#FFE9B8'),
      clouds(11, '#F6A878', 5, 260, 470),
      island(170, 640, 620, 170, '#5B4766', 2),
      island(820, 640, 460, 110, '#7A5568', 6),
      sea(632, ['#F3A06C', '#8C5A6E', '#2E4A66', '#12304A'], '#FFD9A0', 4, 1000),
      glitter(560, 632, 1000, '#FFE5AE'),
      at(330, 800, 0.7, [boat('#2A2A44', '#F3C65F'), at(10, -40, 1, sitter('#1E1E33', '#3A2430'))]),
      rect(0, 1000, 900, 200, fade('#5B3527', '#2E1A1A')),
      repeat(9, (i) => rect(0, 1002 + i * i * 2.6 + i * 6, 900, 3, '#00000030')),
      rect(0, 880, 900, 14, '#4A2A24'),
      repeat(13, (i) => rect(18 + i * 72, 890, 8, 114, '#4A2A24')),
      rect(44, 0, 26, 1010, '#3A2022'),
      rect(830, 0, 26, 1010, '#3A2022'),
      path('M0 0H900V64Q450 118 0 64Z', '#2E1A20'),
      lanterns(56, 88, 842, 88, 54, 7, ['#F58B4C', '#F6B64F', '#EF6A4C'], 34),
      at(640, 1012, 1, [
        ellipse(0, 0, 128, 24, '#7B4A33'),
        rect(-8, 0, 16, 130, '#3A2022'),
        at(-34, -58, 0.32, [cupOnTable()]),
        at(48, -50, 0.26, [cupOnTable()]),
      ]),
      palm(-30, 1220, 800, 70, '#1A1626', ['#141F2E', '#0F1724']),
    ),

  kayaks: () => {
    // Spots, streaks and palms all draw from this one roll in the order listed, so a call added in
    // between changes what the later ones get.
    const roll = dice(21);
    // Seen from above around 0,0, so that the turn given to at swings hull, paddle and paddler
    // together. The shadow is moved by 14,20 inside the group and turns along with them. The
    // second path repeats the upper outline as a light strip.
    const kayak = (colour: string, shirt: string): Shape => [
      faint(0.28, at(14, 20, 1, ellipse(0, 0, 96, 17, '#063B44'))),
      path('M-100 0Q-40 -22 0 -22T100 0Q40 22 0 22T-100 0Z', colour),
      path('M-100 0Q-40 -22 0 -22T100 0Q40 -6 0 -6T-100 0Z', '#FFFFFF30'),
      ellipse(0, 0, 30, 13, '#3A2A28'),
      stroke('M-16 -52L22 50', '#F6EFE2', 5),
      ellipse(-18, -58, 8, 17, '#F3C65F'),
      ellipse(24, 56, 8, 17, '#F3C65F'),
      circle(0, 0, 15, shirt),
      circle(3, 0, 9, '#E9C77E'),
    ];
    // Each shore is three layers, shallows, sand and green, with every layer narrower than the one
    // before, so a border of each stays visible. Halfway down the left side they reach x 120, 66
    // and 10. Changing one curve means checking its neighbours.
    return scene(
      rect(0, 0, 1200, 800, fade('#0E7F8A', '#28AFA6')),
      path('M-40 800Q180 640 120 470T330 190T300 -40H-40Z', '#5CCFBB'),
      path('M-40 800Q120 640 66 480T254 200T220 -40H-40Z', '#F6E3B8'),
      path('M-40 800Q40 660 10 500T170 200T140 -40H-40Z', '#3C8A5E'),
      path('M1240 -20Q1010 60 1060 250T900 560T1010 840H1240Z', '#5CCFBB'),
      path('M1240 -20Q1080 80 1120 260T980 570T1080 840H1240Z', '#F6E3B8'),
      path('M1240 60Q1150 120 1180 280T1062 590T1140 840H1240Z', '#3C8A5E'),
      repeat(26, () => {
        // Kept to the channel between the shores; the spot is half as wide again as it is high, so
        // r = 46 reaches 69 to each side.
        const [x, y, r] = [roll(430, 880), roll(20, 780), roll(10, 46)];
        return faint(roll(0.12, 0.32), ellipse(x, y, r * 1.5, r, '#075E68'));
      }),
      repeat(30, () =>
        faint(roll(0.25, 0.6), rect(roll(330, 940), roll(0, 800), roll(24, 80), 4, '#E8FFF6', 2)),
      ),
      repeat(15, (i) => topPalm(roll(-20, 90 + (i % 3) * 20), i * 58 - 10, roll(34, 56), roll(0, 70))),
      repeat(14, (i) => topPalm(roll(1130, 1210), i * 62, roll(34, 56), roll(0, 70))),
      at(520, 300, 1.15, kayak('#E9603F', '#1D5C8A'), 24),
      at(700, 470, 1.15, kayak('#F3B53F', '#B5473C'), 12),
      at(560, 610, 1.15, kayak('#7A4FA0', '#F6EFE2'), 34),
    );
  },

  reef: () => {
    const roll = dice(8);
    // Looks to the left, with the eye at -34 and the tail ending at 74; mirrored turns it to the
    // right.
    const fish = (body: string, stripe: string): Shape => [
      path('M-50 0Q-10 -36 44 -4L74 -26V26L44 4Q-10 36 -50 0Z', body),
      path('M-14 -20Q-4 0 -14 20Q2 22 8 18Q16 0 8 -18Q0 -22 -14 -20Z', stripe),
      circle(-34, -4, 5, '#14202A'),
      circle(-35, -5, 1.8, '#FFFFFF'),
    ];
    // Grows upwards from 0,0. The five circles cap the ends of the branches, about 4 units beyond
    // them: the branch that ends at -46,-104 has its circle at -46,-108. Move a branch and its
    // circle together.
    const coral = (colour: string): Shape => [
      stroke(
        'M0 0V-90M0 -30Q-42 -50 -46 -104M0 -46Q40 -60 44 -128M-28 -60Q-60 -70 -74 -96M28 -76Q62 -84 74 -106',
        colour,
        17,
      ),
      [
        [0, -94],
        [-46, -108],
        [44, -132],
        [-76, -100],
        [76, -110],
      ].map(([x, y]) => circle(x, y, 11, colour)),
    ];
    // The shafts of light fan out: the first runs from about x 120 at the top to 0 at the bottom,
    // the last from 1080 to 1170, and they widen from 60 to between 120 and 180. They come before
    // the reef and the fish, which therefore stand in front of them.
    return scene(
      rect(0, 0, 1200, 800, fade('#7FE0D6', '#1C9CAB', '#0B5575', '#08304F')),
      repeat(7, (i) =>
        faint(
          0.13,
          path(`M${90 + i * 160} -10L${-60 + i * 190} 800H${60 + i * 200}L${150 + i * 160} -10Z`, '#FFFFFF'),
        ),
      ),
      path('M-20 650Q160 560 330 640T720 630T1220 590V820H-20Z', '#0C4A63'),
      at(150, 690, 1.5, coral('#C7506B')),
      at(1010, 660, 1.7, coral('#E8794E')),
      at(660, 700, 1.0, coral('#8A5AA8')),
      path('M-20 740Q200 660 420 730T860 712T1220 740V820H-20Z', '#E9D3A0'),
      path('M-20 770Q260 712 520 764T1220 764V820H-20Z', '#D9BC82'),
      ellipse(380, 734, 92, 46, '#F2A65A'),
      repeat(5, (i) => stroke(`M${310 + i * 34} 740Q${345 + i * 16} 690 ${366 + i * 7} 690`, '#D97F3A', 5)),
      repeat(9, (i) =>
        stroke(
          `M${790 + i * 13} 750Q${770 + i * 16} 700 ${800 + i * 12} ${640 - (i % 3) * 22}`,
          '#2FA48A',
          9,
        ),
      ),
      at(430, 310, 1.5, fish('#F59A3E', '#FFF6E4')),
      at(700, 210, 1.1, fish('#FFD45E', '#2E5F8A'), -6),
      at(820, 420, 1.3, mirrored(fish('#F26B5E', '#FFF0D8'))),
      at(270, 480, 0.9, fish('#FFD45E', '#2E5F8A'), 4),
      repeat(11, () => at(roll(860, 1130), roll(110, 260), 0.4, fish('#CDEFF0', '#5DB7C2'))),
      at(
        560,
        520,
        1.2,
        [
          ellipse(0, 0, 74, 50, '#4E8F5C'),
          path('M-70 0Q0 -74 70 0Q0 40 -70 0Z', '#6BAF6D'),
          stroke('M-30 -22L-12 10M0 -36V12M30 -22L12 10M-56 -4H56', '#4E8F5C', 5),
          ellipse(-92, 2, 24, 17, '#8CC98A'),
          circle(-100, -3, 3.5, '#14202A'),
          path('M-46 -30Q-60 -84 -20 -92Q-22 -56 -20 -38Z', '#8CC98A'),
          path('M-46 30Q-66 74 -26 84Q-24 50 -20 38Z', '#7AB87C'),
          path('M50 26Q72 44 88 40Q74 22 60 16Z', '#8CC98A'),
        ],
        8,
      ),
      repeat(22, () => faint(roll(0.3, 0.7), circle(roll(0, 1200), roll(0, 560), roll(3, 10), '#E8FFFB'))),
    );
  },

  // Beams, glow and lamp room share a centre near 836,231, so the tower can't be moved by one
  // number. The beams come first and the lamp room covers their tips. The red bands follow the
  // sloping walls: at y 448 the left wall has moved from 788 to about 792, which is where the band
  // starts.
  lighthouse: () =>
    scene(
      sky(470, '#0B1836', '#1D3A63', '#4B5E86', '#A77C8C'),
      stars(17, 90),
      path('M836 232L-40 60V330Z', fade('#FFF2B800', '#FFF2B855', '#FFF2B800')),
      path('M836 232L1240 130V330Z', '#FFF2B826'),
      hills(31, 470, 70, '#2A3C63', 6),
      sea(470, ['#6C6B8A', '#2B4A70', '#10294A'], '#D7DFF2', 12),
      path('M560 640Q640 500 760 492Q900 470 990 530Q1120 560 1240 640V820H480Z', '#14213A'),
      path('M640 620Q740 520 860 514Q960 520 1060 590Q980 560 860 570T640 620Z', '#22375A'),
      path('M788 506L804 262H868L884 506Z', across('#F6EFE2', '#F6EFE2', '#C9C3BC')),
      path('M792 448L797 376H875L880 448Z', '#C4483C'),
      path('M800 322L803 276H869L872 322Z', '#C4483C'),
      rect(790, 252, 92, 12, '#2A2233', 3),
      rect(808, 208, 56, 46, '#FFE9A3'),
      stroke('M808 208V254M836 208V254M864 208V254', '#2A2233', 5),
      path('M798 210Q836 156 874 210Z', '#2A2233'),
      circle(836, 230, 120, glow('#FFF2B8CC', '#FFF2B833', '#FFF2B800')),
      rect(824, 462, 24, 44, '#3A2A33', 12),
      at(970, 556, 0.46, stiltHouse('#4A5877', '#1B2440')),
      at(280, 610, 0.9, [
        boat('#1B2A4A', '#D9763A', '#0F1A30'),
        stroke('M0 -40V-170', '#0F1A30', 6),
        path('M8 -166Q90 -110 96 -62H8Z', '#E9DCC4'),
        at(-80, -84, 1, lantern('#F6B64F', 13)),
      ]),
      palm(1090, 640, 210, 34, '#0D1728', ['#0D1728', '#0A1220']),
    ),

  // Inside, lanterns(...) still calls the imported function, as a property name makes no variable
  // that could hide it.
  lanterns: () => {
    const roll = dice(4);
    const colours = ['#F58B4C', '#F6B64F', '#EF6A4C', '#F9CF73'];
    // The moon is a crescent because a second circle in a night colour covers its right side,
    // leaving about 25 units at the thickest point. The small lanterns on the hills all lie above
    // 436, where the sea begins.
    return scene(
      sky(440, '#0D1030', '#2A2457', '#6B3B6A', '#B5596A'),
      stars(6, 100, 330),
      circle(980, 130, 46, '#FFF1CF'),
      circle(998, 120, 42, '#221F4C'),
      hills(22, 420, 110, '#1E1B42', 5),
      repeat(26, () => at(roll(0, 1200), roll(330, 432), 0.26, lantern(colours[Math.floor(roll(0, 4))]))),
      sea(436, ['#7B4468', '#2E2A5A', '#12143A'], '#F9C98A', 15),
      repeat(15, (i) => {
        // Rows go down by 17, from 470 to 708, so each lantern is painted over those farther away.
        const [x, y] = [roll(20, 1180), 470 + i * 17];
        // Grows with nearness: about 0.35 in the first row and 0.91 in the last. The reflection is
        // scaled by hand with it, as it lies outside the at group.
        const size = 0.3 + (y - 450) / 420;
        return [
          faint(
            0.4,
            rect(x - 30 * size, y + 34 * size, 60 * size, 70 * size, fade('#F9B45F', '#F9B45F00'), 20),
          ),
          at(x, y, size, [lantern(colours[i % 4], 34), rect(-44, 34, 88, 12, '#6A3B2A', 5)]),
        ];
      }),
      at(330, 650, 1.15, [
        boat('#14143A', '#B5596A', '#0D0D28'),
        at(-20, -40, 1, sitter('#3A2A55', '#5B3A3A')),
        at(60, -42, 1, sitter('#7B3B55', '#5B3A3A')),
        at(118, -92, 1, lantern('#F6B64F', 20)),
      ]),
      lanterns(-20, 20, 620, 60, 44, 6, colours, 30),
      lanterns(600, 60, 1220, 10, 50, 6, colours, 30),
    );
  },

  // The sea gets 620 as its bottom so that its fade ends about where the beach takes over. The
  // glow comes before logs, flames and people, who therefore stand out against it. The three
  // flames lie inside each other, from red to pale. Those on the right are mirrored to face the
  // others, and what the last one holds is in the same group, so it flips too.
  bonfire: () =>
    scene(
      sky(470, '#0A1230', '#1D2C5A', '#4A4678'),
      stars(41, 150, 470),
      path('M1200 0L700 420L1200 300Z', '#FFFFFF08'),
      hills(15, 470, 80, '#17224A', 5),
      sea(470, ['#3E4A7C', '#1B2C58', '#12204A'], '#B9C6EE', 10, 620),
      path('M-20 610Q280 560 620 590T1220 570V820H-20Z', fade('#7A5A57', '#3B2A3A')),
      circle(600, 640, 330, glow('#FFB45ECC', '#F27A3E44', '#F27A3E00')),
      ellipse(600, 706, 180, 26, '#2A1B28'),
      stroke('M520 706L690 676M680 706L512 676', '#4A2A24', 20),
      path(
        'M530 690Q520 600 570 560Q566 600 590 610Q578 530 630 470Q628 540 664 574Q690 610 672 690Q600 716 530 690Z',
        '#F2693C',
      ),
      path(
        'M556 692Q552 630 584 604Q590 636 606 640Q604 590 632 556Q640 612 652 634Q662 670 646 692Q600 706 556 692Z',
        '#F9A83F',
      ),
      path('M580 694Q580 660 600 640Q620 664 626 694Q604 702 580 694Z', '#FFE7A0'),
      at(330, 724, 1.5, sitter('#C4483C', '#8A5A3C')),
      at(232, 740, 1.4, sitter('#2E6E7A', '#6B4530', '#E9C77E')),
      at(880, 728, 1.5, mirrored(sitter('#F3C65F', '#8A5A3C'))),
      at(
        980,
        744,
        1.4,
        mirrored([
          sitter('#6B4A8A', '#5B3A2A'),
          ellipse(30, -26, 24, 20, '#B9783F'),
          stroke('M46 -36L86 -64', '#8A552C', 7),
        ]),
      ),
      palm(1120, 760, 520, -80, '#0D1228', ['#0B1024', '#080C1C']),
      palm(60, 780, 420, 60, '#0D1228', ['#0B1024', '#080C1C']),
    ),
};

/**
 * Here 0,0 is the middle of the rim, not the foot. The saucer ends 174 lower, so at scale 0.32 and
 * y -58 it comes down to about -2, on the table top around 0.
 */
function cupOnTable(): Shape {
  return [
    ellipse(0, 146, 176, 28, '#D9C2A4'),
    path('M-128 0C-126 92 -84 146 0 146C84 146 126 92 128 0Z', '#FFF4E2'),
    ellipse(0, 0, 128, 30, '#F1DFC6'),
    ellipse(0, 3, 114, 24, '#4A2817'),
  ];
}

/** A palm from above. */
function topPalm(x: number, y: number, r: number, turn: number): Shape {
  // The shadow comes first, shifted by 0.3 and 0.4 of r. A single leaf pointing right is turned in
  // steps of 45 degrees plus turn, in two greens by turns, and the small circle at the end covers
  // the point where all eight meet.
  return [
    faint(0.25, ellipse(x + r * 0.3, y + r * 0.4, r, r * 0.9, '#0A3A34')),
    at(
      x,
      y,
      1,
      repeat(8, (i) =>
        at(
          0,
          0,
          1,
          path(
            `M0 0Q${r * 0.5} ${-r * 0.26} ${r} 0Q${r * 0.5} ${r * 0.2} 0 0Z`,
            i % 2 ? '#2F7D54' : '#56A468',
          ),
          i * 45 + turn,
        ),
      ),
      0,
    ),
    circle(x, y, r * 0.12, '#C9A26B'),
  ];
}
