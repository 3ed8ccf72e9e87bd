import { FilterRules } from '@core/pages/filtered-list-page';

/** What distinguishes the lists of products. */
export interface ProductListLayout extends FilterRules {
  /** Rows with the picture beside the words, or cards, two a line. */
  entries: 'rows' | 'cards' | 'flat-cards';
  /** Whether the header has the categories side by side, and no cart. */
  hasSegments: boolean;
  hasSortBox: boolean;
  /** Where prices stand in a row. */
  prices: 'left' | 'right';
  /** Whether only the heading of a row leads to the product. */
  isLinkShort: boolean;
  /**
   * Whether the stock shows unless the client hides it, or only when the client wants it. Where nothing is for
   * sale, it mostly doesn't show at all.
   */
  stock: 'by-default' | 'even-if-not-for-sale' | 'on-demand';
  /** Whether the words are those of the current language, where the product has such. */
  isTranslated: boolean;
  /** Whether a product is shown with its seller. */
  namesSellers: boolean;
  /** Whether the points come before the delivery. */
  hasPointsFirst: boolean;
  /** Before amounts, where the client names no currency. */
  currency: string;
}

export const rowLayout: ProductListLayout = {
  entries: 'rows',
  hasSegments: false,
  hasSortBox: true,
  hasFilters: true,
  category: 'all',
  isHiddenWhileSearching: true,
  prices: 'right',
  isLinkShort: false,
  stock: 'by-default',
  isTranslated: false,
  namesSellers: true,
  hasPointsFirst: false,
  currency: '',
};

export const cardLayout: ProductListLayout = { ...rowLayout, entries: 'cards', prices: 'left' };
