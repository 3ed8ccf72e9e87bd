import { Injectable, signal } from '@angular/core';

export type Options = Record<string, unknown>;

/** The client app's options, as the back-end delivers them. Templates that read one follow it. */
@Injectable({ providedIn: 'root' })
export class DataOption {
  private readonly options = signal<Options>({});

  setOptions(options: Options): void {
    this.options.set({ ...options });
  }

  /** Options are texts, but for the few that say otherwise. */
  getOption<T = string>(key: string): T | undefined {
    const options = this.options();
    return Object.hasOwn(options, key) ? (options[key] as T) : undefined;
  }

  setOption(key: string, value: unknown): void {
    this.options.update((options) => ({ ...options, [key]: value }));
  }

  /** Whether a switch holds exactly "YES". */
  isOn(key: string): boolean {
    return this.getOption(key) === 'YES';
  }
}
