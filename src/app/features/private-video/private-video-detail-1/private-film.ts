import { Component, DestroyRef, effect, ElementRef, inject, input, viewChild } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { ContentPost, Id } from '@core/data/records';
import { VideoPlayer } from './video-player';

/** The time a page takes to slide in; a film that started meanwhile would make it stumble. */
const SLIDING_IN = 500;

/** The film of a post. Its address isn't part of the post: it is asked for whenever the film is to play. */
@Component({
  selector: 'app-private-film',
  template: `
    <video #videoPlayer id="videoPlayer" controls playsinline preload="auto"></video>
  `,
  styles: `
    video {
      display: block;
      width: 100%;
      height: 26vh;
      background: black;
    }
  `,
})
export class PrivateFilm {
  readonly post = input.required<ContentPost>();

  private readonly services = inject(ApiService);
  private readonly element = viewChild.required<ElementRef<HTMLVideoElement>>('videoPlayer');
  private videoPlayer?: VideoPlayer;

  constructor() {
    effect((onCleanup) => {
      const { id } = this.post();
      const timer = setTimeout(() => void this.start(id), SLIDING_IN);
      onCleanup(() => clearTimeout(timer));
    });
    inject(DestroyRef).onDestroy(() => this.videoPlayer?.dispose());
  }

  private async start(post_id: Id): Promise<void> {
    this.videoPlayer ??= new VideoPlayer(this.element().nativeElement);
    const answer = await this.services
      .get<{ result: string; url?: string }>('get_private_data', { post_id })
      // The request has logged its failure; the player stays empty.
      .catch(() => undefined);
    if (answer?.result === 'success' && answer.url) await this.videoPlayer.setSource(answer.url);
  }
}
