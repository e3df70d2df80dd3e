import { goldMetal } from '#art/effects/metals';
import { metalFont } from '#art/effects/numbers';

/** The font for points, which are shown on a card. */
export default metalFont('+0123456789,.xKM', 44, goldMetal);
