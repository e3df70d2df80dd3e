/*
 * Draws the unicorn from back to front; the mane lies over the body but behind the ears, head and
 * horn. Of the shapes listed here, just the mouth depends on the beaten state: a smile becomes a
 * wave.
 */
import { eachSide, line, oval, type Point, shape, slant, smooth } from '#art/draw';
import { guard } from '#art/guards';
import { at, symmetric } from '#art/skeletons/points';

const ink = '#0e3a2a';
const coat = slant('#ffffff', '#dff2d0 45%', '#86b08a');
const leaves = slant('#d8ff7a', '#4fc04a 45%', '#0f6a48');
const gold = slant('#fff6b8', '#ffc53a 45%', '#b85a0c');
/**
 * Eleven tips and eleven valleys round 0,-4: 22 steps of π/11 make one full turn.
 */
const mane = Array.from({ length: 22 }, (_, i): Point[] => {
  // The 0.14 is nearly half a step, so the top of the circle falls about midway between a valley
  // on the left and a tip on the right.
  const [turn, reach] = [(i * Math.PI) / 11 + 0.14, i % 2 ? 58 : 86];
  // The factors 1.04 and 0.92 make the ring wider than it is high: for i 0 the tip is at about
  // 12.5,-82.3.
  const point: Point = [Math.sin(turn) * reach * 1.04, -4 - Math.cos(turn) * reach * 0.92];
  return i % 2 ? [point] : [point, point];
}).flat();

/** The unicorn of the woods with a mane of leaves, one of the black tortoise's guards. */
export default guard('dou', ink, ({ beaten, part, eyes }) =>
  [
    eachSide((side) =>
      part(at(side * 28, 82, '-16,-22 16,-22 20,18 -18,18', side), coat, line(`M${side * 28 - 30} 92L${side * 28 + 30} 92`, '#8a5a1a', 16)),
    ),
    part(symmetric('0,24 34,28 50,50 44,78 0,86'), coat),
    part(mane, leaves, line(smooth(mane), '#0f6a4880', 10)),
    eachSide((side) =>
      part(
        at(side * 46, -30, '-10,10 0,-14 30,-26 44,-18 44,-18 32,6 8,18', side),
        coat,
        shape(smooth(at(side * 54, -30, '-6,6 4,-8 22,-12 12,6', side)), '#ffb0a8'),
      ),
    ),
    part(symmetric('0,-48 28,-44 44,-22 42,6 30,30 16,46 0,50'), coat),
    part('-13,-34 -9,-64 6,-104 6,-104 13,-64 15,-34 0,-28', gold, line('M-20 -44L22 -54M-16 -60L20 -70M-12 -76L18 -86', '#a5500c', 5)),
    part(symmetric('0,12 18,12 28,26 18,42 0,46'), slant('#fff8e8', '#f0d8b0 60%', '#c09a70')),
    part(symmetric('0,12 10,12 14,20 0,28'), slant('#5a8a6a', '#1c4a3a')),
    line(beaten ? 'M-10 36Q-4 30 0 36Q4 42 10 36' : 'M-12 32Q0 40 12 32', ink, 4),
    part('-12,46 12,46 10,64 2,84 2,84 -8,66', leaves),
    eyes(22, -8, 12, '#2ec06a'),
    oval(-16, -36, 9, 4, '#ffffff90'),
  ].join(''),
);
