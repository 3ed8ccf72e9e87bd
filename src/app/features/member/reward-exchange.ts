import { inject, Injectable, signal } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { isAccepted, Outcome } from '@core/backend/refused';
import { Id } from '@core/data/records';
import { Alerts } from '@core/overlays/alerts';
import { UserData } from '@core/user/user-data';

interface ExchangeAnswer extends Outcome {
  /** Why not */
  code?: string;
  /** The reward that is the member's now */
  item_id?: Id;
}

/** What is said to a no. The reasons stand under the back-end's codes; `otherwise` serves for all others. */
export type RefusalWords = Record<'header' | 'message' | 'ok', string> & Partial<Record<string, string>>;

/** Gives points for a reward, or the reward itself at the till: what the back-end may refuse for a reason. */
@Injectable()
export class RewardExchange {
  private readonly alerts = inject(Alerts);
  private readonly services = inject(ApiService);
  private readonly userData = inject(UserData);
  private readonly working = signal(false);
  readonly isWorking = this.working.asReadonly();

  /** Whether something is under way, or being said. */
  get isTaken(): boolean {
    return this.working() || this.alerts.isOpen;
  }

  /** Sends it once, for whoever is signed in now. Only a yes comes back; whatever else happens is told. */
  async send(
    name: 'post_redeem_membership_item' | 'post_membership_redeem_code',
    body: object,
    words: RefusalWords,
  ): Promise<ExchangeAnswer | undefined> {
    if (this.isTaken) return undefined;
    this.working.set(true);
    const isStillHere = this.userData.presence();
    const user = await this.userData.getUser();
    const answer = await this.services
      .postWithToken<ExchangeAnswer>(name, { user_id: user?.id, ...body })
      .catch(() => undefined);
    this.working.set(false);
    if (!isStillHere()) return undefined;
    if (isAccepted(answer)) return answer;

    const { header, message, ok, otherwise } = words;
    const code = String(answer?.code);
    const reason = answer && (Object.hasOwn(words, code) ? words[code] : otherwise);
    await this.alerts.show({
      header,
      message: reason ? `${message}\n${reason}` : message,
      buttons: [{ text: ok }],
    });
    return undefined;
  }
}
