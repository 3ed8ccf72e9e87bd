import { computed, Directive, effect, input, Signal, signal } from '@angular/core';
import { Id } from '@core/data/records';

/** So many rows a slow phone draws without a pause that a finger feels. */
const AT_ONCE = 3;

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
  /** What is drawn stays drawn. New entries come among it from the top on, and below it as far as it is read. */
  readonly shown = computed(() => {
    const entries = this.appGradually();
    const drawn = this.drawn();
    const isDrawn = (entry: Entry, index: number) => drawn.has(keyOf(entry, index));
    const end = this.isNearEnd() ? entries.length : Math.max(1, entries.findLastIndex(isDrawn));
    // The page itself is drawn with the first row.
    let room = drawn.size ? AT_ONCE : 1;
    const shown = entries.filter((entry, index) => isDrawn(entry, index) || (index < end && room-- > 0));
    return shown.length < entries.length ? shown : entries;
  });
  /** Whether entries are still to be drawn. */
  readonly hasMore = computed(() => this.shown().length < this.appGradually().length);

  /** Goes on only while the last screens of what is drawn are in sight. Returns what ends that. */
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

/** How many parts of a page may be drawn: one more with each frame, from when it is ready for them. */
export function partByPart(count: number, isReady: () => boolean): Signal<number> {
  const parts = signal(0);
  effect((onCleanup) => {
    if (parts() === count || !isReady()) return;
    const frame = requestAnimationFrame(() => parts.update((drawn) => drawn + 1));
    onCleanup(() => cancelAnimationFrame(frame));
  });
  return parts;
}

/** As the rows are tracked. */
function keyOf(entry: { id?: Id }, index: number): Id {
  return entry.id ?? index;
}
