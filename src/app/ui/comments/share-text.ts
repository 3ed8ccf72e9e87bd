import { appLinks } from '@core/client/app-links';
import { DataOption } from '@core/client/data-option';

/**
 * What follows the summary of a shared post: where the application is to be had. For articles a client
 * may have words of its own around the links.
 */
export function shareText(options: DataOption, type: 'article' | 'product', path: string): string {
  const links = appLinks(options, path);
  const template = type === 'article' && options.getOption('content_share_global');
  if (template) return `\r\n${template.replace('[CONTENT]', '').replace('[SHARE_LINK]', () => links)}`;
  return links && `\r\n\nYou can find more here: ${links}`;
}
