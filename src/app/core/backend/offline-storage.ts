import { inject, Injectable } from '@angular/core';
import { AppData } from '@core/client/app-data';
import { AppEvents } from '@core/client/app-events';
import { Id } from '@core/data/records';
import { StoredRecord } from '@core/data/stored-record';
import { UserData } from '@core/user/user-data';
import { KeyValueStorage, personalPrefix } from '@device/key-value-storage';

/** Owns what anybody at this phone may read. */
export const everybody = Symbol('everybody');
type Owner = Id | typeof everybody;

interface Copy {
  key: string;
  size: number;
  isLasting?: boolean;
  /** Tickets and vouchers, say: what somebody may have to show without a network */
  isOwn?: boolean;
}

/**
 * Characters that all copies may have together. An iPhone takes 4 MB of an application, drops the rest without a
 * word, and needs two bytes for each character of a text that has one accent.
 */
const BUDGET = 1_000_000;
/** What the application starts with may go as far as this: there is still room for user and cart. */
const LASTING_BUDGET = 1_500_000;

/** The last answer of each page, for the time without a network. */
@Injectable({ providedIn: 'root' })
export class OfflineStorage {
  private readonly appData = inject(AppData);
  private readonly storage = inject(KeyValueStorage);
  private readonly userData = inject(UserData);
  /** Which copies there are, the one used longest ago first. */
  private readonly copies = new StoredRecord<Copy[]>(this.storage, 'copies');
  private finding?: Promise<void>;

  constructor() {
    // The copies themselves are gone by then.
    inject(AppEvents)
      .on('user_logout')
      .subscribe(async () => {
        await this.find();
        await this.list(this.listed());
      });
  }

  /**
   * Keeps the answer as it is now. A user's own is given back to that user only, and deleted when the user signs
   * out. The copies used longest ago make way for newer ones, those that are a user's `isOwn` after all others; one
   * that `isLasting` never does, nor the home page's.
   */
  async saveCurrentState(
    key: string,
    data: unknown,
    owner: Owner,
    { isLasting, isOwn }: Pick<Copy, 'isLasting' | 'isOwn'> = {},
  ): Promise<void> {
    const text = JSON.stringify(data ?? null);
    const storageKey = keyOf(key, owner);
    await this.find();
    // From here to the last write, nobody comes in between.
    if (owner !== everybody && this.userData.user()?.id !== owner) return;
    const others = this.listed().filter((copy) => copy.key !== storageKey);
    // What everybody has been given serves a user, too. The short definition for guests doesn't.
    const hasStandIn = isLasting && others.some((copy) => copy.key === key && copy.size > text.length / 2);
    const mayGoBeyond = (isLasting || this.isHome(storageKey)) && !hasStandIn;
    const staying = this.stayingBeside(text.length, others, mayGoBeyond ? LASTING_BUDGET : BUDGET);
    if (!staying) return console.warn(`The copy ${key} is too long to be stored`);
    await Promise.all([
      this.removeAllBut(staying, others),
      this.list([...staying, { key: storageKey, size: text.length, isLasting, isOwn }]),
      this.storage.setText(storageKey, text),
    ]).catch(() => console.warn(`The copy ${key} could not be stored`));
  }

  async getCurrentStateFor<T>(key: string, owner: Owner): Promise<T | undefined> {
    const storageKey = keyOf(key, owner);
    const copy = await this.storage.get<T>(storageKey);
    if (copy) void this.markUse(storageKey);
    return copy;
  }

  private async markUse(key: string): Promise<void> {
    await this.find();
    const copies = this.listed();
    const used = copies.filter((copy) => copy.key === key);
    await this.list([...copies.filter((copy) => copy.key !== key), ...used]);
  }

  /** A key tells which order somebody has looked at. It goes with the copy. */
  private listed(): Copy[] {
    const own = keyOf('', this.userData.user()?.id ?? '');
    return (this.copies.live() ?? []).filter(
      ({ key }) => key.startsWith(own) || !key.startsWith(personalPrefix),
    );
  }

  /** Where there is no room for the list, it holds for this run. */
  private list(copies: Copy[]): Promise<void> {
    return this.copies.set(copies).catch(() => undefined);
  }

  private async removeAllBut(staying: Copy[], copies: Copy[]): Promise<void> {
    const leaving = copies.filter((copy) => !staying.includes(copy));
    await Promise.all(leaving.map(({ key }) => this.storage.remove(key)));
  }

  /** What an earlier run has left must be known first. */
  private async find(): Promise<void> {
    await this.userData.getUser();
    await (this.finding ??= this.findCopies());
  }

  private async findCopies(): Promise<void> {
    if (await this.copies.get()) return;
    // Earlier versions have listed the copies of pages alone, by their keys.
    const pages = (await this.storage.get<string[]>('page_copies')) ?? [];
    const keys = ['get_app_data', 'get_app', ...pages];
    const sizes = await Promise.all(keys.map(async (key) => sizeOf(await this.storage.get(key))));
    const found = keys
      .map((key, at) => ({ key, size: sizes[at], isLasting: !pages.includes(key) }))
      .filter(({ size }) => size > 0);
    // A full phone would not even keep the list.
    const staying = this.stayingBeside(0, found) ?? found;
    await this.removeAllBut(staying, found);
    await this.list(staying);
    await this.storage.remove('page_copies');
  }

  /** The copies that may stay beside a new one of this size; nothing when it would go beyond the limit all the same. */
  private stayingBeside(size: number, copies: Copy[], limit = BUDGET): Copy[] | undefined {
    let total = copies.reduce((sum, copy) => sum + copy.size, size);
    const leaving = new Set<Copy>();
    for (const copy of [...copies.filter(({ isOwn }) => !isOwn), ...copies.filter(({ isOwn }) => isOwn)]) {
      if (total <= BUDGET || copy.isLasting || this.isHome(copy.key)) continue;
      total -= copy.size;
      leaving.add(copy);
    }
    return total > limit ? undefined : copies.filter((copy) => !leaving.has(copy));
  }

  /** Whether the copy is the home page's. When the client chooses another one, it is a copy like any other. */
  private isHome(key: string): boolean {
    const { homeTemplate, homeId } = this.appData;
    const home = `${homeTemplate}_${homeId}`;
    const own = keyOf(home, this.userData.user()?.id ?? '');
    // Whoever has a copy of their own doesn't read everybody's.
    return key === own || (key === home && !this.listed().some((copy) => copy.key === own));
  }
}

function sizeOf(record: unknown): number {
  return record === undefined ? 0 : JSON.stringify(record).length;
}

function keyOf(key: string, owner: Owner): string {
  return owner === everybody ? key : `${personalPrefix}${owner}:${key}`;
}
