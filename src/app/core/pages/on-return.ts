import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { fromEvent } from 'rxjs';
import { today } from '@core/data/days';

export interface Absence {
  /** In milliseconds */
  time: number;
  /** Whether it is another day than when the page was opened, or its user last came back. */
  isNewDay: boolean;
}

/** For a page that is left open: runs when the user comes back from another application, or from another tab. */
export function onReturn(run: (absence: Absence) => void): void {
  let day = today();
  let left = Date.now();
  fromEvent(document, 'visibilitychange')
    .pipe(takeUntilDestroyed())
    .subscribe(() => {
      if (document.visibilityState !== 'visible') {
        left = Date.now();
        return;
      }
      const isNewDay = day !== today();
      day = today();
      run({ time: Date.now() - left, isNewDay });
    });
}
