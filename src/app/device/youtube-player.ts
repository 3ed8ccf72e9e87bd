import { inject, Injectable } from '@angular/core';
import { OutsideApps } from './outside-apps';

@Injectable({ providedIn: 'root' })
export class YoutubePlayer {
  private readonly outsideApps = inject(OutsideApps);

  /** Plays in the phone's YouTube application, which takes over such addresses; without it, in the browser. */
  async play(videoId: string): Promise<void> {
    await this.outsideApps.open(watchPage(videoId));
  }
}

export function watchPage(videoId: string): string {
  return `https://www.youtube.com/watch?v=${encodeURIComponent(videoId)}`;
}

/** The id of the film in an address that is meant for frames; nothing for lists of films. */
export function embeddedFilm(address: string): string | undefined {
  const player = /^(?:(?:https?:)?\/\/)?(?:www\.|m\.)?youtube(?:-nocookie)?\.com\/embed\//i;
  const [, id] = address.trim().split(player);
  return id?.match(/^(?!videoseries|live_stream)[\w-]+/)?.[0];
}
