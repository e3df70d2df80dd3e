/*
 * Fans out five ribbons, each lower, turned further down and smaller: the first has angle 66 and
 * scale 0.94, the fifth -34 and 0.66.
 */
import { bright, deep, gold, piece } from '#art/cannons/parts';
import { bone } from '#art/cannons/plumage';
import { wing } from '#art/cannons/wing';
import { across, line, smooth, tube } from '#art/draw';

/**
 * Shades the ribbon from one colour, dark at the root and brightest before the tip.
 */
const ribbon = (colour: string) =>
  piece(
    smooth(tube('0,0,7 30,-16,14 66,6,18 104,-16,17 134,2,13 164,-18,2')),
    across(deep(colour), `${colour} 40%`, bright(colour), colour),
  ) + line('M20 -10Q44 -14 64 2Q84 2 104 -20Q120 -16 134 -2', '#ffffffc0', 3);

/** A dancer's silk ribbons. */
export default wing(
  ['#a04af8', '#2a7af8', '#12c0a0', '#ffa01f', '#ff3a9a'].map((colour, i) => ({
    drawing: ribbon(colour),
    at: [64 - 10 * i, -44 + 13 * i],
    angle: 66 - 25 * i,
    scale: 0.94 - 0.07 * i,
  })),
  bone(gold, '#ff6ab0'),
);
