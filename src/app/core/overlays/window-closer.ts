import { ElementRef, inject } from '@angular/core';
import { PageNavProvider } from '@core/navigation/page-nav-provider';

/**
 * Closes the window that asks for this, with what it hands back. Most windows open as modals; one that was
 * opened by its address is left for the page before. False when the user was faster.
 */
export function windowCloser(): (data?: unknown) => Promise<boolean> {
  const element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  const pageNavProvider = inject(PageNavProvider);
  return async (data) => {
    if (!element.isConnected) return false;
    const modal = element.closest('ion-modal');
    if (modal) return modal.dismiss(data);
    await pageNavProvider.popPage();
    return true;
  };
}
