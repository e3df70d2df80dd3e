import { silverMetal } from '#art/effects/metals';
import { metalFont } from '#art/effects/numbers';

/** Silver: what others win. */
export default metalFont('+0123456789,.xKM', 60, silverMetal);
