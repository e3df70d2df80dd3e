import { goldMetal } from '../../../tools/art/effects/metals';
import { metalFont } from '../../../tools/art/effects/numbers';

/** Prizes in the temple. */
export default metalFont('+0123456789,.xKM万亿', 36, goldMetal);
