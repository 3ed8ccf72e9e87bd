import { inject, Signal, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { ConnectivityProvider } from '@core/backend/connectivity-provider';
import { Choice } from '@core/forms/field';
import { VeltoStores } from './velto-stores';

/** The stores, for a form to choose from. Those that didn't come are asked for again when the network returns. */
export function storeChoices(): Signal<Choice[]> {
  const choices = signal<Choice[]>([]);
  const stores = inject(VeltoStores);
  const load = async () => {
    const list = await stores.getStores().catch(() => []);
    choices.set(list.map(({ id_store, name }) => ({ value: String(id_store), label: name })));
  };
  inject(ConnectivityProvider)
    .appIsOnline.pipe(takeUntilDestroyed())
    .subscribe((isOnline) => {
      if (isOnline && !choices().length) void load();
    });
  return choices;
}
