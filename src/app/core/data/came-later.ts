import { signal } from '@angular/core';

const pause = 2000;

/**
 * Angular asks once for the code of a `@defer` block, and never again when it was lost on the way. From when the
 * block's `@error` is first shown, this asks until the code is there, and tells when.
 */
export function cameLater(load: () => Promise<unknown>): () => boolean {
  const isHere = signal(false);
  const ask = () => setTimeout(() => void load().then(() => isHere.set(true), ask), pause);
  let asking: unknown;
  return () => {
    asking ??= ask();
    return isHere();
  };
}
