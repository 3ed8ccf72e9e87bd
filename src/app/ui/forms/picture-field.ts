import { Component, inject, input, model } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { PictureSource, PictureTexts, PictureWish } from '@core/overlays/picture-source';
import { FallbackPicture } from '../fallback-picture';

/** Takes a picture, and shows it. */
@Component({
  selector: 'app-picture-field',
  imports: [FallbackPicture, IonButton],
  template: `
    <ion-button class="zq-button" (click)="openSelection()">{{ texts().button_text_take_photo }}</ion-button>
    <button type="button" [attr.aria-label]="texts().text_upload_image_modal" (click)="openSelection()">
      @if (value()) {
        <img [appPicture]="value()" fallback="assets/zamrin/placeholder-upload-image.png" alt="" />
      } @else {
        <img src="assets/zamrin/no-image.png" alt="" />
      }
    </button>
  `,
  styles: `
    :host {
      display: flex;
      align-items: center;
      gap: 16px;
    }

    button {
      flex: 1;
      min-width: 0;
      padding: 0;
      background: none;
    }

    img {
      display: block;
      width: 100%;
      height: 20vh;
      object-fit: contain;
    }
  `,
})
export class PictureField {
  readonly texts = input.required<PictureTexts>();
  readonly wish = input<PictureWish>({});
  /** The picture's address; a new one is a JPEG data address. */
  readonly value = model('');

  private readonly pictureSource = inject(PictureSource);

  protected async openSelection(): Promise<void> {
    const picture = await this.pictureSource.openSelection(this.texts(), this.wish());
    if (picture) this.value.set(picture);
  }
}
