import { coffeeScenes } from './coffee-scenes';
import { houseScenes } from './house-scenes';
import { portraits } from './portraits';
import { seaScenes } from './sea-scenes';

const pictures = { ...seaScenes, ...coffeeScenes, ...houseScenes, ...portraits };
export type PictureName = keyof typeof pictures;

/** The picture as SVG, or nothing when there is none of that name. */
export function drawPicture(name: string): string | undefined {
  return Object.hasOwn(pictures, name) ? pictures[name as PictureName]() : undefined;
}
