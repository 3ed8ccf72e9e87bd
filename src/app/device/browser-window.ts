import { filter, firstValueFrom, map, Observable, reduce, ReplaySubject } from 'rxjs';
import { readUrl } from './external-address';

/**
 * Goes by the path alone: the back-end may know itself by another host name than the application does, and a
 * payment's page may name in its query where it leads to.
 */
const isAt = (path: string, address: string) => readUrl(address)?.pathname.includes(path) === true;

/** A web page that is open inside the application, until the user or the application closes it. */
export class BrowserWindow {
  private readonly loaded = new ReplaySubject<string>();
  private isOpen = true;
  /** Whether something depends on where the user goes there: a payment, say. */
  isFollowed = false;

  /** The address of each page that has finished loading, from the first on. Ends when the window closes. */
  readonly pages: Observable<string> = this.loaded;

  constructor(private readonly dismiss: () => Promise<void>) {}

  /** Closes the window as soon as it shows the page with this path. False when the user closes it before. */
  async closeAt(path: string): Promise<boolean> {
    this.isFollowed = true;
    const isThere = this.pages.pipe(
      filter((address) => isAt(path, address)),
      map(() => true),
    );
    const reached = await firstValueFrom(isThere, { defaultValue: false });
    if (reached) await this.close();
    return reached;
  }

  /** Waits until the user closes the window; tells whether it had shown that page by then. */
  closedAfter(path: string): Promise<boolean> {
    this.isFollowed = true;
    return firstValueFrom(this.pages.pipe(reduce((seen, address) => seen || isAt(path, address), false)));
  }

  async close(): Promise<void> {
    if (!this.isOpen) return;
    await this.dismiss();
    this.hasClosed();
  }

  hasLoaded(address: string): void {
    this.loaded.next(address);
  }

  hasClosed(): void {
    this.isOpen = false;
    this.loaded.complete();
  }
}
