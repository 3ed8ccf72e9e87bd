/** Where those players go on that have lost their sound or film, in seconds */
const places = new WeakMap<HTMLMediaElement, number>();

/**
 * A player that has found no sound or film doesn't look for it again by itself. What has broken off goes on at its
 * place, however often it has to be looked for.
 */
export function loadLostSound(player: HTMLMediaElement): void {
  if (!player.error && player.networkState !== HTMLMediaElement.NETWORK_NO_SOURCE) return;
  if (!places.has(player)) player.addEventListener('loadedmetadata', goOn, { once: true });
  places.set(player, player.currentTime || places.get(player) || 0);
  // Nothing begins to sound by itself: the reader may have paused it, or be on another page by now.
  player.autoplay &&= player.muted;
  player.load();
}

/** Before it knows its sound, not every player takes a place. */
function goOn({ target }: Event): void {
  const player = target as HTMLMediaElement;
  const place = places.get(player);
  // What is live goes on where it is now. Any step takes a film's poster away.
  if (place && Number.isFinite(player.duration)) player.currentTime ||= place;
  places.delete(player);
}
