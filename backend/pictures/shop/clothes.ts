/*
 * Draws the garments and bags for sale as nested lists of vector shapes, with upward as negative y
 * and 0 near the bottom of each piece. Later shapes paint over earlier ones, so the order within a
 * list decides what is in front. Small helper functions take colours, a pattern or contents and
 * return one drawing; the exported table calls them, sets the result in position with at, and adds
 * wall colours, a detail point and a backdrop. The three shirts differ only in their colours and
 * walls, and the two market bags share one helper with different contents.
 */
import { across, at, circle, ellipse, fade, faint, path, rect, repeat, stroke, type Shape } from '../drawing';
import { leaf } from '../nature';
import { garden, lagoon, washingLine, type Good } from './views';

/** A short-sleeved shirt with leaves on it, 580 wide and 600 tall; 0,0 is the middle of its hem. */
const shirt = (cloth: string, shade: string, print: string): Shape => [
  path(
    'M-80 -606Q0 -560 80 -606L160 -572L296 -436L212 -346L164 -392L170 -4Q0 14 -170 -4L-164 -392L-212 -346L-296 -436L-160 -572Z',
    across(cloth, cloth, shade),
  ),
  path('M-80 -606Q0 -520 80 -606Q0 -580 -80 -606Z', shade),
  [
    [-116, -330, -50],
    [-60, -460, 20],
    [-112, -180, 10],
    [-60, -70, -60],
    [64, -210, -30],
    [120, -90, -100],
    [100, -250, 200],
    [-226, -440, -20],
    [222, -420, 200],
    [60, -50, 190],
  ].map(([x, y, turn]) =>
    at(x, y, 1, [leaf(74, print, shade), at(0, 0, 0.7, leaf(74, print, shade), 60)], turn),
  ),
  stroke('M0 -560V4', shade, 5),
  repeat(5, (i) => circle(0, -496 + i * 108, 9, '#FFF8EC')),
  // The pocket, and what it is for.
  ellipse(96, -424, 26, 32, '#FFF8EC'),
  path('M54 -420H138V-336Q96 -312 54 -336Z', cloth),
  stroke('M54 -420H138V-336Q96 -312 54 -336Z', shade, 5),
  path('M-80 -606L-6 -548L-66 -500L-112 -588Z', cloth),
  path('M80 -606L6 -548L66 -500L112 -588Z', cloth),
  stroke('M-80 -606L-6 -548L-66 -500L-112 -588M80 -606L6 -548L66 -500L112 -588', shade, 5),
  stroke('M-274 -454L-204 -364M274 -454L204 -364', shade, 4),
];

/**
 * The leg runs from -420 down to the heel and the foot points right. The pattern is laid straight
 * over the body and nothing clips it, so a caller must keep it inside the outline: the striped
 * sock's bars start at -70 and are 140 wide, exactly the width of the leg. The toe, heel and cuff
 * come after the pattern and cover whatever strays under them. The six ribs run from x -58 to 57,
 * inside the cuff's -78 to 78.
 */
const sock = (colour: string, toe: string, pattern: Shape): Shape => [
  path(
    'M-70 -420H70V-170Q72 -130 110 -104L196 -46Q226 -14 190 16Q150 40 92 18L-20 -40Q-70 -66 -70 -130Z',
    colour,
  ),
  pattern,
  path('M150 -78L196 -46Q226 -14 190 16Q160 34 118 26Q104 -30 150 -78Z', toe),
  path('M-70 -160Q-20 -130 -10 -36L-20 -40Q-70 -66 -70 -130Z', toe),
  rect(-78, -440, 156, 62, toe, 12),
  repeat(6, (i) => rect(-58 + i * 22, -430, 5, 42, '#FFFFFF44', 2)),
];

/**
 * The back handle comes first, then the contents, then the front panel, which is what makes things
 * look as if they sit in the bag. The panel's top edge is at -380, so contents should reach below
 * that or they will seem to float. The middle mango, for example, is centred at -424 with a
 * half-height of 76 * 1.1, about 84, so it ends near -340 and its lowest 40 units are hidden. The
 * cat's outline closes at -360 for the same reason. The front straps are painted after the panel.
 */
const tote = (inside: Shape): Shape => [
  ellipse(0, 4, 230, 18, '#00000026'),
  stroke('M-110 -360C-110 -620 110 -620 110 -360', '#A8501C', 22),
  inside,
  path('M-220 -380H220L200 -16Q198 0 180 0H-180Q-198 0 -200 -16Z', across('#FBF3E2', '#F1E2C4', '#D4BC92')),
  stroke('M-214 -350H214', '#D9C4A2', 5),
  stroke('M-110 -380V-290M110 -380V-290', '#D9763A', 26),
  at(0, -170, 1, [
    circle(0, 0, 96, '#0F5C57'),
    path('M-96 10Q-50 -18 0 10T96 10Q92 70 0 96Q-92 70 -96 10Z', '#2FA39A'),
    path('M-50 4L-36 26H36L54 0Z', '#F6EFE2'),
    stroke('M0 0V-66', '#F6EFE2', 7),
    path('M8 -64Q46 -30 48 -10H8Z', '#F6C878'),
  ]),
];

/**
 * The origin is the middle of the fruit, not its base, so the caller places and turns it about its
 * centre. The colour passed in is just one end of the fade; the other is fixed, which keeps a
 * bagful looking alike. The pale highlight turns with the fruit.
 */
const mango = (colour: string): Shape => [
  ellipse(0, 0, 62, 76, fade(colour, '#E9603F')),
  ellipse(-18, -26, 14, 22, '#FFFFFF55'),
];

/**
 * The satisfies clause checks the entries against Good while keeping their exact keys in the type.
 * The detail point is in the finished drawing's coordinates, after any scaling. The first number
 * given to washingLine follows the top of the garment: 512 for an apron whose bib starts at 510,
 * and 522 for socks whose left cuff ends at 10 + 440 * 1.16, about 520, so resizing a garment
 * means changing both. The hat's seven straw rings narrow by the square of i, from a half-width of
 * 166 to 94; from an eleventh ring on, the ends would cross over.
 */
export const clothes = {
  shirt: {
    thing: at(0, 0, 1.04, shirt('#2FA39A', '#0F5C57', '#F6EFE2')),
    wall: ['#FFF3DD', '#F3CF9C'],
    detail: [70, -440, 2],
    place: washingLine(606, -125, 125),
  },
  'shirt-lantern': {
    thing: at(0, 0, 1.04, shirt('#E98A4A', '#A8501C', '#FFE7A8')),
    wall: ['#E6F1EE', '#A5CCC6'],
    detail: [70, -440, 2],
    place: washingLine(606, -125, 125),
  },
  'shirt-night': {
    thing: at(0, 0, 1.04, shirt('#34456E', '#18223F', '#8FB8C9')),
    wall: ['#F3E6DC', '#DDB59A'],
    detail: [70, -440, 2],
    place: washingLine(606, -125, 125),
  },

  apron: {
    thing: [
      stroke('M-110 -500C-120 -660 120 -660 110 -500', '#5B3D2C', 14),
      stroke('M-190 -330Q-270 -300 -286 -190M190 -330Q280 -310 296 -220', '#5B3D2C', 13),
      path(
        'M-122 -510H122Q130 -380 206 -330L216 0Q0 22 -216 0L-206 -330Q-130 -380 -122 -510Z',
        across('#3F6E70', '#335C5E', '#1F3E42'),
      ),
      stroke('M-112 -490H112', '#C9A26B', 6),
      rect(86, -330, 12, 110, '#C9A27A', 5),
      ellipse(92, -340, 26, 22, '#B08C66'),
      path('M-150 -250H-20V-110Q-84 -90 -150 -110Z', '#2A4E51'),
      path('M20 -250H150V-110Q84 -90 20 -110Z', '#2A4E51'),
      stroke('M-150 -250H-20V-110Q-84 -90 -150 -110ZM20 -250H150V-110Q84 -90 20 -110Z', '#C9A26B', 5),
      at(
        -84,
        -252,
        1,
        [path('M-40 0V-60H34V0Z', '#FFFDF7'), stroke('M-26 -44H20M-26 -28H12M-26 -12H18', '#8C97AC', 4)],
        -6,
      ),
      circle(0, -420, 34, '#C9A26B'),
      circle(0, -420, 25, '#335C5E'),
      stroke('M-14 -420Q0 -430 14 -420', '#C9A26B', 6),
    ],
    wall: ['#F7E9D2', '#E0BB8C'],
    detail: [-10, -240, 1.8],
    place: washingLine(512, -100, 100),
  },

  hat: {
    thing: [
      ellipse(0, -20, 320, 40, '#00000022'),
      stroke('M-150 -120Q-60 60 0 40Q70 56 150 -120', '#7A4B2E', 8),
      circle(0, 40, 13, '#C4483C'),
      path(
        'M-324 -110Q-300 -170 -150 -210H150Q300 -170 324 -110Q200 -40 0 -40Q-200 -40 -324 -110Z',
        fade('#EED9A2', '#C9A25E'),
      ),
      path(
        'M-176 -196Q-150 -420 0 -430Q150 -420 176 -196Q90 -150 0 -150Q-90 -150 -176 -196Z',
        across('#F6E6B8', '#E4C987', '#B98F4C'),
      ),
      faint(0.4, [
        repeat(7, (i) =>
          stroke(
            `M${-166 + i * i * 2} ${-216 - i * 28}Q0 ${-168 - i * 28} ${166 - i * i * 2} ${-216 - i * 28}`,
            '#9A7436',
            4,
          ),
        ),
        repeat(11, (i) =>
          stroke(`M${-150 + i * 30} ${-160 - (5 - Math.abs(i - 5)) * 3}L${-80 + i * 16} -410`, '#9A7436', 3),
        ),
        repeat(17, (i) =>
          stroke(
            `M${-200 + i * 25} ${-150 + Math.abs(i - 8) * -3}L${-304 + i * 38} ${-62 - Math.abs(i - 8) * 5}`,
            '#9A7436',
            4,
          ),
        ),
      ]),
      path('M-178 -214Q0 -130 178 -214L174 -256Q0 -176 -174 -256Z', '#C4483C'),
    ],
    wall: ['#DDF0EA', '#98CDBD'],
    detail: [60, -230, 1.9],
    place: garden,
  },

  'market-bag': {
    thing: tote([
      at(-120, -400, 1, mango('#F3C65F'), -20),
      at(120, -396, 1, mango('#F0B04A'), 24),
      at(0, -424, 1.1, mango('#F6D27A'), 4),
      stroke('M0 -500Q10 -530 30 -536', '#5B3D2C', 8),
      at(30, -536, 1, leaf(90, '#2F8A5A', '#A9DBB2'), -10),
    ]),
    wall: ['#E4F0D8', '#AACB97'],
    detail: [0, -370, 1.8],
    place: lagoon,
  },
  'market-cat': {
    thing: tote([
      path(
        'M-110 -360Q-152 -450 -108 -506L-104 -572L-46 -520H46L104 -572L108 -506Q152 -450 110 -360Z',
        '#E08A45',
      ),
      path('M-94 -546L-90 -506L-62 -520ZM94 -546L90 -506L62 -520Z', '#F6C6A0'),
      stroke('M-30 -508V-480M0 -510V-476M30 -508V-480', '#A8501C', 9),
      ellipse(-44, -444, 15, 17, '#F6E9A8'),
      ellipse(44, -444, 15, 17, '#F6E9A8'),
      ellipse(-44, -444, 5, 15, '#1F1512'),
      ellipse(44, -444, 5, 15, '#1F1512'),
      path('M-12 -420H12L0 -406Z', '#7A2F2A'),
      stroke(
        'M0 -406Q-14 -392 -26 -400M0 -406Q14 -392 26 -400M-60 -410L-130 -424M-60 -400L-130 -396M60 -410L130 -424M60 -400L130 -396',
        '#5B2F1A',
        4,
      ),
    ]),
    wall: ['#FCE6EC', '#E8B0BE'],
    detail: [0, -430, 2],
    place: garden,
  },

  socks: {
    thing: [
      at(
        -110,
        -10,
        1.16,
        sock(
          '#5DB9B2',
          '#0F5C57',
          [0, 1, 2, 3].map((i) => rect(-70, -350 + i * 56, 140, 24, '#F6EFE2')),
        ),
      ),
      at(
        90,
        -30,
        1.16,
        sock(
          '#F3C65F',
          '#C4483C',
          [
            [-30, -340],
            [30, -300],
            [-34, -250],
            [28, -210],
            [-20, -160],
            [44, -110],
            [96, -50],
            [20, -70],
          ].map(([x, y]) => circle(x, y, 15, '#E9603F')),
        ),
        10,
      ),
    ],
    wall: ['#EFE6F4', '#C3B0D3'],
    detail: [20, -330, 1.8],
    place: washingLine(522, -110, 180),
  },

  cape: {
    thing: [
      ellipse(0, 6, 280, 20, '#00000026'),
      path(
        'M-110 -520Q-120 -660 0 -664Q120 -660 110 -520L270 -30Q140 16 0 14Q-140 16 -270 -30Z',
        across('#F6CF5C', '#EDB73A', '#B9831C'),
      ),
      path('M-76 -530Q-80 -626 0 -628Q80 -626 76 -530Q40 -486 0 -482Q-40 -486 -76 -530Z', '#6B4A14'),
      path(
        'M-110 -520Q-60 -460 0 -458Q60 -460 110 -520L124 -476Q60 -420 0 -418Q-60 -420 -124 -476Z',
        '#FADD86',
      ),
      stroke('M0 -418V12', '#B9831C', 6),
      repeat(4, (i) => [
        rect(-26, -370 + i * 84, 52, 13, '#6B4A14', 6),
        circle(0, -364 + i * 84, 10, '#FFF3CF'),
      ]),
      stroke('M-130 -430Q-150 -200 -190 -40M130 -430Q150 -200 190 -40', '#B9831C66', 7),
      [
        [-250, -480],
        [-210, -330],
        [230, -500],
        [210, -340],
        [-290, -250],
        [290, -230],
        [-170, -600],
        [180, -620],
      ].map(([x, y]) => path(`M${x} ${y}q-18 30 0 40q18 -10 0 -40Z`, '#5E93B8')),
    ],
    wall: ['#D3DFE8', '#8FA9BD'],
    detail: [0, -500, 1.8],
    place: lagoon,
  },
} satisfies Record<string, Good>;
