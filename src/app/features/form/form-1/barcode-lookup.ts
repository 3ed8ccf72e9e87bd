/*
 * Turns a scanned bar code into a product name. The scanner yields a code, the back-end is asked
 * which product of the given form field has it, and the name goes back to the caller. An unknown
 * product and a failed request both end in undefined, but each with its own message.
 */
import { inject, Injectable } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { uiTexts } from '@core/client/ui-texts';
import { Id } from '@core/data/records';
import { Alerts } from '@core/overlays/alerts';
import { FuncGeneral } from '@core/overlays/func-general';
import { BarcodeScanner } from '@device/barcode-scanner';
import { DevicePlatform } from '@device/device-platform';
import { form1Texts } from './form-1-texts';

interface BarcodeAnswer {
  success?: boolean;
  data?: { name: string };
}

/** Finds a product of a form by the bar code on it. */
@Injectable({ providedIn: 'root' })
export class BarcodeLookup {
  private readonly alerts = inject(Alerts);
  private readonly barcodeScanner = inject(BarcodeScanner);
  private readonly funcGeneral = inject(FuncGeneral);
  private readonly platform = inject(DevicePlatform);
  private readonly services = inject(ApiService);
  private readonly texts = uiTexts({
    popup_form_submit_failed: form1Texts.popup_form_submit_failed,
    ui_text_alert_position_camera: ['Place a Barcode inside the scan area', 'ui_texts_custom_forms'],
    ui_text_product_not_found: ['Product not found', 'ui_texts_custom_forms'],
  });

  /** The product's name; nothing, and a word to the user, when there is none. */
  async scan(post_id: Id, field_key: string): Promise<string | undefined> {
    // Preview ends here, before the scanner or the back-end is asked for anything.
    if (this.platform.isPreview) {
      await this.funcGeneral.showUnavailableFeature();
      return undefined;
    }
    const sku = await this.read();
    // Only undefined stops here, without a message; an empty string goes on and is sent as the
    // sku.
    if (sku === undefined) return undefined;
    // The catch turns a failed request into undefined, so that the choice of message below can
    // tell it from an answer without a product.
    const answer = await this.services
      .post<BarcodeAnswer>('get_barcode_product', { post_id, field_key, sku })
      .catch(() => undefined);
    if (answer?.success && answer.data) return answer.data.name;

    const { popup_form_submit_failed, ui_text_product_not_found } = this.texts();
    // Any answer at all means that the back-end was reached, so { success: false } gives "Product
    // not found", while no answer gives the text about the connection.
    const message = answer ? ui_text_product_not_found : popup_form_submit_failed;
    await this.alerts.show({ header: 'Scan Barcode', message });
    return undefined;
  }

  /** The code; an empty one when the user closes the scanner, and nothing when that fails. */
  private async read(): Promise<string | undefined> {
    try {
      // A scan without a result becomes an empty string, which keeps undefined free for the scan
      // that throws.
      return (await this.barcodeScanner.scan(this.texts().ui_text_alert_position_camera)) ?? '';
    } catch (error) {
      console.warn('Error Scanning: ', error);
      return undefined;
    }
  }
}
