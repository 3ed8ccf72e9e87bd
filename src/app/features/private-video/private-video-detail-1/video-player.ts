import type Hls from 'hls.js';

const isStream = (address: string) => /\.m3u8\b/i.test(address);

/** Plays films in a video element, streamed ones too where the browser itself doesn't know how. */
export class VideoPlayer {
  private hls?: Hls;
  private hasFilm = false;
  private isDisposed = false;

  constructor(private readonly video: HTMLVideoElement) {}

  /** Starts a film. It takes over from the one before: at the same place, and paused if that was. */
  async setSource(address: string): Promise<void> {
    const { video } = this;
    const needsHelp = isStream(address) && !video.canPlayType('application/vnd.apple.mpegurl');
    const library = needsHelp ? await import('hls.js') : undefined;
    if (this.isDisposed) return;

    const place = video.currentTime;
    const isOnScreen = video.offsetWidth > 0;
    video.autoplay = isOnScreen && !(this.hasFilm && video.paused);
    this.hasFilm = true;
    this.hls?.destroy();
    if (library) {
      this.hls = new library.default({ startPosition: place || -1 });
      this.hls.loadSource(address);
      this.hls.attachMedia(video);
    } else {
      video.src = address;
      video.currentTime = place;
    }
  }

  dispose(): void {
    this.isDisposed = true;
    this.hls?.destroy();
    // An element that is merely taken away would go on loading, and sounding.
    this.video.removeAttribute('src');
    this.video.load();
  }
}
