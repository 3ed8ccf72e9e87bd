import { Directive, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { PageNavProvider } from '@core/navigation/page-nav-provider';
import { Modals } from './modals';

/** A page that other pages open as a window. Opened by its own address, it closes by going back. */
@Directive()
export abstract class WindowPage {
  private readonly modals = inject(Modals);
  private readonly pageNavProvider = inject(PageNavProvider);
  private readonly isWindow = inject(ActivatedRoute).snapshot.routeConfig === null;

  /** What the window was opened for goes to the page that did. */
  async close(result?: unknown): Promise<void> {
    if (this.isWindow) await this.modals.close(result);
    else this.pageNavProvider.popPage();
  }
}
