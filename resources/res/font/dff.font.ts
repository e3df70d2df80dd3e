import { down } from '#art/draw';
import { styledFont } from '#art/text';

/** The font for the gold of great wins. */
export default styledFont('0123456789,.+KM', 72, {
  fill: down('#fffde0', '#ffe04a 38%', '#ff9a1a 75%', '#ffcf4a'),
  ink: '#8a1a0a',
  outline: 0.12,
});
