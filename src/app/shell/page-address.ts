import { LocationChangeListener, PathLocationStrategy } from '@angular/common';
import { Injectable } from '@angular/core';

/** `uuid` and `user_env` say which client app a preview shows. */
const isAboutClient = (value: string) => /^(uuid|user_env)=/.test(value);

/** The place of the present address in the browser's history. */
const placeInHistory = () => (history.state as { place?: number } | null)?.place;

/** The address that has led to the application has no place yet, unless it was loaded anew. */
function firstPlace(): number {
  const place = placeInHistory() ?? 0;
  history.replaceState({ ...history.state, place }, '');
  return place;
}

/**
 * The browser's address and history. Pages come and go in the address of a preview, its client app stays there: the
 * pages themselves never see it.
 */
@Injectable({ providedIn: 'root' })
export class PageAddress extends PathLocationStrategy {
  private readonly client = location.search.slice(1).split('&').filter(isAboutClient);
  private place = firstPlace();

  /** Asked before a step through the history opens another page. One that isn't allowed is taken back. */
  mayStepAway = () => true;

  override path(includeHash?: boolean): string {
    return withQuery(super.path(includeHash), (values) => values.filter((value) => !isAboutClient(value)));
  }

  override prepareExternalUrl(internal: string): string {
    return withQuery(super.prepareExternalUrl(internal), (values) => [...values, ...this.client]);
  }

  override pushState(state: object, title: string, url: string, query: string): void {
    super.pushState({ ...state, place: ++this.place }, title, url, query);
  }

  override replaceState(state: object, title: string, url: string, query: string): void {
    super.replaceState({ ...state, place: this.place }, title, url, query);
  }

  override onPopState(hear: LocationChangeListener): void {
    super.onPopState((event) => {
      // Whoever has typed an address there has gone on.
      const place = placeInHistory() ?? this.place + 1;
      if (event.type !== 'popstate' || place === this.place) return;
      if (!this.mayStepAway()) return history.go(this.place - place);
      this.place = place;
      hear(event);
    });
  }
}

function withQuery(address: string, change: (values: string[]) => string[]): string {
  return address.replace(/^([^?#]*)\??([^#]*)/, (_, path: string, query: string) => {
    const values = change(query.split('&').filter(Boolean));
    return path + (values.length ? `?${values.join('&')}` : '');
  });
}
