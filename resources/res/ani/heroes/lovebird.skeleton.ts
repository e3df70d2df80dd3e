/*
 * Builds one bird skeleton per colour. The bird function paints each part as a string of drawing
 * markup, with coordinates measured on the whole figure, then hands the parts to hero as limbs
 * with a joint, a depth and a sway. The limb called head carries the entire body, so the crest,
 * wings and beak hung on it follow when it tips, while tail and feet stay put.
 */
import { deep } from '#art/cannons/parts';
import { blend, eachSide, line, oval } from '#art/draw';
import { eyesOf } from '#art/heroes/face';
import { alsoNamed, hero, inColours, look } from '#art/heroes/hero';
import { pieces } from '#art/heroes/piece';
import { ease, together } from '#art/skeletons/motion';
import { at, symmetric } from '#art/skeletons/points';

const ink = '#4a1638';
const draw = pieces(ink);

function bird(colour: string) {
  const pale = blend(colour, '#fff8f0', 0.75);
  const dark = blend(deep(colour), colour, 0.35);
  const tail = draw('-4,-30 30,-36 74,-22 112,8 92,12 86,24 60,14 44,22 24,4', dark, line('M20 -22Q60 -10 92 10', colour, 5));
  const body =
    draw(
      symmetric('0,-258 -58,-250 -98,-204 -106,-136 -92,-66 -48,-16 0,-8'),
      colour,
      oval(0, -74, 62, 66, pale) + line('M-30 -92Q-15 -78 0 -92Q15 -78 30 -92M-30 -62Q-15 -48 0 -62Q15 -48 30 -62', colour, 5),
    ) + eachSide((side) => oval(side * 64, -142, 13, 8, '#ff5a7a80'));
  const feet = eachSide((side) => draw(at(0, 0, '14,-14 30,-18 44,-6 52,6 40,8 32,4 24,12 16,6 8,8', side), '#ffa84a', '', 3.8));
  // The outline is mirrored by side, but the feather stroke is a plain path that nothing mirrors,
  // so it is written out once for each sign. A change to one of the two paths needs the same
  // change in the other.
  const wing = (side: number) =>
    draw(
      at(0, 0, '84,-168 104,-160 128,-116 130,-76 116,-84 110,-62 98,-78 88,-62 80,-90 78,-130', side),
      dark,
      line(side > 0 ? 'M92 -140L112 -92' : 'M-92 -140L-112 -92', colour, 6),
    );
  const crest = draw('-14,-252 -26,-284 -8,-300 -2,-284 14,-308 20,-282 34,-288 22,-252', dark, '', 3.8);
  // A beak in the shape of a heart.
  const beak = draw(
    '0,-146 -8,-160 -22,-158 -22,-142 -10,-130 0,-118 10,-130 22,-142 22,-158 8,-160',
    '#ffb04a',
    line('M-20 -140Q0 -132 20 -140', '#b8500c', 3.4),
    3.8,
  );

  const skeleton = hero({
    eyes: eyesOf({ at: [0, -178], apart: 40, r: 17, ink, iris: '#7a3a5a', lashes: true }),
    limbs: {
      tail: { at: [10, -30], drawing: tail, depth: -2, sway: 4, lag: 0.4 },
      feet: { at: [0, 0], drawing: feet, depth: 1 },
      head: { at: [0, -20], drawing: body },
      crest: { on: 'head', at: [0, -254], drawing: crest, depth: -1, sway: 4, lag: 0.3 },
      wingLeft: { on: 'head', at: [-88, -156], drawing: wing(-1), depth: 1, sway: 3, lag: 0.3 },
      wingRight: { on: 'head', at: [88, -156], drawing: wing(1), depth: 1, sway: -3, lag: 0.3 },
      beak: { on: 'head', at: [0, -140], drawing: beak, depth: 6 },
    },
    looks: [[1.9], [4.6, 5.8]],
    gesture: { bones: { head: { angle: ease(0, 0, 2.4, 0, 2.7, 7, 3.3, 7, 3.6, 0, 4.4, 0, 4.7, -6, 5.6, -6, 6, 0) } } },
    // Both base motions are given the same length, 2.6, and every track here is back at its
    // resting value by 2.45. The head reaches -16 at 0.25, 0.65 and 1.05, and the beak squashes to
    // 0.8 just 0.05 after each. The wings start at 1.5, once the head is level at 1.4, and turn
    // with opposite signs to stay mirrored.
    own: (breathe) => ({
      // The bird bends down to its food three times, and then flutters happily.
      animation: together(together(breathe(2.6, 1), look(2.6, [[1.7, 2.5]])), {
        bones: {
          head: {
            angle: ease(0, 0, 0.25, -16, 0.45, -4, 0.65, -16, 0.85, -4, 1.05, -16, 1.4, 0),
            y: ease(0, 0, 0.25, -16, 0.45, -4, 0.65, -16, 0.85, -4, 1.05, -16, 1.4, 0),
          },
          beak: { scaleY: ease(0.2, 1, 0.3, 0.8, 0.4, 1.1, 0.6, 1, 0.7, 0.8, 0.8, 1.1, 1, 1, 1.1, 0.8, 1.3, 1) },
          whole: { y: ease(1.6, 0, 1.8, 30, 2, 0, 2.15, 18, 2.35, 0) },
          wingLeft: { angle: ease(1.5, 0, 1.65, -60, 1.8, 0, 1.95, -60, 2.1, 0, 2.25, -50, 2.45, 0) },
          wingRight: { angle: ease(1.5, 0, 1.65, 60, 1.8, 0, 1.95, 60, 2.1, 0, 2.25, 50, 2.45, 0) },
        },
      }),
    }),
  });
  return alsoNamed(skeleton, { xunhuan: 'idle' });
}

/** The three lovebirds, each in a colour of its own. */
export default inColours({ rose: '#ff6a9a', sky: '#4fb4f8', gold: '#ffb02e' }, bird);
