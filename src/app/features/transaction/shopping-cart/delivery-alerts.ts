import { inject, Injectable } from '@angular/core';
import { uiTexts } from '@core/client/ui-texts';
import { Alerts, AlertText } from '@core/overlays/alerts';
import { Toasts } from '@core/overlays/toasts';

/** What the buyer hears when a delivery can't be offered. */
@Injectable()
export class DeliveryAlerts {
  private readonly alerts = inject(Alerts);
  private readonly toasts = inject(Toasts);
  private readonly texts = uiTexts({
    list_header_delivery: ['Delivery', 'ui_texts_shopping_cart'],
    ui_text_delivery_unavailable: [
      'Delivery unavailable please try again or use other option',
      'ui_texts_transactions',
    ],
    no_delivery_service_is_found: ['No delivery service is found', 'ui_texts_transactions'],
    ui_text_close: ['close', 'ui_texts_general'],
  });
  private isAlertShowing = false;

  /** A request got no answer. Several that fail together are told once. */
  async deliveryServiceNotFound(): Promise<void> {
    if (this.isAlertShowing) return;
    this.isAlertShowing = true;
    const { list_header_delivery: header, ui_text_delivery_unavailable: message } = this.texts();
    await this.alerts.show({ header, message });
    this.isAlertShowing = false;
  }

  /** The answer held nothing to choose from. Some couriers have their own words for that, or none. */
  async tellNoRates(words: AlertText | 'nothing' | undefined): Promise<void> {
    if (!words) await this.toasts.show(this.texts().no_delivery_service_is_found, 5000);
    else if (words !== 'nothing') await this.alerts.show(words);
  }

  /** The courier said why it doesn't take the parcel. */
  toastRefusal(message: string): Promise<void> {
    return this.toasts.show(message, 5000, this.texts().ui_text_close);
  }
}
