import { inject, Injectable } from '@angular/core';
import { Camera, PictureRequest } from '@device/camera';
import { DevicePlatform } from '@device/device-platform';
import { ActionSheets } from './action-sheets';
import { FuncGeneral } from './func-general';

export interface PictureTexts {
  text_upload_image_modal: string;
  text_upload_image_description: string;
  button_text_take_photo: string;
  button_text_browse: string;
}

/** What a page may want besides a picture. */
export interface PictureWish extends Pick<PictureRequest, 'canCrop'> {
  /** Whether a preview says at once that it has none to choose from. */
  isPhoneOnly?: boolean;
}

/** Pictures that a user hands in: taken now, or from the phone's library. */
@Injectable({ providedIn: 'root' })
export class PictureSource {
  private readonly actionSheets = inject(ActionSheets);
  private readonly camera = inject(Camera);
  private readonly funcGeneral = inject(FuncGeneral);
  private readonly platform = inject(DevicePlatform);

  /** Asks where the picture is to come from. The answer is a JPEG data address, or nothing. */
  async openSelection(
    texts: PictureTexts,
    { canCrop, isPhoneOnly }: PictureWish = {},
  ): Promise<string | undefined> {
    if (isPhoneOnly && this.platform.isPreview) return this.openEntity('camera');
    const source = await this.actionSheets.choose<PictureRequest['source']>({
      header: texts.text_upload_image_modal,
      subHeader: texts.text_upload_image_description,
      choices: [
        [texts.button_text_take_photo, 'camera'],
        [texts.button_text_browse, 'library'],
      ],
    });
    return source && this.openEntity(source, undefined, canCrop);
  }

  /** One picture from there; nothing when the user changes their mind, or when there is none to be had. */
  async openEntity(
    source: PictureRequest['source'],
    maxHeight?: number,
    canCrop?: boolean,
  ): Promise<string | undefined> {
    if (this.platform.isPreview) {
      await this.funcGeneral.showUnavailableFeature();
      return undefined;
    }
    try {
      return await this.camera.takePicture({ source, maxWidth: 640, maxHeight, canCrop });
    } catch (error) {
      console.warn('No picture could be taken', error);
      return undefined;
    }
  }
}
