import { jadeMetal } from '#art/effects/metals';
import { metalFont } from '#art/effects/numbers';

/** The font for the bonus that a snack adds. */
export default metalFont('+0123456789,.xKM', 36, jadeMetal);
