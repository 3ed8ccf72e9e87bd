import { buildSettings } from './build-settings';
import { DataOption } from './data-option';

/**
 * Where the client's application is to be had, a line for each place. `path` is the page that the web
 * version opens. A store link that leads to the client's page as a developer names no application.
 */
export function appLinks(options: DataOption, path = ''): string {
  const inStore = (key: string) => {
    const link = options.getOption(key);
    return buildSettings.developerPages.some((page) => link?.includes(page)) ? undefined : link;
  };
  const web = options.getOption('url_pwa');
  const places = [
    [inStore('link_playstore'), 'Android'],
    [inStore('link_appstore'), 'iOS'],
    [web && path ? web.replace(/\/+$/, '') + path : web, 'PWA'],
  ];
  return places.flatMap(([link, name]) => (link ? [`${link} (${name})`] : [])).join('\n');
}
