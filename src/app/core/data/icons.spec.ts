/*
 * Checks the way from an icon code to its picture, and which pictures count as the kit's own.
 */
import { iconFile, isOwnIcon } from './icons';

it.each([
  ['icon ion-ios-paper-outline', 'assets/svg/ios-paper-outline.svg'],
  ['home', 'svg/home.svg'],
  ['ios-gift', 'assets/svg/ios-gift.svg'],
  ['https://pictures.example/icons/gift box.png', 'https://pictures.example/icons/gift box.png'],
  ['icon', 'svg/icon.svg'],
  ['', undefined],
  [undefined, undefined],
])('finds the icon of the code %j', (code, file) => {
  expect(iconFile(code)).toBe(file);
});

// The code passes through `iconFile` first, so the resulting file is judged: "home" becomes
// svg/home.svg, a single name under svg/, and is accepted.
it.each([
  ['icon ion-md-cart', false],
  ['assets/svg/whatsapp.svg', false],
  ['home', true],
  ['https://pictures.example/assets/svg/gift.svg', false],
  ['//pictures.example/svg/gift.svg', false],
  ['icon ion-../../pictures/gift', false],
  ['icon ion-..\\..\\pictures\\gift', false],
  ['data:image/svg+xml,<svg/>', false],
])('knows whether %j is one of its own: %s', (code, isOwn) => {
  expect(isOwnIcon(iconFile(code)!)).toBe(isOwn);
});
