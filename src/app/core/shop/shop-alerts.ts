import { inject, Injectable } from '@angular/core';
import { uiTexts } from '@core/client/ui-texts';
import { Alerts } from '@core/overlays/alerts';

const onlyOneKind = (difference: string) =>
  `You have item(s) in your shopping cart from a different ${difference}. Should you choose to buy this ` +
  'product, we have to empty your shopping cart first. Click OK to add this product to your cart or CANCEL ' +
  'to keep the item(s) in your cart';

/** When nobody knows what went wrong. */
export const failureAlert = { header: 'Error', message: 'Oops... Something went wrong', canDismiss: true };

/** Some pages say this in words of their own, whatever the client's are. */
const plainAddedWords = {
  shopping_cart_title: 'Shopping Cart',
  feedback_item_added: 'Item Added to Shopping Cart',
  button_shop_more: 'Shop More',
  button_text_checkout: 'Check Out',
};

/** What the shop's pages ask and tell on the way into the cart. */
@Injectable({ providedIn: 'root' })
export class ShopAlerts {
  private readonly alerts = inject(Alerts);
  private readonly texts = uiTexts({
    shopping_cart_title: [plainAddedWords.shopping_cart_title, 'menu', 'cart'],
    feedback_item_added: [plainAddedWords.feedback_item_added, 'ui_texts_products'],
    button_shop_more: [plainAddedWords.button_shop_more, 'ui_texts_products'],
    button_text_checkout: [plainAddedWords.button_text_checkout, 'ui_texts_products'],
    feedback_invalid_quantity: [
      'Please Input a Valid Quantity. Minimum Quantity to purchase: 1',
      'ui_texts_products',
    ],
    alert_cant_purchased: ['You cannot buy this product because you already bought it', 'ui_texts_products'],
    ui_text_different_product_title: ['Different Product', 'ui_texts_products'],
    ui_text_different_ticket_title: [
      'Different Online Reservation Product',
      'ui_texts_products',
      'ui_text_different_product_title',
    ],
    ui_text_different_product_text: [onlyOneKind('product'), 'ui_texts_products'],
    ui_text_vendor_different_product_title: ['Different Seller', 'ui_texts_products'],
    ui_text_vendor_different_product_text: [onlyOneKind('seller'), 'ui_texts_products'],
  });

  /** Where the user goes on, with the goods in the cart. Nothing when a tapped notice leads elsewhere. */
  async askWhereNext(isPlain = false): Promise<'more' | 'checkout' | undefined> {
    const texts = isPlain ? plainAddedWords : this.texts();
    let next: 'more' | 'checkout' | undefined;
    await this.alerts.show({
      header: texts.shopping_cart_title,
      message: texts.feedback_item_added,
      buttons: [
        { text: texts.button_shop_more, cancel: true, onTap: () => (next = 'more') },
        { text: texts.button_text_checkout, onTap: () => (next = 'checkout') },
      ],
    });
    return next;
  }

  /** True when the cart may be emptied for the new product. */
  askToEmptyForKind(canDismiss = true): Promise<boolean> {
    const { ui_text_different_product_title: header, ui_text_different_product_text: message } = this.texts();
    return this.alerts.ask({ header, message, canDismiss });
  }

  /** For tickets and shares, which have another title where the client has none. */
  askToEmptyForTicket(): Promise<boolean> {
    const { ui_text_different_ticket_title: header, ui_text_different_product_text: message } = this.texts();
    return this.alerts.ask({ header, message });
  }

  askToEmptyForSeller(): Promise<boolean> {
    return this.alerts.ask({ ...this.otherSeller, canDismiss: true });
  }

  /** Two products that are not in the cart yet have different sellers: there is nothing to agree to. */
  async tellOfOtherSeller(): Promise<void> {
    await this.alerts.show(this.otherSeller);
  }

  tellQuantityIsInvalid(): Promise<void> {
    return this.tell(this.texts().feedback_invalid_quantity);
  }

  tellIsBought(): Promise<void> {
    return this.tell(this.texts().alert_cant_purchased, true);
  }

  async tellFailure(): Promise<void> {
    await this.alerts.show(failureAlert);
  }

  private async tell(message: string, canDismiss = false): Promise<void> {
    await this.alerts.show({ header: this.texts().shopping_cart_title, message, canDismiss });
  }

  private get otherSeller() {
    const { ui_text_vendor_different_product_title: header, ui_text_vendor_different_product_text: message } =
      this.texts();
    return { header, message };
  }
}
