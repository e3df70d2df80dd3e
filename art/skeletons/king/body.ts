/*
 * Draws the king's torso and clothes in the same coordinates as the joints in parts.ts, so moving
 * a path here can mean moving its joint there. Functions with a `side` take -1 or 1 and mirror one
 * set of points.
 */
import { dots, down, line, lines, oval, pointsOf, shape, slant, smooth } from '../../draw';
import { at, symmetric } from '../points';
import { coatPaint, goldPaint, ink, piece, sticks } from './look';

const ribs = [-40, -18, 4, 26].flatMap((y, i) => {
  // The ribs narrow downwards: the outermost x is 62 for the first pair and 62 - 5 * 3 = 47 for
  // the fourth.
  const rib = `4,-6 ${43 - 3.5 * i},-14 ${62 - 5 * i},2 ${50 - 4 * i},14`;
  return [at(0, y, rib), at(0, y, rib, -1)];
});

/**
 * The breastbone comes after the ribs and is 16 wide, so it hides their inner ends, which start at
 * x 4.
 */
export const chest =
  shape(smooth(symmetric('0,-66 -60,-58 -84,0 -66,64 0,72')), down('#150726', '#3b1160')) +
  sticks(ribs, 11, '#f0dcae') +
  sticks(['0,-70 0,66'], 16, '#f6e6c0') +
  dots('0,-54 0,-32 0,-10 0,12 0,34 0,56', '#b58a58', 5);

/** One half of the open coat. */
export function coat(side: number) {
  // These five points are also the inner edge in `d` below, where they come back in reverse order.
  // Change both, or the trim leaves the edge of the coat.
  const hem = smooth(at(0, 0, '30,-74 52,-20 58,40 44,100 58,154', side), false);
  const fold = smooth(at(0, 0, '100,-40 92,30 104,120', side), false);
  const d = smooth(at(0, 0, '30,-74 84,-70 126,-44 118,20 124,84 150,150 120,138 104,160 84,140 58,154 44,100 58,40 52,-20', side));
  return piece(d, coatPaint, { marks: lines(hem, ['#8a430a', 20], ['#ffcf4a', 14]) + line(fold, '#2c0f6b80', 5) });
}

export const belt =
  piece(smooth(symmetric('0,62 -40,60 -70,54 -72,78 -40,86 0,88')), slant('#8a4a2a', '#5a2a18', '#3a160c')) +
  piece(smooth('-22,56 22,56 26,76 14,94 -14,94 -26,76'), goldPaint) +
  oval(-9, 72, 5, 6, ink) +
  oval(9, 72, 5, 6, ink) +
  line('M-7 86L7 86', ink, 4);

const anchor = 'M0 104L0 150M-14 118L14 118M-16 138Q0 158 16 138';
export const sash = piece(
  smooth('-46,70 46,70 50,130 40,178 40,178 20,158 0,200 0,200 -20,158 -40,178 -40,178 -50,130'),
  down('#ff6a8a', '#c4164e 50%', '#5a0a3a'),
  { marks: line('M-40 70L-42 170M40 70L42 170', '#ffcf4a', 8) + line(anchor, '#ffcf4a', 6) },
);

const folds = 'M-96 -40Q-130 60 -150 190M-50 -40Q-70 80 -70 190M50 -40Q70 80 70 190M96 -40Q130 60 150 190';
export const cape = piece(
  smooth(symmetric('0,-84 -80,-80 -136,-40 -168,40 -196,130 -220,190 -180,176 -156,206 -124,180 -90,210 -56,182 -26,206')),
  down('#ff5a8a', '#b0124a 45%', '#4a0a3a'),
  { marks: line(folds, '#4a0a3a90', 6) },
);

/** A scallop shell on the shoulder. */
export function shell(side: number) {
  // The grooves fan out from (-6,20) and are placed by the same `at` offset as the outline, which
  // keeps them on the shell.
  const grooves = pointsOf('-36,-20 -16,-34 8,-36 30,-24 42,0').map(([x, y]) =>
    smooth(at(side * 116, -52, `-6,20 ${x},${y}`, side), false),
  );
  const d = smooth(at(side * 116, -52, '-34,10 -44,-12 -34,-30 -14,-40 10,-40 32,-28 44,-6 42,16 20,28 -8,26', side));
  return piece(d, goldPaint, { marks: line(grooves.join(''), '#a5560f', 4) });
}
