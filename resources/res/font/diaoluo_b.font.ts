import { silverMetal } from '#art/effects/metals';
import { metalFont } from '#art/effects/numbers';

/** The font for the wins of other players in the temple. */
export default metalFont('+0123456789,.xKM', 40, silverMetal);
