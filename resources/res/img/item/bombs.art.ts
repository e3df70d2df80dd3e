/*
 * Draws the nuclear bomb as one upright stack of fins, body, radiation sign and highlight, then
 * turns and shrinks the whole before putting it on a 96 by 96 picture.
 */
import { radiation } from '#art/bomb';
import { across, ball, line, palette, picture, place, solid } from '#art/draw';

const ink = palette.brownInk;

/**
 * The body comes after the fins because later strings paint over earlier ones, so it hides their
 * lower edge.
 */
const nuclear = place(
  0,
  2,
  solid('M-26 -47L26 -47L17 -26L-17 -26Z', across('#ff8a6a', '#e0382a 45%', '#8a1018'), ink, 4) +
    line('M-9 -44L-6 -30M9 -44L6 -30', ink, 3) +
    solid(
      'M-13 -30L13 -30C16 -20 34 -14 34 10C34 31 18 43 0 43C-18 43 -34 31 -34 10C-34 -14 -16 -20 -13 -30Z',
      ball('#fff8b0', '#ffcf2e 45%', '#d9780c'),
      ink,
      4,
    ) +
    place(0, 11, radiation) +
    line('M-26 6Q-25 -8 -12 -16', '#ffffffd0', 4.4),
  { angle: 26, scale: 0.9 },
);

/** The nuclear bomb, which kills many fish at once. */
export default { item_10041: picture(96, 96, nuclear) };
