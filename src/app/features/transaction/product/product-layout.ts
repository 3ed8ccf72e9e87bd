/** What distinguishes the pages of a product. All else is the same on each. */
export interface ProductLayout {
  /** How the pictures lie. Only those on a stage are seen whole. */
  pictures: 'cards' | 'flat-cards' | 'one-card' | 'stage';
  hasSubcategory: boolean;
  /** Whether the stock shows unless the client hides it, or only when the client wants it. */
  showsStock: 'by-default' | 'on-demand';
  oldPrice: 'above' | 'below';
  /** Whether a product without a price has an empty place for it. */
  showsMissingPrice: boolean;
  /** Which of its texts brings out the small label of a product that isn't for sale here. */
  smallLabelWith: 'small_label' | 'old_price';
  /** Whether the stepper of a product that is bought one at a time stays. */
  keepsStepper: boolean;
  /** Whether plus goes on beyond a stock that the client doesn't count. */
  isOpenEnded: boolean;
  /** Stands for a seller who has no name. */
  namelessSeller: string;
  look: 'plain' | 'bold';
  /** Before amounts, where the client names no currency. */
  currency: string;
  /** See the rules of the gate into the cart. */
  gate: { minds?: 'nft'; isLenient: boolean };
}

export const plainLayout: ProductLayout = {
  pictures: 'cards',
  hasSubcategory: true,
  showsStock: 'by-default',
  oldPrice: 'below',
  showsMissingPrice: true,
  smallLabelWith: 'small_label',
  keepsStepper: false,
  isOpenEnded: false,
  namelessSeller: '',
  look: 'plain',
  currency: 'Rp.',
  gate: { minds: 'nft', isLenient: false },
};

export const boldLayout: ProductLayout = {
  ...plainLayout,
  oldPrice: 'above',
  isOpenEnded: true,
  namelessSeller: '-',
  look: 'bold',
  gate: { minds: 'nft', isLenient: true },
};
