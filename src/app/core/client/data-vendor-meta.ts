import { Injectable } from '@angular/core';
import { Id } from '@core/data/records';

export interface VendorMetaEntry {
  vendor_id: Id;
  key: string;
  value: string;
}

/** The settings that a marketplace's vendors have of their own, in place of the app's options. */
@Injectable({ providedIn: 'root' })
export class DataVendorMeta {
  private vendorMeta = new Map<string, Map<string, string>>();

  setAllMeta(entries: VendorMetaEntry[]): void {
    this.vendorMeta = new Map();
    for (const { vendor_id, key, value } of entries) {
      const group = `vendor_${vendor_id}`;
      if (!this.vendorMeta.has(group)) this.vendorMeta.set(group, new Map());
      this.setMeta(group, key, value);
    }
  }

  setMeta(group: string, key: string, value: string): void {
    this.vendorMeta.get(group)?.set(key, value);
  }

  getAllMeta(): ReadonlyMap<string, ReadonlyMap<string, string>> {
    return this.vendorMeta;
  }

  /** An empty text when the vendor has no such setting. */
  getMeta(vendorId: Id, key: string): string {
    return this.vendorMeta.get(`vendor_${vendorId}`)?.get(key) ?? '';
  }
}
