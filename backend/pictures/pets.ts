/*
 * Draws the pictures for the pet edition: scenes with one large motif before a coloured wall, and
 * goods for the shop. The motifs are Shapes built once around 0,0, which scene then enlarges and
 * centres. A scene is a function and yields its SVG when called, while petGoods holds plain
 * descriptions that viewsOf turns into pictures elsewhere.
 */
import { at, circle, ellipse, fade, path, rect, repeat, stroke, svg, type Shape } from './drawing';
import { seaScenes } from './sea-scenes';
import { dusk, garden, lagoon, type Good } from './shop/views';
import { coffeeBag } from './things';

/** Heads that look out of the picture, some 400 wide; 0,0 is between the eyes. */
const eyes = (dx: number, colour = '#2A1D18'): Shape => [
  circle(-dx, 0, 20, colour),
  circle(dx, 0, 20, colour),
  circle(-dx + 7, -7, 6, '#FFFFFF'),
  circle(dx + 7, -7, 6, '#FFFFFF'),
];

/**
 * The ears come first so that the head covers their inner edges, and the tongue comes last, over
 * the mouth line.
 */
const dog: Shape = [
  path('M-150 -90Q-250 -110 -250 40Q-246 150 -190 160Q-130 140 -120 10Z', '#8A5638'),
  path('M150 -90Q250 -110 250 40Q246 150 190 160Q130 140 120 10Z', '#8A5638'),
  path('M-160 20Q-170 -160 0 -164Q170 -160 160 20Q170 210 0 222Q-170 210 -160 20Z', '#D9A36E'),
  path('M-34 -160H34Q26 -20 76 60Q110 200 0 214Q-110 200 -76 60Q-26 -20 -34 -160Z', '#FFF3DC'),
  eyes(72),
  path('M-36 70Q0 50 36 70Q30 110 0 114Q-30 110 -36 70Z', '#2A1D18'),
  stroke('M0 112V136M-56 132Q-30 166 0 138Q30 166 56 132', '#2A1D18', 8),
  path('M-24 156Q0 148 24 156Q26 206 0 208Q-26 206 -24 156Z', '#E9708A'),
];

/**
 * Has its own eyes instead of eyes(): a pupil 11 by 31 in an iris 34 by 36 makes the upright slit.
 */
const cat: Shape = [
  path('M-170 -20L-176 -200L-60 -130H60L176 -200L170 -20Z', '#6C7488'),
  path('M-150 -60L-154 -160L-84 -116ZM150 -60L154 -160L84 -116Z', '#F2B7C0'),
  path('M-180 20Q-180 -140 0 -142Q180 -140 180 20Q176 168 0 172Q-176 168 -180 20Z', '#8C97AC'),
  stroke('M-40 -128V-86M0 -132V-76M40 -128V-86', '#6C7488', 14),
  ellipse(0, 96, 84, 62, '#F4F1EC'),
  ellipse(-76, 0, 34, 36, '#F3D36B'),
  ellipse(76, 0, 34, 36, '#F3D36B'),
  ellipse(-76, 0, 11, 31, '#1F1A22'),
  ellipse(76, 0, 11, 31, '#1F1A22'),
  path('M-18 62H18L0 82Z', '#E9708A'),
  stroke('M0 82Q-20 108 -42 94M0 82Q20 108 42 94', '#4A4658', 7),
  stroke('M-84 84L-220 60M-84 98L-216 108M84 84L220 60M84 98L216 108', '#F4F1EC', 5),
];

/**
 * The flat lower edge at 290 must stay out of sight: scene puts it at 430 + 290 * 1.35, about 821,
 * below the picture's 800.
 */
const bird: Shape = [
  path('M-40 -150Q-70 -230 -10 -250Q-20 -210 20 -196Q50 -230 70 -210Q40 -180 40 -150Z', '#F0B04A'),
  path('M-156 290Q-170 -150 0 -160Q170 -150 156 290Z', '#F3D36B'),
  circle(-92, 52, 32, '#F0824A'),
  circle(92, 52, 32, '#F0824A'),
  eyes(62),
  path('M-34 24Q0 0 34 24Q22 84 0 92Q-22 84 -34 24Z', '#8C7A6A'),
];

/**
 * Bristles stand from x -170 to 39, under the pale pad, which leaves the right end free as a
 * handle. The bubbles' heights repeat after three and their sizes after four, so no two of the
 * seven match in both.
 */
const brush: Shape = [
  rect(-210, -40, 420, 84, '#C98F5C', 42),
  rect(-190, -28, 250, 24, '#E3B280', 12),
  repeat(12, (i) => stroke(`M${-170 + i * 19} 44V${108 + (i % 2) * 12}`, '#4A3A32', 7)),
  repeat(7, (i) => circle(-260 + i * 88, -150 - (i % 3) * 46, 22 + (i % 4) * 11, '#FFFFFF99')),
];

/**
 * Returns a function so that these entries have the same form as seaScenes.reef, which stands
 * among them below.
 */
const scene = (wall: [string, string], head: Shape) => () =>
  svg(
    1200,
    800,
    rect(0, 0, 1200, 800, fade(...wall)),
    circle(600, 420, 460, '#FFFFFF26'),
    circle(600, 420, 330, '#FFFFFF2E'),
    at(600, 430, 1.35, head),
  );

/** At the addresses where the edition for pet owners looks for them. */
export const petScenes = {
  'media/categories/dog.jpeg': scene(['#9ADAD6', '#3F9C9A'], dog),
  'media/categories/cat.jpeg': scene(['#F9D9A8', '#E99A63'], cat),
  'media/categories/fish.jpeg': seaScenes.reef,
  'media/categories/bird.jpeg': scene(['#BFD8F2', '#6C8FC4'], bird),
  'media/categories/grooming.jpeg': scene(['#E8C9E2', '#A678B4'], brush),
};

/**
 * For the outer toes i % 3 is 0, which sets them at -30; the two inner ones sit higher, at -66.
 */
const paw = (colour: string): Shape => [
  path('M0 -20C40 -20 74 30 60 60C46 86 20 66 0 66C-20 66 -46 86 -60 60C-74 30 -40 -20 0 -20Z', colour),
  [-70, -28, 28, 70].map((x, i) => ellipse(x, i % 3 ? -66 : -30, 19, 28, colour)),
];
/**
 * The second paper colour also paints the paw on the label. One detail serves all three bags, as
 * they differ in colours but not in form.
 */
const kibble = (paper: [string, string], wall: [string, string], place: Shape): Good => ({
  thing: at(0, 0, 1.45, coffeeBag(paper, '#FFF8EC', paw(paper[1]))),
  wall,
  detail: [0, -290, 1.9],
  place,
});

/**
 * Things stand on y = 0 and rise into negative y: the ball's centre at -200 with radius 200 just
 * touches the ground. Shadows come first. In the bowl the food precedes the body, whose rim then
 * hides its lower half.
 */
export const petGoods = {
  'food-dog': kibble(['#D9763A', '#A84E22'], ['#FBE3C4', '#F1B27C'], garden),
  'food-cat': kibble(['#4C78B8', '#2C4F86'], ['#D5E3F4', '#93B4DA'], lagoon),
  'food-bird': kibble(['#6FA06A', '#3F7346'], ['#EEF2D6', '#B5CE9F'], garden),
  bowl: {
    thing: [
      ellipse(0, 0, 290, 24, '#00000022'),
      repeat(9, (i) => circle(-150 + i * 37, -196 - (i % 2) * 18, 30, i % 3 ? '#8A5638' : '#A86E42')),
      path('M-220 -190H220L280 -10Q0 30 -280 -10Z', fade('#E9603F', '#B83F2A')),
      ellipse(0, -190, 220, 20, '#F6A98C'),
      at(0, -100, 0.7, paw('#FFF3DC')),
    ],
    wall: ['#FCE6EC', '#E8B0BE'],
    detail: [0, -120, 1.6],
    place: garden,
  },
  ball: {
    thing: [
      ellipse(0, 0, 190, 22, '#00000022'),
      circle(0, -200, 200, fade('#D8EC6A', '#9CBF3A')),
      stroke('M-150 -330Q-20 -200 -150 -70M150 -330Q20 -200 150 -70', '#FFFFFF', 16),
    ],
    wall: ['#D6EFE6', '#8CCDB6'],
    detail: [0, -200, 1.6],
    place: dusk,
  },
} satisfies Record<string, Good>;
