import { across, line, oval, smooth } from '../draw';
import { bulge, ink, piece, round } from './parts';
import { row, wing } from './wing';

const arm = '8,18 20,22 44,6 66,-24 88,-48 108,-62 112,-76 100,-86 80,-74 54,-42 30,-18 10,-8';
const clawed = '8,18 20,22 44,6 66,-24 90,-48 106,-60 112,-74 112,-108 112,-108 96,-88 80,-74 54,-42 30,-18 10,-8';

const bead = (x: number, y: number, colour: string) => oval(x, y, 9.4, 9.4, ink) + oval(x, y, 6.6, 6.6, bulge(colour));

/** The arm of a wing, with a jewel at its wrist. */
export const bone = (colour: string, jewel: string) => piece(smooth(arm), round(colour)) + bead(96, -72, jewel);

/** A wing with two rows of the same feather, which is drawn lying flat and about 120 long. */
export const feathered = (feather: string, colour: string, jewel: string) =>
  wing(
    [
      ...row(7, feather, { at: [92, -66], angle: 62, scale: 0.95 }, { at: [24, 8], angle: -48, scale: 0.72 }),
      ...row(5, feather, { at: [84, -62], angle: 40, scale: 0.56 }, { at: [24, 2], angle: -44, scale: 0.46 }),
    ],
    bone(colour, jewel),
  );

/** A wing of skin between long fingers, darkest near the arm. */
export function leathery(skin: readonly [dark: string, middle: string, hem: string], colour: string, jewel: string) {
  const finger =
    piece('M0 0L138 0Q112 24 116 62L0 10Z', across(skin[0], `${skin[1]} 45%`, skin[2])) +
    line('M20 8L104 40', `${skin[0]}90`, 3) +
    piece(smooth('0,-6 70,-6 132,-5 152,6 152,6 128,6 70,6 0,7'), round(colour));
  return wing(
    row(4, finger, { at: [90, -66], angle: 66, scale: 0.88 }, { at: [74, -46], angle: -36, scale: 0.8 }),
    piece(smooth(clawed), bulge(colour)) + bead(92, -68, jewel),
  );
}

/** The wing of a VIP, in the colours of a rank: long feathers with light tips, each with a gem near its end. */
export function honoured(paint: readonly [root: string, middle: string, tip: string], colour: string, jewel: string) {
  const feather =
    piece(smooth('0,-9 40,-18 88,-18 124,-8 142,8 142,8 112,15 70,17 30,14 0,9'), across(paint[0], `${paint[1]} 45%`, paint[2])) +
    line('M18 0Q70 -6 112 1', `${paint[0]}b0`, 2.6) +
    oval(112, -1, 7, 7, ink) +
    oval(112, -1, 4.8, 4.8, bulge(jewel));
  return feathered(feather, colour, jewel);
}
