import { silverMetal } from '#art/effects/metals';
import { metalFont } from '#art/effects/numbers';

/** What others win in the temple. */
export default metalFont('+0123456789,.xKM万亿', 40, silverMetal);
