/*
 * Draws the gift goods, from a box of coffee bags to a lamp, as layered shapes paired with a wall,
 * a detail point and a backdrop. The box reuses the finished bag drawings from the coffee module,
 * so a change to those bags shows here too. Postcards are built in two steps, a blank card and
 * then a picture panel on top of it, and the fan of cards is made by placing and turning five of
 * them. Other goods are drawn directly in the table.
 */
import { across, at, circle, ellipse, glow, path, rect, repeat, stroke, type Shape } from '../drawing';
import { leaf } from '../nature';
import { lantern } from '../things';
import { bags } from './coffee';
import { dusk, garden, lagoon, type Good } from './views';

/**
 * The first rectangle is the shadow, 4 right of and 6 below the card itself. The card spans -150
 * to 150 across and -110 to 102 down, and whatever is passed in lies on top without clipping, so
 * callers have to stay inside those limits. Inside this function, view means the shapes passed in,
 * not the helper of the same name below.
 */
const card = (...view: Shape[]): Shape => [
  rect(-146, -104, 300, 212, '#00000022', 6),
  rect(-150, -110, 300, 212, '#FFFDF7', 6),
  view,
];
/**
 * The sky panel spans -136 to 136 and -96 to 88, leaving an even border of 14 on all four sides.
 * It goes down first so the shapes lie over it. Land and sea shapes must end at 88, as rect(-136,
 * 10, 272, 78) does, or they would run into the border. The written side of a postcard calls card
 * directly because it has no picture.
 */
const view = (sky: string, ...shapes: Shape[]): Shape => card(rect(-136, -96, 272, 184, sky), shapes);

/**
 * The gift box and the seedling are drawn around 450, 770, and the outer shift brings that point
 * to 0,0; edit them in the larger numbers. Box rim and bags meet by order: the bags come first and
 * the box front covers them below 480. Seedling leaves turned past -90 lean left and get the
 * darker green; the top one, at exactly -90, gets the lighter. The hammock fringe follows the last
 * band: at the middle it starts at -94, just inside that band's lower edge at (-304 + 126) / 2 =
 * -89, so moving the bands means refitting the fringe.
 */
export const gifts = {
  'gift-box': {
    thing: at(-450, -770, 1, [
      at(310, 560, 0.66, bags.ember),
      at(590, 560, 0.66, bags.undertow),
      at(450, 570, 0.78, bags.reef),
      ellipse(450, 784, 300, 18, '#00000026'),
      path('M160 480H740L716 780H184Z', across('#C98F5C', '#D9A36E', '#A86E42')),
      path('M160 480H740L736 524H164Z', '#8A5638'),
      rect(414, 480, 72, 300, '#F6EFE2'),
      at(450, 560, 1, [
        path('M0 0C-60 -90 -150 -60 -120 0C-100 40 -40 30 0 0Z', '#F6EFE2'),
        path('M0 0C60 -90 150 -60 120 0C100 40 40 30 0 0Z', '#FFFDF7'),
        stroke('M-8 8Q-50 70 -80 100M8 8Q50 70 80 100', '#FFFDF7', 22),
        circle(0, 4, 22, '#E4D3BA'),
      ]),
    ]),
    wall: ['#E4EEDC', '#A9C99A'],
    detail: [0, -280, 1.8],
    place: lagoon,
  },

  seedling: {
    thing: at(-450, -770, 1, [
      ellipse(450, 770, 190, 18, '#00000026'),
      path('M300 530H600L566 770H334Z', across('#D9763A', '#E58F55', '#B2552A')),
      rect(284, 500, 332, 52, '#E58F55', 12),
      ellipse(450, 502, 140, 14, '#4A2A1F'),
      stroke('M450 502Q440 360 456 170', '#5B8A4A', 16),
      [
        [452, 420, -158, 190],
        [448, 400, -22, 200],
        [446, 320, -150, 170],
        [450, 300, -34, 180],
        [454, 230, -140, 130],
        [456, 216, -46, 140],
        [456, 180, -90, 120],
      ].map(([x, y, turn, size]) =>
        at(x, y, 1, leaf(size, turn < -90 ? '#2F8A5A' : '#46A86E', '#A9DBB2'), turn),
      ),
    ]),
    wall: ['#D6EFE6', '#8CCDB6'],
    detail: [0, -460, 1.8],
    place: lagoon,
  },

  'lantern-kit': {
    thing: [
      stroke('M0 -640V-520', '#5B3D2C', 6),
      at(0, -350, 1, lantern('#F08A45', 150)),
      ellipse(0, 6, 300, 18, '#00000022'),
      repeat(5, (i) =>
        at(
          -90 + i * 12,
          -14 - i * 3,
          1,
          rect(-190, -7, 380, 13, i % 2 ? '#D9B67F' : '#C9A26B', 6),
          -3 + i * 2,
        ),
      ),
      path('M60 -60H270L300 4H90Z', '#FFF3DC'),
      path('M60 -60H270L276 -48H66Z', '#E9603F'),
      stroke('M116 -30H250M124 -14H236', '#D9C4A2', 5),
    ],
    wall: ['#4A3A6B', '#2A2247'],
    detail: [0, -350, 1.8],
    place: dusk,
  },

  postcards: {
    thing: at(0, -300, 1, [
      at(
        -130,
        -150,
        1,
        view(
          '#F9B98A',
          circle(40, -10, 34, '#FFF0CC'),
          rect(-136, 10, 272, 78, '#B8606A'),
          path('M-136 10Q-60 -40 20 10Z', '#7A3F5A'),
        ),
        -14,
      ),
      at(
        140,
        -170,
        1,
        view(
          '#BFE9E4',
          path('M-136 88V10Q-70 -70 0 0Q60 -60 136 20V88Z', '#5C9F88'),
          path('M-136 88V50Q0 -10 136 60V88Z', '#3F8A66'),
        ),
        11,
      ),
      at(
        -120,
        70,
        1,
        view(
          '#2A9494',
          path('M-60 10Q-10 -44 48 -6L78 -30V34L48 10Q-10 50 -60 10Z', '#F2693C'),
          circle(-34, 0, 6, '#F6EFE2'),
          stroke('M-110 88Q-120 50 -100 30M110 88Q96 56 116 36', '#E9A0A0', 12),
        ),
        -5,
      ),
      at(
        150,
        60,
        1,
        view(
          '#CFE0EC',
          rect(-136, 40, 272, 48, '#3E7F9C'),
          path('M-30 60L-18 -60H18L30 60Z', '#FFFDF7'),
          path('M-27 30L-23 -6H23L27 30Z', '#C4483C'),
          rect(-18, -80, 36, 22, '#FFE7A8'),
          path('M-24 -80L0 -100L24 -80Z', '#C4483C'),
        ),
        9,
      ),
      at(
        10,
        210,
        1.1,
        card(
          stroke('M0 -90V84M30 -20H126M30 10H126M30 40H96', '#D9C4A2', 4),
          rect(86, -90, 48, 56, '#5DB9B2', 3),
          stroke('M-130 -60H-30M-130 -30H-50', '#8C97AC', 4),
        ),
        -3,
      ),
    ]),
    wall: ['#F9E6D0', '#E5B98E'],
    detail: [120, -240, 1.8],
    place: dusk,
  },

  'hammock-for-two': {
    thing: [
      stroke('M-300 30V-640M300 30V-640', '#7A4B2E', 34),
      ellipse(0, 20, 240, 22, '#00000022'),
      repeat(7, (i) =>
        stroke(
          `M-300 -540L${-214 + i * 4} ${-392 + i * 16}M300 -540L${214 - i * 4} ${-392 + i * 16}`,
          '#E4D3BA',
          5,
        ),
      ),
      repeat(8, (i) =>
        path(
          `M${-222 + i * 5} ${-400 + i * 12}Q0 ${-150 + i * 34} ${222 - i * 5} ${-400 + i * 12}L${217 - i * 5} ${-388 + i * 12}Q0 ${-112 + i * 34} ${-217 + i * 5} ${-388 + i * 12}Z`,
          ['#E9603F', '#F3C65F', '#2FA39A', '#FFF8EC'][i % 4],
        ),
      ),
      repeat(13, (i) => stroke(`M${-150 + i * 25} ${-94 + Math.abs(i - 6) ** 2 * -3.4}v44`, '#F6EFE2', 5)),
      at(-70, -300, 1, [rect(-60, -32, 130, 64, '#FFF8EC', 26), stroke('M-40 -10H50', '#E4D3BA', 5)], 18),
    ],
    wall: ['#D6EEF0', '#8DC5CC'],
    detail: [0, -240, 1.8],
    place: garden,
  },

  'lighthouse-lamp': {
    thing: [
      circle(0, -520, 330, glow('#FFE9A855', '#FFE9A800')),
      path('M-40 -530L-420 -640V-420Z', across('#FFF3C800', '#FFF3C899')),
      path('M40 -530L420 -640V-420Z', across('#FFF3C899', '#FFF3C800')),
      ellipse(0, 4, 180, 18, '#00000033'),
      rect(-170, -50, 340, 54, '#8A5638', 14),
      path('M-110 -50L-70 -450H70L110 -50Z', across('#FFFDF7', '#F6EFE2', '#CDBFA6')),
      path('M-100 -150L-90 -250H90L100 -150Z', across('#D9574A', '#C4483C', '#8F2F28')),
      path('M-80 -350L-72 -430H72L80 -350Z', across('#D9574A', '#C4483C', '#8F2F28')),
      rect(-18, -110, 36, 60, '#5B3D2C', 16),
      rect(-94, -474, 188, 26, '#3A2A30', 6),
      rect(-56, -570, 112, 98, '#FFE9A8', 6),
      circle(0, -520, 34, '#FFFDF0'),
      stroke('M-56 -570V-474M0 -570V-474M56 -570V-474', '#3A2A30', 7),
      path('M-72 -570Q0 -660 72 -570Z', '#C4483C'),
      circle(0, -626, 12, '#E0A526'),
    ],
    wall: ['#3A4A72', '#1C2744'],
    detail: [0, -520, 1.8],
    place: dusk,
  },
} satisfies Record<string, Good>;
