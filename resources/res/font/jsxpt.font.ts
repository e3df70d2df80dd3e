import { goldMetal } from '#art/effects/metals';
import { metalFont } from '#art/effects/numbers';

/** The relief that a player receives. */
export default metalFont('+0123456789,.xKM', 40, goldMetal);
