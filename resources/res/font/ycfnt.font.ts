import { iceMetal } from '#art/effects/metals';
import { metalFont } from '#art/effects/numbers';

/** For time bullets that were won. */
export default metalFont('+0123456789,.xKM', 34, iceMetal);
