import { embeddedFilm, embeddedListPage, watchPage } from '@device/youtube-player';

/**
 * Markup with a link in the place of each YouTube film, list of films or live stream. YouTube plays in no page that
 * doesn't tell its address, and the pages of an iPhone's web view don't.
 */
export function withFilmLinks(html: string): string {
  // Nothing is loaded in a template, and nothing runs.
  const template = document.createElement('template');
  template.innerHTML = html;
  const frames = [...template.content.querySelectorAll('iframe')];
  // All links are made before the first one brings words into a box.
  const links = frames.map(linkFor);
  links.forEach((link, at) => link && frames[at].replaceWith(link));
  return template.innerHTML;
}

function linkFor(frame: HTMLIFrameElement): HTMLElement | undefined {
  const address = frame.getAttribute('src') ?? '';
  const film = embeddedFilm(address);
  const page = film ? watchPage(film) : embeddedListPage(address);
  if (!page) return undefined;

  const link = document.createElement('a');
  link.href = page;
  link.className = 'zq-film';
  const name = frame.title || 'YouTube';
  // Some boxes keep their shape by a margin inside them, over which the frame lies: so does the link.
  // One that holds words is no such box, and they must stay in sight.
  const box = frame.closest('[style*="relative"]');
  const isInPlace = frame.style.position === 'absolute' && box && !box.textContent?.trim();
  if (isInPlace) link.style.cssText = `width: 100%; ${frame.style.cssText}`;

  if (film) {
    const picture = document.createElement('img');
    picture.setAttribute('src', `https://i.ytimg.com/vi/${film}/hqdefault.jpg`);
    picture.alt = name;
    if (isInPlace) picture.style.height = '100%';
    link.append(picture);
  } else {
    // Only a film has a picture.
    link.classList.add('zq-films');
    link.append(name);
  }
  return link;
}
