import { computed, Directive, effect, input, signal } from '@angular/core';
import { Id } from '@core/data/records';

/** So many rows a slow phone draws without a pause that a finger feels. */
const AT_ONCE = 4;

/**
 * The entries of a long list, a few more with each frame until all of them are there. Rows that are on screen stay
 * there, whatever comes between them:
 *
 *     <ng-container #rows="gradually" [appGradually]="products()">
 *       @for (product of rows.shown(); track product.id) { ... }
 *     </ng-container>
 */
@Directive({ selector: '[appGradually]', exportAs: 'gradually' })
export class Gradually<Entry extends { id?: Id }> {
  readonly appGradually = input.required<readonly Entry[]>();

  private readonly drawn = signal<readonly Entry[]>([]);
  /** Whether the list has been there whole: what stands below it can follow. */
  readonly isWhole = signal(false);
  readonly shown = computed(() => {
    const entries = this.appGradually();
    const known = new Set(this.drawn().map(keyOf));
    let added = 0;
    const end = entries.findIndex((entry) => !known.has(keyOf(entry)) && ++added > AT_ONCE);
    return end < 0 ? entries : entries.slice(0, end);
  });

  constructor() {
    effect((onCleanup) => {
      const shown = this.shown();
      if (shown === this.drawn()) return;
      const isWhole = shown.length > 0 && shown === this.appGradually();
      const frame = requestAnimationFrame(() => {
        this.drawn.set(shown);
        if (isWhole) this.isWhole.set(true);
      });
      onCleanup(() => cancelAnimationFrame(frame));
    });
  }
}

function keyOf<Entry extends { id?: Id }>(entry: Entry): Id | Entry {
  return entry.id ?? entry;
}
