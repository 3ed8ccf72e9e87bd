/*
 * Describes three goods for the shop as lists of vector shapes, each with two wall colours, a
 * point for the close-up and an outdoor scene from ./views. Coordinates start at the middle of the
 * thing's foot, so what stands above the ground has a negative y. Shapes are painted in list
 * order: a shadow comes first, and whatever follows covers it. The strings that open an svg
 * element start a smaller canvas with 0,0 at its top left corner, which lasts until the closing
 * string in the same list.
 */
import { at, circle, ellipse, fade, path, rect, repeat, stroke } from '../drawing';
import { stars } from '../nature';
import { cup, lantern, steam } from '../things';
import { dusk, garden, lagoon, type Good } from './views';

/**
 * With satisfies the three keys stay literal, so viewsOf can derive names such as 'album-close'
 * from them. In detail, the point x, y ends up in the middle of the close-up: for [0, -420, 1.8]
 * the foot goes to 450, 450 + 756 = 1206. The calendar lays its 28 days out in rows of seven: i =
 * 9 is column 2 of row 1, at x -196 + 114 = -82 and y -312 + 74 = -238.
 */
export const reading = {
  'e-book': {
    thing: [
      ellipse(0, 4, 240, 18, '#00000026'),
      rect(-226, -640, 452, 640, '#1F2B2A', 34),
      rect(-196, -606, 392, 556, '#F6EFE2', 8),
      rect(-196, -606, 392, 300, fade('#F9D9A8', '#F2B074'), 8),
      at(0, -440, 0.62, [cup('#0F5C57', '#0B4541', '#2FA39A'), at(0, -20, 1, steam('#FFF8EC'))]),
      repeat(6, (i) => rect(-150, -256 + i * 32, i % 3 === 2 ? 190 : 300, 10, '#B9AE9A', 5)),
      rect(-40, -30, 80, 8, '#6E7B78', 4),
      path('M110 -606H160V-510L135 -530L110 -510Z', '#C4483C'),
    ],
    wall: ['#E3EEEA', '#A3C7BE'],
    detail: [0, -420, 1.8],
    place: garden,
  },

  album: {
    thing: [
      ellipse(30, 6, 290, 18, '#00000026'),
      circle(130, -260, 230, '#17131C'),
      repeat(
        5,
        (i) =>
          `<circle cx="130" cy="-260" r="${110 + i * 24}" fill="none" stroke="#FFFFFF1C" stroke-width="3"/>`,
      ),
      circle(130, -260, 76, '#E9603F'),
      circle(130, -260, 12, '#F6EFE2'),
      `<svg x="-310" y="-520" width="520" height="520" viewBox="0 0 520 520">`,
      rect(0, 0, 520, 520, fade('#2A2247', '#7A3F6A', '#E58F55')),
      stars(4, 70, 260),
      path('M0 520V430Q130 390 260 424T520 410V520Z', '#1C1630'),
      at(150, 250, 1, lantern('#F08A45', 74)),
      at(370, 180, 1, lantern('#F3C65F', 40)),
      repeat(5, (i) => stroke(`M${236 + i * 26} 0V520`, '#FFF3DC', 4 - i * 0.5)),
      stroke('M366 0Q380 120 350 170T390 260', '#FFF3DC', 2),
      '</svg>',
      rect(-310, -520, 14, 520, '#FFFFFF22'),
    ],
    wall: ['#F9E3D0', '#DFA98A'],
    detail: [-60, -280, 1.7],
    place: dusk,
  },

  'tide-calendar': {
    thing: [
      rect(-214, -606, 448, 612, '#00000022', 10),
      rect(-224, -620, 448, 620, '#FFFDF7', 10),
      `<svg x="-204" y="-590" width="408" height="250" viewBox="0 0 408 250">`,
      rect(0, 0, 408, 250, fade('#1C2744', '#3E5A8A')),
      stars(8, 60, 150),
      circle(300, 74, 40, '#FFF3C8'),
      circle(318, 64, 34, '#26355C'),
      path('M0 170Q50 140 102 170T204 170T306 170T408 170V250H0Z', '#2A9494'),
      path('M0 204Q50 178 102 204T204 204T306 204T408 204V250H0Z', '#0F5C57'),
      '</svg>',
      repeat(28, (i) => [
        rect(-196 + (i % 7) * 57, -312 + Math.floor(i / 7) * 74, 49, 64, '#F1E7D2', 5),
        stroke(
          `M${-190 + (i % 7) * 57} ${-268 + Math.floor(i / 7) * 74}q9 ${-8 - (i % 5) * 5} 18 0t18 0`,
          i % 9 === 4 ? '#C4483C' : '#2A9494',
          5,
        ),
      ]),
      repeat(11, (i) => [
        circle(-190 + i * 38, -620, 9, '#3A2318'),
        stroke(`M${-190 + i * 38} -644V-616`, '#8C97AC', 6),
      ]),
      stroke('M-40 -644Q0 -690 40 -644', '#8C97AC', 6),
    ],
    wall: ['#DDEBF0', '#9DBFCB'],
    detail: [60, -420, 1.8],
    place: lagoon,
  },
} satisfies Record<string, Good>;
