/*
 * Builds the SVG markup for the parts of an icy bird: wing, tail fan, body, crown, head, lid and
 * ribbon. The parts are joined with +, and a later shape is painted over an earlier one. The wing,
 * the fan and the crown are made of blades from `shard`, while the body and the head are outlines
 * passed through `piece`. This happens once, as the module loads, so `ink`, `width` and the fills
 * must stand above the first part that uses them.
 */
import { across, ball, clipped, down, line, oval, type Point, type Points, pointsOf, shape, slant, smooth, tube } from '../../draw';
import { carver } from '../carve';
import { eyes } from '../faces';
import { laid, mix, row } from '../feathers';

const ink = '#1c1a62';
/**
 * An outline stroked at `width * 2` is 8 wide and centred on the edge. The shape painted over it
 * hides the inner half, so 4 remain visible.
 */
const width = 4;
const piece = carver(ink, width, '#ffc8f0c0');
const snow = slant('#ffffff', '#d4f1ff 45%', '#8f9cf0');
const violet = slant('#f0d0ff', '#b07af5 50%', '#5a34c0');
const gem = (x: number, y: number, r: number) =>
  oval(x, y, r + 4, r + 4, ink) +
  oval(x, y, r, r, ball('#fff', '#ff8ad8 40%', '#b01a8a')) +
  oval(x - r * 0.3, y - r * 0.35, r * 0.3, r * 0.22, '#fff');

/** A blade of ice that starts at a place and points in a direction. One side is light, the other dark. */
function shard(x: number, y: number, angle: number, length: number, half: number, tip = '#b07af5') {
  const lie = laid(x, y, angle);
  // Points are fractions: x of the length, y of `half`. With length 100 and half 20, '0.68,-1'
  // becomes (68,-20) before `lie` places it. Each point goes in twice, as at the pointed tips of
  // the outlines below, to give corners instead of curves.
  const sized = (points: Points) => smooth(lie(pointsOf(points).flatMap(([px, py]): Point[] => Array(2).fill([px * length, py * half]))));
  const d = sized('0,-0.4 0.68,-1 1,-0.1 0.6,0.8 0,0.4');
  return (
    line(d, ink, width * 2) +
    shape(d, '#eafaff') +
    clipped(
      d,
      shape(sized('-0.1,0 0.66,-0.12 1.1,-0.1 1.1,2 -0.1,2'), '#9fd0fb') +
        shape(sized('0.66,-0.12 1,-0.1 0.6,0.8'), tip) +
        shape(sized('0.66,-0.12 0.68,-1 1,-0.1'), '#ffffff') +
        shape(sized('0,-0.5 0.2,-0.6 0.24,0 0,0'), '#c4e6ff'),
    ) +
    line(sized('0,0 0.66,-0.12 0.98,-0.1').replace('Z', ''), '#ffffffd0', width * 0.6)
  );
}

/** A narrow wing that rises from (0,0) and leans back. */
export const wing =
  row(6, (t) => shard(mix(-16, -4, t), mix(6, -92, t), mix(-204, -106, t), mix(104, 236, t ** 1.2), mix(17, 21, t))) +
  row(4, (t) => shard(mix(-8, 2, t), mix(2, -84, t), mix(-200, -112, t), mix(56, 104, t), 13, '#8f9cf0')) +
  piece(smooth('-18,12 -20,-16 -14,-60 -8,-98 10,-122 10,-122 24,-92 28,-46 24,-6 12,18'), violet, {
    marks: line('M-24 -10L30 -26M-20 -44L32 -58M-14 -76L30 -86', '#ffffff70', 4),
  }) +
  gem(4, -4, 9);

/**
 * The lengths are symmetric, so the middle blade is the longest: t = 0.5 gives index 2, which is
 * 196. The 5, the 4 and the list must change together, as an index outside the list gives a blade
 * of length 0.
 */
export const fan = row(5, (t) => shard(0, mix(-8, 8, t), mix(-206, -154, t) + 0, [120, 168, 196, 168, 120][Math.round(t * 4)] ?? 0, 20));

export const body =
  piece(smooth('-104,8 -70,-14 -20,-30 34,-28 74,-36 106,-62 136,-76 158,-66 160,-48 136,-34 112,-10 76,24 20,38 -40,28'), snow, {
    marks:
      shape(smooth('170,-40 130,-26 100,8 50,20 -20,16 -100,14 -40,70 80,60 180,0'), down('#e6d4ff', '#a88cf5')) +
      line('M96 -40q10 8 8 20M70 -30q14 10 12 26M40 -28q16 12 14 30M10 -28q16 12 14 30M-20 -26q14 12 12 28', '#7a9cf0b0', 4),
  }) +
  shape(smooth('-60,-10 -16,-22 36,-20 80,-30 112,-54 78,-38 34,-28 -18,-29'), '#ffffff') +
  gem(84, -2, 10);

const diadem = (angle: number, length: number) => shard(14, -24, angle, length, 10, '#ff8ad8');
/**
 * The four blades share one root, so only angle and length set them apart.
 */
export const crown = diadem(-172, 78) + diadem(-148, 100) + diadem(-122, 86) + diadem(-98, 58);
/**
 * The beak starts at x = 54 and the skull, painted after it, reaches 68, which hides the joint
 * between them.
 */
export const head =
  piece(smooth('54,-6 88,-6 132,10 132,10 90,18 54,20'), slant('#fff0b8', '#ffc04a 50%', '#c06a2a'), {
    marks: line('M56 7L120 9', ink, 3),
  }) +
  piece(smooth('-22,12 -22,-18 2,-44 34,-46 60,-28 68,0 60,22 32,34 2,34'), snow, {
    marks: shape(smooth('76,8 44,18 12,22 -26,16 0,60 60,50'), '#c4b0fa'),
  }) +
  shape(smooth('-8,-22 8,-36 32,-40 46,-32 30,-32 6,-18'), '#ffffff') +
  line('M56 14q-4 8 -12 9', ink, 3.4);
export const look = eyes(36, -4, 17, { ink, iris: '#e04ac0', skin: '#a8b8f8' });
/** A heavy lid that ends in a long lash. */
export const lid = shape(smooth('58,-14 44,-27 24,-25 10,-14 -8,-18 -8,-18 2,-10 0,-4 -14,-4 -14,-4 4,4 14,2 22,-10 36,-16'), ink);

/**
 * The ribbon tapers to 3 at x = -330. The streaks below run straight on to -340 at a constant
 * height, so they need the clip to stay inside the silk.
 */
const silk = smooth(tube('20,0,6 -60,0,12 -160,0,14 -260,0,11 -330,0,3'));
/** A ribbon of northern light, which is drawn to the left of its root. */
export const ribbon =
  line(silk, ink, width * 2) +
  shape(silk, across('#7ff0ff', '#b08aff 50%', '#ff8ad8')) +
  clipped(silk, line('M20 -6L-340 -6', '#ffffffb0', 5) + line('M20 8L-340 8', '#5a34c060', 6));
