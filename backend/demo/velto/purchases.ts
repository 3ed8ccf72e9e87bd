/*
 * Turns a short table of rows into the purchase records of the demo account. Invoice numbers
 * aren't written down but counted from the row's position, 37 apart: the first is QP-20418, the
 * second QP-20381, the thirteenth QP-19974.
 */
import type { VeltoPurchase } from '../../client/velto';

/**
 * Keep the newest row on top, as nothing sorts them later. A row added there takes QP-20418 and
 * moves the older invoices down by 37. Totals may be numbers or strings.
 */
const rows: [date: string, store: string, label: string, total: number | string][] = [
  ['2026-11-28', 'Sainte-Ondine', 'Salmon kibble, 5 kg', 48.9],
  ['2026-11-14', 'Sainte-Ondine', 'Full grooming, Poodle', '65.00'],
  ['2026-10-30', 'Port-aux-Loutres', 'Scratching post "Lighthouse"', 119],
  ['2026-10-11', 'Sainte-Ondine', 'Cat litter, 10 l; two tins of trout pâté', 25.5],
  ['2026-09-26', 'Sainte-Ondine', 'Salmon kibble, 5 kg', 48.9],
  ['2026-09-05', 'Sainte-Ondine', 'Lead in red leather', 34],
  ['2026-08-21', 'Port-aux-Loutres', 'Life jacket for dogs, M', 57.25],
  ['2026-08-02', 'Sainte-Ondine', 'Washing and drying, Poodle', 42],
  ['2026-07-18', 'Sainte-Ondine', 'Salmon kibble, 5 kg', 46.5],
  ['2026-06-29', 'Sainte-Ondine', 'Feather on a string', 6.75],
  ['2026-06-12', 'Port-aux-Loutres', 'Travelling basket', 1500],
  ['2026-05-23', 'Sainte-Ondine', 'Full grooming, Poodle', '62.00'],
  ['2026-05-02', 'Sainte-Ondine', 'Puppy course, eight evenings', 180],
];

/** What Lumi has bought, the newest first. */
export const purchases: VeltoPurchase[] = rows.map(([date, name_store, label_item, total], index) => ({
  date,
  id_invoice: `QP-${20418 - index * 37}`,
  name_store,
  label_item,
  total,
}));
