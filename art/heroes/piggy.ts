/*
 * Draws a piggy bank, its cracks, its shards and the hammer, and describes how it bursts. The bank
 * comes as separate parts in one coordinate system, so they can be layered without being moved,
 * and its colours and clothes are parameters, of which the pink pig is one set. The shards are
 * small pictures around (0,0), which the burst throws out in two showers. The burst yields limbs,
 * bones and slots to be merged into a skeleton, timed from a single moment.
 */
import { dots, eachSide, line, oval, type Point, polygon, smooth } from '../draw';
import { both, ease } from '../skeletons/motion';
import { at, symmetric } from '../skeletons/points';
import { shower } from '../skeletons/shower';
import { eyesOf } from './face';
import { bead, pieces, ribbon } from './piece';

// The parts of the piggy bank, and its broken pieces.

export const ink = '#5a1436';
const [pink, rose, gold, red] = ['#ff9ec0', '#ff6a9a', '#ffc23a', '#f0402e'];
/**
 * Draws the hammer in this module's ink. The function for the bank shadows both names, so that
 * another bank can have another ink.
 */
const draw = pieces(ink);

/**
 * Five petals stand 1.257 radians, a fifth of a turn, apart, the first straight up. They reach
 * inwards to 4 from the middle, and the golden disc of radius 7 closes that gap.
 */
const flower = (x: number, y: number) =>
  [0, 1, 2, 3, 4].map((i) => oval(x + Math.sin(i * 1.257) * 13, y - Math.cos(i * 1.257) * 13, 9, 9, '#fff4f8')).join('') +
  oval(x, y, 7, 7, gold);

interface Bank {
  ink: string;
  skin: string;
  /** The colour of the snout, the hooves and the inside of the ears. */
  second: string;
  /** Drawings on its belly, and its clothes. */
  marks: string;
  /**
   * Laid over the finished body without being cut off, so a ribbon or a bead may stand out beyond
   * its edge, which `marks` can't.
   */
  wear: string;
}

/**
 * The left half from top to bottom, which is mirrored. Every bank shares this outline, so marks
 * and clothes can be placed with fixed coordinates.
 */
const trunk = symmetric('0,-264 -72,-256 -124,-208 -140,-136 -122,-62 -74,-16 0,-8');
/** A piggy bank seen from the front, with its hooves on (0,0). */
export function pigIn({ ink, skin, second, marks, wear }: Bank) {
  const draw = pieces(ink);
  // Each foot picture holds two hooves: the outer one in the second colour, then the inner one
  // over it. The curve on the inner hoof is written out for both sides, because `at` is only
  // applied to the outlines.
  return {
    ears: eachSide((side) =>
      draw(
        at(0, 0, '48,-240 70,-284 104,-304 126,-292 128,-256 106,-220', side),
        skin,
        line(smooth(at(0, 0, '82,-242 108,-286', side), false), second, 20),
      ),
    ),
    feet: eachSide(
      (side) =>
        draw(at(0, 0, '72,-50 120,-56 122,-8 98,2 76,-6', side), second) +
        draw(
          at(0, 0, '24,-40 72,-44 74,4 48,12 24,6', side),
          skin,
          line(side > 0 ? 'M24 -2Q48 10 76 -4' : 'M-24 -2Q-48 10 -76 -4', second, 13),
        ),
    ),
    body:
      draw(trunk, skin, marks) +
      // Reflections on the porcelain.
      line('M-104 -188Q-92 -220 -62 -236', '#ffffffe0', 12) +
      line('M-114 -162L-113 -158', '#ffffffe0', 11) +
      wear,
    snout:
      draw(symmetric('0,-158 -30,-154 -46,-130 -34,-108 0,-102'), second) +
      eachSide((side) => oval(side * 15, -131, 6.4, 10, ink) + oval(side * 66, -130, 13, 8, '#ff4a7a70')) +
      line('M-24 -92Q0 -78 24 -92', ink, 4.4),
    slot: draw('-44,-272 0,-278 44,-272 46,-252 0,-258 -46,-252', gold, line('M-28 -264Q0 -268 28 -264', ink, 5)),
  };
}
export const pig = pigIn({
  ink,
  skin: pink,
  second: rose,
  marks: flower(-104, -86) + flower(104, -86) + flower(66, -34) + flower(-66, -34),
  wear:
    ribbon('-122,-66 -60,-36 0,-28 60,-36 122,-66', red, 12, ink) + bead(0, -26, 17, gold, ink) + line('M-17 -24Q0 -18 17 -24', ink, 3.4),
});
export const pigEyes = eyesOf({ at: [0, -184], apart: 46, r: 15, ink, iris: '#7a3a5a', brow: 5, stern: -2 });

/** The cracks of the broken piggy bank. */
export const cracks = line(
  'M0 -250L-14 -220L10 -200L-20 -168L-58 -150L-70 -116L-110 -104M10 -200L48 -190L62 -150L106 -140M-20 -168L2 -136L-14 -96L18 -70L10 -30M62 -150L50 -112L76 -84',
  ink,
  6,
);
/**
 * Four shards, alternating between the skin and the second colour. They lie around (0,0), whatever
 * their place in the bank was.
 */
export const shardsOf = (ink: string, skin: string, second: string) =>
  (['-30,-20 16,-28 34,2 4,26 -24,14', '-22,-24 26,-14 20,20 -18,26', '-26,-10 6,-28 30,-6 12,24', '-18,-18 22,-20 14,22'] as const).map(
    (corners, i) =>
      pieces(ink)(
        corners.split(' ').flatMap((corner): Point[] => {
          // Turns a corner such as "-30,-20" into the numbers -30 and -20. Each corner is then
          // entered twice, as in the outlines of the hammer, so five corners give ten points.
          const [x = 0, y = 0] = corner.split(',').map(Number);
          return [
            [x, y],
            [x, y],
          ];
        }),
        i % 2 ? second : skin,
      ),
  );
export const shards = shardsOf(ink, pink, rose);

/** The hammer that breaks it, with its handle at (0,0). */
export const hammer =
  draw('-9,-30 -9,-30 9,-30 9,-30 11,130 11,130 -11,130 -11,130', '#c8804a', line('M-12 96L12 96M-12 108L12 108M-12 120L12 120', red, 7)) +
  draw(
    '-70,-96 -70,-96 -52,-104 52,-104 70,-96 70,-96 70,-34 70,-34 52,-26 -52,-26 -70,-34 -70,-34',
    gold,
    line('M-50 -110L-50 -20M50 -110L50 -20', '#c8600c', 6),
  ) +
  polygonStar(0, -65);

/**
 * Ten points alternate between the radii 21 and 10, starting straight up: around (0,-65) the first
 * is (0,-86). It has to remain a function declaration, because the hammer above calls it while the
 * module loads, when a constant down here would not be set yet.
 */
function polygonStar(x: number, y: number) {
  const d = polygon(
    Array.from(
      { length: 10 },
      (_, i): Point => [x + Math.sin((i * Math.PI) / 5) * (i % 2 ? 10 : 21), y - Math.cos((i * Math.PI) / 5) * (i % 2 ? 10 : 21)],
    ),
  );
  return `${line(d, ink, 7)}<path d="${d}" fill="#ff5a4a"/>${dots([[x - 4, y - 6]], '#ffffffa0', 5)}`;
}

/** The limbs and the movements of a piggy bank that bursts into these pictures of shards at the time `bang`, with a flash. */
export function bursting(shards: readonly string[], bang: number, depth: number) {
  // Each shower throws nine shards from the middle of the belly. The seeds differ, so that the two
  // don't repeat each other.
  const flying = (name: string, up: number, seed: number) =>
    shower(name, {
      things: shards,
      count: 9,
      from: [0, -110],
      wide: 210,
      start: bang,
      end: bang + 0.04,
      flight: 1,
      up,
      aside: 330,
      down: 130,
      depth,
      seed,
    });
  // The names have to differ, because the results are merged below and equal keys would replace
  // each other.
  const [high, low] = [flying('high', 270, 5), flying('low', 60, 11)];
  // Flash and glint begin just before the bang, so that they are bright when the shards appear:
  // with a bang at 2 the flash starts at 1.94, is opaque at 2.02 and gone at 2.5. Only the shards
  // bring limbs along here; the flash and the glint get just their movements.
  return {
    limbs: { ...high.limbs, ...low.limbs },
    bones: {
      ...high.bones,
      ...low.bones,
      flash: both(ease(bang - 0.06, 0.2, bang + 0.1, 1.1, bang + 0.5, 1.3)),
      glint: { ...both(ease(bang - 0.04, 0.2, bang + 0.08, 1.2, bang + 0.4, 0.2)), angle: ease(bang, 0, bang + 0.4, 60) },
    },
    slots: {
      ...high.slots,
      ...low.slots,
      flash: { alpha: ease(bang - 0.06, 0, bang + 0.02, 1, bang + 0.5, 0) },
      glint: { alpha: ease(bang - 0.04, 0, bang + 0.02, 1, bang + 0.4, 0) },
    },
  };
}
