import { DOCUMENT, inject, Injectable } from '@angular/core';
import { loadScript } from './outside-script';

export type PaymentOutcome = 'success' | 'pending' | 'error' | 'close';

/** The payment service's own script. */
interface PaymentScript {
  pay(token: string, settings: Record<string, unknown>): void;
}

/** The payment service's popup. */
@Injectable({ providedIn: 'root' })
export class PaymentPopup {
  private readonly document = inject(DOCUMENT);

  load(source: string, clientKey: string): void {
    loadScript(this.document, 'midtransJs', { 'data-client-key': clientKey, src: source });
  }

  /** Settles with what came of it; a popup that doesn't open is a failed payment. */
  pay(token: string): Promise<PaymentOutcome> {
    return new Promise((settle) => {
      const { snap } = window as { snap?: PaymentScript };
      if (!snap) return settle('error');
      snap.pay(token, {
        // E-wallets open as applications of their own.
        gopayMode: 'deeplink',
        onSuccess: () => settle('success'),
        onPending: () => settle('pending'),
        onError: () => settle('error'),
        onClose: () => settle('close'),
      });
    }).catch(() => 'error') as Promise<PaymentOutcome>;
  }
}
