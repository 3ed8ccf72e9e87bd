/*
 * Builds the pieces of landscape that scenes are layered from, such as skies, ridges, water and
 * palms, each returned as a Shape for the caller to place. Positions are picture units with y
 * growing downwards, so a larger y lies lower. Pieces that take a seed draw their variation from
 * dice(seed). Big fills run past the edges, and whatever the caller lists later is painted over
 * them.
 */
import {
  circle,
  dice,
  ellipse,
  fade,
  faint,
  glow,
  path,
  rect,
  repeat,
  smooth,
  stroke,
  type Point,
  type Shape,
} from './drawing';

/**
 * Sky, hills and sea span this width even in the 900 wide welcome picture. Their fills go down to
 * 1400 and so cover its height of 1200 as well.
 */
export const width = 1200;
export const height = 800;

/** From the top of the picture down to the horizon. */
export const sky = (horizon: number, ...colours: string[]): Shape => [
  rect(0, 0, width, 1400, colours.at(-1)!),
  rect(0, 0, width, horizon, fade(...colours)),
];

/**
 * The colour must be # and six digits, because two more are added for the opacity: '#FFF3CF'
 * becomes '#FFF3CF88' at the heart of the glow.
 */
export const sun = (x: number, y: number, r: number, colour: string): Shape => [
  circle(x, y, r * 5, glow(`${colour}88`, `${colour}22`, `${colour}00`)),
  circle(x, y, r, colour),
];

export function stars(seed: number, count: number, below = 420): Shape {
  const roll = dice(seed);
  return repeat(count, () =>
    faint(roll(0.3, 1), circle(roll(0, width), roll(0, below), roll(1, 2.8), '#FFF6DC')),
  );
}

/** Long flat clouds, as they lie over a calm sea. */
export function clouds(seed: number, colour: string, count = 4, top = 80, bottom = 300): Shape {
  const roll = dice(seed);
  return repeat(count, () => {
    // All three bars hang on these values. With w at 200 the upper one covers x + 36 to x + 136
    // and the lower one x + 84 to x + 240.
    const [x, y, w] = [roll(-60, width - 100), roll(top, bottom), roll(160, 340)];
    return faint(roll(0.45, 0.85), [
      rect(x, y, w, 22, colour, 11),
      rect(x + w * 0.18, y - 17, w * 0.5, 30, colour, 15),
      rect(x + w * 0.42, y + 13, w * 0.78, 17, colour, 8),
    ]);
  });
}

/** A ridge from edge to edge, filled down to the bottom. */
export function hills(seed: number, y: number, rise: number, fill: string, steps = 7): Shape {
  const roll = dice(seed);
  // One point lies a step before the left edge and one a step past the right: seven steps give x
  // from -171 to 1371, so no end of the ridge shows.
  const ridge = Array.from({ length: steps + 3 }, (_, i): Point => [
    ((i - 1) * width) / steps,
    y - roll(0, rise),
  ]);
  return path(`${smooth(ridge)}L${width + 400} 1400L-400 1400Z`, fill);
}

/** An island: highest where its middle is. */
export function island(x: number, y: number, w: number, h: number, fill: string, seed = 1): Shape {
  const roll = dice(seed);
  const outline = Array.from({ length: 9 }, (_, i): Point => {
    const t = i / 8;
    // Both ends have i % 8 at 0 and stay on the waterline, so Z closes along a flat foot. At t =
    // 0.25 a height of 120 gives about 76, then rolled to between 55 and 83.
    return [x - w / 2 + t * w, y - Math.sin(Math.PI * t) ** 1.3 * h * (i % 8 ? roll(0.72, 1.08) : 1)];
  });
  return path(`${smooth(outline)}Z`, fill);
}

/** Water from the horizon down, with streaks that grow towards us. */
export function sea(y: number, colours: string[], light: string, seed = 3, bottom = height): Shape {
  const roll = dice(seed);
  return [
    rect(0, y, width, 1400, colours.at(-1)!),
    rect(0, y, width, bottom - y, fade(...colours)),
    repeat(46, () => {
      // The power crowds the streaks towards the horizon: a roll of 0.5 becomes 0.38. The same
      // value sets place, width and thickness, which keeps the perspective consistent.
      const near = roll() ** 1.4;
      const w = roll(30, 90) * (0.5 + near * 2.2);
      return faint(
        roll(0.12, 0.4),
        rect(roll(-50, width), y + 8 + near * (bottom - y), w, 2 + near * 5, light, 4),
      );
    }),
  ];
}

/** The path of light that a low sun lays on the water. */
export function glitter(x: number, y: number, to: number, colour: string, seed = 5): Shape {
  const roll = dice(seed);
  const rows = Math.round((to - y) / 15);
  return repeat(rows, (i) => {
    // Runs from 0 to just under 1. Rows lie 15 apart and are less than 9 thick, so water shows
    // between them.
    const near = i / rows;
    const w = (34 + near * 170) * roll(0.45, 1);
    return faint(
      0.9 - near * 0.55,
      rect(x - w / 2 + roll(-18, 18) * (1 + near), y + 6 + i * 15, w, 5 + near * 4, colour, 5),
    );
  });
}

/** One feathered palm leaf from 0,0 in the given direction. */
function frond(length: number, degrees: number, droop: number, colour: string): Shape {
  const angle = (degrees * Math.PI) / 180;
  const [tx, ty] = [Math.cos(angle) * length, Math.sin(angle) * length + droop];
  const [mx, my] = [Math.cos(angle) * length * 0.55, Math.sin(angle) * length * 0.55 - length * 0.16];
  // The same curve as the stroke below, so the leaflets sit on the rib. It starts at 0,0, which is
  // why the first term of the formula is absent.
  const spine = (t: number): Point => [2 * (1 - t) * t * mx + t * t * tx, 2 * (1 - t) * t * my + t * t * ty];
  const count = 13;
  return [
    stroke(`M0 0Q${mx} ${my} ${tx} ${ty}`, colour, length * 0.025),
    repeat(count, (i) => {
      const t = 0.12 + (i / count) * 0.88;
      const [x, y] = spine(t);
      // Longest near t = 0.41 and short at the tip. Inside this function the name hides the
      // exported leaf.
      const leaf = length * 0.3 * Math.sin(Math.PI * (0.18 + t * 0.78));
      const side = Math.cos(angle) >= 0 ? 1 : -1;
      return [
        path(
          `M${x} ${y}q${side * leaf * 0.5} ${leaf * 0.12} ${side * leaf * 0.62} ${leaf}q${-side * leaf * 0.42} ${-leaf * 0.4} ${-side * leaf * 0.62} ${-leaf}`,
          colour,
        ),
        path(
          `M${x} ${y}q${side * leaf * 0.55} ${-leaf * 0.3} ${side * leaf * 0.95} ${-leaf * 0.1}q${-side * leaf * 0.5} ${leaf * 0.24} ${-side * leaf * 0.95} ${leaf * 0.1}`,
          colour,
        ),
      ];
    }),
  ];
}

/** A palm whose foot stands at x,y. */
export function palm(
  x: number,
  y: number,
  tall: number,
  lean: number,
  trunk: string,
  leaves: [string, string],
): Shape {
  const [tx, ty] = [x + lean, y - tall];
  // The bend takes 15% of the lean at 55% of the height, so the trunk rises steeply first and
  // leans further up.
  const [cx, cy] = [x + lean * 0.15, y - tall * 0.55];
  const w = tall * 0.035;
  const length = tall * 0.52;
  // Back fronds come before front ones, and the nuts cover the joint. The opening and closing g
  // tags must stay a pair around them.
  return [
    path(
      `M${x - w} ${y}Q${cx - w * 0.6} ${cy} ${tx - w * 0.4} ${ty}L${tx + w * 0.4} ${ty}Q${cx + w * 0.8} ${cy} ${x + w * 1.2} ${y}Z`,
      trunk,
    ),
    `<g transform="translate(${tx} ${ty})">`,
    [-168, -128, -52, -12].map((degrees, i) =>
      frond(length * (i % 2 ? 0.92 : 1), degrees, length * 0.4, leaves[1]),
    ),
    [-190, -150, -98, -30, 8].map((degrees) => frond(length, degrees, length * 0.34, leaves[0])),
    circle(-w * 0.8, w, w * 0.9, trunk),
    circle(w * 0.9, w * 1.2, w * 0.9, trunk),
    '</g>',
  ];
}

/** A pointed leaf from 0,0 to the right, with its middle rib. */
export const leaf = (length: number, fill: string, rib: string): Shape => [
  path(
    `M0 0C${length * 0.25} ${-length * 0.3} ${length * 0.7} ${-length * 0.28} ${length} 0C${length * 0.7} ${length * 0.26} ${length * 0.25} ${length * 0.28} 0 0Z`,
    fill,
  ),
  stroke(`M${length * 0.06} 0Q${length * 0.5} ${-length * 0.03} ${length * 0.92} 0`, rib, length * 0.018),
];

/** Round bushes in a row, as coffee grows on a terrace. */
export function bushes(
  seed: number,
  from: Point,
  to: Point,
  size: number,
  colours: string[],
  count = 14,
): Shape {
  const roll = dice(seed);
  return repeat(count, (i) => {
    // Puts the first bush on from and the last on to; count must be at least 2, as 1 would divide
    // 0 by 0.
    const t = i / (count - 1);
    const [x, y] = [from[0] + (to[0] - from[0]) * t, from[1] + (to[1] - from[1]) * t];
    const r = size * roll(0.8, 1.2);
    return [
      ellipse(x, y, r, r * 0.8, colours[i % colours.length]),
      ellipse(x - r * 0.25, y - r * 0.3, r * 0.5, r * 0.3, '#FFFFFF1C'),
    ];
  });
}
