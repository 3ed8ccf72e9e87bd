import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { filter, fromEvent } from 'rxjs';
import { today } from '@core/data/days';

/** For a page about today that may be left open overnight: runs when the user comes back on another day. */
export function onNewDay(run: () => void): void {
  let day = today();
  fromEvent(document, 'visibilitychange')
    .pipe(
      filter(() => document.visibilityState === 'visible' && day !== today()),
      takeUntilDestroyed(),
    )
    .subscribe(() => {
      day = today();
      run();
    });
}
