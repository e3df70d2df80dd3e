/*
 * Draws a hammerhead whose head is designed as a face seen from the front and then laid across the
 * end of the body. hammerAt does that conversion for the drawn face and for the centres of both
 * eyes, so they stay together. The finished hammer is a single part that swings about its own
 * joint on top of the body. The tail, back fin and rear fin are painted behind the body, the large
 * side fin in front of it.
 */
import { star } from '#art/cannons/parts';
import { bentDrawing, down, eye, glow, line, outlined, oval, type Point, polygon, shape, slant, smooth, solid, strip } from '#art/draw';
import { paddle } from '#art/fish/paddle';
import { jointed } from '#art/fish/parts';
import { halo } from '#art/fish/shine';
import { sway } from '#art/fish/sway';
import { trunk } from '#art/skeletons/trunk';

const ink = '#4a0a48';
const width = 3.4;
const gold = slant('#fffbd0', '#ffd23e', '#f09a18');
const skin = slant('#ffd0f0', '#f565bc 42%', '#b02c98');

/**
 * The four outlines are joined into one path. The body strokes it in purple at width 5 and then
 * fills it with gold, so about 2.5 of the stroke is left showing around each stripe.
 */
const stripes = [
  '58,-60 58,-60 44,-26 50,-8 50,-8 34,-24 34,-60',
  '16,-60 16,-60 4,-24 10,-4 10,-4 -8,-22 -8,-60',
  '-26,-50 -26,-50 -36,-14 -30,0 -30,0 -46,-12 -48,-50',
  '-64,-40 -64,-40 -72,-8 -66,2 -66,2 -80,-6 -82,-40',
]
  .map((stripe) => smooth(stripe))
  .join('');
const body = trunk({
  outline: '104,0 100,-26 76,-41 38,-48 0,-43 -44,-29 -84,-13 -112,-7 -112,7 -84,15 -44,33 0,47 40,50 78,42 100,26',
  paint: down('#ff9ad8', '#f05cb8 45%', '#c03aa4'),
  ink,
  width,
  dusk: '#8a2a9a',
  belly: '110,10 70,14 30,20 -20,18 -70,8 -116,3',
  bellyPaint: down('#fff4e2', '#ffdcc8'),
  marks: line(stripes, '#8a1f86', 5) + shape(stripes, gold),
  gloss: '60,-37 36,-42 0,-38 -44,-25 -84,-10 -44,-18 0,-28 36,-31',
});

/** The hammer, drawn as a face that looks at the viewer. */
const face =
  solid(
    smooth('-86,-4 -80,14 -60,23 -38,23 -18,28 0,24 18,29 40,25 64,26 86,17 94,-4 86,-24 62,-29 30,-24 0,-23 -30,-22 -60,-25 -79,-21'),
    skin,
    ink,
    width,
  ) +
  oval(-40, 8, 11, 7, glow('#ff2a5ac0', '#ff2a5a00')) +
  oval(42, 9, 12, 8, glow('#ff2a5ac0', '#ff2a5a00')) +
  line('M-56 -17Q-34 -14 -18 -14M20 -14Q36 -15 54 -18', '#ffffff90', 5) +
  halo(0, -9, 20, '#fff2b0') +
  outlined(star(0, -9, 10.5), gold, ink, 4) +
  shape(star(0, -9, 10.5), gold) +
  shape(smooth('-24,5 -24,5 0,9 26,5 26,5 16,19 2,22 -14,19'), '#6a0a3a') +
  shape(smooth('-10,18 1,12 13,18 2,22'), '#ff7a9a') +
  shape(polygon('-16,7 -11,14 -6,8') + polygon('8,8 13,14 18,7'), '#fff') +
  line('M-30 1Q-24 6 -16 7Q0 10 18 7Q27 6 32 1', ink, 3.2);
/** Converts a point of the face to its place on the shark: the near eye is below, the far one above. */
const hammerAt = ([x, y]: Point): Point => [94 + 0.94 * y - 0.34 * x, 0.34 * y + 0.94 * x];
/**
 * The eyes are added after bending, with only their centres converted, so that the bending of the
 * face does not alter the eyes themselves. The face points -66,-2 and 72,-2 land near 115,-63 and
 * 68,67. The lower eye is larger, 16.5 against 14, because it is the nearer one. hammerAt also
 * swaps the hand of the face: its left side goes to the top and its chin points forwards, while
 * sizes stay practically the same.
 */
const hammer =
  bentDrawing(face, hammerAt) +
  eye(...hammerAt([-66, -2]), 14, { iris: '#4ad0ff', ink }) +
  eye(...hammerAt([72, -2]), 16.5, { iris: '#4ad0ff', ink });

const fin = (outline: string) => paddle(outline, skin, ink, width);

/**
 * The hammer comes last and covers the blunt front of the body. Its joint at 84,0 lies just behind
 * 94,0, where hammerAt puts the middle of the face.
 */
export default strip(
  'hammerhead',
  12,
  jointed(
    0.82,
    [
      {
        drawing: fin('-100,-8 -122,-34 -146,-65 -162,-68 -158,-40 -143,-4 -151,20 -160,42 -146,44 -122,20 -100,8'),
        joint: [-108, 0],
        swing: 9,
      },
      { drawing: fin('42,-36 24,-74 2,-98 -16,-101 -18,-80 -22,-54 -28,-32 6,-26'), joint: [10, -42], swing: 4 },
      { drawing: fin('-36,22 -52,46 -70,53 -76,40 -66,14'), joint: [-52, 26], swing: 8 },
      { drawing: body },
      { drawing: fin('36,24 22,60 -8,88 -34,93 -37,76 -18,48 0,24 20,14'), joint: [14, 29], swing: 16, phase: 0.2 },
      { drawing: hammer, joint: [84, 0], swing: 5, soft: 0, phase: 0.1 },
    ],
    (time) => sway({ nose: 130, tail: -160, swing: 0.17, waves: 0.6 }, time),
  ),
);
