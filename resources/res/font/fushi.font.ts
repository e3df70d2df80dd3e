import { violetMetal } from '../../../tools/art/effects/metals';
import { metalFont } from '../../../tools/art/effects/numbers';

/** What a rune adds. */
export default metalFont('+0123456789,.xKM万亿', 40, violetMetal);
