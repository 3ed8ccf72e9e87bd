import { iconFile } from './icons';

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
