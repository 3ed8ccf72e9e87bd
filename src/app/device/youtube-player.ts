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

/** What follows "/embed" in an address that is meant for frames. */
function embedded(address: string): string | undefined {
  const player = /^(?:(?:https?:)?\/\/)?(?:www\.|m\.)?youtube(?:-nocookie)?\.com\/embed/i;
  return address.trim().split(player)[1];
}

/** The id of the film in an address that is meant for frames; nothing for lists of films. */
export function embeddedFilm(address: string): string | undefined {
  return embedded(address)?.match(/^\/(?!videoseries|live_stream)([\w-]+)/)?.[1];
}

/** The page of the list, or of the channel's live stream, that such an address names; nothing for a single film. */
export function embeddedListPage(address: string): string | undefined {
  const [, kind, query] = embedded(address)?.match(/^\/?(videoseries|live_stream)?\?(.*)/) ?? [];
  const names = new URLSearchParams(query);
  const [list, channel] = [names.get('list'), names.get('channel')].map(
    (name) => name && encodeURIComponent(name),
  );
  if (kind === 'live_stream') return channel ? `https://www.youtube.com/channel/${channel}/live` : undefined;
  const isPlaylist = (names.get('listType') ?? 'playlist') === 'playlist';
  return list && isPlaylist ? `https://www.youtube.com/playlist?list=${list}` : undefined;
}

/** The id of the film in an address as YouTube gives it to people: "youtu.be/ID?si=...", "youtube.com/shorts/ID". */
export function sharedFilm(address: string): string | undefined {
  const site = /^(?:(?:https?:)?\/\/)?(?:\w+\.)?(youtu\.be|youtube\.com)\//i;
  const [, host, page = ''] = address.trim().split(site);
  const id = /^(?:watch\/?\?(?:.*?&)??v=|shorts\/|live\/)([\w-]+)/.exec(page)?.[1];
  return id ?? (host?.toLowerCase() === 'youtu.be' ? /^([\w-]+)\/?(?:[?#&]|$)/.exec(page)?.[1] : undefined);
}
