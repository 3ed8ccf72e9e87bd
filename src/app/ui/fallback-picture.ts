import { Directive, effect, ElementRef, inject, input } from '@angular/core';

/**
 * Shows another picture when the address is absent or does not load, and gives up if that one fails
 * too: `<img [appPicture]="post.featured_image_path">`.
 */
@Directive({
  selector: 'img[appPicture]',
  host: { '(error)': 'showFallback()' },
})
export class FallbackPicture {
  readonly appPicture = input<string | null>();
  readonly fallback = input('assets/zamrin/no-image.png');

  private readonly image = inject<ElementRef<HTMLImageElement>>(ElementRef).nativeElement;
  private hasFallenBack = false;

  constructor() {
    effect(() => {
      const address = this.appPicture();
      this.hasFallenBack = !address;
      this.image.src = address || this.fallback();
    });
  }

  protected showFallback(): void {
    if (this.hasFallenBack) return;
    this.hasFallenBack = true;
    this.image.src = this.fallback();
  }
}
