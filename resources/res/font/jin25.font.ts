import { down } from '../../../tools/art/draw';
import { styledFont } from '../../../tools/art/text';

/** Gold: what the player wins. */
export default styledFont('+0123456789,.xKM万亿', 60, {
  fill: down('#fffde0 10%', '#ffe23c 45%', '#ff9a14'),
  ink: '#6b2204',
  outline: 0.1,
});
