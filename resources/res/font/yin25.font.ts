import { down } from '../../../tools/art/draw';
import { styledFont } from '../../../tools/art/text';

/** Silver: what others win. */
export default styledFont('+0123456789,.xKM万亿', 60, {
  fill: down('#ffffff 10%', '#dbe8f6 45%', '#86a4c8'),
  ink: '#1c2c52',
  outline: 0.1,
});
