import { inject, Injectable, signal } from '@angular/core';
import { OneAtATime } from '@core/data/one-at-a-time';
import { CompanyUser } from '@core/data/records';
import { UserData } from '@core/user/user-data';

/** What the buttons of the profile have begun: one thing at a time. */
@Injectable()
export class AccountWork {
  private readonly tap = new OneAtATime();
  private readonly userData = inject(UserData);

  readonly isBusy = this.tap.isBusy;
  readonly showProgressBar = signal(false);

  /** Does something for whoever is signed in now. */
  run(deed: (user: CompanyUser) => Promise<unknown>): Promise<void> {
    return this.tap.run(async () => {
      const user = await this.userData.getUser();
      if (user) await deed(user);
    });
  }

  /** Shows the bar until there is an answer; nothing when none comes. */
  async request<T>(send: () => Promise<T>): Promise<T | undefined> {
    this.showProgressBar.set(true);
    const answer = await send().catch(() => undefined);
    this.showProgressBar.set(false);
    return answer;
  }
}
