import { down } from '#art/draw';
import { styledFont } from '#art/text';

/** The red font for the damage that the player does to a boss. */
export default styledFont('+-0123456789,.xKM', 60, {
  fill: down('#fff0c0 8%', '#ff6a4a 42%', '#d81414'),
  ink: '#4a0408',
  outline: 0.11,
});
