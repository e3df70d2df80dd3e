import { iceMetal } from '#art/effects/metals';
import { metalFont } from '#art/effects/numbers';

/** The font for the number of time bullets that were won. */
export default metalFont('+0123456789,.xKM', 34, iceMetal);
