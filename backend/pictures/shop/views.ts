import { at, circle, fade, glow, path, rect, repeat, stroke, svg, type Shape } from '../drawing';
import { bushes, clouds, glitter, hills, island, palm, sea, sky, sun } from '../nature';
import { lanterns } from '../things';

/** Something for sale, up to 640 wide and 660 tall; 0,0 is the middle of its foot. */
export interface Good {
  thing: Shape;
  /** The light and the dark colour of the wall behind it. */
  wall: [string, string];
  /** The point that is worth a closer look, and how close. */
  detail: [x: number, y: number, scale: number];
  /** What is around it outside. */
  place: Shape;
}

type View<Name extends string> = Name | `${Name}-close` | `${Name}-outside`;

/** Three pictures of each: alone, from close up, and somewhere on the island. */
export function viewsOf<Name extends string>(goods: Record<Name, Good>): Record<View<Name>, () => string> {
  const views = Object.entries<Good>(goods).flatMap(([name, good]) => [
    [name, () => alone(good)],
    [`${name}-close`, () => closeUp(good)],
    [`${name}-outside`, () => outside(good)],
  ]);
  return Object.fromEntries(views) as Record<View<Name>, () => string>;
}

const square = (...shapes: Shape[]) => svg(900, 900, ...shapes);

const alone = ({ thing, wall: [light, dark] }: Good) =>
  square(
    rect(0, 0, 900, 900, fade(light, dark)),
    circle(450, 430, 380, '#FFFFFF3A'),
    rect(0, 766, 900, 134, '#00000014'),
    at(450, 770, 1, thing),
  );

const closeUp = ({ thing, wall: [light, dark], detail: [x, y, scale] }: Good) =>
  square(
    rect(0, 0, 900, 900, dark),
    circle(450, 400, 640, glow(light, dark)),
    at(450 - x * scale, 450 - y * scale, scale, thing),
  );

const outside = ({ thing, place }: Good) => square(place, at(450, 800, 0.8, thing));

const table = (colour: string, shade: string): Shape => [
  rect(0, 690, 900, 210, fade(colour, shade)),
  repeat(4, (i) => rect(0, 706 + i * i * 16, 900, 2.5, '#00000018')),
];

export const lagoon: Shape = [
  sky(430, '#8FD3D4', '#D9EFDF', '#FCE9C4'),
  sun(690, 170, 46, '#FFF7DC'),
  clouds(31, '#FFFFFF', 4, 70, 240),
  island(230, 436, 620, 110, '#7FB5A6', 4),
  sea(430, ['#7CCBC2', '#2A9494', '#12676F'], '#F3FFF9', 6, 700),
  table('#C98F5C', '#8A5638'),
];

export const dusk: Shape = [
  sky(470, '#3B2C5E', '#B8556A', '#F2A071'),
  sun(560, 440, 58, '#FFE0A0'),
  island(180, 476, 560, 90, '#4A2F57', 7),
  sea(470, ['#E08A6B', '#8A4A6E', '#3B2C5E'], '#FFDCA8', 9, 700),
  glitter(560, 470, 690, '#FFE0A0'),
  lanterns(-40, 30, 940, 20, 40, 7, ['#F6A04D', '#E9603F', '#F3C65F'], 30),
  table('#6B4038', '#3A2228'),
];

export const garden: Shape = [
  sky(380, '#B9E0D2', '#F6E7C3'),
  hills(14, 420, 170, '#A3CDB5', 5),
  hills(19, 520, 130, '#6FAE88', 6),
  bushes(2, [-20, 600], [920, 590], 52, ['#3F8A66', '#4F9A74', '#35795A'], 16),
  rect(0, 620, 900, 80, '#35795A'),
  table('#E0C096', '#B98A52'),
];

/** On a line by the sea, at the height of its top, with a peg at each of these places. */
export function washingLine(top: number, ...pegs: number[]): Shape {
  const y = 800 - top * 0.8;
  return [
    sky(560, '#A9DDE6', '#F3F6E6'),
    clouds(12, '#FFFFFF', 4, 60, 300),
    sea(560, ['#7CCBC2', '#2A9494'], '#F3FFF9', 4, 760),
    path('M0 740Q240 700 470 744T900 726V900H0Z', '#F1DDB2'),
    palm(850, 960, 820, -120, '#7A5638', ['#3F9260', '#2F7A4F']),
    stroke(`M-10 ${y - 30}Q450 ${y + 30} 910 ${y - 40}`, '#8A6B4C', 6),
    pegs.map((x) => rect(442 + x * 0.8, y - 22, 16, 44, '#C98F5C', 4)),
  ];
}
