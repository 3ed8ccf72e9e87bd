import { Injectable } from '@angular/core';

/** The reason given when the user leaves the scanner. */
const CANCELLED = 'OS-PLUG-BARC-0006';

@Injectable({ providedIn: 'root' })
export class BarcodeScanner {
  /** The text of one barcode or QR code; nothing when the user leaves. Rejects when the camera is refused or fails. */
  async scan(instructions: string): Promise<string | undefined> {
    const { CapacitorBarcodeScanner, CapacitorBarcodeScannerTypeHint } =
      await import('@capacitor/barcode-scanner');
    try {
      const { ScanResult } = await CapacitorBarcodeScanner.scanBarcode({
        hint: CapacitorBarcodeScannerTypeHint.ALL,
        scanInstructions: instructions,
      });
      return ScanResult;
    } catch (error) {
      if ((error as { code?: string }).code === CANCELLED) return undefined;
      throw error;
    }
  }
}
