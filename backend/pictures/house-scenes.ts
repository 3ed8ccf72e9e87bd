/*
 * Builds whole illustrations as SVG text, one function to a picture. Each function lists its
 * shapes from the sky forwards, and since SVG paints in that order, moving an item in the list
 * changes what covers what. Figures and plants are drawn around their own 0,0 and then put in
 * place with `at`, so one drawing serves at several sizes. The nested lists go through `scene` to
 * `svg`, which joins them and turns the `fade`, `across` and `glow` colours into gradients. No
 * state is kept here between calls: a picture that needs chance numbers starts its own `dice`.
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
import { bushes, clouds, glitter, hills, island, leaf, palm, sea, sky, sun } from './nature';
import { boat, person, sitter, stiltHouse } from './things';

/**
 * Every picture shares this 1200 by 800 canvas, and all coordinates below count on it. Land and
 * water often run from -20 to 1220 and down to 820, so that their edges fall outside the view and
 * are cut off.
 */
const scene = (...shapes: Shape[]) => svg(1200, 800, ...shapes);
/**
 * Both palms of `hammock` take this pair. Without the annotation TypeScript would infer
 * `string[]`, which does not fit where exactly two colours are asked for.
 */
const palmDay: [string, string] = ['#2F7A4F', '#1F5F42'];

/** A young mangrove on its arching roots; 0,0 is the mud between them. */
const mangrove = (size: number, trunk: string, crown: string[], seed: number): Shape => {
  // Each call starts its own dice, so the same seed gives the same tree. The draws are taken in
  // list order: seven for the root ends, then two for each of the sixteen highlights. A draw added
  // among the roots would shift all the highlights.
  const roll = dice(seed);
  // Scaling happens around 0,0, so a larger `size` grows the tree upwards while its foot stays
  // where the caller puts it. The five crown ellipses take their colours in turn, the fourth
  // starting again at the first when three are given; `crown` therefore needs at least one entry.
  // The last sixteen ellipses are white at about 12% opacity (1F of FF) and must follow the crown
  // to show on it.
  return at(0, 0, size, [
    repeat(7, (i) => {
      // The roots end at -120, -80 and so on up to 120, with the middle one straight down. For
      // -120 the control point is -66 -126, close under the trunk, so the root first leans
      // outwards and then drops. The width falls from 11 in the middle to 8 at the outermost.
      const x = -120 + i * 40;
      return stroke(
        `M0 -150Q${x * 0.55} ${-150 + Math.abs(x) * 0.2} ${x} ${8 + roll(0, 14)}`,
        trunk,
        11 - Math.abs(i - 3),
      );
    }),
    stroke('M0 -140V-250M0 -220Q-40 -260 -70 -290M0 -230Q40 -260 76 -300', trunk, 15),
    [
      [-86, -306, 82],
      [82, -316, 86],
      [0, -350, 104],
      [-46, -268, 66],
      [52, -272, 64],
    ].map(([x, y, r], i) => ellipse(x, y, r, r * 0.72, crown[i % crown.length])),
    repeat(16, () => ellipse(roll(-130, 130), roll(-384, -280), 17, 8, '#FFFFFF1F')),
  ]);
};

/**
 * The stem stands on 0,0 and each leaf is scaled, turned about its own origin and only then moved
 * up the stem. The turns -145 and -35 lie 55 degrees to either side of -90, which is straight up.
 * The sizes multiply: in a sprout of 1.2 the upper leaves are drawn at 0.34 × 1.2 = 0.408.
 */
const sprout = (size: number): Shape =>
  at(0, 0, size, [
    stroke('M0 0V-66', '#7A9A4A', 7),
    at(0, -60, 0.34, leaf(150, '#4FA870', '#BFE3BF'), -145),
    at(0, -60, 0.34, leaf(150, '#3F9260', '#BFE3BF'), -35),
    at(0, -40, 0.3, leaf(130, '#5BB57C', '#BFE3BF'), -160),
  ]);

/**
 * The values are functions, so nothing is drawn until a picture is asked for, and each call draws
 * it anew. Leaving the type to be inferred keeps the exact names as keys. Some lists hold a bare
 * opening tag and, further on, its closing tag: in `lagoon-room` the inner `<svg>` clips the view
 * to the window, so whatever belongs outside must stay in between. Scatter without dice comes from
 * a remainder: `(i * 173) % 1080` gives 0, 173, 346 up to 1038, then 131 and 304.
 */
export const houseScenes = {
  // The small tree comes after the two large ones although it stands further off. That does no
  // harm, as the crowns do not meet: it spans about 486 to 694, between 386 on the left and 830 on
  // the right. The sitter precedes the boat so that the hull covers the lower part. The sprouts in
  // front alternate between 0.9 and 1.2.
  mangroves: () =>
    scene(
      sky(430, '#8FD3C8', '#E6F1D2'),
      sun(880, 170, 50, '#FFFBE6'),
      hills(4, 440, 90, '#9CCBB3', 5),
      bushes(7, [-20, 430], [1220, 430], 48, ['#4F9A74', '#3F8A66', '#62AC84'], 26),
      sea(440, ['#A7DCC4', '#3F9C94', '#176068'], '#F1FFF4', 14),
      at(210, 560, 1, mangrove(1.05, '#6B4A3A', ['#2F7D54', '#3F9260', '#25694A'], 2)),
      at(985, 540, 1, mangrove(0.92, '#7A5642', ['#3F9260', '#2F7D54', '#4FA870'], 6)),
      at(590, 500, 1, mangrove(0.62, '#8A6650', ['#5BAA7C', '#4F9A74', '#6DBB8C'], 9)),
      faint(0.25, [ellipse(210, 592, 190, 22, '#0B3F40'), ellipse(985, 570, 170, 19, '#0B3F40')]),
      at(600, 668, 1.1, [
        at(-26, -40, 1, sitter('#F3C65F', '#8A5A3C', '#F1D9A0')),
        stroke('M-10 -70L100 20', '#7A5642', 7),
        boat('#D9763A', '#F6EFE2'),
      ]),
      [
        [120, 756],
        [330, 770],
        [860, 764],
        [1060, 742],
      ].map(([x, y], i) => at(x, y, 1, sprout(0.9 + (i % 2) * 0.3))),
      at(780, 300, 0.9, [path('M-60 0Q-20 -34 0 -4Q24 -40 66 -10Q24 -18 2 8Q-22 -12 -60 0Z', '#FFFFFF')]),
      at(880, 250, 0.6, [path('M-60 0Q-20 -34 0 -4Q24 -40 66 -10Q24 -18 2 8Q-22 -12 -60 0Z', '#FFFFFF')]),
    ),

  'planting-day': () =>
    scene(
      sky(380, '#9ADAD6', '#FBEBC4'),
      clouds(13, '#FFFFFF', 4, 70, 240),
      island(900, 392, 700, 90, '#8CC2B0', 4),
      sea(386, ['#A9DFD0', '#5BB0A6'], '#FFFFFF', 4, 470),
      path('M-20 470Q300 440 640 462T1220 450V820H-20Z', fade('#C9A987', '#8A6650')),
      repeat(9, (i) =>
        faint(0.5, ellipse(90 + ((i * 173) % 1080), 520 + ((i * 61) % 240), 90, 9, '#DCEBE0')),
      ),
      repeat(11, (i) => at(70 + i * 108, 508, 1, sprout(0.62))),
      repeat(8, (i) => at(40 + i * 158, 604, 1, sprout(0.86))),
      at(250, 700, 1.85, person('#E9603F', '#2D5A6C', '#8A5A3C', '#F1D9A0', 'M14 -96Q40 -78 60 -46')),
      at(372, 622, 1, sprout(1.1)),
      at(
        620,
        652,
        1.5,
        mirrored(person('#F3C65F', '#5B4A7A', '#6B4530', undefined, 'M14 -96Q42 -110 54 -146')),
      ),
      at(770, 660, 1.15, person('#1E7A78', '#E9C77E', '#8A5A3C')),
      at(850, 668, 1.05, mirrored(person('#C4483C', '#2D4A5C', '#7A4A30'))),
      at(1010, 716, 1.9, person('#FFFFFF', '#F1E9DC', '#9A6745', undefined, 'M14 -96Q-8 -74 -36 -62')),
      at(
        1010,
        466,
        1,
        [
          [-18, 4],
          [2, -8],
          [20, 4],
        ].map(([x, y], i) => circle(x, y, 9, ['#E9603F', '#F6B64F', '#E9603F'][i])),
      ),
      at(960, 760, 1, [
        path('M-76 -50H76L56 20H-56Z', '#C98F5C'),
        stroke('M-70 -34H70M-64 -14H64', '#8A5638', 5),
        repeat(5, (i) => at(-52 + i * 26, -46, 1, sprout(0.7))),
      ]),
      repeat(6, (i) => at(90 + i * 190, 780, 1, sprout(1.2))),
    ),

  'lagoon-room': () =>
    scene(
      rect(0, 0, 1200, 800, fade('#F6E3C4', '#EBC99A')),
      rect(0, 0, 1200, 40, '#8A5638'),
      repeat(6, (i) => rect(i * 216 + 40, 0, 26, 66, '#7A4B2E')),
      '<svg x="330" y="110" width="620" height="410" viewBox="0 0 620 410">',
      [
        sky(210, '#7CCBD0', '#FBE7BE'),
        sun(450, 130, 36, '#FFF9E0'),
        at(0, 0, 0.6, island(300, 350, 620, 110, '#74AFA0', 3)),
        rect(0, 210, 620, 210, fade('#7FD0C4', '#1E8287')),
        faint(
          0.6,
          repeat(12, (i) => rect((i * 137) % 560, 226 + i * 14, 40 + i * 6, 4, '#FFFFFF', 2)),
        ),
        at(200, 300, 0.5, boat('#F6EFE2', '#D9763A')),
      ],
      '</svg>',
      stroke('M330 110H950V520H330Z', '#8A5638', 18),
      [188, 966].map((x) => [
        rect(x, 104, 126, 424, '#1E7A78', 5),
        repeat(13, (i) => rect(x + 14, 124 + i * 30, 98, 15, '#0F5C57', 4)),
      ]),
      rect(0, 640, 1200, 160, fade('#A86E42', '#7A4B2E')),
      repeat(4, (i) => rect(0, 660 + i * 38, 1200, 3, '#00000018')),
      ellipse(600, 752, 500, 44, '#D9763A'),
      ellipse(600, 750, 440, 34, '#F1DFC0'),
      rect(250, 420, 700, 190, '#8A5638', 22),
      repeat(10, (i) => rect(280 + i * 66, 436, 8, 130, '#00000018')),
      rect(236, 566, 728, 130, '#FFFDF7', 30),
      rect(256, 690, 26, 48, '#6B3F2A'),
      rect(918, 690, 26, 48, '#6B3F2A'),
      [300, 620].map((x) => rect(x, 500, 280, 92, '#FFFFFF', 40)),
      rect(510, 526, 180, 76, '#D9763A', 30),
      path(
        'M236 620Q600 590 964 620V672Q964 700 934 700H266Q236 700 236 672Z',
        across('#1E7A78', '#2C9790', '#1E7A78'),
      ),
      stroke('M240 648Q600 620 960 648', '#F3C65F', 7),
      at(90, 640, 1, [
        rect(-54, -70, 108, 12, '#8A5638', 3),
        stroke('M-42 -60V70M42 -60V70', '#6B3F2A', 10),
        at(0, -110, 1, [
          circle(0, -10, 110, glow('#FFE7A066', '#FFE7A000')),
          path('M-40 0L-24 -56H24L40 0Z', '#FFEFC4'),
          rect(-5, 0, 10, 40, '#6B3F2A'),
        ]),
      ]),
      at(1110, 700, 1, [
        path('M-46 -90H46L34 10H-34Z', '#D9763A'),
        [-150, -120, -90, -60, -30].map((turn, i) =>
          at(0, -84, 1, leaf(190 - (i % 2) * 30, i % 2 ? '#3F9260' : '#2F7A4F', '#A5D09B'), turn),
        ),
      ]),
    ),

  'hill-cabin': () =>
    scene(
      sky(460, '#F3A77A', '#FBD49A', '#FFF0CC'),
      sun(1050, 210, 64, '#FFF9E0'),
      hills(8, 430, 170, '#D99A7C', 5),
      hills(16, 480, 150, '#9C8A70', 6),
      faint(0.7, rect(-20, 430, 1240, 46, '#FFF3DA', 23)),
      hills(23, 560, 120, '#5C8A62', 5),
      repeat(3, (row) =>
        bushes(
          row + 3,
          [-30, 560 + row * 46],
          [1230, 500 + row * 56],
          30 + row * 7,
          ['#3F7D54', '#2F6B48', '#4F8E60'],
          26 - row * 3,
        ),
      ),
      at(430, 610, 1.5, stiltHouse('#E9C08C', '#8A4438', '#FFE9A3')),
      at(430, 610, 1.5, [
        rect(-168, -80, 40, 10, '#4B3024', 3),
        stroke('M-160 -70L-190 0M-134 -70L-164 0M-166 -54H-140M-174 -34H-148M-182 -14H-156', '#4B3024', 6),
      ]),
      at(580, 488, 0.9, sitter('#1E7A78', '#8A5A3C', '#F1D9A0')),
      palm(760, 640, 380, 56, '#5B3D2C', ['#2F6B48', '#1F5238']),
      repeat(3, (row) =>
        bushes(
          row + 9,
          [-40, 680 + row * 50],
          [1240, 650 + row * 56],
          46 + row * 8,
          ['#2F6B48', '#25593C', '#3F7D54'],
          19 - row,
        ),
      ),
      repeat(40, (i) => circle((i * 167) % 1200, 650 + ((i * 53) % 140), 6, '#D2583F')),
    ),

  // The two pale bands follow the second row of hills and precede the third, so they veil only
  // what is far away. The `path` after each `person` lies over the figure, and in the second group
  // it sits inside `mirrored`, so that it changes sides with its bearer: at 710 to 755 for the
  // first figure, about 926 to 972 for the other.
  ridge: () =>
    scene(
      sky(420, '#6FB7C4', '#CBE7DA', '#FCEFCB'),
      sun(300, 190, 56, '#FFFBE6'),
      clouds(6, '#FFFFFF', 3, 70, 190),
      hills(5, 390, 190, '#9CC9C1', 5),
      hills(9, 450, 170, '#6FAF9E', 6),
      faint(0.65, [rect(-30, 420, 700, 34, '#FFFFFF', 17), rect(560, 446, 700, 28, '#FFFFFF', 14)]),
      hills(27, 530, 130, '#4F9A78', 5),
      repeat(6, (row) => {
        // Height of the slope at the left edge, from 520 in the first row to 780 in the last.
        // Every slope is filled down to 820, and the next one paints over all but a strip of it,
        // so the rows must run from top to bottom.
        const y = 520 + row * 52;
        // `T` mirrors the last control point about 640, y - 14: from 300, y - 56 it gets 980, y +
        // 28, and the hump on the left runs into a dip on the right without a corner. The bushes
        // follow their slope, and the next slope hides their feet. Their first numbers run from 31
        // to 36 and from 41 to 46, so no two calls share one.
        return [
          path(
            `M-20 ${y}Q300 ${y - 56} 640 ${y - 14}T1220 ${y - 50}V820H-20Z`,
            row % 2 ? '#4C8E5C' : '#5FA069',
          ),
          bushes(row + 31, [-20, y - 2], [600, y - 38], 17 + row * 5, ['#2F7A4F', '#256A43'], 20 - row * 2),
          bushes(row + 41, [600, y - 18], [1220, y - 56], 17 + row * 5, ['#256A43', '#2F7A4F'], 20 - row * 2),
        ];
      }),
      at(770, 690, 1.5, [
        person('#E9603F', '#2D4A5C', '#8A5A3C', '#F1D9A0'),
        path('M-40 -92H-10V-50H-34Z', '#C98F5C'),
      ]),
      at(
        910,
        716,
        1.55,
        mirrored([
          person('#F3C65F', '#5B4A7A', '#7A4A30', '#F1D9A0', 'M14 -96Q42 -104 58 -84'),
          path('M-40 -92H-10V-50H-34Z', '#C98F5C'),
        ]),
      ),
    ),

  // The hammock is built from back to front: ropes over the trunks, cloth, the lying figure, and
  // last the pale near edge, which has to cross the figure. The two cloth shapes share their ends
  // and upper edge but sag to 647 and 627 in the middle, so the darker one shows as a rim up to 20
  // deep below the lighter.
  hammock: () =>
    scene(
      sky(440, '#7FD0D4', '#DDF3E4', '#FCEBC6'),
      clouds(18, '#FFFFFF', 4, 60, 240),
      island(640, 446, 620, 90, '#8CC2B0', 3),
      sea(440, ['#8ADACB', '#2FA39A', '#1B8487'], '#FFFFFF', 7, 610),
      path('M-20 620Q260 560 620 594T1220 566V820H-20Z', fade('#FBE9C2', '#E5C48C')),
      faint(0.2, ellipse(600, 730, 330, 26, '#7A5638')),
      palm(150, 740, 620, -30, '#8A5F42', palmDay),
      palm(1060, 730, 640, 40, '#8A5F42', palmDay),
      stroke('M168 430L360 540M1042 420L850 540', '#F6EFE2', 7),
      path('M350 534Q600 760 860 534Q610 640 350 534Z', '#D9763A'),
      path('M350 534Q600 720 860 534Q610 640 350 534Z', '#F2A65A'),
      at(600, 604, 1, [
        path('M-170 -30Q-40 40 150 -40L170 -16Q20 70 -170 0Z', '#1E7A78'),
        circle(-196, -36, 28, '#8A5A3C'),
        path('M-236 -34Q-216 -84 -166 -62Q-184 -34 -208 -22Z', '#F1D9A0'),
        stroke('M-60 6Q-20 -50 20 -30', '#8A5A3C', 15),
        rect(-6, -62, 64, 44, '#F6EFE2', 3),
        stroke('M26 -62V-18', '#D9C4A2', 4),
      ]),
      stroke('M350 534Q600 680 860 534', '#FFF1DA', 6),
      at(330, 752, 1, [
        rect(-50, -56, 100, 10, '#8A5638', 3),
        stroke('M-36 -48L-46 0M36 -48L46 0', '#6B3F2A', 9),
        rect(-16, -90, 32, 34, '#FFFDF7', 6),
        stroke('M16 -82Q34 -80 16 -64', '#FFFDF7', 6),
      ]),
      at(930, 764, 1, [
        ellipse(0, 0, 40, 10, '#00000018'),
        circle(0, -26, 30, '#7A9A4A'),
        ellipse(0, -48, 20, 8, '#FFFDF7'),
        stroke('M6 -48L24 -92', '#E9603F', 6),
      ]),
    ),

  rain: () => {
    // Made inside the function so that each call draws the same rain; one shared by all calls
    // would carry on where the last picture stopped. Only the streaks use it, three draws apiece.
    const roll = dice(12);
    // The glow comes after the hut so that it tints the walls as well as the air. It runs from 20%
    // opacity (33 of FF) to none in the same colour, and so ends without a visible rim. The rain
    // is last and falls before everything.
    return scene(
      sky(500, '#33495A', '#5B7683', '#8CA3A3'),
      clouds(21, '#4A6270', 7, 10, 190),
      hills(11, 470, 120, '#5F7F80', 5),
      sea(480, ['#6F8F92', '#3E6670', '#24485A'], '#C3D6D6', 5),
      palm(1010, 660, 460, -150, '#2A3A3A', ['#2E5F52', '#234C44']),
      path('M-20 640Q360 600 700 640T1220 624V820H-20Z', '#4A5A4E'),
      at(380, 690, 1.75, stiltHouse('#C99A6B', '#7A3F38', '#FFDB8A')),
      circle(380, 480, 330, glow('#FFD98A33', '#FFD98A00')),
      at(720, 730, 1.7, [
        path('M-64 -140Q0 -214 64 -140Q32 -152 0 -140Q-32 -152 -64 -140Z', '#E9603F'),
        stroke('M0 -176V-92', '#3A2A28', 5),
        person('#F3C65F', '#2D4A5C', '#8A5A3C', undefined, 'M14 -96Q18 -100 2 -106'),
      ]),
      repeat(6, (i) => faint(0.5, ellipse(130 + i * 200, 750 + (i % 3) * 16, 76, 9, '#9CB8BC'))),
      faint(
        0.5,
        repeat(190, () => {
          // The order x, y, length is part of the picture, since each draw moves the dice on. The
          // ranges reach past the canvas on the left, right and top, so that streaks cut by the
          // edge occur there too.
          const [x, y, l] = [roll(-40, 1240), roll(-20, 800), roll(20, 46)];
          // The small `l` makes the end relative to the start: a length of 40 ends 11.2 to the
          // left and 40 lower, so all streaks share one slant. The opacity is set on the group
          // around them, and crossing streaks do not grow brighter.
          return stroke(`M${x} ${y}l${-l * 0.28} ${l}`, '#DCEBEE', 2.4);
        }),
      ),
    );
  },

  // The floor lines are 80 apart at the top and 120 at the bottom, spreading from 580: the first
  // runs from -20 to -320, the last from 1180 to 1480. The last of the six posts has no neighbour
  // to hang a garland to and yields an empty list, which joins to nothing. Each wheel is two half
  // arcs, because an arc that ends where it starts draws nothing; six full-width lines, 30 degrees
  // apart, make its twelve spokes.
  bicycle: () =>
    scene(
      sky(420, '#F9C58F', '#FDE7BE'),
      sun(800, 260, 80, '#FFF9E0'),
      clouds(25, '#FFF3DA', 3, 80, 220),
      sea(420, ['#F7CF9C', '#6FB9AE', '#2A8A8C'], '#FFF9E6', 4, 600),
      glitter(800, 420, 600, '#FFF6D8', 6),
      island(250, 426, 560, 80, '#C9A98A', 3),
      path('M-20 600H1220V820H-20Z', fade('#9A6B48', '#6B3F2A')),
      repeat(16, (i) =>
        path(
          `M${i * 80 - 20} 600L${(i - 7.5) * 120 + 580} 800H${(i - 7.5) * 120 + 586}L${i * 80 - 16} 600Z`,
          '#00000022',
        ),
      ),
      repeat(6, (i) => [
        rect(40 + i * 220, 500, 24, 110, '#5B3D2C', 5),
        i < 5 ? stroke(`M${52 + i * 220} 520Q${162 + i * 220} 570 ${272 + i * 220} 520`, '#F6EFE2', 8) : [],
      ]),
      at(560, 660, 1.25, [
        ellipse(0, 66, 230, 14, '#00000030'),
        [-140, 140].map((x) => [
          stroke(`M${x - 74} 0A74 74 0 1 0 ${x + 74} 0A74 74 0 1 0 ${x - 74} 0`, '#2A2233', 11),
          repeat(6, (i) => at(x, 0, 1, stroke('M-68 0H68', '#C5D2CD', 2.5), i * 30)),
          circle(x, 0, 9, '#C9A26B'),
        ]),
        stroke('M-140 0L-70 -118H74L-20 0ZM-70 -118L-20 0M140 0L74 -118L62 -156', '#E9603F', 13),
        stroke('M-84 -146H-50M62 -156Q96 -172 100 -140', '#2A2233', 11),
        path('M-108 -150Q-70 -170 -38 -150Q-60 -136 -108 -150Z', '#5B3D2C'),
        rect(84, -148, 90, 62, '#C98F5C', 8),
        stroke('M90 -130H168M90 -112H168', '#8A5638', 4),
        [
          [104, -158, '#F3B53F'],
          [130, -164, '#E9603F'],
          [154, -158, '#7DB95C'],
        ].map(([x, y, c]) => circle(x as number, y as number, 17, c as string)),
        stroke('M-206 -66Q-140 -110 -74 -66', '#E9603F', 8),
      ]),
    ),

  // Rows that mix numbers and strings lose their positions in the inferred type, hence the casts;
  // the compiler will not notice a swapped column. The stalls start 380 apart, which leaves 38
  // between one awning and the next. The carried basket is inside `mirrored` with its bearer, its
  // handle topping out near 32 -58, beside the end of the path given to `person`, 30 -56.
  market: () =>
    scene(
      sky(500, '#8FD3D4', '#FBE9C4'),
      clouds(29, '#FFFFFF', 4, 50, 180),
      hills(20, 470, 90, '#8CC2B0', 5),
      rect(0, 560, 1200, 240, fade('#E5C48C', '#C49A66')),
      [
        [70, '#E9603F', '#FFF3DA'],
        [450, '#1E7A78', '#FFF3DA'],
        [830, '#F3B53F', '#FFF3DA'],
      ].map(([x, one, two]) => stall(x as number, one as string, two as string)),
      at(236, 762, 1.6, person('#F3C65F', '#2D4A5C', '#8A5A3C', '#F1D9A0')),
      at(
        560,
        778,
        1.75,
        mirrored([
          person('#C4483C', '#F1E4CE', '#7A4A30', undefined, 'M14 -96Q36 -80 30 -56'),
          at(32, -40, 0.55, [
            path('M-30 -10H30L22 40H-22Z', '#C98F5C'),
            stroke('M-24 -10Q0 -56 24 -10', '#8A5638', 6),
          ]),
        ]),
      ),
      at(690, 770, 1.2, person('#1D5C8A', '#E9C77E', '#8A5A3C')),
      at(1040, 772, 1.65, mirrored(person('#7A4FA0', '#2D4A5C', '#6B4530', '#F1D9A0'))),
      at(420, 786, 1, [
        ellipse(0, 0, 54, 8, '#00000022'),
        path(
          'M-52 -30Q-20 -48 30 -40L52 -62L58 -40Q60 -20 40 -16V0H30V-14H-30V0H-40V-20Q-60 -40 -72 -44Q-62 -34 -52 -30Z',
          '#C98F5C',
        ),
        circle(50, -50, 2.6, '#2A1D18'),
      ]),
    ),

  'island-map': () => {
    // The tip of the pin is exactly at x, y, so a mark is placed by the spot it points to; the
    // body rises 78 above it and bulges about 22 to each side.
    const mark = (x: number, y: number, colour: string): Shape => [
      ellipse(x, y + 2, 13, 5, '#00000030'),
      path(
        `M${x} ${y}C${x - 34} ${y - 44} ${x - 24} ${y - 78} ${x} ${y - 78}C${x + 24} ${y - 78} ${x + 34} ${y - 44} ${x} ${y}Z`,
        colour,
      ),
      circle(x, y - 50, 11, '#FFFDF7'),
    ];
    // One outline serves three times: shallow water at 1.12, sand at 1 and green at 0.9, the
    // largest first. The inner `at` moves the middle, 605 405, to the origin before the outer one
    // scales and moves it back. The left end at 250 thus goes to 207.4 and 285.5; scaled from the
    // corner instead, 1.12 would push it right to 280.
    const shore =
      'M250 430C230 300 330 190 480 190C560 120 740 130 800 210C940 210 1000 330 960 430C980 560 850 640 720 620C620 690 450 680 390 610C300 590 260 520 250 430Z';
    // The loop ends where it starts. It is drawn within a group that sets the dashes, which the
    // line inherits as `stroke` sets none. Round ends add half the width of 8 on both sides, so a
    // dash of 4 shows as 12 and a gap of 18 as 10.
    const walk =
      'M330 520C380 420 330 330 450 290S650 240 740 290S890 380 850 480S700 520 640 570S440 590 330 520Z';
    // Odd rows of waves are shifted by 70 so that they do not stand in columns. The marks come
    // after the land, peaks and trees, which would otherwise cover the pins.
    return scene(
      rect(0, 0, 1200, 800, fade('#7CCBC6', '#4FAEAC')),
      repeat(9, (row) =>
        repeat(9, (i) =>
          faint(
            0.35,
            stroke(`M${i * 150 + (row % 2) * 70 - 20} ${40 + row * 92}q14 -13 28 0t28 0`, '#F3FFFA', 4.5),
          ),
        ),
      ),
      at(605, 405, 1.12, at(-605, -405, 1, path(shore, '#A9E3D6'))),
      path(shore, '#F8E6BC'),
      at(605, 405, 0.9, at(-605, -405, 1, path(shore, '#8FC488'))),
      path('M420 420Q520 300 600 350T760 330Q820 420 740 470T540 500Q440 500 420 420Z', '#6FAE74'),
      `<g stroke-dasharray="4 18">`,
      stroke(walk, '#FFFDF7', 8),
      '</g>',
      [
        [520, 420, 1],
        [610, 380, 1.25],
        [690, 430, 1],
      ].map(([x, y, s]) =>
        at(x, y, s, [
          path('M-70 0L0 -92L70 0Z', '#4F8E60'),
          path('M0 -92L70 0H18Z', '#3F7D54'),
          path('M-19 -67L0 -92L19 -67L6 -58L-4 -68Z', '#FFFDF7'),
        ]),
      ),
      [
        [390, 400],
        [430, 470],
        [800, 370],
        [830, 420],
        [560, 540],
        [700, 540],
      ].map(([x, y], i) => [
        stroke(`M${x} ${y}V${y - 30}`, '#7A5642', 6),
        circle(x, y - 42, 22 + (i % 2) * 5, i % 2 ? '#2F7A4F' : '#3F9260'),
      ]),
      at(330, 540, 0.34, stiltHouse('#F1D9B5', '#B5473C')),
      at(740, 270, 0.8, [
        path('M-14 0L-9 -80H9L14 0Z', '#F6EFE2'),
        rect(-12, -54, 24, 16, '#C4483C'),
        rect(-11, -100, 22, 20, '#FFE9A3'),
        path('M-15 -98Q0 -122 15 -98Z', '#2A2233'),
      ]),
      stroke('M270 500H190', '#8A5638', 12),
      at(130, 540, 0.42, boat('#F6EFE2', '#E9603F')),
      at(1060, 210, 0.5, [
        stroke('M0 -40V-190', '#5B3D2C', 8),
        path('M10 -184Q110 -120 116 -62H10Z', '#FFFDF7'),
        boat('#7A4B2E', '#F3C65F'),
      ]),
      mark(330, 486, '#E9603F'),
      mark(850, 500, '#F3B53F'),
      mark(610, 272, '#7A4FA0'),
      at(1050, 640, 1, [
        circle(0, 0, 84, '#FFFDF7CC'),
        stroke('M-70 0A70 70 0 1 0 70 0A70 70 0 1 0 -70 0', '#0F5C57', 4),
        path('M0 -78L17 0H-17Z', '#E9603F'),
        path('M0 78L17 0H-17Z', '#0F5C57'),
        path('M-60 0L0 -10V10Z', '#0F5C57'),
        path('M60 0L0 -10V10Z', '#0F5C57'),
      ]),
    );
  },
};

/** A market stall under its striped awning. */
function stall(x: number, one: string, two: string): Shape {
  // One colour fills a whole bin, chosen by `(bin + x) % 5`: at x = 70 the middle bin gets 71 % 5
  // = 1, the second entry. So x has to be a whole number from 0 up, and the 5 has to match the
  // length of this list.
  const fruit = ['#E9603F', '#F3B53F', '#7DB95C', '#C4483C', '#F6D24F'];
  // The fruit follows its bin and overlaps the rim, in two rows of four, the upper one 15 higher.
  // The awning strips are 48 wide above and 57 below; each begins where the last one ended, as x +
  // 54 + i * 48 equals x + 6 + (i + 1) * 48. Changing one of these steps alone opens gaps. The
  // awning is last, so its sagging hem hides the tops of the posts.
  return [
    stroke(`M${x + 14} 330V720M${x + 286} 330V720`, '#7A4B2E', 12),
    rect(x, 560, 300, 130, '#A86E42', 6),
    rect(x, 560, 300, 16, '#7A4B2E'),
    repeat(3, (bin) => [
      path(
        `M${x + 8 + bin * 96} 520H${x + 96 + bin * 96}L${x + 90 + bin * 96} 564H${x + 14 + bin * 96}Z`,
        '#D9B67F',
      ),
      repeat(8, (i) =>
        circle(x + 24 + bin * 96 + (i % 4) * 19, 518 - Math.floor(i / 4) * 15, 12, fruit[(bin + x) % 5]),
      ),
    ]),
    repeat(6, (i) =>
      path(
        `M${x - 20 + i * 57} 330L${x + 6 + i * 48} 246H${x + 54 + i * 48}L${x + 37 + i * 57} 330Q${x + 8 + i * 57} 366 ${x - 20 + i * 57} 330Z`,
        i % 2 ? two : one,
      ),
    ),
  ];
}
