import { inject, Injector, Type } from '@angular/core';

/** A service that the start has no need of. Its code comes when somebody first asks for it. */
export function later<T>(load: () => Promise<Type<T>>): () => Promise<T> {
  const injector = inject(Injector);
  return async () => injector.get(await load());
}
