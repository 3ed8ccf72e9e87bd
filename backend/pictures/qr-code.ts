import { path, rect, svg } from './drawing';

const size = 21;
const dataLength = 16;
const spareLength = 10;
/** Says which correction and which mask the code has. */
const format = 0b101010000010010;

/** The smallest kind of QR code, for a text of up to 14 plain characters. */
export function drawQrCode(text: string): string {
  const dark = modulesOf(codewordsOf(text));
  const squares = dark.flatMap((row, y) =>
    row.flatMap((isDark, x) => (isDark ? `M${x + 4} ${y + 4}h1v1h-1Z` : [])),
  );
  const width = size + 8;
  return svg(width, width, rect(0, 0, width, width, '#FFFFFF'), path(squares.join(''), '#000000'));
}

function codewordsOf(text: string): number[] {
  const bytes = [...Buffer.from(text)];
  if (bytes.length > dataLength - 2) throw new Error('This text is too long for a small code');
  // Four bits for the kind of text, eight for its length: every byte lies across two.
  const halves = [
    4,
    bytes.length >> 4,
    bytes.length & 15,
    ...bytes.flatMap((byte) => [byte >> 4, byte & 15]),
    0,
  ];
  const data = Array.from(
    { length: halves.length / 2 },
    (_, index) => halves[2 * index] * 16 + halves[2 * index + 1],
  );
  for (let pad = 0xec; data.length < dataLength; pad ^= 0xec ^ 0x11) data.push(pad);
  return [...data, ...spareFor(data)];
}

/** What a scanner mends a damaged code with: the remainder of a division among polynomials. */
function spareFor(data: number[]): number[] {
  let divisor = [1];
  for (let power = 0, root = 1; power < spareLength; power++, root = times(root, 2)) {
    divisor = [...divisor, 0].map((factor, index) => factor ^ times(divisor[index - 1] ?? 0, root));
  }
  const rest = [...data, ...Array<number>(spareLength).fill(0)];
  data.forEach((_, at) => {
    const factor = rest[at];
    divisor.forEach((part, index) => (rest[at + index] ^= times(part, factor)));
  });
  return rest.slice(data.length);
}

/** In the field of 256 elements */
function times(one: number, other: number): number {
  let product = 0;
  for (let bit = 7; bit >= 0; bit--) {
    product = (product << 1) ^ (product >> 7 ? 0x11d : 0) ^ ((other >> bit) & 1 ? one : 0);
  }
  return product;
}

function modulesOf(codewords: number[]): boolean[][] {
  const rows: (boolean | undefined)[][] = Array.from({ length: size }, () =>
    Array<undefined>(size).fill(undefined),
  );
  const set = (x: number, y: number, isDark: boolean) => {
    if (rows[y]?.[x] === undefined && x >= 0 && x < size && y >= 0 && y < size) rows[y][x] = isDark;
  };
  // The three large squares, each with a light edge around it
  for (const [left, top] of [
    [3, 3],
    [size - 4, 3],
    [3, size - 4],
  ]) {
    for (let x = -4; x <= 4; x++) {
      for (let y = -4; y <= 4; y++)
        set(left + x, top + y, ![2, 4].includes(Math.max(Math.abs(x), Math.abs(y))));
    }
  }
  for (let at = 8; at < size - 8; at++) {
    set(at, 6, at % 2 === 0);
    set(6, at, at % 2 === 0);
  }
  for (let bit = 0; bit < 15; bit++) {
    const isDark = ((format >> bit) & 1) === 1;
    const besides = bit < 6 ? bit : bit < 8 ? bit + 1 : undefined;
    if (besides === undefined) set(bit === 8 ? 7 : 14 - bit, 8, isDark);
    else set(8, besides, isDark);
    if (bit < 8) set(size - 1 - bit, 8, isDark);
    else set(8, size - 15 + bit, isDark);
  }
  set(8, size - 8, true);

  // The text itself, up and down in columns of two, every second module turned over
  const bits = codewords.flatMap((word) => Array.from({ length: 8 }, (_, bit) => (word >> (7 - bit)) & 1));
  let isUpwards = true;
  for (let right = size - 1; right > 0; right -= right === 8 ? 3 : 2, isUpwards = !isUpwards) {
    for (let step = 0; step < size; step++) {
      const y = isUpwards ? size - 1 - step : step;
      for (const x of [right, right - 1]) {
        if (rows[y][x] === undefined) rows[y][x] = (bits.shift() ?? 0) !== Number((x + y) % 2 === 0);
      }
    }
  }
  return rows.map((row) => row.map(Boolean));
}
