/*
 * Gathers the drawing functions of all picture groups into one table, from which drawPicture picks
 * by name.
 */
import { banners } from './banners';
import { coffeeScenes } from './coffee-scenes';
import { houseScenes } from './house-scenes';
import { petGoods, petScenes } from './pets';
import { portraits } from './portraits';
import { seaScenes } from './sea-scenes';
import { clothes } from './shop/clothes';
import { coffeeGoods } from './shop/coffee';
import { gifts } from './shop/gifts';
import { kitchenGoods } from './shop/kitchen';
import { reading } from './shop/reading';
import { viewsOf } from './shop/views';

const goods = viewsOf({ ...coffeeGoods, ...kitchenGoods, ...clothes, ...gifts, ...reading, ...petGoods });
/**
 * Where two groups share a name, the later spread silently wins.
 */
const pictures = {
  ...seaScenes,
  ...coffeeScenes,
  ...houseScenes,
  ...portraits,
  ...goods,
  ...banners,
  ...petScenes,
};
export type PictureName = keyof typeof pictures;

/** The picture as SVG, or nothing when there is none of that name. */
export function drawPicture(name: string): string | undefined {
  // Without hasOwn, a name such as 'toString' would find an inherited method instead of giving
  // undefined.
  return Object.hasOwn(pictures, name) ? pictures[name as PictureName]() : undefined;
}
