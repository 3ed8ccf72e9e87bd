import { embeddedFilm, watchPage } from '@device/youtube-player';

/**
 * Markup with a link, of the film's own picture, in the place of each YouTube film. YouTube plays in no page that
 * doesn't tell its address, and the pages of an iPhone's web view don't.
 */
export function withFilmLinks(html: string): string {
  // Nothing is loaded in a template, and nothing runs.
  const template = document.createElement('template');
  template.innerHTML = html;
  for (const frame of template.content.querySelectorAll('iframe')) {
    const film = embeddedFilm(frame.getAttribute('src') ?? '');
    if (!film) continue;
    const link = document.createElement('a');
    link.href = watchPage(film);
    link.className = 'zq-film';
    const picture = document.createElement('img');
    picture.setAttribute('src', `https://i.ytimg.com/vi/${film}/hqdefault.jpg`);
    picture.alt = frame.title || 'YouTube';
    // Some boxes keep their shape by a margin inside them, over which the frame lies: so does the link.
    // One that holds words is no such box, and they must stay in sight.
    const box = frame.closest('[style*="relative"]');
    if (frame.style.position === 'absolute' && box && !box.textContent?.trim()) {
      link.style.cssText = `width: 100%; ${frame.style.cssText}`;
      picture.style.height = '100%';
    }
    link.append(picture);
    frame.replaceWith(link);
  }
  return template.innerHTML;
}
