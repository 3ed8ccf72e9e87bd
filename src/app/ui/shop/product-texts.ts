import { UiTextTable } from '@core/client/ui-texts';

/** The words that stand beside a product wherever it is shown. */
export const productTexts = {
  ui_text_hot_product: ['HOT', 'ui_texts_products'],
  ui_text_new_product: ['NEW', 'ui_texts_products'],
  ui_text_wholesale_tag: ['Wholesale', 'ui_texts_products'],
  ui_text_in_stock: ['In Stock', 'ui_texts_products', undefined, 'may be empty'],
  ui_text_out_of_stock: ['Out of Stock', 'ui_texts_products', undefined, 'may be empty'],
  ui_text_free_delivery: ['Free Delivery', 'ui_texts_products'],
  text_points_get: ['Get', 'ui_texts_membership_menu'],
  text_points_points: ['Points', 'ui_texts_membership_menu'],
  button_text_add_to_cart: ['Add to Cart', 'ui_texts_products'],
} satisfies UiTextTable;
