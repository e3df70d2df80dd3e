import { fireMetal } from '#art/effects/metals';
import { metalFont } from '#art/effects/numbers';

/** The font for the gold of great catches in the temple. */
export default metalFont('+0123456789,.xKM', 48, fireMetal);
