import { externalAddress, webAddress } from './external-address';

describe('externalAddress', () => {
  it.each([
    ['https://example.org/a?b=c#d', 'https://example.org/a?b=c#d'],
    ['  HTTP://Example.org/Menu ', 'http://example.org/Menu'],
    ['https://example.org/two words', 'https://example.org/two%20words'],
    ['www.example.org/menu', 'https://www.example.org/menu'],
    ['wa.me/6281234567890', 'https://wa.me/6281234567890'],
    ['wa.me?text=Hi', 'https://wa.me/?text=Hi'],
    ['acme.example', 'https://acme.example/'],
    ['a.example:8080/menu', 'https://a.example:8080/menu'],
    ['http://https://a.example', 'https://a.example/'],
    ['com.wallet.app:pay', 'com.wallet.app:pay'],
    ['tel:+62812345', 'tel:+62812345'],
    ['mailto:ann@example.org?subject=Hi', 'mailto:ann@example.org?subject=Hi'],
    ['sms:123', 'sms:123'],
    ['whatsapp://send?text=Hi', 'whatsapp://send?text=Hi'],
    ['somewallet://pay/12', 'somewallet://pay/12'],
  ])('lets %j pass', (address, expected) => {
    expect(externalAddress(address)).toBe(expected);
  });

  it.each([
    'javascript:alert(1)',
    ' \n\tJavaScript:alert(1)',
    '\u0001javascript:alert(1)',
    'java\nscript\t:alert(1)',
    'vbscript:x',
    'DATA:text/html,<script>alert(1)</script>',
    'blob:https://example.org/1',
    'file:///etc/hosts',
    'about:blank',
    'WSS://example.org',
    'chrome://settings',
    'javascript://https://a.example/%0aalert(1)',
    'article-detail-1/12',
    'ann@example.org',
    'menu.pdf',
    'https://',
    '',
    undefined,
  ])('refuses %j', (address) => {
    expect(externalAddress(address)).toBeUndefined();
  });

  it('tells web pages from addresses of other applications', () => {
    expect(webAddress('HTTPS://example.org')).toBe('https://example.org/');
    expect(webAddress('tel:123')).toBeUndefined();
    expect(webAddress('httpsomething://x')).toBeUndefined();
  });
});
