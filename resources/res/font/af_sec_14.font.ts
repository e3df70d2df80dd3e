import { goldMetal } from '#art/effects/metals';
import { metalFont } from '#art/effects/numbers';

/** The font for prizes in the temple. */
export default metalFont('+0123456789,.xKM', 36, goldMetal);
