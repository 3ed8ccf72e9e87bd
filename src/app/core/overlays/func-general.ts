import { inject, Injectable } from '@angular/core';
import { toText } from '@core/data/json';
import { ContentPost } from '@core/data/records';
import { Alerts } from './alerts';
import { Modals } from './modals';

/** A picture for the viewer: its address, a record that holds the address, or a post with its title. */
export type PictureItem = string | { value: string } | Pick<ContentPost, 'featured_image_path' | 'title'>;

export function readPicture(item: PictureItem | undefined): { address?: string; title?: string } {
  if (typeof item !== 'object' || !item) return { address: toText(item) };
  if ('value' in item) return { address: item.value };
  return { address: item.featured_image_path, title: item.title };
}

/** Small things that many pages ask for. */
@Injectable({ providedIn: 'root' })
export class FuncGeneral {
  private readonly alerts = inject(Alerts);
  private readonly modals = inject(Modals);

  /** Tells the user of a preview that a feature needs the installed application. */
  async showUnavailableFeature(): Promise<void> {
    await this.alerts.show({
      header: 'Feature Preview Unavailable',
      message:
        'Install this app on your device to view this feature.\n' +
        'You can request an installer before publishing on Step 4: Publish.',
      buttons: [{ text: 'OK' }],
    });
  }

  /** Shows the pictures full screen, beginning with the one at the index. */
  openImageModal(selectedIdx: number, itemArray: PictureItem[]): Promise<void> {
    return this.modals.open('image-only', { selectedIdx, itemArray });
  }
}
