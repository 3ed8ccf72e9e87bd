import { inject, Injectable } from '@angular/core';
import { ConnectivityProvider } from './connectivity-provider';
import { OfflineStorage } from './offline-storage';
import { Id } from './records';

export interface AnswerSource<T> {
  request: () => Promise<T>;
  /** Under which the answer is kept for the time without a network; nothing is kept without one. */
  copyKey?: string;
  /** The user whose own data the answer holds. */
  personalTo?: Id;
  /** An answer that a newer one has overtaken is not kept. */
  isWanted?: () => boolean;
}

/** The back-end's answers, or what was kept of them. */
@Injectable({ providedIn: 'root' })
export class SavedAnswers {
  private readonly connectivityProvider = inject(ConnectivityProvider);
  private readonly offlineStorage = inject(OfflineStorage);

  /**
   * The live answer; without a network, or when the request fails, the copy. A server that is down is
   * no better than no network. Nothing when there is neither.
   */
  async get<T>(source: AnswerSource<T>): Promise<T | undefined> {
    if (await this.connectivityProvider.isOnline()) {
      try {
        return await this.getLive(source);
      } catch {
        // The request has logged its failure.
      }
    }
    return source.copyKey === undefined
      ? undefined
      : this.offlineStorage.getCurrentStateFor<T>(source.copyKey);
  }

  /** The live answer alone; rejects when there is none. */
  async getLive<T>({ request, copyKey, personalTo, isWanted }: AnswerSource<T>): Promise<T> {
    const answer = await request();
    if (copyKey !== undefined && (isWanted?.() ?? true)) {
      void this.offlineStorage.saveCurrentState(copyKey, answer, personalTo);
    }
    return answer;
  }
}
