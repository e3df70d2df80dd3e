import { violetMetal } from '#art/effects/metals';
import { metalFont } from '#art/effects/numbers';

/** The font for the bonus that a rune adds. */
export default metalFont('+0123456789,.xKM', 40, violetMetal);
