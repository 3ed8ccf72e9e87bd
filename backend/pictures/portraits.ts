/*
 * Draws head-and-shoulder portraits on a square of 512 from a small table of colours and outlines.
 * The head, neck and features have fixed coordinates shared by all faces, so hair and extras must
 * be drawn to fit them. The exported table holds one function for each face, which builds the SVG
 * when called.
 */
import { circle, fade, path, rect, stroke, svg, type Shape } from './drawing';

interface Face {
  wall: [string, string];
  shirt: string;
  skin: string;
  /**
   * Also decides the eyebrows: exactly '#C9C3BC' gets the greyish '#8A8078', while any other
   * value, even the same one in small letters, gets '#3A2A24'.
   */
  hair: string;
  /** The outline of the hair, before and behind the head. */
  front: string;
  /**
   * Painted in the hair colour before shirt, neck and head, so only what sticks out around them is
   * seen.
   */
  back?: string;
  /**
   * Painted last, over face and hair, which suits glasses or a headscarf.
   */
  extra?: Shape;
}

const short =
  'M150 210C140 120 200 84 262 92C330 84 372 140 354 216C340 176 320 160 300 156C250 176 196 164 176 160C160 176 156 190 150 210Z';
const parted =
  'M148 236C128 120 200 78 262 86C340 84 380 140 356 240C344 190 316 168 276 140C236 176 176 176 148 236Z';
/**
 * Made for back: as front it would cover the face, since it fills the area from y 82 to 440.
 */
const long = 'M130 420C90 300 110 84 256 82C402 84 418 300 380 420Q330 440 256 430Q176 440 130 420Z';

const faces = {
  sanna: {
    wall: ['#F9D9A8', '#F2B074'],
    shirt: '#1E7A78',
    skin: '#F1C9A5',
    hair: '#C98A3E',
    front: parted,
    back: long,
  },
  yusra: {
    wall: ['#9ADAD6', '#4FAEAC'],
    shirt: '#F6EFE2',
    skin: '#9A6745',
    hair: '#2A1D18',
    front: short,
    extra: [
      path('M120 176Q256 40 392 176Q330 150 256 150T120 176Z', '#E9C77E'),
      path('M180 146Q256 60 332 146Q256 128 180 146Z', '#D9B062'),
      path('M196 296Q256 350 316 296Q312 344 256 350T196 296Z', '#3A2A24'),
    ],
  },
  maren: {
    wall: ['#E4EEDC', '#A9C99A'],
    shirt: '#C4483C',
    skin: '#8A5A3C',
    hair: '#C9C3BC',
    front: parted,
    extra: circle(256, 74, 44, '#C9C3BC'),
  },
  tomas: {
    wall: ['#D5DCEB', '#9DB0CF'],
    shirt: '#2F3F63',
    skin: '#E9B58F',
    hair: '#6B3A22',
    front: short,
    extra: stroke(
      'M184 234A26 26 0 1 0 236 234A26 26 0 1 0 184 234M276 234A26 26 0 1 0 328 234A26 26 0 1 0 276 234M236 230H276',
      '#2A2233',
      7,
    ),
  },
  inaya: {
    wall: ['#BFE9E4', '#5DB7C2'],
    shirt: '#E9603F',
    skin: '#7A4A30',
    hair: '#1F1512',
    front: parted,
    back: long,
  },
  lasmi: {
    wall: ['#F8E1E4', '#E3A3A8'],
    shirt: '#7A4FA0',
    skin: '#B07B54',
    hair: '#7A4FA0',
    front: 'M140 260C110 110 190 70 256 72C322 70 402 110 372 260C360 170 320 140 256 140S152 170 140 260Z',
    back: 'M120 460C90 300 110 72 256 72C402 72 422 300 392 460Z',
  },
} satisfies Record<string, Face>;

/**
 * The order is the depth: the neck covers the collar, its shadow lies on the neck, and the head
 * then hides the upper part of both.
 */
function portrait({ wall, shirt, skin, hair, front, back, extra }: Face): string {
  return svg(
    512,
    512,
    rect(0, 0, 512, 512, fade(...wall)),
    back ? path(back, hair) : '',
    path('M60 512C66 420 150 392 256 392S446 420 452 512Z', shirt),
    path('M210 330H302V398Q256 440 210 398Z', skin),
    path('M210 350Q256 386 302 350V372Q256 404 210 372Z', '#00000022'),
    path('M158 216C154 120 358 120 354 216C354 300 312 360 256 360S158 300 158 216Z', skin),
    circle(154, 240, 19, skin),
    circle(358, 240, 19, skin),
    path(front, hair),
    circle(212, 236, 9, '#2A1D18'),
    circle(302, 236, 9, '#2A1D18'),
    stroke('M194 210Q212 198 230 208M284 208Q302 198 320 210', hair === '#C9C3BC' ? '#8A8078' : '#3A2A24', 7),
    stroke('M254 244Q246 268 260 270', '#00000030', 6),
    stroke('M222 300Q256 328 290 300', '#7A2F2A', 8),
    circle(192, 276, 17, '#E9603F2E'),
    circle(322, 276, 17, '#E9603F2E'),
    extra ?? '',
  );
}

/**
 * Object.fromEntries loses the exact names, so the cast brings them back for the type PictureName.
 */
export const portraits = Object.fromEntries(
  Object.entries(faces).map(([name, face]) => [name, () => portrait(face)]),
) as Record<keyof typeof faces, () => string>;
