import { goldMetal } from '#art/effects/metals';
import { metalFont } from '#art/effects/numbers';

/** Gold: what the player wins. */
export default metalFont('+0123456789,.xKM', 60, goldMetal);
