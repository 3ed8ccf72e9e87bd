/*
 * Builds the things that the pictures share, such as boats, figures, cups, lamps and bags, as
 * Shape values in colours that the caller picks. They are drawn around an origin of their own, so
 * a caller moves and scales them with at. Later shapes in a list cover earlier ones, which is why
 * shadows on the ground come first and translucent black or white comes after the colour that it
 * tints. The lamp and the coffee bag append two hex digits to a colour to make it translucent, so
 * lantern's colour and the second paper colour must be written as # and six digits. The functions
 * keep no state; lanterns calls lantern for each lamp, and coffeeBag takes any finished shape as
 * its sign.
 */
import {
  across,
  at,
  circle,
  ellipse,
  fade,
  faint,
  glow,
  path,
  rect,
  repeat,
  stroke,
  type Shape,
} from './drawing';

/** A wooden boat, 300 long; 0,0 is the waterline in its middle. */
export const boat = (hull: string, stripe: string, inside = '#5A3A28'): Shape => [
  path('M-150 -46C-120 -30 110 -30 158 -62C140 -14 112 8 92 10L-96 10C-126 4 -144 -20 -150 -46Z', hull),
  path('M-150 -46C-120 -30 110 -30 158 -62L153 -48C108 -18 -118 -18 -145 -33Z', stripe),
  path('M-128 -40C-90 -30 80 -31 122 -47C90 -38 -90 -38 -128 -40Z', inside),
];

/** The sign of the house, 380 wide: a sail above a wave. */
export const boatSign = (colour: string): Shape => [
  path('M-150 -46C-120 -30 110 -30 158 -62C140 -14 112 8 92 10L-96 10C-126 4 -144 -20 -150 -46Z', colour),
  stroke('M0 -40V-170', colour, 10),
  path('M10 -164Q92 -110 98 -62H10Z', colour),
  stroke('M-190 40Q-160 22 -130 40T-70 40T-10 40T50 40T110 40T170 40', colour, 10),
];

/** A small figure that sits; 0,0 is where it sits. */
export const sitter = (shirt: string, skin: string, hat?: string): Shape => [
  path('M-20 0C-22 -34 -12 -50 2 -50C18 -50 24 -30 22 0Z', shirt),
  circle(3, -64, 14, skin),
  hat
    ? path('M-22 -66Q3 -98 28 -66Q3 -74 -22 -66Z', hat)
    : path('M-12 -66Q-10 -84 6 -80Q20 -78 17 -62Q6 -74 -12 -66Z', '#2A1D18'),
];

/** A standing figure, about 150 tall; 0,0 is between the feet. */
export const person = (
  shirt: string,
  trousers: string,
  skin: string,
  hat?: string,
  arm = 'M14 -96Q34 -78 30 -52',
): Shape => [
  stroke('M-9 -52L-11 -4M9 -52L11 -4', trousers, 17),
  path('M-22 -50C-24 -92 -18 -112 0 -112C18 -112 24 -92 22 -50Q0 -42 -22 -50Z', shirt),
  stroke('M-15 -96Q-32 -76 -28 -54', skin, 10),
  stroke(arm, skin, 10),
  rect(-5, -122, 10, 14, skin, 4),
  circle(0, -132, 15, skin),
  hat
    ? path('M-28 -136Q0 -172 28 -136Q0 -144 -28 -136Z', hat)
    : path('M-16 -132Q-18 -152 2 -151Q19 -149 16 -130Q8 -144 -16 -132Z', '#2A1D18'),
];

/**
 * Three wisps that start at or just above y = 0 and climb to -150, -108 and -74, so the origin
 * belongs on the surface of the drink. The last one is thinner as well as shorter.
 */
export const steam = (colour = '#FFFFFF'): Shape =>
  faint(0.55, [
    stroke('M-26 0C-50 -34 2 -52 -22 -96C-36 -122 -18 -138 -12 -150', colour, 9),
    stroke('M12 -6C-10 -40 40 -62 14 -108', colour, 9),
    stroke('M44 0C26 -26 62 -44 46 -74', colour, 7),
  ]);

/** A cup of coffee on its saucer, 260 wide; 0,0 is the middle of the rim. */
export const cup = (body: string, shade: string, rim: string, coffee = '#4A2817'): Shape => [
  ellipse(0, 156, 190, 30, '#00000022'),
  ellipse(0, 146, 176, 28, shade),
  ellipse(0, 139, 176, 26, rim),
  ellipse(0, 138, 120, 15, shade),
  stroke('M112 26C190 14 196 96 92 98', body, 22),
  path('M-128 0C-126 92 -84 146 0 146C84 146 126 92 128 0Z', across(body, body, shade)),
  ellipse(0, 0, 128, 30, rim),
  ellipse(0, 3, 114, 24, coffee),
  path('M-112 2A114 24 0 0 1 112 2A130 20 0 0 0 -112 2Z', '#00000030'),
  ellipse(-34, 9, 40, 7, '#A9683A66'),
];

/** A roasted bean, 100 long. */
export const bean = (colour: string, cut: string): Shape => [
  ellipse(0, 0, 50, 35, colour),
  stroke('M-46 4C-18 -14 14 16 46 -4', cut, 6),
  ellipse(-10, -18, 22, 7, '#FFFFFF1E'),
];

/** A hanging lamp: its light, its paper, its frame; 0,0 is the middle. */
export const lantern = (colour: string, r = 30): Shape => [
  circle(0, 0, r * 4, glow(`${colour}66`, `${colour}00`)),
  rect(-r * 0.4, -r * 1.12, r * 0.8, r * 0.24, '#3A2318', 3),
  path(
    `M${-r * 0.5} ${-r}C${-r * 1.3} ${-r * 0.5} ${-r * 1.3} ${r * 0.5} ${-r * 0.5} ${r}H${r * 0.5}C${r * 1.3} ${r * 0.5} ${r * 1.3} ${-r * 0.5} ${r * 0.5} ${-r}Z`,
    fade('#FFE7A8', colour),
  ),
  stroke(
    `M${-r * 0.2} ${-r}C${-r * 0.5} ${-r * 0.4} ${-r * 0.5} ${r * 0.4} ${-r * 0.2} ${r}M${r * 0.2} ${-r}C${r * 0.5} ${-r * 0.4} ${r * 0.5} ${r * 0.4} ${r * 0.2} ${r}`,
    '#B2552A55',
    r * 0.07,
  ),
  rect(-r * 0.35, r * 0.92, r * 0.7, r * 0.2, '#3A2318', 3),
];

/** Lamps on a string that hangs between two points. */
export function lanterns(
  x1: number,
  y1: number,
  x2: number,
  y2: number,
  sag: number,
  count: number,
  colours: string[],
  r = 26,
): Shape {
  // A quadratic curve passes halfway between its control point and the middle of its chord, so the
  // control point lies twice the sag below that middle. From -40,30 to 940,20 with a sag of 40 it
  // is at 450,105, and the string's lowest part is near y = 65.
  return [
    stroke(`M${x1} ${y1}Q${(x1 + x2) / 2} ${(y1 + y2) / 2 + sag * 2} ${x2} ${y2}`, '#2A1B2A', 3),
    repeat(count, (i) => {
      // Each lamp takes the middle of an equal share of the string, so none hangs on an end. Seven
      // lamps run from t = 0.07 to t = 0.93, and a single one hangs at 0.5.
      const t = (i + 0.5) / count;
      // Plain interpolation is exact here because the control point's x is midway between the
      // ends.
      const x = x1 + (x2 - x1) * t;
      // This is the height of the string's own curve at t: the sag term is 0 at both ends and the
      // full sag at t = 0.5. Change it together with the stroke above, or the lamps leave their
      // string.
      const y = y1 + (y2 - y1) * t + sag * 4 * t * (1 - t);
      // The cap of a lamp reaches r * 1.12 above its middle, so hanging it r * 1.3 down leaves a
      // small gap: with r = 30 that is 39 - 33.6 = 5.4. Colours start over when there are more
      // lamps than colours; the list needs at least one.
      return at(x, y + r * 1.3, 1, lantern(colours[i % colours.length], r));
    }),
  ];
}

/** A house on stilts, 260 wide; 0,0 is the ground below its middle. */
export const stiltHouse = (wall: string, roof: string, light = '#FFD98A', wood = '#4B3024'): Shape => [
  stroke('M-104 -70V0M-36 -70V4M36 -70V4M104 -70V0M-104 -20L-36 -62M104 -20L36 -62', wood, 10),
  rect(-130, -80, 260, 14, wood, 4),
  rect(-108, -186, 216, 108, wall),
  rect(-108, -186, 216, 20, '#00000026'),
  rect(-24, -152, 48, 74, wood, 3),
  rect(-84, -146, 42, 40, light, 3),
  rect(42, -146, 42, 40, light, 3),
  stroke('M-63 -146V-106M63 -146V-106M-84 -126H-42M42 -126H84', wood, 4),
  path('M-150 -176L-92 -268H92L150 -176Z', roof),
  path('M-150 -176L-92 -268H-60L-100 -176Z', '#FFFFFF18'),
  stroke('M-140 -190H140M-128 -210H128M-114 -230H114M-102 -250H102', '#00000018', 3),
  stroke('M-130 -106H-108M108 -106H130M-126 -106V-80M126 -106V-80', wood, 6),
];

/** A bag of coffee, 300 by 440; 0,0 is the middle of its foot. */
export const coffeeBag = (paper: [string, string], label: string, sign: Shape): Shape => [
  ellipse(0, 2, 176, 16, '#00000026'),
  path('M-146 -400L-156 -24Q-154 0 -130 0H130Q154 0 156 -24L146 -400Z', across(paper[0], paper[0], paper[1])),
  path('M-146 -400H146L142 -442Q0 -450 -142 -442Z', paper[1]),
  stroke('M-140 -424H140', '#00000022', 4),
  path('M146 -400L156 -24Q154 0 130 0H104L116 -400Z', '#00000018'),
  circle(0, -352, 9, '#00000030'),
  rect(-104, -312, 208, 236, label, 10),
  at(0, -206, 1, sign),
  rect(-62, -118, 124, 8, paper[1], 4),
  rect(-40, -100, 80, 8, `${paper[1]}99`, 4),
];
