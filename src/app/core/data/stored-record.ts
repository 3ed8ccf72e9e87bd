import { Signal, signal } from '@angular/core';
import { KeyValueStorage } from '@device/key-value-storage';

/**
 * One record that the application keeps under a storage key, and that screens can follow. It goes in
 * and comes out as a copy: what a page changes in its own copy is nobody else's until it is set.
 */
export class StoredRecord<T> {
  private readonly value = signal<T | undefined>(undefined);
  private isKnown = false;

  /** What is known now: absent until the record has been read or written once. */
  readonly live: Signal<T | undefined> = this.value.asReadonly();

  constructor(
    private readonly storage: KeyValueStorage,
    private readonly key: string,
  ) {}

  async get(): Promise<T | undefined> {
    if (!this.isKnown) {
      const stored = await this.storage.get<T>(this.key);
      // Whatever was set while the storage answered is newer.
      if (!this.isKnown) this.take(stored);
    }
    return structuredClone(this.value());
  }

  /** Holds at once; the promise settles with the write. */
  set(record: T): Promise<void> {
    this.take(record);
    return this.storage.set(this.key, record);
  }

  remove(): Promise<void> {
    this.take(undefined);
    return this.storage.remove(this.key);
  }

  /** Changes what is shown, not what is stored. */
  take(record: T | undefined): void {
    this.isKnown = true;
    this.value.set(structuredClone(record));
  }
}
