/*
 * Compares the string that `sanitizeMarkup` returns with what should be left of the markup. The
 * first table holds markup that stays, in part rewritten: addresses beginning with `//` gain
 * `https:`, and `onclick` becomes `data-handler`. The second holds what goes, sometimes with its
 * text kept. Frames come last, matched by pattern.
 */
import { sanitizeMarkup } from './sanitize-markup';

// Gives the later tests the real `location` back.
afterEach(() => vi.unstubAllGlobals());

it.each([
  ['looks', '<p class="intro" style="color: red">Hi</p>', '<p class="intro" style="color: red">Hi</p>'],
  [
    'the handler of a button, as a text',
    `<button title="a > b" onclick="changeAppPage('setting')">Go</button>`,
    `<button title="a &gt; b" data-handler="changeAppPage('setting')">Go</button>`,
  ],
  [
    'a link to a chat',
    '<a href="whatsapp://send?phone=62">Ask</a>',
    '<a href="whatsapp://send?phone=62">Ask</a>',
  ],
  [
    'a drawn link',
    '<svg><a xlink:href="//a.example"><text>Map</text></a></svg>',
    '<svg><a xlink:href="https://a.example"><text>Map</text></a></svg>',
  ],
  [
    'sharper pictures',
    '<source srcset="//a.example/1,2 1.5x, //a.example/3 2x">',
    '<source srcset="https://a.example/1,2 1.5x, https://a.example/3 2x">',
  ],
  [
    'a table out of sight',
    '<table width="100%" style="display: none"><tbody><tr><td></td><td width="50%">Old</td></tr></tbody></table>',
    '<table width="100%" style="display: none"><tbody><tr><td></td><td width="50%">Old</td></tr></tbody></table>',
  ],
])('keeps %s', (_, html, expected) => {
  expect(sanitizeMarkup(html)).toBe(expected);
});

it.each([
  ['links that run a script', '<a href=" java\nscript:steal()">Win</a>', '<a>Win</a>'],
  ['frames with a page of the application', 'Hi<iframe src="http://localhost:443/"></iframe>', 'Hi'],
  ['what would open on top', '<button popovertarget="a" commandfor="b">Hi</button>', '<button>Hi</button>'],
  ['what lies on top', '<dialog open="">Hi</dialog>', 'Hi'],
  ['forms', '<form action="https://a.example">Hi</form>', 'Hi'],
])('drops %s', (_, html, expected) => {
  vi.stubGlobal('location', new URL('https://localhost'));
  expect(sanitizeMarkup(html)).toBe(expected);
});

it.each(['//v.example/1', 'http://v.example/1'])(
  'leaves a frame of %s its scripts, but not the page around it',
  (page) => {
    const html = sanitizeMarkup(`<iframe src="${page}" sandbox="allow-top-navigation"></iframe>`);
    // Lookaheads leave the order of the attributes open. The last one fails if the frame's own
    // `sandbox` value survives.
    expect(html).toMatch(
      /^<iframe (?=.*src="https:\/\/v\.example\/1")(?=.*allow-scripts)(?!.*top-navigation)/,
    );
  },
);
