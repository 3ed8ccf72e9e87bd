import { inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { ApiService } from '@core/backend/api-service';
import { ConnectivityProvider } from '@core/backend/connectivity-provider';
import { SavedAnswers } from '@core/backend/saved-answers';
import { toList } from '@core/data/json';
import { OneAtATime } from '@core/data/one-at-a-time';
import { Id } from '@core/data/records';

/** An industry, or a category of products. */
export interface VendorFilterEntry {
  id: Id;
  name: string;
}

const filters = {
  category: { request: 'get_vendor_category', member: 'categories' },
  industry: { request: 'get_vendor_industry', member: 'industries' },
} as const;

/** What vendors can be narrowed by. It is fetched anew when the network returns; without one, the copy serves. */
export function vendorFilter(kind: keyof typeof filters, copyKey: string) {
  const savedAnswers = inject(SavedAnswers);
  const services = inject(ApiService);
  const { request, member } = filters[kind];
  const entries = signal<VendorFilterEntry[]>([]);

  const load = async () => {
    const answer = await savedAnswers.get<Record<string, VendorFilterEntry[]>>({
      request: () => services.get(request),
      about: [member],
      copyKey,
      isForAll: true,
    });
    if (answer) entries.set(toList(answer[member]).filter(({ name }) => name));
  };
  inject(ConnectivityProvider)
    .appIsOnline.pipe(takeUntilDestroyed())
    .subscribe(() => void load());

  const retrying = new OneAtATime();
  return {
    entries: entries.asReadonly(),
    isRetrying: retrying.isBusy,
    /** Entries that didn't come are asked for again. */
    retry: () => void (entries().length || retrying.run(load)),
  };
}
