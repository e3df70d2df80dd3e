import { goldMetal } from '#art/effects/metals';
import { metalFont } from '#art/effects/numbers';

/** The golden font for the player's wins. */
export default metalFont('+0123456789,.xKM', 60, goldMetal);
