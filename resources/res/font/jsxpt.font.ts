import { goldMetal } from '#art/effects/metals';
import { metalFont } from '#art/effects/numbers';

/** The font for the free coins that a player gets as relief. */
export default metalFont('+0123456789,.xKM', 40, goldMetal);
