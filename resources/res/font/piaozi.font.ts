import { goldMetal } from '#art/effects/metals';
import { metalFont } from '#art/effects/numbers';

/** How many of an item were dropped. */
export default metalFont('+0123456789,.xKM', 32, goldMetal);
