import type { Texts } from '../../client/texts';
import { demo } from '../demo';

/** The demo's words, under the name that this client has for French. */
const inFrench = (texts: Texts): Texts =>
  Object.fromEntries(
    Object.entries(texts).map(([key, { english, france }]) => [key, { english, Français: france }]),
  );

export const texts: Record<string, Texts> = Object.fromEntries(
  Object.entries(demo.texts).map(([entity, own]) => [entity, inFrench(own)]),
);
export const menu_titles = inFrench(demo.menu_titles);
