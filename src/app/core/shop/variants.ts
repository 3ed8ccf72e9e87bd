import { parseJson, parseList } from '@core/data/json';
import { getPostMeta } from '@core/data/meta';
import { Id, MetaEntry } from '@core/data/records';

interface VariantMaster {
  enabled?: string;
  types?: Record<string, { id?: Id; name?: string; status?: string } | null>;
}

/** One thing to choose, such as the size, with its values. */
export interface VariantType {
  id: string;
  name: string;
  values: string[];
}

/** One product among the variants. It also has a member for each type, named by the type's id. */
export interface VariantItem {
  id: Id;
  /** What goes into the cart. */
  variant_post_id: Id;
  price?: number | string;
  old_price?: number | string | null;
  stock?: number | string;
  [type: string]: unknown;
}

export interface Variants {
  types: VariantType[];
  items: VariantItem[];
}

/** The chosen value of each type. */
export type Selection = Record<string, string>;

/** Nothing for a product that is sold as it is. */
export function readVariants(metas: MetaEntry[] | undefined): Variants | undefined {
  const master = parseJson<VariantMaster>(getPostMeta(metas, 'variants_master'));
  const items = parseList<VariantItem>(getPostMeta(metas, 'variants_detail'));
  if (master?.enabled !== 'YES' || !items.length) return undefined;

  const types = Object.entries(master.types ?? {}).flatMap(([key, type]) => {
    if (type?.status !== 'active') return [];
    const id = String(type.id ?? key);
    return [{ id, name: type.name ?? '', values: [...new Set(items.map((item) => valueOf(item, id)))] }];
  });
  return { types, items };
}

/** Values may be numbers, but a select gives texts. */
function valueOf(item: VariantItem, type: string): string {
  return String(item[type] ?? '');
}

export function firstSelection({ types }: Variants): Selection {
  return Object.fromEntries(types.map(({ id, values }) => [id, values[0]]));
}

/** Whether each type still has the value that was chosen. */
export function isOffered({ types }: Variants, selection: Selection): boolean {
  return types.every(({ id, values }) => values.includes(selection[id]));
}

/** The product that the selection stands for; some combinations don't exist. */
export function findVariant({ types, items }: Variants, selection: Selection): VariantItem | undefined {
  return items.find((item) => types.every(({ id }) => valueOf(item, id) === selection[id]));
}
