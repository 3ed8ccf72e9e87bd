import { signal } from '@angular/core';

/** Work that a second tap doesn't begin again while the first is under way. */
export class OneAtATime {
  private readonly working = signal(false);
  readonly isBusy = this.working.asReadonly();

  async run(work: () => Promise<unknown>): Promise<void> {
    if (this.isBusy()) return;
    this.working.set(true);
    try {
      await work();
    } finally {
      this.working.set(false);
    }
  }
}
