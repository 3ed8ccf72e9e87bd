import { computed, Injectable, signal } from '@angular/core';
import { parseList, toList, toText } from '@core/data/json';

export type Options = Record<string, unknown>;

/** The client app's options, as the back-end delivers them. Templates that read one follow it. */
@Injectable({ providedIn: 'root' })
export class DataOption {
  private readonly options = signal<Options>({});

  /** What stands before every amount of money */
  readonly currency = computed(() => this.getOption('price_currency') ?? '');

  setOptions(options: Options): void {
    this.options.set({ ...options });
  }

  /** Options are texts. One of another kind counts as absent, whatever the back-end meant by it. */
  getOption(key: string): string | undefined {
    return toText(this.read(key));
  }

  /** An option that holds a list: mostly as JSON text, sometimes as it is. */
  getList<T>(key: string): T[] {
    const value = this.read(key);
    return typeof value === 'string' ? parseList(value) : toList(value as T[]);
  }

  setOption(key: string, value: unknown): void {
    this.options.update((options) => ({ ...options, [key]: value }));
  }

  /** Whether a switch holds exactly "YES". */
  isOn(key: string): boolean {
    return this.getOption(key) === 'YES';
  }

  private read(key: string): unknown {
    const options = this.options();
    return Object.hasOwn(options, key) ? options[key] : undefined;
  }
}
