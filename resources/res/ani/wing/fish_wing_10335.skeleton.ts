/*
 * Draws a forked branch with five blossoms and repeats it through `along`.
 */
import { rod } from '#art/cannons/inked';
import { bulge, ink } from '#art/cannons/parts';
import { along } from '#art/cannons/spread';
import { oval } from '#art/draw';

/**
 * Five steps of 72 degrees close the circle.
 */
const turns = [0, 72, 144, 216, 288].map((degrees) => (degrees * Math.PI) / 180);
/**
 * Turn 0 puts the first petal at [x, y - 9], straight above the centre.
 */
const petals = (x: number, y: number, r: number, colour: string) =>
  turns.map((turn) => oval(x + Math.sin(turn) * 9, y - Math.cos(turn) * 9, r, r, colour)).join('');
/**
 * Ink petals lie under smaller pink ones, which leaves a dark rim.
 */
const flower = (x: number, y: number) => petals(x, y, 10.6, ink) + petals(x, y, 7.8, bulge('#ffb0d0')) + oval(x, y, 5, 5, '#ffe23c');

/** Branches of a cherry tree in blossom. */
export default along(
  5,
  rod('M0 0Q60 -12 142 0M50 -6L84 -28M74 -6L104 20', '#a8622a', 5) +
    flower(144, 0) +
    flower(88, -32) +
    flower(108, 24) +
    flower(112, -9) +
    flower(58, 10),
  '#a8622a',
  '#ffb0d0',
  { from: 70, last: 0.7 },
);
