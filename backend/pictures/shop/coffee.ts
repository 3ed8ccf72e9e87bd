/*
 * Draws the coffee goods: printed bags, sacks of beans, filled jars and a tied parcel. The bag
 * drawings are built first and exported by themselves, because the parcel here and the gift box
 * elsewhere reuse them; a small wrapper then turns each into a full entry with wall, detail point
 * and backdrop. Sacks share one cloth fill and one weave, and jars share one glass helper that
 * takes the contents as a shape. Loose contents are placed by arithmetic on a running index.
 */
import {
  across,
  at,
  circle,
  dice,
  ellipse,
  fade,
  faint,
  path,
  rect,
  repeat,
  stroke,
  type Shape,
} from '../drawing';
import { bean, boatSign, coffeeBag } from '../things';
import { dusk, garden, lagoon, type Good } from './views';

/**
 * Each emblem is drawn around its own 0,0 and stays within about 92 units either side. On undertow
 * the crescent is a dark circle partly covered by a second one in the same colour as the bag's
 * second argument, so those two colours must change together.
 */
export const bags = {
  reef: coffeeBag(['#2FA39A', '#1B7F7C'], '#F6EFE2', [
    path('M-60 10Q-10 -44 48 -6L78 -30V34L48 10Q-10 50 -60 10Z', '#F2693C'),
    circle(-34, 0, 6, '#F6EFE2'),
    stroke('M-84 62Q-66 50 -48 62T-12 62T24 62T60 62T88 62', '#1B7F7C', 7),
  ]),
  ember: coffeeBag(['#E07B45', '#BE5A2C'], '#FFF1DA', [
    path('M0 60Q-64 50 -54 -6Q-40 16 -26 6Q-40 -50 14 -84Q10 -34 38 -10Q70 30 40 54Q20 64 0 60Z', '#C4483C'),
    path('M2 58Q-32 50 -22 18Q-8 30 0 14Q10 -6 22 -16Q26 10 36 24Q40 52 2 58Z', '#F6B64F'),
  ]),
  undertow: coffeeBag(['#2F3F63', '#1C2744'], '#E9DFCB', [
    circle(0, -14, 58, '#1C2744'),
    circle(20, -24, 48, '#E9DFCB'),
    stroke('M-84 50Q-63 34 -42 50T0 50T42 50T84 50M-60 72Q-45 60 -30 72T0 72T30 72T60 72', '#2F3F63', 8),
  ]),
  ridge: coffeeBag(['#6FA06A', '#477A4C'], '#F7F1DE', [
    circle(34, -38, 24, '#E0A526'),
    path('M-92 40L-44 -34L-14 6L22 -50L92 40Z', '#477A4C'),
    path('M-92 64L-50 14L-10 46L30 4L92 64Z', '#8DBF82'),
  ]),
  siesta: coffeeBag(['#B79BC8', '#8D6FA3'], '#FBF3FA', [
    stroke('M-70 -50V50M70 -50V50', '#8D6FA3', 9),
    path('M-68 -30Q0 96 68 -30Q0 40 -68 -30Z', '#E58F55'),
    stroke('M-20 -52H4L-20 -28H4M18 -74H34L18 -58H34', '#5B4470', 6),
  ]),
};

/**
 * Used as the body fill of both the sack and the green-beans entry, so a new colour here shows in
 * both.
 */
const sackcloth = across('#E6C796', '#D2AB72', '#A97F49');

/** Beans in a heap, 400 wide; the ones in front lie over those behind. */
const heap = (colours: string[], cut: string): Shape => {
  // Made afresh inside the function, so one heap does not share its run of rolls with another.
  // Each bean takes three, in the order x, y, turn.
  const roll = dice(7);
  return repeat(6, (row) => {
    const count = 5 + row;
    const width = 190 + row * 34;
    return repeat(count, (i) => {
      // Spreads the row evenly from minus half to plus half its width, then nudges it. The count
      // is at least 5, so the division is never by zero.
      const x = (i / (count - 1) - 0.5) * width + roll(-7, 7);
      // Bends the row down at its ends to round the mound. In the last row, before jitter, the
      // middle is at 95 and the ends, at x 180, are at 95 + 56.25 * 0.17, about 105. The bend
      // weakens with each row and would flip upward from row 9.
      const y = row * 19 + (x / 24) ** 2 * (0.42 - row * 0.05) + roll(-3, 3);
      // The colour index needs at least three colours; stepping it by 2 keeps neighbours in a row
      // different.
      return at(
        x,
        y,
        0.62,
        [ellipse(2, 7, 53, 38, cut), bean(colours[(i * 2 + row) % 3], cut)],
        roll(-40, 40),
      );
    });
  });
};

/**
 * Nine sagging threads, from -40 up to -376. The green-beans cloth stops at -330, so there the
 * mouth of the sack must be painted after the weave to hide the top threads.
 */
const weave: Shape = faint(
  0.3,
  repeat(9, (i) =>
    stroke(`M${-200 + i * 4} ${-40 - i * 42}Q0 ${-16 - i * 42} ${200 - i * 4} ${-40 - i * 42}`, '#8A6336', 3),
  ),
);

/**
 * The same glass outline is painted before and after the contents, so they seem to stand inside
 * it. Contents are not clipped and must stay within 176 either side; the lid comes last and covers
 * the neck.
 */
const jar = (inside: Shape, lid: string): Shape => [
  ellipse(0, 4, 190, 18, '#00000026'),
  path(
    'M-150 -440H150Q176 -410 176 -370V-40Q176 0 136 0H-136Q-176 0 -176 -40V-370Q-176 -410 -150 -440Z',
    '#FFFFFF66',
  ),
  inside,
  path(
    'M-150 -440H150Q176 -410 176 -370V-40Q176 0 136 0H-136Q-176 0 -176 -40V-370Q-176 -410 -150 -440Z',
    across('#FFFFFF55', '#FFFFFF00', '#00000022'),
  ),
  rect(-146, -380, 22, 320, '#FFFFFF88', 11),
  path(
    'M-176 -470Q0 -500 176 -470L196 -400Q150 -420 120 -398Q60 -420 0 -396Q-60 -420 -120 -398Q-150 -420 -196 -400Z',
    lid,
  ),
  path('M-150 -470Q0 -540 150 -470Q0 -496 -150 -470Z', lid),
  stroke('M-170 -446Q0 -472 170 -446', '#F6EFE2', 9),
];

/**
 * The bag is enlarged but the detail point is not, so -290 here is -200 in the bag's own units.
 */
const bagGood = (bag: Shape, wall: Good['wall'], place: Shape): Good => ({
  thing: at(0, 0, 1.45, bag),
  wall,
  detail: [0, -290, 1.9],
  place,
});

/**
 * In the parcel the bag is listed before the box, so the box front hides whatever part of it falls
 * below the rim at -300.
 */
export const coffeeGoods = {
  'bag-reef': bagGood(bags.reef, ['#CFEBE4', '#8ACBC3'], lagoon),
  'bag-ember': bagGood(bags.ember, ['#FBE3C4', '#F1B27C'], dusk),
  'bag-undertow': bagGood(bags.undertow, ['#C9D3E0', '#7F93B0'], dusk),
  'bag-ridge': bagGood(bags.ridge, ['#EEF2D6', '#B5CE9F'], garden),
  'bag-siesta': bagGood(bags.siesta, ['#F3E6F2', '#CDB4D6'], garden),

  sack: {
    thing: [
      ellipse(0, 4, 220, 20, '#00000026'),
      path(
        'M-60 -470Q-136 -540 -112 -606Q-62 -580 -22 -612Q20 -580 60 -610Q126 -590 108 -540Q92 -500 60 -470Z',
        '#D9B67F',
      ),
      path(
        'M-200 -14Q-240 -210 -186 -350Q-130 -440 -56 -470H56Q130 -440 186 -350Q240 -210 200 -14Q100 10 0 8Q-100 10 -200 -14Z',
        sackcloth,
      ),
      weave,
      rect(-70, -490, 140, 30, '#8A5638', 14),
      stroke('M50 -474Q120 -450 112 -390M56 -472Q150 -470 158 -420', '#8A5638', 11),
      at(0, -190, 0.92, boatSign('#0F5C57')),
    ],
    wall: ['#F9EBCF', '#E3BE86'],
    detail: [10, -230, 1.8],
    place: lagoon,
  },

  'green-beans': {
    thing: [
      ellipse(0, 4, 260, 20, '#00000026'),
      path('M-220 -14Q-256 -170 -230 -330H230Q256 -170 220 -14Q100 10 0 8Q-100 10 -220 -14Z', sackcloth),
      weave,
      ellipse(0, -340, 250, 74, '#B98A52'),
      ellipse(0, -344, 214, 56, '#6F8A4E'),
      at(0, -430, 1, heap(['#A9BC7C', '#9DB270', '#B6C78A'], '#6F8A4E')),
      path(
        'M-250 -340Q-250 -270 0 -262Q250 -270 250 -340Q262 -280 240 -256Q120 -214 0 -214Q-120 -214 -240 -256Q-262 -280 -250 -340Z',
        '#E0BE8A',
      ),
      at(0, -104, 1, [circle(0, 0, 62, '#7A4B2E22'), at(0, 0, 0.9, bean('#7F9A55', '#55693A'), -30)]),
    ],
    wall: ['#F2F4DA', '#BFCF95'],
    detail: [0, -340, 1.9],
    place: garden,
  },

  'peaberry-jar': {
    thing: at(
      0,
      0,
      1.3,
      jar(
        [
          rect(-168, -330, 336, 322, '#4A2817', 34),
          repeat(96, (i) => {
            const [row, column] = [Math.floor(i / 8), i % 8];
            // Bean 13 is row 1, column 5, which gives x -148 + 200 + 12 = 64 and y -298. Odd rows
            // shift by 12, and rows 28 apart overlap circles 40 across, so no gaps show.
            const [x, y] = [-148 + column * 40 + (row % 2) * 12, -326 + row * 28];
            return [
              circle(x, y, 20, row % 3 ? '#7A4528' : '#8A5230'),
              stroke(`M${x - 12} ${y + 4}Q${x} ${y - 6} ${x + 12} ${y + 4}`, '#3A1F14', 4),
            ];
          }),
        ],
        '#C4483C',
      ),
    ),
    wall: ['#FBE7DA', '#E9AE92'],
    detail: [0, -420, 1.8],
    place: lagoon,
  },

  cascara: {
    thing: at(0, 0, 1.2, [
      at(
        -90,
        0,
        0.94,
        jar(
          [
            rect(-168, -340, 336, 332, '#7E2A24', 34),
            repeat(80, (i) => {
              const [row, column] = [Math.floor(i / 8), i % 8];
              // The turn of 67 per piece does not repeat within 80 pieces. Piece 11 is row 1,
              // column 3, at -12, -297, turned 737, which is two full turns and 17.
              return at(
                -142 + column * 40 + (row % 2) * 10,
                -330 + row * 33,
                1,
                path(
                  'M-22 4Q-10 -22 14 -14Q30 0 12 14Q-2 2 -22 4Z',
                  ['#B5402F', '#9A3B2C', '#C9503A'][i % 3],
                ),
                i * 67,
              );
            }),
          ],
          '#2F7A4F',
        ),
      ),
      ellipse(214, 6, 110, 14, '#00000026'),
      path('M130 -190H300L288 -20Q286 0 266 0H164Q144 0 142 -20Z', '#FFFFFF77'),
      path('M134 -140H296L288 -24Q286 -6 266 -6H164Q144 -6 142 -24Z', fade('#E9603F', '#A8322A')),
      ellipse(215, -140, 81, 12, '#F08A5C'),
      stroke('M130 -190H300L288 -20Q286 0 266 0H164Q144 0 142 -20Z', '#FFFFFFBB', 6),
    ]),
    wall: ['#FCE4D8', '#EFA58A'],
    detail: [150, -200, 1.6],
    place: garden,
  },

  parcel: {
    thing: [
      at(-110, -250, 0.8, bags.ember),
      ellipse(0, 6, 310, 18, '#00000026'),
      path('M-290 -300H290L280 0H-280Z', across('#D9A36E', '#C98F5C', '#A86E42')),
      path('M-290 -300H290L296 -260H-296Z', '#8A5638'),
      rect(-30, -300, 26, 300, '#F6EFE2'),
      rect(-288, -170, 576, 24, '#F6EFE2'),
      at(-17, -158, 0.6, [
        path('M0 0C-60 -90 -150 -60 -120 0C-100 40 -40 30 0 0Z', '#F6EFE2'),
        path('M0 0C60 -90 150 -60 120 0C100 40 40 30 0 0Z', '#FFFDF7'),
        circle(0, 4, 22, '#E4D3BA'),
      ]),
      // The stamp, and the mark across it.
      rect(130, -276, 120, 92, '#FFFDF7', 4),
      rect(140, -266, 100, 72, '#5DB9B2'),
      path('M140 -210Q190 -240 240 -210V-194H140Z', '#1E7F86'),
      circle(212, -246, 11, '#FFE7A8'),
      stroke(
        'M90 -250Q110 -262 130 -250T170 -250M90 -232Q110 -244 130 -232T170 -232M90 -214Q110 -226 130 -214T170 -214',
        '#3A231899',
        5,
      ),
    ],
    wall: ['#E6F1EE', '#A5CCC6'],
    detail: [130, -220, 2.2],
    place: lagoon,
  },
} satisfies Record<string, Good>;
