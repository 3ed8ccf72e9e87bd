import { dice, path, type Point, rect, type Shape, smooth, stroke } from './drawing';

/** The map's unit is a ten-thousandth of a degree to the east, some eleven metres; it begins at our harbour. */
const WORLD = 360 * 10_000;
const TILE_SIZE = 256;
const harbour = onGlobe(-8.4731, 119.8652);

/** Name, how far east and south of the harbour its middle lies, and how far it reaches to each side. */
const islands: [string, number, number, number, number][] = [
  ['Kelombari', 200, 20, 290, 190],
  ['Little Kelombari', 720, -220, 110, 80],
  ['Tolasi Reef', -520, 420, 130, 60],
  ['The Ridge', -5200, -2600, 3600, 1700],
  ['Denalo', 6400, 3800, 2700, 1500],
  ['Morning Coast', 4200, -11800, 8200, 4300],
  ['South Bank', -4800, 12400, 6900, 3000],
];

const trails: Point[][] = [
  [
    [0, 0],
    [70, 50],
    [169, 64],
    [252, 90],
    [330, -10],
    [303, -129],
    [206, -43],
    [90, -40],
    [0, 0],
  ],
  [
    [169, 64],
    [190, 10],
    [206, -43],
  ],
];

/** A square of the world of `/outside/tiles/{z}/{x}/{y}.svg`: every square shows the same drawing, cut out. */
export function drawMapTile(address: string): string | undefined {
  const [, z, x, y] = (/(\d+)\/(\d+)\/(\d+)\.svg$/.exec(address) ?? []).map(Number);
  if (z === undefined) return undefined;
  const width = WORLD / 2 ** z;
  const [left, top] = [x * width - harbour.x, y * width - harbour.y];
  const pixel = width / TILE_SIZE;
  const drawing: Shape = [
    rect(left - pixel, top - pixel, width + 2 * pixel, width + 2 * pixel, '#9BD5D3'),
    islands.map((island, index) => drawIsland(island, index, pixel)),
    trails.map((trail) => stroke(smooth(trail), '#FFFDF7', 3)),
  ];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${TILE_SIZE}" height="${TILE_SIZE}" viewBox="${left} ${top} ${width} ${width}">${[drawing].flat(9).join('')}</svg>`;
}

function drawIsland([name, x, y, rx, ry]: (typeof islands)[0], seed: number, pixel: number): Shape {
  const coast = (size: number) => {
    const roll = dice(seed + 3);
    const corners = Array.from({ length: 15 }, (_, i): Point => {
      const [angle, reach] = [(i / 15) * 2 * Math.PI, size * roll(0.8, 1.15)];
      return [x + rx * reach * Math.cos(angle), y + ry * reach * Math.sin(angle)];
    });
    // From the middle of one side to the middle of the next, round the corner between them.
    const turns = corners.map(([cx, cy], i) => {
      const [nx, ny] = corners[(i + 1) % corners.length];
      return `${cx} ${cy} ${(cx + nx) / 2} ${(cy + ny) / 2}`;
    });
    return `M${turns.at(-1)?.split(' ').slice(2).join(' ')}Q${turns.join(' ')}Z`;
  };
  // A name that is wider than its island would lie on the next one.
  const isRoomy = rx / pixel > name.length * 4;
  return [
    path(coast(1.08), '#BFE6DC'),
    path(coast(1), '#F5E9C8'),
    path(coast(0.93), '#B9DBA4'),
    path(coast(0.55), '#9CCB8F'),
    isRoomy
      ? `<text x="${x}" y="${y}" font-size="${13 * pixel}" font-family="sans-serif" text-anchor="middle" fill="#3B5B49">${name}</text>`
      : '',
  ];
}

function onGlobe(lat: number, lng: number): { x: number; y: number } {
  const north = Math.asinh(Math.tan((lat * Math.PI) / 180)) / (2 * Math.PI);
  return { x: (lng / 360 + 0.5) * WORLD, y: (0.5 - north) * WORLD };
}
