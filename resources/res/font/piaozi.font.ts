import { goldMetal } from '#art/effects/metals';
import { metalFont } from '#art/effects/numbers';

/** The font for the number of dropped items. */
export default metalFont('+0123456789,.xKM', 32, goldMetal);
