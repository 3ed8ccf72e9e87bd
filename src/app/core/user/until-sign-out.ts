import { inject, linkedSignal, WritableSignal } from '@angular/core';
import { UserData } from './user-data';

/**
 * Something that belongs to whoever is at the phone: `readonly choice = untilSignOut(() => nothing)`. It goes back to
 * its start when the user leaves, whether anybody looks at it meanwhile or not. What a guest has begun stays when
 * the guest signs in.
 */
export function untilSignOut<T>(start: () => T): WritableSignal<T> {
  const { signOuts } = inject(UserData);
  return linkedSignal({ source: signOuts, computation: start });
}
