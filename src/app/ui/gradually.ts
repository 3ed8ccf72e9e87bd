import { computed, Directive, effect, input, linkedSignal, signal } from '@angular/core';
import { Id } from '@core/data/records';

/** So many rows a slow phone draws without a pause that a finger feels. */
const AT_ONCE = 4;

/**
 * The entries of a long list, a few more with each frame. Rows that are on screen stay there, whatever comes
 * between them:
 *
 *     <ng-container #rows="gradually" [appGradually]="products()">
 *       @for (product of rows.shown(); track product.id) { ... }
 *     </ng-container>
 */
@Directive({ selector: '[appGradually]', exportAs: 'gradually' })
export class Gradually<Entry extends { id?: Id }> {
  readonly appGradually = input.required<readonly Entry[]>();
  private readonly isNearEnd = signal(true);

  private readonly drawn = signal<ReadonlySet<Id>>(new Set());
  readonly shown = computed(() => {
    const entries = this.appGradually();
    let end = 0;
    let added = 0;
    for (const [index, entry] of entries.entries()) {
      const isDrawn = this.drawn().has(keyOf(entry, index));
      if (!isDrawn && ++added > AT_ONCE) break;
      if (isDrawn || this.isNearEnd() || index < AT_ONCE) end = index + 1;
    }
    return end < entries.length ? entries.slice(0, end) : entries;
  });
  /** Whether entries are still to be drawn. */
  readonly hasMore = computed(() => this.shown().length < this.appGradually().length);
  /** Whether the list has been there whole: what stands below it can follow. */
  readonly isWhole = linkedSignal<boolean, boolean>({
    source: () => this.drawn().size > 0 && !this.hasMore(),
    computation: (isWhole, before) => isWhole || before?.value === true,
  });

  /** Draws no more than the reader comes near to: while this is on screen. Tells how to end that. */
  follow(lastScreens: Element): () => void {
    const reader = new IntersectionObserver((moves) => this.isNearEnd.set(moves.at(-1)!.isIntersecting));
    reader.observe(lastScreens);
    return () => reader.disconnect();
  }

  constructor() {
    effect((onCleanup) => {
      const keys = new Set(this.shown().map(keyOf));
      const drawn = this.drawn();
      if (keys.size === drawn.size && [...keys].every((key) => drawn.has(key))) return;
      const frame = requestAnimationFrame(() => this.drawn.set(keys));
      onCleanup(() => cancelAnimationFrame(frame));
    });
  }
}

/** As the rows are tracked. */
function keyOf(entry: { id?: Id }, index: number): Id {
  return entry.id ?? index;
}
