import { ElementRef, inject } from '@angular/core';
import { PageNavProvider } from '@core/navigation/page-nav-provider';
import { Modals } from './modals';

/**
 * Closes the window that asks for this, with what it hands back. Most windows open as modals; one that was
 * opened by its address is left for the page before.
 */
export function windowCloser(): (data?: unknown) => Promise<void> {
  const element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  const modals = inject(Modals);
  const pageNavProvider = inject(PageNavProvider);
  return async (data) => {
    // The user was faster than an answer that would have closed it.
    if (!element.isConnected) return;
    if (element.closest('ion-modal')) await modals.close(data);
    else await pageNavProvider.popPage();
  };
}
