import { DataOption, Options } from '@core/client/data-option';
import { plainText } from '@core/data/plain-text';
import { shareText } from './share-text';

const play = 'https://play.google.com/store/apps/details?id=example';
const apple = 'https://apps.apple.com/app/id1';
const web = 'https://app.example';
const everywhere = { link_playstore: play, link_appstore: apple, url_pwa: `${web}/` };
const links = `${play} (Android)\n${apple} (iOS)\n${web}/article-detail-1/42 (PWA)`;
const template = { content_share_global: '[CONTENT] Read on: [SHARE_LINK]! [CONTENT][SHARE_LINK]' };

it.each<[string, Options, 'article' | 'product', string]>([
  ['every place', everywhere, 'article', `\r\n\nYou can find more here: ${links}`],
  ['nothing for an application that is nowhere', { url_pwa: '' }, 'article', ''],
  [
    'no page of a developer',
    {
      link_playstore: 'https://play.google.com/store/apps/developer?id=Example',
      link_appstore: 'https://apps.apple.com/us/developer/example/id1',
    },
    'article',
    '',
  ],
  [
    "the client's words, each sign filled once",
    { ...everywhere, ...template },
    'article',
    `\r\n Read on: ${links}! [CONTENT][SHARE_LINK]`,
  ],
  ["the client's words without a link", template, 'article', '\r\n Read on: ! [CONTENT][SHARE_LINK]'],
  [
    'no such words for a product',
    { link_appstore: apple, ...template },
    'product',
    `\r\n\nYou can find more here: ${apple} (iOS)`,
  ],
])('shares %s', (_, options, type, text) => {
  const dataOption = new DataOption();
  dataOption.setOptions(options);
  expect(shareText(dataOption, type, '/article-detail-1/42')).toBe(text);
});

it.each([
  ['<p>Salt &amp; <b>coffee</b></p><p>Every day</p>', 'Salt & coffee\nEvery day'],
  ['Fewer than 3 < 4 cups', 'Fewer than 3 < 4 cups'],
])('reads the words of %s', (markup, words) => {
  expect(plainText(markup)).toBe(words);
});
