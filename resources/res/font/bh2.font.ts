import { down } from '#art/draw';
import { styledFont } from '#art/text';

/** For what the player's own hits take from a boss. Red. */
export default styledFont('+-0123456789,.xKM', 60, {
  fill: down('#fff0c0 8%', '#ff6a4a 42%', '#d81414'),
  ink: '#4a0408',
  outline: 0.11,
});
