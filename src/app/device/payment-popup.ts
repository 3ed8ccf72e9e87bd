import { DOCUMENT, inject, Injectable } from '@angular/core';
import { longestSilence } from './network';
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
  private attributes: Record<string, string> = {};
  /** Whether the script with these attributes has come */
  private arrival = Promise.resolve(false);
  /** Whether it lies over the page */
  isOpen = false;

  load(source: string, clientKey: string): void {
    this.attributes = { 'data-client-key': clientKey, src: source };
    void this.fetchScript();
  }

  /** False when the service can't be reached now. A script that was lost is fetched again. */
  isReady(): Promise<boolean> {
    const silence = new Promise<false>((settle) => setTimeout(() => settle(false), longestSilence));
    return Promise.race([this.fetchScript(), silence]);
  }

  /** Settles with what came of it; a popup that doesn't open is a failed payment. */
  pay(token: string): Promise<PaymentOutcome> {
    this.isOpen = true;
    const outcome = new Promise<PaymentOutcome>((settle) => {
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
    });
    return outcome.catch(() => 'error' as const).finally(() => (this.isOpen = false));
  }

  private fetchScript(): Promise<boolean> {
    this.arrival = loadScript(this.document, 'midtransJs', this.attributes) ?? this.arrival;
    return this.arrival;
  }
}
