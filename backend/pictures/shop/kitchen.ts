/*
 * Draws the brewing gear and storage goods, each paired with a wall, a detail point and a
 * backdrop. Two helpers cover the pieces that appear more than once, a lidded tin in chosen
 * colours and a glass filled to a given height; the other goods are drawn directly in the table.
 * Depth comes from list order alone, with ground shadows first and lids, highlights or handles
 * placed before or after the body as they need to be hidden or seen. Repeated parts get their
 * positions and turns from the loop index, so their layout is the same each time.
 */
import { across, at, circle, ellipse, fade, path, rect, repeat, stroke, type Shape } from '../drawing';
import { bean, boatSign, steam } from '../things';
import { dusk, garden, lagoon, type Good } from './views';

/**
 * Stands on 0 and rises to the knob at about -383. The body stops at -300, and the lid, painted
 * later, reaches from -350 down to -276, so it overlaps the body and no gap shows between them.
 * The shade ellipse under the lid ends at -274 and leaves a thin dark line along the lid's middle.
 * The bean on the round label takes the label's own colour as its second argument, so those two
 * should change together.
 */
const tin = (colour: string, shade: string): Shape => [
  ellipse(0, 2, 130, 14, '#00000026'),
  path('M-120 -300V-16Q-120 14 0 14Q120 14 120 -16V-300Z', across(colour, colour, shade)),
  ellipse(0, -300, 120, 26, shade),
  path('M-128 -350V-306Q-128 -276 0 -276Q128 -276 128 -306V-350Z', across('#F6EFE2', '#E9DFCB', '#C9B997')),
  ellipse(0, -350, 128, 28, '#FFFDF7'),
  circle(0, -366, 17, '#C9A26B'),
  circle(0, -140, 62, '#F6EFE2'),
  at(0, -140, 0.84, bean('#6B3A22', '#F6EFE2'), -24),
];

/**
 * The level is the height of the drink's surface above the base, drawn at y -level. The surface
 * ellipse has a fixed half-width of 110, while the glass wall at that height is 96 + (level - 20)
 * / 15 from the middle: about 110.7 for level 240 and 112.5 for 268. Below 230 the ellipse would
 * be wider than the glass, and above 303 its back edge would rise past the rim at -320. The dark
 * layer at the bottom is fixed too, with its edges at -84. The outline follows the drink so its
 * edge stays visible.
 */
const glass = (level: number): Shape => [
  ellipse(0, 4, 120, 14, '#00000026'),
  path('M-116 -320H116L96 -20Q94 0 74 0H-74Q-94 0 -96 -20Z', '#FFFFFF77'),
  path(
    `M${-112 + level * 0.02} ${-level}H${112 - level * 0.02}L92 -24Q90 -8 72 -8H-72Q-90 -8 -92 -24Z`,
    fade('#6B3A22', '#4A2817'),
  ),
  path('M-98 -84Q0 -66 98 -84L92 -24Q90 -8 72 -8H-72Q-90 -8 -92 -24Z', '#2B1710'),
  ellipse(0, -level, 110, 17, '#A9683A'),
  stroke('M-116 -320H116L96 -20Q94 0 74 0H-74Q-94 0 -96 -20Z', '#FFFFFFCC', 7),
  rect(-92, -280, 14, 200, '#FFFFFF99', 7),
];

/**
 * The filters fan from -36 to 36 about their tips at -250, which the box front, starting at -330
 * and painted later, hides. The large middle tin is last because it overlaps the two beside it.
 * Beans in the scoop are scattered by remainders, with no dice: bean 2 has 118 % 224, so x is 6,
 * and y is -66 + 74 * 0.975, about 6. That factor falls from 1 in the middle to about 0.53 at the
 * sides, which keeps the outer beans higher, following the round bowl. The moka pot's facets are
 * pairs of outline and flat colour.
 */
export const kitchenGoods = {
  'drip-kit': {
    thing: at(-450, -770, 1, [
      ellipse(450, 772, 210, 20, '#00000026'),
      path('M330 470Q250 560 300 770H600Q650 560 570 470Z', across('#2C9790', '#1E7A78', '#0B4541')),
      stroke('M292 640Q450 690 608 640', '#F6EFE2', 14),
      stroke('M584 510C700 500 710 660 606 670', '#0B4541', 26),
      rect(316, 440, 268, 34, '#C9A26B', 15),
      path('M246 220H654L520 440H380Z', across('#F6EFE2', '#F6EFE2', '#D9C4A2')),
      path('M262 246H638L618 280H282Z', '#1E7A78'),
      ellipse(450, 220, 204, 40, '#FFFDF7'),
      ellipse(450, 226, 174, 28, '#D9C4A2'),
      stroke('M646 252C740 250 740 360 586 356', '#D9C4A2', 22),
    ]),
    wall: ['#F7E9D2', '#E5C298'],
    detail: [20, -440, 1.8],
    place: garden,
  },

  mug: {
    thing: at(-450, -770, 1, [
      ellipse(430, 742, 230, 22, '#00000026'),
      stroke('M610 420C780 400 780 640 604 640', '#E9E3D8', 40),
      stroke('M610 420C780 400 780 640 604 640', '#1D5C8A', 8),
      path('M220 330H640V680Q640 742 578 742H282Q220 742 220 680Z', across('#FFFFFF', '#F6F1E8', '#DCD4C6')),
      ellipse(430, 330, 210, 42, '#1D5C8A'),
      ellipse(430, 332, 190, 33, '#F6F1E8'),
      ellipse(430, 340, 176, 25, '#4A2817'),
      at(430, 590, 0.78, boatSign('#1D5C8A')),
      at(410, 270, 1.1, steam()),
    ]),
    wall: ['#FDE7D0', '#F2B089'],
    detail: [-20, -250, 1.9],
    place: lagoon,
  },

  mill: {
    thing: [
      ellipse(0, 4, 220, 18, '#00000026'),
      path('M-176 -250H176L196 -20H-196Z', across('#B57A4C', '#A06840', '#6B3F2A')),
      rect(-210, -24, 420, 28, '#5B3D2C', 8),
      rect(-190, -274, 380, 30, '#5B3D2C', 8),
      rect(-110, -170, 220, 104, '#8A5638', 6),
      rect(-98, -158, 196, 80, '#C98F5C', 4),
      circle(0, -118, 17, '#E0C27A'),
      path('M-150 -276Q-140 -420 0 -430Q140 -420 150 -276Z', across('#E9CF8E', '#C9A252', '#8F6B2C')),
      path('M-150 -276Q-140 -420 0 -430Q-92 -400 -100 -276Z', '#FFFFFF33'),
      path('M-60 -276Q-40 -392 30 -426Q8 -340 20 -276Z', '#4A2817'),
      rect(-12, -500, 24, 84, '#5E6E70', 6),
      stroke('M0 -490H190', '#7E9092', 22),
      rect(176, -590, 26, 96, '#5E6E70', 8),
      ellipse(189, -600, 34, 40, '#C4483C'),
      ellipse(180, -614, 12, 12, '#FFFFFF55'),
    ],
    wall: ['#E3EEEA', '#A9C9C0'],
    detail: [60, -440, 1.7],
    place: garden,
  },

  kettle: {
    thing: at(20, 0, 1.2, [
      ellipse(20, 4, 230, 18, '#00000026'),
      stroke('M-130 -90C-260 -90 -206 -300 -286 -330C-312 -338 -330 -320 -334 -300', '#C9D3D2', 30),
      stroke('M-130 -96C-252 -100 -200 -300 -282 -336', '#F6FAF9', 8),
      path(
        'M-150 -290H170L206 -24Q204 0 176 0H-156Q-184 0 -186 -24Z',
        across('#EEF4F2', '#C5D0CE', '#8B9B9A'),
      ),
      path('M-150 -290H170L174 -262H-154Z', '#7E9092'),
      path('M-96 -292Q10 -356 116 -292Z', across('#EEF4F2', '#A9B7B5')),
      circle(10, -346, 22, '#5B3D2C'),
      stroke('M150 -262C330 -330 340 -60 190 -60', '#5B3D2C', 32),
      path('M-110 -250L-132 -40H-96L-78 -250Z', '#FFFFFF77'),
    ]),
    wall: ['#DDEBF0', '#9DBFCB'],
    detail: [-130, -270, 1.5],
    place: dusk,
  },

  filters: {
    thing: [
      ellipse(0, 4, 280, 18, '#00000026'),
      repeat(7, (i) =>
        at(
          -20,
          -250,
          1,
          [
            path('M-150 -250Q0 -300 150 -250L34 0H-34Z', '#FFFDF7'),
            stroke('M-150 -250Q0 -300 150 -250L34 0', '#C9B48C', 6),
          ],
          -36 + i * 12,
        ),
      ),
      path('M-240 -330H240L230 0H-230Z', across('#D9A36E', '#C98F5C', '#A86E42')),
      rect(-170, -270, 340, 200, '#FFF8EC', 10),
      path('M-80 -240H80L24 -110H-24Z', '#1E7A78'),
      circle(0, -90, 9, '#1E7A78'),
    ],
    wall: ['#F6EFE2', '#DCC7A5'],
    detail: [0, -400, 1.7],
    place: garden,
  },

  glasses: {
    thing: [
      at(-150, 0, 1.16, [
        glass(240),
        ellipse(0, -324, 130, 20, '#B9C7C2'),
        ellipse(0, -332, 130, 20, '#E6EEEB'),
        circle(0, -356, 18, '#7E9092'),
      ]),
      at(160, 0, 1.16, [glass(268), at(0, -320, 0.8, steam())]),
    ],
    wall: ['#FBEBD2', '#E9BF8C'],
    detail: [-150, -150, 1.8],
    place: lagoon,
  },

  tins: {
    thing: [
      at(-190, -20, 1.1, tin('#E07B45', '#A8501C')),
      at(190, -20, 1.1, tin('#2F3F63', '#141D36')),
      at(0, 0, 1.4, tin('#2FA39A', '#0F5C57')),
    ],
    wall: ['#FFF1DA', '#F2C88F'],
    detail: [0, -220, 1.8],
    place: garden,
  },

  scoop: {
    thing: [
      ellipse(0, -44, 280, 40, '#0000001F'),
      at(
        -30,
        -190,
        1.15,
        [
          path('M120 -40Q260 -74 330 -56Q372 -30 330 0Q250 24 120 34Z', across('#C9A27A', '#A98560')),
          stroke('M170 -26Q260 -48 318 -34M180 4Q250 -2 300 -10', '#7E6045', 4),
          ellipse(0, 0, 178, 118, '#B08C66'),
          ellipse(0, -10, 158, 98, '#7E6045'),
          repeat(30, (i) =>
            at(
              -112 + ((i * 59) % 224),
              -66 + ((i * 37) % 104) * (1 - Math.abs(((i * 59) % 224) - 112) / 240),
              0.55,
              bean(i % 2 ? '#6B3A22' : '#7F4A2C', '#2B1710'),
              i * 41,
            ),
          ),
        ],
        -14,
      ),
      [
        [-250, -20, 20],
        [-170, 16, 80],
        [220, 10, 130],
        [120, 30, 40],
      ].map(([x, y, turn]) => at(x, y, 0.6, bean('#6B3A22', '#2B1710'), turn)),
    ],
    wall: ['#E9EFE8', '#B4C9B8'],
    detail: [-40, -200, 1.9],
    place: lagoon,
  },

  moka: {
    thing: [
      ellipse(0, 4, 190, 18, '#00000026'),
      [
        ['M-170 0L-146 -230H-80L-94 0Z', '#9FAEAD'],
        ['M-94 0L-80 -230H0V0Z', '#E3EAE8'],
        ['M0 0V-230H80L94 0Z', '#C5D0CE'],
        ['M94 0L80 -230H146L170 0Z', '#83918F'],
        ['M-130 -270L-172 -500H-92L-70 -270Z', '#9FAEAD'],
        ['M-70 -270L-92 -500H0V-270Z', '#E3EAE8'],
        ['M0 -270V-500H92L70 -270Z', '#C5D0CE'],
        ['M70 -270L92 -500H172L130 -270Z', '#83918F'],
        ['M-172 -500L-236 -494L-150 -380Z', '#B7C4C2'],
      ].map(([shape, colour]) => path(shape, colour)),
      rect(-150, -272, 300, 44, '#6E7E7D', 8),
      circle(-100, -120, 15, '#C9A252'),
      path('M-176 -500H176L60 -556H-60Z', across('#E3EAE8', '#A9B7B5')),
      rect(-20, -604, 40, 52, '#2B2326', 12),
      path(
        'M150 -490L300 -476Q316 -474 312 -456L268 -250Q264 -236 250 -240L232 -246L262 -430L146 -440Z',
        '#2B2326',
      ),
    ],
    wall: ['#FCE0D2', '#EBA48A'],
    detail: [-40, -440, 1.8],
    place: dusk,
  },
} satisfies Record<string, Good>;
