/**
 * A small language for flat illustrations. A shape is a piece of SVG; a picture is a list of them,
 * the furthest first. Wherever a colour goes, `fade` and `glow` may stand too.
 */
export type Shape = string | Shape[];
export type Point = [x: number, y: number];

/** From the first colour above to the last one below. */
export const fade = (...colours: string[]) => `fade(${colours.join(' ')})`;
/** From the first colour on the left to the last one on the right. */
export const across = (...colours: string[]) => `across(${colours.join(' ')})`;
/** From the first colour in the middle to the last one at the rim. */
export const glow = (...colours: string[]) => `glow(${colours.join(' ')})`;

const directions: Record<string, string> = {
  fade: 'linearGradient x1="0" y1="0" x2="0" y2="1"',
  across: 'linearGradient x1="0" y1="0" x2="1" y2="0"',
  glow: 'radialGradient',
};

export function svg(width: number, height: number, ...shapes: Shape[]): string {
  const gradients = new Map<string, string>();
  const body = textOf(shapes).replace(
    /(fade|across|glow)\(([^)]+)\)/g,
    (text, kind: string, colours: string) => {
      const id = `g${[...gradients.keys()].indexOf(text) + 1 || gradients.size + 1}`;
      const list = colours.split(' ');
      const stops = list.map(
        (colour, i) => `<stop offset="${i / (list.length - 1)}" stop-color="${colour}"/>`,
      );
      gradients.set(
        text,
        `<${directions[kind]} id="${id}">${stops.join('')}</${directions[kind].split(' ')[0]}>`,
      );
      return `url(#${id})`;
    },
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"><defs>${[...gradients.values()].join('')}</defs>${body}</svg>`;
}

const textOf = (shape: Shape): string => (typeof shape === 'string' ? shape : shape.map(textOf).join(''));

export const path = (d: string, fill: string): Shape => `<path d="${d}" fill="${fill}"/>`;
export const stroke = (d: string, colour: string, width: number): Shape =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
export const rect = (x: number, y: number, w: number, h: number, fill: string, radius = 0): Shape =>
  `<rect x="${n(x)}" y="${n(y)}" width="${n(w)}" height="${n(h)}" rx="${radius}" fill="${fill}"/>`;
export const ellipse = (x: number, y: number, rx: number, ry: number, fill: string): Shape =>
  `<ellipse cx="${n(x)}" cy="${n(y)}" rx="${n(rx)}" ry="${n(ry)}" fill="${fill}"/>`;
export const circle = (x: number, y: number, r: number, fill: string): Shape => ellipse(x, y, r, r, fill);

/** Shapes drawn around 0,0, moved to their place; then turned and sized. */
export const at = (x: number, y: number, scale: number, shapes: Shape, turn = 0): Shape => [
  `<g transform="translate(${n(x)} ${n(y)}) rotate(${n(turn)}) scale(${scale})">`,
  shapes,
  '</g>',
];
export const mirrored = (shapes: Shape): Shape => ['<g transform="scale(-1 1)">', shapes, '</g>'];
export const faint = (opacity: number, shapes: Shape): Shape => [`<g opacity="${opacity}">`, shapes, '</g>'];

/** A line through the points without corners. */
export function smooth(points: Point[]): string {
  const [[x, y]] = points;
  const curves = points.slice(1).map((point, i) => {
    const [before, from, after] = [points[i - 1] ?? points[i], points[i], points[i + 2] ?? point];
    const one = [from[0] + (point[0] - before[0]) / 6, from[1] + (point[1] - before[1]) / 6];
    const two = [point[0] - (after[0] - from[0]) / 6, point[1] - (after[1] - from[1]) / 6];
    return `C${[...one, ...two, ...point].map(n).join(' ')}`;
  });
  return `M${n(x)} ${n(y)}${curves.join('')}`;
}

/** The same chance numbers every time, so that a picture stays as it is. */
export function dice(seed: number): (from?: number, to?: number) => number {
  let state = seed * 2654435761;
  return (from = 0, to = 1) => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return from + (((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296) * (to - from);
  };
}

export const repeat = (count: number, draw: (index: number) => Shape): Shape =>
  Array.from({ length: count }, (_, index) => draw(index));

/** One decimal is enough for a coordinate. */
export function n(value: number): number {
  return Math.round(value * 10) / 10;
}
