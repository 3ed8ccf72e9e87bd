import { inject, Injectable } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { isAccepted, Outcome } from '@core/backend/refused';
import { Id } from '@core/data/records';
import { Alerts } from '@core/overlays/alerts';
import { Asker } from '@core/overlays/asker';
import { untilSignOut } from '@core/user/until-sign-out';
import { UserData } from '@core/user/user-data';

/** What is exchanged: points for a reward, or a held reward for the thing itself. */
export type Exchanged = { membership_product_id: Id } | { item_id: Id };

interface ExchangeAnswer extends Outcome {
  /** Why not */
  code?: string;
  /** The reward that is the member's now */
  item_id?: Id;
}

/** What is said to a no. The reasons stand under the back-end's codes; `otherwise` serves for all others. */
export type RefusalWords = Record<'header' | 'message' | 'ok', string> & Partial<Record<string, string>>;

const nameOf = (what: Exchanged) => Object.entries(what).join();

/**
 * Gives points for a reward, or the reward itself at the till: what the back-end may refuse for a reason. Each is
 * exchanged once at a time, also by a member who leaves its page and comes back.
 */
@Injectable({ providedIn: 'root' })
export class RewardExchange {
  private readonly alerts = inject(Alerts);
  private readonly services = inject(ApiService);
  private readonly userData = inject(UserData);
  private readonly underWay = untilSignOut((): string[] => []);

  isWorkingOn(what: Exchanged): boolean {
    return this.underWay().includes(nameOf(what));
  }

  /** Whether this is under way, or something is being said. */
  isTaken(what: Exchanged): boolean {
    return this.isWorkingOn(what) || this.alerts.isOpen;
  }

  /** Sends it once, for the member who asks. A no, and silence, have been told when this settles. */
  async send(
    what: Exchanged,
    words: RefusalWords,
    asker: Asker,
    redeem_password?: string,
  ): Promise<ExchangeAnswer | undefined> {
    if (this.isTaken(what)) return undefined;
    this.underWay.update((all) => [...all, nameOf(what)]);
    const user = await this.userData.getUser();
    const name = 'item_id' in what ? 'post_membership_redeem_code' : 'post_redeem_membership_item';
    const answer = await this.services
      .postWithToken<ExchangeAnswer>(name, { user_id: user?.id, ...what, redeem_password })
      .catch(() => undefined);
    if (!asker.isAtPhone) return undefined;
    this.underWay.update((all) => all.filter((one) => one !== nameOf(what)));
    if (isAccepted(answer)) return answer;

    const { header, message, ok, otherwise } = words;
    const code = String(answer?.code);
    const reason = answer && (Object.hasOwn(words, code) ? words[code] : otherwise);
    await asker.tell({
      header,
      message: reason ? `${message}\n${reason}` : message,
      buttons: [{ text: ok }],
    });
    return answer;
  }
}
