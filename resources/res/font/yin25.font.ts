import { silverMetal } from '#art/effects/metals';
import { metalFont } from '#art/effects/numbers';

/** The silver font for the wins of other players. */
export default metalFont('+0123456789,.xKM', 60, silverMetal);
