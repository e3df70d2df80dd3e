import { goldMetal } from '#art/effects/metals';
import { metalFont } from '#art/effects/numbers';

/** The font for the player's wins in the temple. */
export default metalFont('+0123456789,.xKM', 40, goldMetal);
