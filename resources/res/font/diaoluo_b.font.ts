import { silverMetal } from '../../../tools/art/effects/metals';
import { metalFont } from '../../../tools/art/effects/numbers';

/** What others win in the temple. */
export default metalFont('+0123456789,.xKM万亿', 40, silverMetal);
