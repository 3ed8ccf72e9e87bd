import { Injectable } from '@angular/core';
import type { ChooseFromGalleryOptions, TakePhotoOptions } from '@capacitor/camera';

export interface PictureRequest {
  source: 'camera' | 'library';
  /** The picture is made smaller, in proportion, until it fits. */
  maxWidth: number;
  maxHeight?: number;
  /** Whether the user may cut it to size first. */
  canCrop?: boolean;
}

@Injectable({ providedIn: 'root' })
export class Camera {
  /**
   * One picture as a JPEG data address; nothing when the user changes their mind. Rejects when the user
   * allows no pictures, or when taking one fails.
   */
  async takePicture(request: PictureRequest): Promise<string | undefined> {
    const { source, maxWidth, maxHeight = Infinity, canCrop } = request;
    const options = { quality: 100, editable: canCrop ? 'in-app' : 'no' } as const;
    const file = await (source === 'camera' ? takePhoto(options) : choosePhoto(options));
    return file && (await asJpeg(file, maxWidth, maxHeight));
  }
}

async function takePhoto(options: TakePhotoOptions): Promise<string | undefined> {
  const { Camera } = await import('@capacitor/camera');
  return unlessCancelled(async () => (await Camera.takePhoto(options)).webPath);
}

async function choosePhoto(options: ChooseFromGalleryOptions): Promise<string | undefined> {
  const { Camera } = await import('@capacitor/camera');
  return unlessCancelled(
    async () => (await Camera.chooseFromGallery({ ...options, limit: 1 })).results[0]?.webPath,
  );
}

async function unlessCancelled<T>(take: () => Promise<T>): Promise<T | undefined> {
  const { CameraErrorCode } = await import('@capacitor/camera');
  try {
    return await take();
  } catch (error) {
    const { code } = error as { code?: string };
    const cancelled: (string | undefined)[] = [
      CameraErrorCode.TakePhotoCancelled,
      CameraErrorCode.EditPhotoCancelled,
      CameraErrorCode.ChooseMediaCancelled,
    ];
    if (cancelled.includes(code)) return undefined;
    throw error;
  }
}

async function asJpeg(address: string, maxWidth: number, maxHeight: number): Promise<string> {
  const picture = new Image();
  picture.src = address;
  await picture.decode();
  const { naturalWidth: width, naturalHeight: height } = picture;
  const scale = Math.min(1, maxWidth / width, maxHeight / height);

  const canvas = document.createElement('canvas');
  canvas.width = Math.round(width * scale);
  canvas.height = Math.round(height * scale);
  const context = canvas.getContext('2d')!;
  context.fillStyle = 'white'; // behind a transparent picture
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.drawImage(picture, 0, 0, canvas.width, canvas.height);
  return canvas.toDataURL('image/jpeg', 1);
}
