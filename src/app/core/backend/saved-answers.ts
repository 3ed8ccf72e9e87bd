import { inject, Injectable } from '@angular/core';
import { Id } from '@core/data/records';
import { ConnectivityProvider } from './connectivity-provider';
import { everybody, OfflineStorage } from './offline-storage';

export interface AnswerSource<T> {
  request: () => Promise<T>;
  /** The members that hold what is asked for. An answer with none of them, a mere message say, is a failed one. */
  about: readonly (keyof T)[];
  /** Under which the answer is kept for the time without a network; nothing is kept without one. */
  copyKey?: string;
  /** The user who asks. The copy is theirs alone; a guest's is not kept. */
  asker?: Id;
  /**
   * Whether everybody may read the copy, not the asker alone. Sometimes only the answer itself tells. A plain `false`,
   * the default, marks what is somebody's own, as a ticket is: such copies make way last.
   */
  isForAll?: boolean | ((answer: T) => boolean);
  /** What the application can't start without: its copy never makes way for others. */
  isLasting?: boolean;
  /** An answer that a newer one has overtaken is not kept. */
  isWanted?: () => boolean;
}

const PATIENCE = 10_000;

/** Settles when nobody should have to wait any longer for an answer that is still on its way. */
export function patience(time = PATIENCE): Promise<undefined> {
  return new Promise((resolve) => setTimeout(resolve, time));
}

/** The back-end's answers, or what was kept of them. */
@Injectable({ providedIn: 'root' })
export class SavedAnswers {
  private readonly connectivityProvider = inject(ConnectivityProvider);
  private readonly offlineStorage = inject(OfflineStorage);
  private readonly startedAt = Date.now();
  /** Somebody has waited in vain, and no answer has come since. */
  private isSilent = false;

  /**
   * The live answer; without a network, or when the request fails or hangs, the copy. A server that is
   * down is no better than no network. Nothing when there is neither.
   */
  async get<T>(source: AnswerSource<T>): Promise<T | undefined> {
    return (await this.follow(source).next()).value ?? undefined;
  }

  /** The live answer or the copy, whichever `get` would give; after a copy the live one, should it still come. */
  async *follow<T>(source: AnswerSource<T>): AsyncGenerator<T, void> {
    const isOnline = await this.connectivityProvider.isOnline();
    // A request that fails has logged it.
    const live = isOnline ? this.getLive(source).catch(() => undefined) : Promise.resolve(undefined);
    const prompt = await Promise.race([live, this.patienceFor(live)]);
    if (prompt) {
      yield prompt;
      return;
    }
    const copy = await this.getCopy(source);
    if (copy) yield copy;
    const late = await live;
    if (late) yield late;
  }

  /** The live answer alone; rejects when there is none. */
  async getLive<T>(source: AnswerSource<T>): Promise<T> {
    const { request, about, isWanted } = source;
    const answer = await request();
    this.isSilent = false;
    if (!about.some((member) => isThere((answer as T | null)?.[member]))) {
      console.warn(`An answer says nothing of ${about.join(' or ')}`);
      throw new Error('The answer is empty');
    }
    if (isWanted?.() ?? true) void this.keep(answer, source);
    return answer;
  }

  /** Stores the copy for the time without a network. */
  async keep<T>(
    answer: T,
    { copyKey, asker, isForAll = false, isLasting }: Omit<AnswerSource<T>, 'request'>,
  ): Promise<void> {
    const owner = (typeof isForAll === 'function' ? isForAll(answer) : isForAll) ? everybody : asker;
    if (copyKey === undefined || owner === undefined) return;
    // A long answer takes its time to be read and to be written: a tap can come between the two.
    await new Promise((resolve) => setTimeout(resolve));
    await this.offlineStorage.saveCurrentState(copyKey, answer, owner, {
      isLasting,
      isOwn: isForAll === false,
    });
  }

  /** Runs out when nobody should be kept waiting any longer. */
  private async patienceFor(answer: Promise<unknown>): Promise<undefined> {
    let isWaiting = true;
    void answer.then(() => (isWaiting = false));
    await patience(this.isSilent ? 0 : this.timeLeft());
    this.isSilent ||= isWaiting;
  }

  /** The start is one wait, whatever it asks for. */
  private timeLeft(): number {
    const ofStart = this.startedAt + PATIENCE - Date.now();
    return ofStart > 0 ? ofStart : PATIENCE;
  }

  private async getCopy<T>({ copyKey, asker, isForAll }: AnswerSource<T>): Promise<T | undefined> {
    if (copyKey === undefined) return undefined;
    const own =
      asker === undefined ? undefined : await this.offlineStorage.getCurrentStateFor<T>(copyKey, asker);
    return own ?? (isForAll ? this.offlineStorage.getCurrentStateFor<T>(copyKey, everybody) : undefined);
  }
}

/** An empty list is something to show, an empty record is not. */
function isThere(value: unknown): boolean {
  if (value instanceof Object && !Array.isArray(value)) return Object.keys(value).length > 0;
  return value !== undefined && value !== null;
}
