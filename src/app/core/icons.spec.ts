import { modifyIcon } from './icons';

it.each([
  ['icon ion-ios-paper-outline', 'assets/svg/ios-paper-outline.svg'],
  ['home', 'home'],
  ['https://pictures.example/icons/gift box.png', 'https://pictures.example/icons/gift box.png'],
  ['icon', 'icon'],
  ['', ''],
  [undefined, ''],
])('draws the icon code %j as "%s"', (code, icon) => {
  expect(modifyIcon(code)).toBe(icon);
});
