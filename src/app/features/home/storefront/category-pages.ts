/** Pictures with their titles on them, three across; or pages of them, four across with the titles below. */
export type CategoryLook = 'tiles' | 'pages';

interface Shown<T> {
  pages: T[][];
  /** Where the way to the others stands, if there are any. */
  more?: 'beside-title' | 'below';
}

const tilesAtFirst = 6;
const perPage = 8;
/** The last place on the third page stays free. */
const onPages = 23;

/** Which categories a section shows. `noLimit` is the client's wish for tiles: "YES", "NO", or something else. */
export function categoryPages<T>(all: T[], look: CategoryLook, noLimit: string | undefined): Shown<T> {
  if (look === 'pages') {
    const shown = all.slice(0, onPages);
    const pages = Array.from({ length: Math.ceil(shown.length / perPage) }, (_, page) =>
      shown.slice(page * perPage, (page + 1) * perPage),
    );
    return { pages, more: all.length > onPages ? 'beside-title' : undefined };
  }
  if (noLimit === 'YES') return { pages: [all] };
  // An absent wish is a "NO".
  if (noLimit && noLimit !== 'NO') return { pages: [] };
  return { pages: [all.slice(0, tilesAtFirst)], more: all.length > tilesAtFirst ? 'below' : undefined };
}
