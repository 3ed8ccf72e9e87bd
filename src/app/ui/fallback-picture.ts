import { Directive, effect, ElementRef, inject, input } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { filter } from 'rxjs';
import { ConnectivityProvider } from '@core/backend/connectivity-provider';

/**
 * Shows another picture when the address is absent or does not load, and gives up if that one fails
 * too: `<img [appPicture]="post.featured_image_path">`. With `fallback=""`, nothing shows instead. When
 * the network returns or somebody pulls to refresh, the address gets another chance.
 */
@Directive({
  selector: 'img[appPicture]',
  host: { '(error)': 'showFallback()', '(document:ionRefresh)': 'tryAgain()' },
})
export class FallbackPicture {
  readonly appPicture = input<string | null>();
  readonly fallback = input('assets/zamrin/no-image.png');

  private readonly image = inject<ElementRef<HTMLImageElement>>(ElementRef).nativeElement;
  private hasFallenBack = false;

  constructor() {
    effect(() => this.show());
    inject(ConnectivityProvider)
      .appIsOnline.pipe(filter(Boolean), takeUntilDestroyed())
      .subscribe(() => this.tryAgain());
  }

  protected tryAgain(): void {
    if (this.hasFallenBack && this.appPicture()) this.show();
  }

  private show(): void {
    const address = this.appPicture();
    this.hasFallenBack = !address;
    this.load(address || this.fallback());
  }

  protected showFallback(): void {
    if (this.hasFallenBack) return;
    this.hasFallenBack = true;
    this.load(this.fallback());
  }

  private load(address: string): void {
    this.image.src = address;
    // Browsers draw a frame and an icon where a picture is missing.
    this.image.style.visibility = address ? '' : 'hidden';
  }
}
