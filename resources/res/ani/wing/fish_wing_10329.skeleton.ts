/*
 * Builds a wing from five lollipops that differ in colour. The index shifts, turns and shrinks
 * them: the last, with i 4, sits at [26, 10] with angle -38 and scale 0.68.
 */
import { knob, rod } from '#art/cannons/inked';
import { bulge } from '#art/cannons/parts';
import { boss } from '#art/cannons/spread';
import { wing } from '#art/cannons/wing';
import { line } from '#art/draw';

/**
 * The swirl comes last so that it lies on the knob.
 */
const lolly = (colour: string) =>
  rod('M0 0L100 0', '#ffffff', 4.6) +
  knob(118, 0, 27.6, 27.6, bulge('#fff6fa')) +
  line('M118 0Q124 -8 128 0Q128 12 116 12Q102 8 106 -6Q114 -20 130 -12Q142 0 134 14', colour, 6.4);

/** Lollipops. */
export default wing(
  ['#ff5aa0', '#ff9a2a', '#4ac86a', '#3aa8f0', '#a06af0'].map((colour, i) => ({
    drawing: lolly(colour),
    at: [34 - 2 * i, -22 + 8 * i],
    angle: 74 - 28 * i,
    scale: 0.96 - 0.07 * i,
  })),
  boss('#ff5aa0', '#7ae0c0'),
);
