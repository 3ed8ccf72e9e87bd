/*
 * Picks one entry from a list by its index and draws it as a button of full width. The entry goes
 * through `readPicture` for its address and title, while the viewer is given the list as it came.
 */
import { Component, computed, inject, input } from '@angular/core';
import { FuncGeneral, PictureItem, readPicture } from '@core/overlays/func-general';
import { FallbackPicture } from './fallback-picture';

/** A picture that opens the viewer when it is tapped, on this one among all the pictures given. */
@Component({
  selector: 'app-viewer-picture',
  imports: [FallbackPicture],
  template: `
    <button type="button" [attr.aria-label]="picture().title || 'Picture'" (click)="open()">
      <img [appPicture]="picture().address" [fallback]="fallback()" alt="" />
    </button>
  `,
  styles: `
    :host,
    button,
    img {
      display: block;
      width: 100%;
    }

    button {
      padding: 0;
      background: none;
      border-radius: inherit;
    }

    img {
      height: var(--picture-height, auto);
      /* Until a picture has come, it takes the room that most of them need. */
      aspect-ratio: auto 3 / 2;
      object-fit: var(--picture-fit, cover);
      border-radius: inherit;
    }
  `,
})
export class ViewerPicture {
  readonly pictures = input.required<PictureItem[]>();
  /**
   * Counts from 0 and must lie within `pictures`: past the end, `readPicture` is handed undefined.
   */
  readonly index = input(0);
  readonly fallback = input('assets/zamrin/no-image.png');

  private readonly funcGeneral = inject(FuncGeneral);
  protected readonly picture = computed(() => readPicture(this.pictures()[this.index()]));

  /**
   * Reads both inputs at the moment of the tap, so the viewer starts from the list and place shown
   * then. Nothing waits for its result.
   */
  protected open(): void {
    void this.funcGeneral.openImageModal(this.index(), this.pictures());
  }
}
