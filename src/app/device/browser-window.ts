import { filter, firstValueFrom, map, Observable, reduce, ReplaySubject } from 'rxjs';

/** A web page that is open inside the application, until the user or the application closes it. */
export class BrowserWindow {
  private readonly loaded = new ReplaySubject<string>();
  private isOpen = true;

  /** The address of each page that has finished loading, from the first on. Ends when the window closes. */
  readonly pages: Observable<string> = this.loaded;

  constructor(private readonly dismiss: () => Promise<void>) {}

  /** Closes the window as soon as it shows a page whose address begins like this. False when the user closes it before. */
  async closeAt(start: string): Promise<boolean> {
    const isThere = this.pages.pipe(
      filter((address) => address.startsWith(start)),
      map(() => true),
    );
    const reached = await firstValueFrom(isThere, { defaultValue: false });
    if (reached) await this.close();
    return reached;
  }

  /** Waits until the user closes the window; tells whether it had shown such a page by then. */
  closedAfter(start: string): Promise<boolean> {
    return firstValueFrom(
      this.pages.pipe(reduce((seen, address) => seen || address.startsWith(start), false)),
    );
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
