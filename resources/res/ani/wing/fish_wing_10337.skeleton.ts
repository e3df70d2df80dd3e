/*
 * Fans out six wavy arms in alternating blue and pink around a glowing body. From first to last
 * the angle falls from 86 to -39 and the scale from 1 to 0.75.
 */
import { piece } from '#art/cannons/parts';
import { wing } from '#art/cannons/wing';
import { across, dots, glow, oval, smooth, tube } from '#art/draw';

/**
 * The dots follow the bends of the tube, so change both lists together.
 */
const arm = (colour: string) =>
  piece(smooth(tube('0,0,9 32,12,11 66,-10,11 98,10,10 128,-8,8 156,4,3')), across('#5a3ae0', `${colour} 50%`, '#ffffff')) +
  dots('30,8 62,-6 96,6 124,-4', '#ffffffd0', 5);

/** The glowing arms of the moon jellyfish. */
export default wing(
  [0, 1, 2, 3, 4, 5].map((i) => ({
    drawing: arm(i % 2 ? '#ff8af0' : '#6ad8ff'),
    at: [36 - 2 * i, -28 + 8 * i],
    angle: 86 - 25 * i,
    scale: 1 - 0.05 * i,
  })),
  piece(smooth('28,-42 50,-28 54,-4 44,6 36,-2 28,8 20,-2 12,6 6,-6 8,-28'), glow('#ffffff', '#d0b0ff 45%', '#7a5af0')) +
    oval(30, -20, 8, 7, '#ff8af0'),
);
