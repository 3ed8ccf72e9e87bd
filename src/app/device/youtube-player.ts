import { inject, Injectable } from '@angular/core';
import { OutsideApps } from './outside-apps';

@Injectable({ providedIn: 'root' })
export class YoutubePlayer {
  private readonly outsideApps = inject(OutsideApps);

  /** Plays in the phone's YouTube application, which takes over such addresses; without it, in the browser. */
  async play(videoId: string): Promise<void> {
    await this.outsideApps.open(`https://www.youtube.com/watch?v=${encodeURIComponent(videoId)}`);
  }
}
