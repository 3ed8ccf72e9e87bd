import { inject, Injectable } from '@angular/core';
import { Id } from '@core/data/records';
import { ConnectivityProvider } from './connectivity-provider';
import { OfflineStorage } from './offline-storage';

export interface AnswerSource<T> {
  request: () => Promise<T>;
  /** Under which the answer is kept for the time without a network; nothing is kept without one. */
  copyKey?: string;
  /** The user whose own data the answer holds. */
  personalTo?: Id;
  /** An answer that a newer one has overtaken is not kept. */
  isWanted?: () => boolean;
}

/** Milliseconds after which a copy stands in for an answer that is still on its way. */
const PATIENCE = 10_000;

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

  /** The same, and after a copy the live answer, should it still come. */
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
  async getLive<T>({ request, copyKey, personalTo, isWanted }: AnswerSource<T>): Promise<T> {
    const answer = await request();
    this.isSilent = false;
    if (copyKey !== undefined && (isWanted?.() ?? true)) {
      void this.offlineStorage.saveCurrentState(copyKey, answer, personalTo);
    }
    return answer;
  }

  /** Runs out when nobody should be kept waiting any longer. */
  private async patienceFor(answer: Promise<unknown>): Promise<undefined> {
    let isWaiting = true;
    void answer.then(() => (isWaiting = false));
    await new Promise((resolve) => setTimeout(resolve, this.isSilent ? 0 : this.timeLeft()));
    this.isSilent ||= isWaiting;
  }

  /** The start is one wait, whatever it asks for. */
  private timeLeft(): number {
    const ofStart = this.startedAt + PATIENCE - Date.now();
    return ofStart > 0 ? ofStart : PATIENCE;
  }

  private async getCopy<T>({ copyKey }: AnswerSource<T>): Promise<T | undefined> {
    return copyKey === undefined ? undefined : this.offlineStorage.getCurrentStateFor<T>(copyKey);
  }
}
