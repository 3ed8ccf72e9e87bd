import { Injectable } from '@angular/core';
import { filter, map, Observable, Subject } from 'rxjs';
import { CompanyUser, Id } from '@core/data/records';

/** What the pages and the shell tell each other, and what travels with it. */
export interface AppEventData {
  /** These have been put into the cart, or more of them. */
  'cart:added': { ids: Id[] };
  'cart:removed': void;
  connected_dana: boolean;
  'language:changed': void;
  loyalty_balance_reward_updated: { reward: number };
  /** Somebody may open this page next: its code is fetched before the tap. */
  page_expected: { url: string; id?: Id };
  on_received_notification: { url: string; id: string };
  /** A window has saved these after the user had closed it, and so can't hand them back. */
  address_saved_late: void;
  pet_saved_late: void;
  user_logged_in: { user: CompanyUser };
  user_logout: void;
}
export type AppEventName = keyof AppEventData;

/** The application-wide event bus. */
@Injectable({ providedIn: 'root' })
export class AppEvents {
  private readonly events = new Subject<{ name: AppEventName; data: unknown }>();

  publish<N extends AppEventName>(
    name: N,
    ...data: AppEventData[N] extends void ? [] : [AppEventData[N]]
  ): void {
    this.events.next({ name, data: data[0] });
  }

  /** In a component, end the subscription with `takeUntilDestroyed()`. */
  on<N extends AppEventName>(...names: N[]): Observable<AppEventData[N]> {
    return this.events.pipe(
      filter((event) => names.includes(event.name as N)),
      map((event) => event.data as AppEventData[N]),
    );
  }
}
