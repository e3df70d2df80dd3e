import { fireMetal } from '#art/effects/metals';
import { metalFont } from '#art/effects/numbers';

/** The font for the golden pigs' pool. */
export default metalFont('+0123456789,.xKM', 52, fireMetal);
