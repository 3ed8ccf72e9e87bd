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

/** Milliseconds after which a copy takes the place of an answer that is still on its way. */
const PATIENCE = 10_000;

/** The back-end's answers, or what was kept of them. */
@Injectable({ providedIn: 'root' })
export class SavedAnswers {
  private readonly connectivityProvider = inject(ConnectivityProvider);
  private readonly offlineStorage = inject(OfflineStorage);

  /**
   * The live answer; without a network, or when the request fails or hangs, the copy. A server that is
   * down is no better than no network. Nothing when there is neither.
   */
  async get<T>(source: AnswerSource<T>): Promise<T | undefined> {
    if (!(await this.connectivityProvider.isOnline())) return this.getCopy(source);
    // A request that fails has logged it.
    const live = this.getLive(source).catch(() => undefined);
    const patience = new Promise<undefined>((resolve) => setTimeout(resolve, PATIENCE));
    return (await Promise.race([live, patience])) ?? (await this.getCopy(source)) ?? live;
  }

  /** The live answer alone; rejects when there is none. */
  async getLive<T>({ request, copyKey, personalTo, isWanted }: AnswerSource<T>): Promise<T> {
    const answer = await request();
    if (copyKey !== undefined && (isWanted?.() ?? true)) {
      void this.offlineStorage.saveCurrentState(copyKey, answer, personalTo);
    }
    return answer;
  }

  private async getCopy<T>({ copyKey }: AnswerSource<T>): Promise<T | undefined> {
    return copyKey === undefined ? undefined : this.offlineStorage.getCurrentStateFor<T>(copyKey);
  }
}
