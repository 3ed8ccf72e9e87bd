import { InjectionToken } from '@angular/core';

/**
 * Asks the user for a tap, and does something within it: only there does a browser let a window open. One that has
 * to be asked for first, such as the page of a payment, comes too late, and may be blocked.
 */
export const askForTap = new InjectionToken<(onTap: () => void) => Promise<unknown>>('another tap', {
  factory: () => async () => undefined,
});
