/*
 * Draws a fiery bird in separate parts: wing halves, body, head, eye, brow, crest, tail feather
 * and claw. Everything is computed once at load, from the top down, so the pen, the paints and the
 * feather makers come before the parts that use them. Within a part, what is drawn later hides the
 * roots of what came before.
 */
import { across, ball, clipped, down, line, oval, type Point, shape, slant, smooth, tube } from '../../draw';
import { scales } from '../../fish/marks';
import { carver } from '../carve';
import { eyes } from '../faces';
import { feathers, laid, mix, row } from '../feathers';

const ink = '#5c0a14';
const width = 4;
const piece = carver(ink, width, '#ffe08ab0');
const blaze = slant('#fff0a0', '#ff9a2e 38%', '#d8261e');
const gold = slant('#fffbd0', '#ffcf4a 50%', '#d0741a');

/** The outline of a feather whose tip looks like a flame. */
const flame = '0,-0.4 0.3,-1 0.6,-0.86 0.82,-0.5 1,-1 1,-1 0.94,0.1 0.64,0.8 0.28,0.82 0,0.4';
/**
 * Both kinds of feather share the flame outline. The small ones are paler and have a thinner line,
 * and lie over the roots of the long ones.
 */
export const long = feathers({ colours: ['#ffd24a', '#ff8a24', '#dc2a22'], shaft: '#a81c1c', ink, width, form: flame });
export const small = feathers({ colours: ['#fff0a0', '#ffc03a', '#ff8a24'], shaft: '#d0561a', ink, width: 3.2, form: flame });

// A wing is raised over the back. Its shoulder is at (0,0), and its wrist above that. The outer half turns at the wrist.
export const wrist: Point = [6, -96];
/**
 * The length follows a sine, so the longest feather isn't at the end: it is 156 at t = 0, reaches
 * 232 near t = 0.71 and falls back to about 217 at t = 1.
 */
export const outer =
  row(7, (t) => long(mix(-8, 14, t), mix(-78, -108, t), mix(-172, -70, t), mix(156, 232, Math.sin(t * 2.2)), mix(27, 23, t))) +
  row(5, (t) => small(mix(-8, 16, t), mix(-72, -104, t), mix(-170, -74, t), 92, 18)) +
  piece(smooth('-18,-58 -20,-84 -8,-112 12,-134 28,-126 32,-100 26,-66 8,-48'), gold, {
    marks: scales([-30, -140], [36, -40], 20, '#c8701a'),
  });
export const inner =
  row(5, (t) => long(mix(-26, -2, t), mix(10, -76, t), mix(-214, -174, t), mix(104, 160, t), 26)) +
  row(4, (t) => small(mix(-16, 2, t), mix(4, -74, t), mix(-212, -176, t), mix(62, 80, t), 18)) +
  piece(smooth('-30,12 -34,-14 -24,-44 -22,-72 -6,-96 18,-104 34,-84 40,-44 44,-8 34,22 6,32 -14,28'), blaze, {
    marks: scales([-40, -110], [46, 36], 22, '#b8341a'),
  });

const trunk = smooth(
  '-98,12 -66,-14 -16,-28 34,-30 62,-46 74,-76 80,-112 98,-142 124,-146 132,-128 120,-96 112,-52 98,-8 66,30 16,42 -44,36',
);
/**
 * Six small arcs that step 20 to the left and 17 down, from (112,-50) to (12,35), along the
 * breast.
 */
const breast = Array.from({ length: 6 }, (_, i) => `M${112 - i * 20} ${-50 + i * 17}q-4 18 -18 18`).join('');
/**
 * The tail feathers come first, so that the trunk covers their roots.
 */
export const body =
  row(5, (t) => long(mix(-60, -78, t), mix(-4, 24, t), mix(-168, -198, t), 96, 20)) +
  piece(trunk, blaze, {
    marks:
      scales([-70, -40], [50, 30], 22, '#b8341a90') +
      shape(smooth('140,-128 108,-100 94,-44 62,2 0,22 -90,26 -40,80 80,70 150,0'), down('#fff6c0', '#ffcf4a')) +
      line(breast, '#e0781ad0', 4),
  });

/**
 * The beak starts at x = 64 and the head reaches to 78, so the head has to come second to hide the
 * joint.
 */
export const head =
  piece(smooth('64,-6 92,-8 116,4 124,28 124,28 106,20 88,24 64,28'), gold, { marks: line('M62 14Q88 8 112 17', ink, 3.4) }) +
  piece(smooth('-14,20 -18,-14 0,-44 34,-54 64,-40 78,-14 76,14 58,32 30,40 2,36'), blaze, {
    marks:
      shape(smooth('80,0 62,4 46,24 20,28 -10,20 10,60 80,50'), '#fff0b0') + line('M-16 4Q8 14 20 30M-12 -14Q10 -4 22 14', '#d8261ec0', 6),
  }) +
  shape(smooth('4,-28 20,-44 44,-47 56,-38 36,-36 18,-22'), '#ffffffb0');
export const look = eyes(46, -8, 18, { ink, iris: '#1fb0c0', skin: '#f08a2a' });
/**
 * Its lower edge dips into the circle of the eye, so it belongs on top of it.
 */
export const brow = piece(smooth('20,-36 44,-36 68,-22 80,-8 80,-8 56,-17 30,-20 8,-28 -12,-50 -12,-50'), gold);

/** Three plumes with a jewel at each tip. */
export const crest = [
  [-158, 0.86],
  [-128, 1.06],
  [-96, 0.94],
]
  .map(([angle = 0, size = 1]) => {
    const lie = laid(14, -36, angle);
    // Scales the positions but not the thickness, so a short plume is as thick as a long one. At
    // 0.86 the point 98,10,4 becomes 84.28,8.6,4.
    const scaled = (points: readonly (readonly number[])[]) => points.map(([x = 0, y = 0, r = 0]) => [x * size, y * size, r]);
    const stem = scaled([
      [0, 0, 6],
      [34, -10, 6],
      [70, -8, 5],
      [98, 10, 4],
    ]);
    const d = smooth(lie(tube(stem)));
    // The jewel sits just past the end of the stem and passes through the same scaling and turn,
    // so it stays on the tip.
    const [[x, y]] = lie([[104 * size, 18 * size]]) as [Point];
    return (
      line(d, ink, width * 2) +
      shape(d, blaze) +
      oval(x, y, 17, 17, ink) +
      oval(x, y, 13, 13, ball('#fff', '#6af0e0 40%', '#0d7a9a')) +
      oval(x - 4, y - 5, 4, 3, '#fff')
    );
  })
  .join('');

/**
 * The inner rings shift to the left step by step, towards the feather's tip.
 */
const eyeOf = (x: number) =>
  oval(x, 0, 30, 21, ink) +
  oval(x, 0, 26, 17, gold) +
  oval(x - 3, 0, 18, 12, '#1f9a9a') +
  oval(x - 5, 0, 11, 8, '#0d3a6a') +
  oval(x - 9, -4, 4, 3, '#ffffffd0');
/**
 * Nine pairs along the rib, growing from 15 to 27.8 towards the tip. Each root is 38 wide and the
 * step is 32, so neighbours overlap by 6. All barbs form one path, so the fill covers the ink
 * between them.
 */
const barbs = Array.from({ length: 9 }, (_, i) => {
  const [x, tall] = [-20 - i * 32, 15 + i * 1.6];
  return [-1, 1]
    .map((side) =>
      smooth([
        [x + 16, side * 5],
        [x - 8, side * tall],
        [x - 34, side * (tall + 8)],
        [x - 34, side * (tall + 8)],
        [x - 22, side * 5],
      ]),
    )
    .join('');
}).join('');
/**
 * Drawn over the barbs to hide their roots, which start 5 from the middle.
 */
const rib = smooth(tube('24,0,10 -60,0,11 -160,0,10 -260,0,10 -330,0,12'));
/** A tail feather, which is drawn to the left of its root. */
export const train =
  line(barbs, ink, width * 2) +
  shape(smooth('-300,-26 -340,-34 -376,-28 -412,-44 -412,-44 -400,-10 -430,8 -430,8 -394,16 -384,40 -384,40 -340,32 -300,26'), ink) +
  shape(barbs, across('#d8261e', '#ff8a24 50%', '#ffc03a')) +
  line(rib, ink, width * 1.4) +
  shape(
    smooth('-300,-22 -340,-30 -376,-23 -404,-36 -404,-36 -394,-8 -420,8 -420,8 -390,12 -380,32 -380,32 -340,27 -300,22'),
    across('#dc2a22', '#ff9a2e'),
  ) +
  shape(rib, across('#ffe27a', '#ffcf4a 60%', '#ff9a2e')) +
  clipped(rib, line('M20 -5L-330 -5', '#ffffffa0', 3)) +
  eyeOf(-338);

/**
 * Three toes, each with its tip written twice to keep it sharp.
 */
export const claw = piece(smooth('-6,-8 8,-6 10,12 22,26 22,26 6,22 0,34 0,34 -8,20 -22,24 -22,24 -12,8'), gold);
