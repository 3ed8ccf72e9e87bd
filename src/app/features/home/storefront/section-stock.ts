import { getPostMeta } from '@core/data/meta';
import { ContentTerm } from '@core/data/records';
import { Switches } from '@core/shop/product';
import { Stock, stockStatus } from '@core/shop/stock';

/** What the cards of a section tell of a stock. Nothing is said of one that nobody has written down. */
export function stockIn({ term_meta }: ContentTerm, stock: Stock, options: Switches) {
  if (!options.isOn('stock_status_visible') || stock === undefined || stock === '') return undefined;
  const isCounted = getPostMeta(term_meta, 'show_stock_value') === 'YES' && Number(stock) > 0;
  return { status: stockStatus(stock) ?? 'in', count: isCounted ? stock : undefined };
}
