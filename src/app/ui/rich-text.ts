import { Component, computed, ElementRef, inject, input } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { DomSanitizer } from '@angular/platform-browser';
import { filter } from 'rxjs';
import { FuncProvider } from '@core/actions/func-provider';
import { ConnectivityProvider } from '@core/backend/connectivity-provider';
import { toText } from '@core/data/json';
import { FuncGeneral } from '@core/overlays/func-general';
import { DevicePlatform } from '@device/device-platform';
import { withFilmLinks } from './film-links';
import { loadLostSound } from './load-lost-sound';
import { handlerAttribute, placeAttribute, sanitizeMarkup } from './sanitize-markup';

const button = `.zq-button[${handlerAttribute}]`;
/** Links, and what image maps, drawings and formulas have for such. */
const link = '[*|href]:not(image, textPath)';

/**
 * The client's own markup: the one place where it reaches the screen. No code of it ever runs; its
 * buttons, links and zoomable pictures go through the application's actions.
 */
@Component({
  selector: 'app-rich-text',
  template: `
    <div class="WYSIWYG-content" [innerHTML]="markup()"></div>
  `,
  host: { '(click)': 'tapped($event)', '(document:ionRefresh)': 'loadLost()' },
  styles: `
    /* Nothing in it reaches out of its place, but for the ring around what has the focus. */
    :host {
      display: block;
      contain: paint;
      overflow-clip-margin: 4px;
    }
  `,
})
export class RichText {
  readonly html = input<string | null>();

  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly funcGeneral = inject(FuncGeneral);
  private readonly funcProvider = inject(FuncProvider);
  private readonly platform = inject(DevicePlatform);
  private readonly sanitizer = inject(DomSanitizer);

  protected readonly markup = computed(() => {
    // A text of digits may come as a number.
    const html = toText(this.html() || '')?.trim() ?? '';
    const playable = this.platform.isIos ? withFilmLinks(html) : html;
    return this.sanitizer.bypassSecurityTrustHtml(sanitizeMarkup(playable));
  });

  constructor() {
    inject(ConnectivityProvider)
      .appIsOnline.pipe(filter(Boolean), takeUntilDestroyed())
      .subscribe(() => this.loadLost());
  }

  protected loadLost(): void {
    for (const picture of this.element.querySelectorAll('img')) {
      const isLost = picture.complete && !picture.naturalWidth;
      if (isLost) picture.setAttribute('src', picture.src);
    }
    this.element.querySelectorAll<HTMLMediaElement>('audio, video').forEach(loadLostSound);
  }

  protected tapped(event: Event): void {
    const target = event.target as Element;
    // A picture inside a link leads where the link does.
    const element = target.closest(`${button}, ${link}`) ?? target.closest('.image-zoomable');
    if (!element) return;

    // A link's own way would take the whole application to another page.
    event.preventDefault();
    // Links have handlers too, written for a web page's own ends.
    const handler = element.matches(button) ? element.getAttribute(handlerAttribute) : undefined;
    const href = element.getAttribute('href') ?? element.getAttribute('xlink:href');
    if (element instanceof HTMLImageElement) {
      void this.funcGeneral.openImageModal(0, [{ value: element.src }]);
    } else if (!handler && href?.startsWith('#')) {
      this.placeOf(href.slice(1))?.scrollIntoView();
    } else {
      this.funcProvider.changeAppPage({ handler, href, hidesUrl: element.classList.contains('hide-url') });
    }
  }

  /** The chapter or footnote of this text that a link names. */
  private placeOf(link: string): Element | null {
    const find = (name: string) => {
      const text = CSS.escape(name);
      return this.element.querySelector(`[${placeAttribute}="${text}"], [name="${text}"]`);
    };
    try {
      return find(link) ?? find(decodeURIComponent(link));
    } catch {
      return null;
    }
  }
}
