/*
 * Builds a golden bowl with a face that idles and, in the animation B2, throws coins into the air.
 * The drawings are made first, then `hero` joins them as limbs, and the coin shower adds its own
 * limbs, bones and slots. All three parts of `leap` have to be passed on, because the tracks refer
 * to the limbs by name.
 */
import { eachSide, line, picture, shape } from '#art/draw';
import { coins } from '#art/festive';
import { cheeks, eyesOf, laugh } from '#art/heroes/face';
import { alsoNamed, hero, look } from '#art/heroes/hero';
import { band, bead, pieces, ribbon } from '#art/heroes/piece';
import { ease, together } from '#art/skeletons/motion';
import { symmetric } from '#art/skeletons/points';
import { shower } from '#art/skeletons/shower';
import { heap } from '#art/treasure';

const ink = '#4a1f10';
const [gold, jade, red] = ['#ffbe34', '#2fbf94', '#f0442e'];
/**
 * Binds the ink, so that the pieces drawn with it share one outline colour.
 */
const draw = pieces(ink);

/**
 * The pieces are stacked from back to front: the foot, the body with its darker lower half, the
 * rim, and the beads on the rim.
 */
const bowl =
  draw('-58,-22 -58,-22 58,-22 58,-22 72,6 72,6 -72,6 -72,6', gold, line('M-80 -2L80 -2', red, 7)) +
  draw(
    symmetric('0,-204 -126,-206 -142,-180 -130,-118 -94,-48 -48,-20 0,-16'),
    gold,
    shape('M-160 -60Q0 -6 160 -60L160 0L-160 0Z', '#e8862a') +
      eachSide((side) => line(`M${side * 20} -28Q${side * 20} -46 ${side * 40} -46Q${side * 56} -44 ${side * 54} -32`, '#ffe49a', 5)),
  ) +
  draw('-150,-214 0,-200 150,-214 152,-186 0,-170 -152,-186', gold, band(160, -206, 12, jade, ink, 26)) +
  eachSide((side) => bead(side * 96, -188, 8, red, ink)) +
  bead(0, -182, 10, red, ink);
/**
 * The side is 1 or -1 and multiplies the x values, so one list of points serves both handles.
 */
const handle = (side: number) =>
  ribbon(
    [
      [side * 126, -150],
      [side * 160, -166],
      [side * 178, -142],
      [side * 164, -112],
      [side * 124, -106],
    ],
    jade,
    13,
    ink,
  );

/**
 * A coin that leaves at 1.2 and flies for 0.95 is down by 2.15, before the 2.4 of B2 are over.
 * Depth -2 puts the coins behind the heap, which has -1, so they seem to come out of it.
 */
const leap = shower('coin', {
  things: coins,
  count: 16,
  from: [0, -230],
  wide: 170,
  start: 0.35,
  end: 1.2,
  flight: 0.95,
  up: 190,
  aside: 170,
  down: 20,
  depth: -2,
  seed: 4,
});

/** The bowl that is never empty. It gives coins every day. */
const treasure = hero({
  eyes: eyesOf({ at: [0, -118], apart: 42, r: 17, ink, iris: '#c0602a' }),
  limbs: {
    ...leap.limbs,
    heap: { at: [0, -190], picture: picture(330, 170, heap(118, 92, 9), [165, 140]), depth: -1 },
    handleLeft: { at: [-126, -128], drawing: handle(-1), depth: -1, sway: 3, lag: 0.3 },
    handleRight: { at: [126, -128], drawing: handle(1), depth: -1, sway: -3, lag: 0.3 },
    head: { at: [0, -20], drawing: bowl + cheeks(0, -92, 74, '#ff4a6a70') + laugh(0, -88, 15, 13, ink) },
  },
  looks: [[1.9], [4.6, 5.8]],
  gesture: { bones: { heap: { scaleY: ease(4.4, 1, 4.6, 0.9, 4.85, 1.12, 5.1, 1) } } },
  // The bowl crouches to 0.86 at 0.2, stretches to 1.08 at 0.45 and leaps 34 high at 0.5; the
  // shower starts at 0.35, on the way up. The handles get opposite angles and so flap as mirror
  // images. The tracks return to 1 or 0, which leads back to the resting pose.
  own: (breathe) => ({
    B2: together(together(breathe(2.4, 1), look(2.4, [[0.3, 2]])), {
      bones: {
        ...leap.bones,
        whole: { scaleY: ease(0, 1, 0.2, 0.86, 0.45, 1.08, 0.8, 0.96, 1, 1), y: ease(0.2, 0, 0.5, 34, 0.78, 0) },
        handleLeft: { angle: ease(0.2, 0, 0.5, -24, 0.8, 10, 1.1, -24, 1.4, 10, 1.8, 0) },
        handleRight: { angle: ease(0.2, 0, 0.5, 24, 0.8, -10, 1.1, 24, 1.4, -10, 1.8, 0) },
      },
      slots: leap.slots,
    }),
  }),
});

export default alsoNamed(treasure, { B1: 'idle' });
