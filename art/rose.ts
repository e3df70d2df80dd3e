/*
 * Builds the blossom and the stemmed rose once as strings, while a loose petal is made on request
 * in a chosen colour. The blossom is the last part of the rose, so it hides the top of the stem.
 */
import { clipped, line, lines, place, smooth } from './draw';
import { ink, thing } from './items';

// A red rose. Its blossom is about 60 wide, centred on (0,0).

const red = '#f0304a';
const petal = (points: string, colour = red) => thing(points, colour, 3);
/**
 * Serves as a petal and as the clip for the folds drawn on it, so both keep the same shape.
 */
const bud = '0,-27 12,-24 17,-12 12,4 0,9 -12,4 -17,-12 -12,-24';

/**
 * The order gives the depth: two darker petals at the back, then the bud, then the front petals
 * that wrap around it.
 */
export const blossom =
  petal('-8,-20 -24,-22 -31,-8 -27,10 -14,22 0,20', '#d81c3c') +
  petal('8,-20 24,-22 31,-8 27,10 14,22 0,20', '#c8142e') +
  petal(bud) +
  clipped(smooth(bud), line('M-10 -16Q0 -24 9 -17Q13 -8 3 -6Q-5 -7 -2 -13', '#8a0a24', 3.6) + line('M-14 -4Q0 4 14 -6', '#8a0a24', 3.2)) +
  petal('-29,-6 -16,-2 0,8 2,22 -8,28 -22,22') +
  petal('29,-6 16,-2 2,8 -4,20 6,28 22,22', '#e82440') +
  line('M-23 3Q-15 5 -8 11', '#ffb0c0', 3.6);

/**
 * Its base is at (0,0), so placing it on the stem attaches it there, also when it is turned or
 * flipped.
 */
const leaf = thing('0,0 10,-12 26,-15 38,-8 38,-8 30,4 14,8', '#3fb84a', 3) + line('M6 -1Q18 -6 30 -7', '#1a7a30', 2.6);

/** The rose with its stem, which hangs down 70 below the blossom. */
export const rose =
  lines('M0 22Q6 48 -4 74', [ink, 9], ['#3fa84a', 4.4]) +
  line('M1 26Q5 46 -2 64', '#a8e87a', 1.6) +
  place(2, 50, leaf, { angle: -8 }) +
  place(1, 58, leaf, { angle: 10, flip: true, scale: 0.86 }) +
  thing('-12,20 0,14 12,20 16,30 4,27 0,34 -4,27 -16,30', '#3fb84a', 2.8) +
  blossom;

/** A fallen petal. */
export const fallen = (colour = red) =>
  thing('3,25 3,25 -10,14 -21,-1 -19,-16 -8,-21 3,-16 14,-23 23,-12 19,4 10,17', colour, 3) +
  line('M-13 -2Q-15 -10 -9 -13M9 -15Q14 -16 16 -11', '#ffc8d4', 3.2) +
  line('M3 17Q3 6 1 -3M-3 9Q-6 2 -8 -1M8 9Q12 2 13 -1', '#a80a2a80', 2.4);
