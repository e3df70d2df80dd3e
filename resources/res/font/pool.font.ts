import { down, inset, picture, place } from '#art/draw';
import { textPicture } from '#art/text';
import { rect } from '#art/windows/materials';

const lettering = { fill: down('#fffbd0', '#ffd23e 50%', '#f0901c'), ink: '#3a1a08', outline: 0.07 };
const figure = (letter: string) => place(0, 0, inset(textPicture(letter, 32, lettering), 'n'));

/** A digit on a wheel of its own, as on an old counter. */
const wheel = (letter: string) =>
  picture(
    29,
    48,
    rect(-13.5, -23, 27, 46, 6, '#2a1206') + rect(-12, -21.5, 24, 43, 5, down('#1a4a3c', '#0a211a 50%', '#1a4a3c')) + figure(letter),
  );

/** The font for prize pools. */
export default {
  size: 34,
  lineHeight: 48,
  glyphs: {
    ...Object.fromEntries(Array.from('0123456789', (letter) => [letter, wheel(letter)])),
    ',': picture(11, 48, place(0, 4, figure(','))),
  },
};
