import { sanitizeMarkup } from './sanitize-markup';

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
])('keeps %s', (_, html, expected) => {
  expect(sanitizeMarkup(html)).toBe(expected);
});

it.each([
  ['links that run a script', '<a href=" java\nscript:steal()">Win</a>', '<a>Win</a>'],
  ['frames without encryption', 'Hi<iframe src="http://v.example"></iframe>', 'Hi'],
  ['what would open on top', '<button popovertarget="a" commandfor="b">Hi</button>', '<button>Hi</button>'],
  ['what lies on top', '<dialog open="">Hi</dialog>', 'Hi'],
  ['forms', '<form action="https://a.example">Hi</form>', 'Hi'],
])('drops %s', (_, html, expected) => {
  expect(sanitizeMarkup(html)).toBe(expected);
});

it('leaves a frame its scripts, but not the page around it', () => {
  const html = sanitizeMarkup('<iframe src="//v.example/1" sandbox="allow-top-navigation"></iframe>');
  expect(html).toMatch(/^<iframe (?=.*src="https:\/\/v\.example\/1")(?=.*allow-scripts)(?!.*top-navigation)/);
});
