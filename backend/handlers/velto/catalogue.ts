/*
 * Serves the shop's category tree and its items, searched and in pages. The categories nest
 * through childs, and flat turns any part of that tree into a plain list. The item handlers use it
 * to find a category at whatever depth it lies, and getItems uses it a second time to gather
 * everything beneath the one found.
 */
import type { VeltoItemRecord, VeltoRecord } from '../../client/velto';
import { Call, found, Route } from '../../wire/call';
import { pageOf } from '../../wire/paging';
import { veltoOf } from './sessions';

type Categories = VeltoRecord['categories'];

export const veltoCatalogueRoutes: Route[] = [
  {
    name: 'get_category_list_velto',
    at: 'GET /v1/velto/categories/:appId',
    answer: ({ client }) => veltoOf(client).categories,
  },
  { name: 'get_items_velto', at: 'GET /v1/velto/items/:appId', answer: getItems },
  { name: 'get_item_velto', at: 'GET /v1/velto/item/:appId', answer: getItem },
];

function getItem({ client, query }: Call) {
  const { categories, items } = veltoOf(client);
  const item = found(
    items.find(({ id_item }) => String(id_item) === query.item_id),
    'item',
  );
  // The answer carries the matching category as a list, and that category still holds its own
  // childs.
  return {
    ...item,
    categories: flat(categories).filter(({ id_category }) => id_category === item.id_category),
  };
}

/** The items of the category and of all below it. Behind the last page, the number of the next one is 0. */
function getItems({ client, query }: Call) {
  const { categories, items } = veltoOf(client);
  // A list of one category, or an empty one for an unknown id, which then leads to no items.
  const category = flat(categories).filter(({ id_category }) => String(id_category) === query.category_id);
  // If category 1 holds 2 and 3, and 3 holds 4, asking for 1 gives the ids 1, 2, 3 and 4, and
  // asking for 3 gives 3 and 4.
  const ids = flat(category).map(({ id_category }) => id_category);
  // French is used only where the item has a French name; otherwise the English one is both
  // searched and matched.
  const name = ({ name_fr, name_en }: VeltoItemRecord) => (query.lang === 'fr' && name_fr) || name_en;
  // The search ignores case and runs over name and brand joined by a space, so it can match across
  // the two. An empty search word matches every item of these categories.
  const matching = items.filter(
    (item) =>
      ids.includes(item.id_category) &&
      `${name(item)} ${item.brand ?? ''}`.toLowerCase().includes(query.search.toLowerCase()),
  );
  const page = pageOf(matching, query.page_num, 6);
  // Page 2 with entries names 3 as the next, even when has_next is false; a page without entries
  // gives 0.
  const next_page = page.entries.length ? Number(query.page_num) + 1 : 0;
  return { items: page.entries, has_next: page.has_next, next_page };
}

/** The categories with all that lie below them */
function flat(categories: Categories): Categories {
  // A parent comes before its children, and the recursion ends at an empty childs list.
  return categories.flatMap((category) => [category, ...flat(category.childs)]);
}
