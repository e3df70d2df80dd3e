import { silverMetal } from '../../../tools/art/effects/metals';
import { metalFont } from '../../../tools/art/effects/numbers';

/** Silver: what others win. */
export default metalFont('+0123456789,.xKM万亿', 60, silverMetal);
