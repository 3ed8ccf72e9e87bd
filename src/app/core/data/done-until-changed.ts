import { computed, linkedSignal, WritableSignal } from '@angular/core';

/**
 * Set once something has been done with these values, and may not be done again with the same: the form stays as it
 * is, and its button is off. False as soon as one of them changes.
 */
export function doneUntilChanged(values: () => unknown): WritableSignal<boolean> {
  // As a text, since the values may be put together anew without any of them having changed.
  const source = computed(() => JSON.stringify(values()));
  return linkedSignal({ source, computation: () => false });
}
