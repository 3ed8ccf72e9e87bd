import { openOverlays } from '@core/overlays/overlays';

/**
 * The focus goes along with the pages, so that a screen reader says where the user has come, and the keys go
 * on from there: to the header of a page that opens, or to the field that asks for it, and to what was tapped on
 * a page that comes back. A page of nothing but text takes it too, and scrolls. Behind the open menu, an alert or
 * a window there is nothing to reach.
 */
export function leadFocus(): void {
  const tapped = new WeakMap<Element, HTMLElement>();
  document.addEventListener(
    'click',
    (event) => {
      const path = event.composedPath() as HTMLElement[];
      const page = path.find(isPage);
      const control = path.find(({ tabIndex }) => tabIndex >= 0);
      if (page && control) tapped.set(page, control);
    },
    { capture: true },
  );

  const focus = (page: HTMLElement, mayType = true) => {
    const header = page.querySelector('ion-header');
    header?.setAttribute('tabindex', '-1');
    const field = page.querySelector<HTMLElement>('[autofocus]');
    for (const place of [tapped.get(page), field, header]) {
      if (page.contains(document.activeElement)) return;
      if (mayType || !place?.matches('input, textarea')) place?.focus({ preventScroll: true });
    }
  };

  const focusShownPage = (mayType?: boolean) =>
    document
      .querySelectorAll<HTMLElement>('ion-router-outlet > .ion-page:not(.ion-page-hidden)')
      .forEach((page) => focus(page, mayType));
  /** Whether something lies over the pages. Screen readers find them as soon as nothing does, and no sooner. */
  const areCovered = () => {
    const area = document.querySelector('ion-router-outlet');
    const isCovered = area?.hasAttribute('inert') || openOverlays().length > 0;
    area?.setAttribute('aria-hidden', String(isCovered));
    return isCovered;
  };

  // The event doesn't bubble, and modals have it too.
  const entered = ({ target }: Event) =>
    isPage(target as HTMLElement) && !areCovered() && focus(target as HTMLElement);
  document.addEventListener('ionViewDidEnter', entered, { capture: true });
  document.addEventListener('didDismiss', ({ target }) => {
    if ((target as Element).localName === 'ion-toast') return;
    // The kit gives the focus back to what had it before, unless that is gone. A field would call up the keyboard.
    setTimeout(() => !areCovered() && document.activeElement === document.body && focusShownPage(false));
  });

  // Not every browser lets the keys into what scrolls, where there is no control inside.
  const letKeysIn = () => document.querySelectorAll('ion-content').forEach(letKeysScroll);
  document.addEventListener('ionViewDidEnter', letKeysIn, { capture: true });
  document.addEventListener('keydown', ({ key }) => key === 'Tab' && letKeysIn());

  const lock = (isLocked: boolean) =>
    document.querySelector('ion-router-outlet')?.toggleAttribute('inert', isLocked);
  document.addEventListener('ionWillOpen', () => lock(true));
  document.addEventListener('ionDidClose', () => {
    lock(false);
    if (!areCovered()) focusShownPage();
  });
}

function isPage(element: HTMLElement): boolean {
  return element.parentElement?.localName === 'ion-router-outlet';
}

const controls = 'a[href], button, input, textarea, [tabindex="0"]';

function letKeysScroll(content: HTMLElement): void {
  const hasControl = [...content.querySelectorAll('*')].some(
    (element) => element.matches(controls) || element.shadowRoot?.querySelector(controls),
  );
  const scroller = content.shadowRoot?.querySelector('[part="scroll"]');
  if (hasControl) scroller?.removeAttribute('tabindex');
  else scroller?.setAttribute('tabindex', '0');
}
