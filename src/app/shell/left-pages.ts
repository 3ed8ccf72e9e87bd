/** A page that is left, for good or for another one on top of it, plays nothing on. */
export function silenceLeftPages(): void {
  const silence = ({ target }: Event) =>
    (target as Element)
      .querySelectorAll<HTMLMediaElement>('audio, video')
      .forEach((player) => player.pause());
  // The events don't bubble. What starts while the page slides away is caught by the second one.
  document.addEventListener('ionViewWillLeave', silence, { capture: true });
  document.addEventListener('ionViewDidLeave', silence, { capture: true });
}
