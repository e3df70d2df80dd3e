/*
 * Describes a clownfish, whose pattern is three stripes: one behind the eye, one at x -18 and a
 * smaller one at the tail's root. The tail, the other fins and the side fin repeat one pale border
 * colour.
 */
import { line, palette, slant, strip } from '#art/draw';
import { fish } from '#art/fish/fish';
import { stripe } from '#art/fish/marks';

/**
 * Used for the fish, its stripes and its mouth, so a change here recolours all three together.
 */
const ink = palette.brownInk;

export default strip(
  'clownfish',
  12,
  fish({
    ink,
    body: '62,3 53,-13 34,-27 6,-32 -22,-23 -40,-10 -41,9 -22,24 6,32 36,26 55,14',
    skin: ['#ffb02e', '#ff8a1c 40%', '#f2621a'],
    finPaint: slant('#ffd060', '#ff7a1f', '#d9480f'),
    fins: [
      { root: '-36,-9 -36,9', tips: '-52,-24 -64,-20 -70,0 -64,20 -52,24', beat: 5, border: '#ffe08ac0' },
      { root: '24,-26 -24,-18', tips: '12,-41 0,-44 -14,-38 -26,-38 -36,-30', notch: 0.1, border: '#ffe08ac0' },
      { root: '0,28 -26,18', tips: '-8,42 -20,42 -34,32', border: '#ffe08ac0' },
    ],
    side: [{ root: '14,8 10,19', tips: '0,3 -11,11 -9,24 3,27', beat: 22, border: '#ffe08ac0' }],
    marks: stripe(17, 9, { ink }) + stripe(-18, 9, { ink }) + stripe(-42, 5, { ink, bow: 3 }),
    eye: [41, -6, 8.5],
    face: line('M60 8Q54 14 46 12', ink, 2.4),
  }),
);
