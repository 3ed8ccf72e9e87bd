import { inject } from '@angular/core';
import { Alerts } from './alerts';

/**
 * The overlay of a page that has no other sign of its loading. Whatever is to be loaded anew while it is up waits for
 * its end, and is needed only if the page is still empty then.
 */
export class LoadingSign {
  private readonly alerts = inject(Alerts);
  private last = Promise.resolve();

  during(load: () => Promise<void>, isNeeded: () => boolean): Promise<void> {
    const next = async () => {
      if (isNeeded()) await this.alerts.busy('Loading...', load);
    };
    return (this.last = this.last.then(next, next));
  }
}
