/*
 * Draws the coffee pictures as SVG text. Each entry of coffeeScenes is a function that hands its
 * shapes to scene from back to front, so a later shape covers an earlier one and the order of the
 * lists is part of the picture. Smaller things are drawn around their own 0,0 and put in place by
 * at, which takes x, y, a scale, the shape and an optional turn in degrees. Scattered things get
 * their places either from remainders of the index or from a seeded roll.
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
import { bushes, clouds, hills, island, leaf, palm, sea, sky, sun } from './nature';
import { bags } from './shop/coffee';
import { bean, cup, person, steam } from './things';

/**
 * One canvas for all scenes, and the wide banners depend on it: they replace the height of 800 and
 * the view box of 1200 by 800 in the finished text. With another size here those replacements
 * would find nothing, and the banner would come out uncropped.
 */
const scene = (...shapes: Shape[]) => svg(1200, 800, ...shapes);

/**
 * A table or floor from y down to the lower edge. The gaps between the lines grow with the square
 * of i, which makes the surface seem to come nearer: for y = 610 they lie at 624, 635, 668, 723
 * and 800, the last just out of sight. The lines are see-through black, so they suit any colour of
 * wood.
 */
const wood = (y: number, colour: string, shade: string): Shape => [
  rect(0, y, 1200, 800 - y, fade(colour, shade)),
  repeat(5, (i) => rect(0, y + 14 + i * i * 11, 1200, 2.5, '#00000018')),
];

/**
 * Drawn around 0,0, with the light spot at the upper left and the dark end at the bottom. The
 * branch places its cherries without a turn, so the light falls on all of them from the same side.
 */
const cherry = (ripe: boolean): Shape => [
  circle(0, 0, 27, ripe ? '#C9372C' : '#D98A2E'),
  circle(-8, -9, 8, '#FFFFFF44'),
  circle(0, 25, 4, '#5A2018'),
];

/** A branch of the coffee plant from 0,0 to the right. */
const branch = (length: number, seed: number): Shape => {
  // The turn of the leaves and the ripeness of the cherries all come from this one roll. Callers
  // pass different seeds (9, 3 and 14) so that their branches don't look alike.
  const roll = dice(seed);
  // About one cluster for every 120 units: a length of 860 gives 7, 620 gives 5, and 900 is
  // rounded up to 8. A length under 60 would give a bare stem.
  const nodes = Math.round(length / 120);
  return [
    stroke(`M0 0Q${length * 0.5} ${-46} ${length} -10`, '#6B4A32', 13),
    repeat(nodes, (i) => {
      // The 0.7 keeps the clusters off both ends of the stem: with 7 of them t runs from 0.1 to
      // about 0.96.
      const t = (i + 0.7) / nodes;
      // The point at t on the curve stroked above, worked out from its control point at half the
      // length and -46 and its end at -10. In the middle that is y = -23 - 2.5 = -25.5. Whoever
      // bends the stem must change these numbers too, or leaves and cherries will float beside it.
      const [x, y] = [t * length, -92 * t * (1 - t) - 10 * t * t];
      // Leaves get smaller towards the tip: about 201 at t = 0.1 and 136 at t = 0.96.
      const size = 190 * (1.1 - t * 0.4);
      // One leaf goes to each side of the stem, and the five cherries come last so that they lie
      // over both. A roll above 0.25 makes a cherry ripe.
      return [
        at(x, y, 1, leaf(size, '#2F7A4F', '#8CC08A'), -62 - roll(0, 20)),
        at(x, y, 1, leaf(size, '#3F9260', '#A5D09B'), 52 + roll(0, 20)),
        [
          [-24, 16],
          [24, 12],
          [2, 36],
          [-6, -14],
          [32, -14],
        ].map(([dx, dy]) => at(x + dx, y + dy, 1, cherry(roll() > 0.25))),
      ];
    }),
  ];
};

/**
 * The frame is a full rectangle, 14 wider on each side, and the view is laid over it. The view
 * sits in an SVG of its own, which cuts off whatever reaches beyond w by h and lets it be drawn
 * from 0,0. Its opening and closing tags are separate pieces of the list, so the view has to stay
 * between them. The bars and the sill follow, to lie on top. At 90,130 with a size of 250 the bars
 * cross at 215,235.
 */
const window = (x: number, y: number, w: number, h: number, view: Shape, frame: string): Shape => [
  rect(x - 14, y - 14, w + 28, h + 28, frame, 6),
  `<svg x="${x}" y="${y}" width="${w}" height="${h}" viewBox="0 0 ${w} ${h}">`,
  view,
  '</svg>',
  stroke(`M${x + w / 2} ${y}V${y + h}M${x} ${y + h * 0.42}H${x + w}`, frame, 9),
  rect(x - 28, y + h + 8, w + 56, 16, frame, 5),
];

/**
 * Much wider than the window it is seen through, which cuts off the rest. The horizon is at 110:
 * at half size the island's 226 comes to 113, and the water is drawn after it to cover its foot.
 */
const bayView: Shape = [
  sky(110, '#9BD9D6', '#FCE7BE'),
  at(0, 0, 0.5, island(300, 226, 560, 90, '#6FA79B')),
  rect(0, 110, 900, 400, fade('#5DB9B2', '#1E7F86')),
];

/**
 * The keys are the names by which other code asks for a scene; the banners look up "roastery"
 * here. As functions, the scenes are drawn only when called.
 */
export const coffeeScenes = {
  // Its banner shows heights 120 to 720, so the feet of the sacks at 716 just stay in. The 13
  // beans in the drum's window fill rows of five: number 7 is in column 2 of row 1, at 690,456.
  // The 34 in the tray are strewn by remainders instead: number 4 gets 350 + 268 % 240 = 378 and
  // 590 + 116 % 34 = 604. As 29 and 34 share no divisor, no two lie at the same height.
  roastery: () =>
    scene(
      rect(0, 0, 1200, 800, fade('#E9C08C', '#D79A63')),
      repeat(13, (i) => rect(i * 96, 0, 3, 620, '#8A4F3022')),
      rect(0, 0, 1200, 46, '#6A3B2A'),
      window(90, 130, 250, 250, bayView, '#F6EFE2'),
      wood(610, '#8A5638', '#4E2D22'),
      // The chimney and the drum.
      path('M716 46H772V250H716Z', across('#3F5A5C', '#5E7E7E', '#2C4446')),
      rect(560, 560, 420, 74, '#233638', 8),
      stroke('M596 634V690M944 634V690', '#1A2A2C', 24),
      rect(548, 250, 400, 320, across('#1E7A78', '#2C9790', '#0F5C57'), 70),
      rect(548, 250, 400, 320, fade('#FFFFFF22', '#FFFFFF00', '#00000033'), 70),
      circle(690, 410, 112, '#C9A26B'),
      circle(690, 410, 96, '#2B1B17'),
      circle(690, 410, 96, glow('#F27A3E99', '#F27A3E00')),
      repeat(13, (i) =>
        at(636 + (i % 5) * 27, 436 + Math.floor(i / 5) * 20, 0.26, bean('#6B3A22', '#2B1710'), i * 47),
      ),
      stroke('M690 314V330M690 490V506M594 410H610M770 410H786', '#F6EFE2', 7),
      path('M806 120H916L888 254H834Z', across('#D9B27A', '#B98A52')),
      ellipse(861, 120, 55, 13, '#8A5F38'),
      ellipse(861, 118, 44, 9, '#6FA06A'),
      circle(892, 340, 24, '#F6EFE2'),
      stroke('M892 340L904 326', '#C4483C', 5),
      circle(892, 410, 13, '#E0A526'),
      circle(892, 452, 13, '#C4483C'),
      // The cooling tray.
      ellipse(470, 620, 178, 44, '#16302F'),
      ellipse(470, 608, 178, 44, '#B9C7C2'),
      ellipse(470, 606, 160, 36, '#3E2318'),
      repeat(34, (i) =>
        at(
          350 + ((i * 67) % 240),
          590 + ((i * 29) % 34),
          0.23,
          bean(i % 3 ? '#7A4528' : '#5C3220', '#341B12'),
          i * 53,
        ),
      ),
      stroke('M470 606L580 590M470 606L366 596', '#DCE6E2', 8),
      stroke('M470 650V716M380 640L350 716M560 640L590 716', '#16302F', 12),
      at(286, 742, 2.35, person('#F6EFE2', '#3E5A5C', '#8A5A3C', undefined, 'M14 -96Q40 -86 70 -62')),
      [1032, 1120].map((x, i) => [
        path(
          `M${x - 62} 716Q${x - 76} 600 ${x - 44} 566H${x + 44}Q${x + 76} 600 ${x + 62} 716Z`,
          i ? '#C9A26B' : '#D9B67F',
        ),
        ellipse(x, 566, 46, 13, '#8A5F38'),
        ellipse(x, 563, 36, 8, '#8FB07A'),
        rect(x - 30, 632, 60, 34, '#0F5C5766', 4),
      ]),
    ),

  'terrace-cup': () =>
    scene(
      sky(440, '#8FD3D4', '#D9EFDF', '#FCE9C4'),
      sun(930, 180, 52, '#FFF7DC'),
      clouds(31, '#FFFFFF', 4, 70, 240),
      island(330, 446, 760, 120, '#7FB5A6', 4),
      island(1060, 446, 460, 76, '#94C3B2', 7),
      sea(440, ['#7CCBC2', '#2A9494', '#12676F'], '#F3FFF9', 6, 640),
      palm(1150, 700, 560, -110, '#5B3D2C', ['#2F7A4F', '#1F5F42']),
      wood(628, '#C98F5C', '#8A5638'),
      at(520, 470, 1.25, [cup('#FFF8EC', '#E4D3BA', '#FFFDF7'), at(0, -26, 1.1, steam())]),
      at(830, 676, 0.9, [
        ellipse(0, 26, 118, 20, '#00000022'),
        ellipse(0, 16, 118, 24, '#0F5C57'),
        ellipse(0, 10, 106, 19, '#1E7A78'),
        at(-34, -12, 0.7, [ellipse(0, 20, 58, 24, '#D9923F'), ellipse(0, 10, 58, 22, '#EDB25C')]),
        at(36, -6, 0.7, [ellipse(0, 18, 58, 24, '#C97F33'), ellipse(0, 8, 58, 22, '#E5A54E')]),
      ]),
      [
        [170, 690, 20],
        [236, 728, 80],
        [116, 744, 140],
        [286, 684, 40],
      ].map(([x, y, turn]) => at(x, y, 0.5, bean('#6B3A22', '#2B1710'), turn)),
    ),

  'pour-over': () =>
    scene(
      rect(0, 0, 1200, 800, fade('#F7E6CB', '#EFD0A4')),
      circle(600, 360, 420, '#FBF1DF'),
      rect(70, 190, 270, 14, '#8A5638', 4),
      [
        [104, '#0F5C57'],
        [180, '#D9763A'],
        [256, '#7A4B2E'],
      ].map(([x, colour]) => [
        rect(x as number, 104, 54, 86, colour as string, 10),
        rect((x as number) + 6, 92, 42, 14, '#5B3D2C', 4),
        rect((x as number) + 8, 132, 38, 30, '#F6EFE2', 3),
      ]),
      wood(640, '#B57A4C', '#7A4B2E'),
      // The jug, then the cone upon it.
      ellipse(600, 690, 170, 18, '#00000026'),
      path('M510 470C450 530 440 640 478 690H722C760 640 750 530 690 470Z', '#FFFFFF66'),
      path(
        'M462 600C456 640 462 670 478 690H722C738 670 744 640 738 600Q600 626 462 600Z',
        fade('#8A4A28', '#4A2817'),
      ),
      ellipse(600, 601, 138, 15, '#A9683A'),
      stroke('M510 470C450 530 440 640 478 690H722C760 640 750 530 690 470', '#FFFFFFAA', 7),
      rect(496, 452, 208, 24, '#C9A26B', 10),
      path('M446 290H754L650 452H550Z', across('#FFFDF7', '#F1E4CE', '#DCC7A5')),
      path('M470 286H730Q690 340 660 380Q600 400 540 380Q506 336 470 286Z', '#5A3220'),
      ellipse(600, 288, 154, 30, '#FFFDF7'),
      ellipse(600, 291, 132, 22, '#6B3D26'),
      ellipse(590, 292, 64, 11, '#A9683A'),
      stroke('M754 312C820 306 824 390 708 386', '#DCC7A5', 17),
      stroke('M600 476V596', '#6B3D26', 5),
      // The kettle comes in from the right.
      path(
        'M860 130H1090L1112 330Q1110 350 1086 350H868Q842 350 840 326Z',
        across('#1E7A78', '#2C9790', '#0F5C57'),
      ),
      rect(908, 108, 134, 26, '#0B4541', 10),
      circle(975, 100, 15, '#C9A26B'),
      stroke('M852 300C770 300 790 180 700 168C660 164 634 176 620 200', '#0F5C57', 20),
      stroke('M1094 180C1190 170 1196 310 1106 310', '#5B3D2C', 22),
      stroke('M617 212Q608 240 606 286', '#CFEFEF', 9),
      at(470, 250, 0.8, steam()),
    ),

  'coffee-cherries': () =>
    scene(
      rect(0, 0, 1200, 800, fade('#CFE6CF', '#8DC2A0')),
      faint(0.5, [
        circle(240, 180, 150, '#E9F4DC'),
        circle(930, 130, 100, '#E9F4DC'),
        circle(1040, 620, 190, '#6FAE88'),
        circle(150, 680, 130, '#6FAE88'),
      ]),
      faint(0.55, at(1240, 150, 0.8, mirrored(branch(900, 9)), -10)),
      at(-40, 330, 1.35, branch(860, 3), 9),
      at(1180, 700, 0.95, mirrored(branch(620, 14)), 8),
    ),

  'drying-beds': () =>
    scene(
      sky(380, '#8CCBD0', '#F6E7C3'),
      sun(210, 150, 50, '#FFF7DC'),
      clouds(2, '#FFFFFF', 4, 70, 200),
      hills(14, 400, 160, '#8DBFB4', 5),
      hills(19, 450, 130, '#5C9F88', 6),
      bushes(2, [-20, 452], [1220, 430], 30, ['#3F8A66', '#4F9A74'], 30),
      rect(0, 450, 1200, 350, fade('#8FB56A', '#5C8A4E')),
      repeat(3, (row) => {
        // Each row is a bed nearer to the viewer, so lower and larger: y is 498, 594 and 690, and
        // size 0.62, 0.88 and 1.14. All heights and thicknesses below are multiplied by size to
        // keep the proportions.
        const [y, size] = [498 + row * 96, 0.62 + row * 0.26];
        // The posts come first, so that the bed hides their upper ends. The frame starts and ends
        // outside the canvas or close to its edge, further out with each row. The cherries keep
        // between 6 above and 11 below y, times size, which is within the red layer from 10 above
        // to 15 below. That layer takes its colour from a list of three by row, so a fourth bed
        // needs a fourth colour.
        return [
          repeat(9, (i) => stroke(`M${40 + i * 140} ${y + 20 * size}V${y + 76 * size}`, '#6B4A32', 9 * size)),
          path(
            `M${-40 - row * 20} ${y + 22 * size}L${20} ${y - 16 * size}H1180L${1240 + row * 20} ${y + 22 * size}Z`,
            '#D9B67F',
          ),
          path(
            `M${-20} ${y + 15 * size}L${40} ${y - 10 * size}H1160L1220 ${y + 15 * size}Z`,
            ['#B5402F', '#9A3B2C', '#7E3526'][row],
          ),
          faint(
            0.6,
            repeat(70, (i) =>
              circle(
                30 + ((i * 97) % 1140),
                y - 6 * size + ((i * 31) % 18) * size,
                5 * size,
                i % 4 ? '#D2583F' : '#6A2A20',
              ),
            ),
          ),
        ];
      }),
      at(360, 600, 1.5, person('#F3C65F', '#2D5A5C', '#8A5A3C', '#E9D3A0', 'M14 -96Q44 -88 66 -66')),
      at(
        800,
        690,
        1.8,
        mirrored(person('#C4483C', '#3E4A5C', '#7A4A30', '#E9D3A0', 'M14 -96Q44 -88 66 -66')),
      ),
      rect(0, 716, 1200, 90, fade('#7E3526', '#5C2519')),
      repeat(120, (i) =>
        circle(
          (i * 131) % 1200,
          726 + ((i * 37) % 74),
          11,
          ['#B5402F', '#C9503A', '#8A3526', '#D98A2E'][i % 4],
        ),
      ),
    ),

  // A ground full of beans with a heaped scoop on it, seen from above.
  beans: () => {
    // A single roll serves the whole ground. Each bean takes five values from it, for x, y, size,
    // colour and turn, so a further call in between would shift the look of the beans that follow.
    const roll = dice(5);
    // The 260 beans stand in 13 rows of 20, which reach 1216 by 792 and so fill the canvas; number
    // 45 belongs at 320,132. Up to 22 of shift either way hides the grid. The scoop is one group,
    // so its shadow, handle, bowl and beans are enlarged and tilted together. The handle comes
    // before the bowl, which covers the joint. The beans inside stay between -130 and 119 across
    // and -42 and 41 down, clear of the rim.
    return scene(
      rect(0, 0, 1200, 800, '#3A2118'),
      repeat(260, (i) =>
        at(
          (i % 20) * 64 + roll(-22, 22),
          Math.floor(i / 20) * 66 + roll(-22, 22),
          roll(0.78, 1.05),
          bean(['#6B3A22', '#7A4528', '#5C3220', '#8A5230'][Math.floor(roll(0, 4))], '#2B1710'),
          roll(0, 360),
        ),
      ),
      at(
        660,
        420,
        1.5,
        [
          faint(0.35, ellipse(20, 60, 270, 110, '#160B08')),
          path('M150 -34L430 -150Q462 -150 450 -112L186 30Z', across('#C98F5C', '#A86E42')),
          path('M-230 0C-230 -110 190 -110 200 0C190 110 -230 110 -230 0Z', across('#B57A4C', '#E0B07A')),
          path('M-202 0C-202 -84 160 -84 170 0C160 84 -202 84 -202 0Z', '#8A5638'),
          repeat(26, (i) =>
            at(
              -130 + ((i * 59) % 250),
              -42 + ((i * 23) % 84),
              0.6,
              bean(i % 2 ? '#4E2A1A' : '#5F3421', '#21110B'),
              i * 41,
            ),
          ),
        ],
        -8,
      ),
    );
  },

  // Two rows of bowls on a tilted cloth, seen from straight above.
  cupping: () => {
    // Circles around one centre from the outside in: rim, inner wall, and the coffee in the colour
    // given. The shadow comes first and is moved by 8,14, so it shows only at the lower right.
    const bowl = (colour: string): Shape => [
      faint(0.22, circle(8, 14, 82, '#1A0F0A')),
      circle(0, 0, 78, '#FFF8EC'),
      circle(0, 0, 68, '#E4D3BA'),
      circle(0, 0, 63, colour),
      circle(-18, -18, 26, '#FFFFFF18'),
      stroke('M-40 18Q-10 40 30 28', '#C98F5C66', 6),
    ];
    // The cloth is drawn around 0,0 so that the turn of -5 tilts it about the middle of the
    // canvas. The stripes have the same place and turn and must change with it. The bowls are not
    // in that group; they follow the tilt by rising 20 for every 225 to the right, which is also
    // about 5 degrees. The spoons subtract 60 from the turn in their list, so 58 lies almost level
    // at -2.
    return scene(
      rect(0, 0, 1200, 800, '#1E6E69'),
      repeat(9, (i) => rect(0, i * 90, 1200, 3, '#00000014')),
      at(600, 400, 1, rect(-660, -250, 1320, 500, '#F1DFC0'), -5),
      at(
        600,
        400,
        1,
        repeat(24, (i) => rect(-650 + i * 56, -250, 6, 500, '#D9763A33')),
        -5,
      ),
      [0, 1, 2, 3, 4].map((i) =>
        at(
          150 + i * 225,
          300 - i * 20,
          1.05,
          bowl(['#4A2817', '#5C3220', '#6B3A22', '#3E2014', '#52301E'][i]),
        ),
      ),
      [0, 1, 2, 3, 4].map((i) =>
        at(
          210 + i * 225,
          545 - i * 20,
          1.05,
          bowl(['#6B3A22', '#3E2014', '#4A2817', '#5C3220', '#6B3A22'][i]),
        ),
      ),
      [
        [40, 414, 58],
        [1010, 652, 46],
      ].map(([x, y, turn]) =>
        at(
          x,
          y,
          1,
          [
            stroke('M0 0H120', '#DCE6E2', 11),
            ellipse(148, 0, 34, 22, '#EEF4F1'),
            ellipse(148, 0, 24, 14, '#C5D2CD'),
          ],
          turn - 60,
        ),
      ),
      [
        [90, 690, 10],
        [330, 712, 70],
        [730, 690, 120],
        [1110, 640, 40],
        [1140, 110, 15],
        [60, 90, 80],
      ].map(([x, y, turn]) => at(x, y, 0.5, bean('#6B3A22', '#2B1710'), turn)),
    );
  },

  'cold-brew': () =>
    scene(
      sky(470, '#F9B98A', '#FCDFA8', '#FFF0CC'),
      sun(250, 230, 70, '#FFF7DC'),
      island(760, 476, 900, 110, '#E59A78', 3),
      sea(470, ['#F2B48A', '#E08A6B', '#B8606A'], '#FFF0D0', 9, 660),
      palm(60, 760, 640, 90, '#7A3F3A', ['#A8504A', '#8A3F48']),
      wood(640, '#7A4B3E', '#4A2A2E'),
      // A glass with ice, and the jar it came from.
      ellipse(540, 712, 130, 16, '#00000030'),
      path('M430 300H650L626 694Q624 708 608 708H472Q456 708 454 694Z', '#FFFFFF55'),
      path(
        'M436 396H644L626 690Q624 702 608 702H472Q456 702 454 690Z',
        fade('#C98F5C', '#6B3A22', '#3A1F14'),
      ),
      [
        [476, 400, 12],
        [548, 388, -10],
        [504, 470, 24],
        [574, 466, 4],
      ].map(([x, y, turn]) =>
        at(x, y, 1, [rect(0, 0, 62, 62, '#FFFFFF77', 11), rect(8, 8, 26, 10, '#FFFFFFAA', 5)], turn),
      ),
      stroke('M600 240L566 640', '#0F5C57', 13),
      stroke('M430 300H650L626 694Q624 708 608 708H472Q456 708 454 694Z', '#FFFFFFAA', 6),
      circle(660, 306, 56, '#F3B53F'),
      circle(660, 306, 46, '#FFE7A0'),
      stroke('M660 262V350M616 306H704M630 276L690 336M690 276L630 336', '#F3B53F', 5),
      ellipse(880, 712, 130, 14, '#00000030'),
      path(
        'M780 380H980Q1004 400 1004 440V680Q1004 708 976 708H784Q756 708 756 680V440Q756 400 780 380Z',
        '#FFFFFF44',
      ),
      path('M760 470H1000V680Q1000 704 976 704H784Q760 704 760 680Z', fade('#5C3220', '#2B1710')),
      rect(776, 346, 208, 42, '#C9A26B', 9),
      rect(800, 520, 160, 100, '#F6EFE2', 8),
      at(880, 570, 0.7, bean('#6B3A22', '#2B1710'), -20),
    ),

  'coffee-bags': () =>
    scene(
      rect(0, 0, 1200, 800, fade('#F3DDB8', '#E9C28E')),
      circle(600, 380, 350, '#FBEFD8'),
      wood(650, '#A86E42', '#6B3F2A'),
      at(330, 690, 1.12, bags.ember),
      at(870, 690, 1.12, bags.undertow),
      at(600, 712, 1.3, bags.reef),
      [
        [120, 724, 20],
        [170, 758, 70],
        [1060, 740, 130],
        [1120, 716, 40],
        [1010, 770, 15],
      ].map(([x, y, turn]) => at(x, y, 0.5, bean('#6B3A22', '#2B1710'), turn)),
    ),

  // A table from above, with each dish as a group around its own 0,0, so a plate can be moved
  // together with its food by one pair of numbers.
  breakfast: () => {
    // r is the outer edge and the inside takes 0.78 of it: 230 leaves about 179 for food, 120
    // about 94. The shadow is moved by the same 8,14 whatever the size.
    const plate = (r: number, rim: string, inside: string): Shape => [
      faint(0.2, circle(8, 14, r, '#1A0F0A')),
      circle(0, 0, r, rim),
      circle(0, 0, r * 0.78, inside),
    ];
    // The group here serves only the turn, so that the light streak turns with the fritter. Place
    // and size come from the group that the caller puts around it.
    const fritter = (turn: number): Shape =>
      at(
        0,
        0,
        1,
        [
          path('M-78 18Q-20 -54 78 -14Q92 10 66 22Q-10 -8 -60 38Q-84 40 -78 18Z', '#E0993F'),
          stroke('M-56 16Q0 -30 60 -4', '#F6C878', 9),
        ],
        turn,
      );
    // Eight boards of 102 make 816, enough to cover the height. The remainder moves the grain mark
    // about from board to board: it starts at 60, 430, 800 and then 270. The leaves come before
    // the plates, which therefore lie over them, and the sauce comes after the three fritters to
    // run across them all.
    return scene(
      rect(0, 0, 1200, 800, '#C98F5C'),
      repeat(8, (i) => [
        rect(0, i * 102, 1200, 4, '#00000020'),
        rect(((i * 370) % 900) + 60, i * 102 + 50, 220, 3, '#0000000F', 2),
      ]),
      at(120, 660, 1, leaf(620, '#2F7A4F', '#7DB985'), -32),
      at(1180, 90, 1, leaf(520, '#3F9260', '#8CC79A'), 168),
      at(560, 400, 1, [
        plate(230, '#FFF8EC', '#F1E4CE'),
        at(-60, -60, 1.2, fritter(10)),
        at(30, 0, 1.25, fritter(-24)),
        at(-40, 76, 1.2, fritter(16)),
        stroke('M-120 -100Q-40 -10 40 -60T120 60', '#5A2E18', 9),
      ]),
      at(930, 300, 1, [
        plate(128, '#0F5C57', '#FFF8EC'),
        circle(0, 0, 74, '#FFFDF7'),
        circle(0, 0, 64, '#4A2817'),
        stroke('M-30 -16Q0 14 34 -10', '#C98F5C', 8),
        stroke('M70 -24Q112 -26 108 10', '#FFFDF7', 17),
      ]),
      at(930, 600, 1, [
        plate(120, '#D9763A', '#FFF1D8'),
        [
          [-36, -24],
          [34, -30],
          [0, 34],
          [-54, 30],
          [56, 28],
        ].map(([x, y], i) => [
          circle(x, y, 31, i % 2 ? '#F3B53F' : '#E9603F'),
          circle(x - 8, y - 8, 9, '#FFFFFF44'),
        ]),
      ]),
      at(240, 250, 1, [
        plate(120, '#F3C65F', '#FFF8EC'),
        path('M-70 0A70 70 0 0 1 70 0Z', '#E9603F'),
        path('M-70 0H70L62 12H-62Z', '#CFE6A8'),
        [
          [-36, -22],
          [0, -36],
          [34, -22],
          [0, -12],
        ].map(([x, y]) => ellipse(x, y, 4, 8, '#3A1A18')),
      ]),
      stroke('M326 520V700M310 470V530Q326 550 342 530V470M326 470V530', '#EEF4F1', 8),
    );
  },
};
