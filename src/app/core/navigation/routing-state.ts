import { inject, Injectable } from '@angular/core';
import { NavigationEnd, Router } from '@angular/router';

/** The addresses that the user has been to, oldest first. */
@Injectable({ providedIn: 'root' })
export class RoutingState {
  private readonly router = inject(Router);
  private readonly history: string[] = [];

  /** Called once, before the first page opens. */
  loadRouting(): void {
    this.router.events.subscribe((event) => {
      if (event instanceof NavigationEnd) this.history.push(event.urlAfterRedirects);
    });
  }

  getHistory(): readonly string[] {
    return this.history;
  }

  /** While a page is being created, this is the page that the user comes from. */
  getPreviousUrl(): string {
    return this.history.at(-1) ?? '/';
  }
}
