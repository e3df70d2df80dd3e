import { goldMetal } from '#art/effects/metals';
import { metalFont } from '#art/effects/numbers';

/** For points on their card. */
export default metalFont('+0123456789,.xKM', 44, goldMetal);
