import { fireMetal } from '#art/effects/metals';
import { metalFont } from '#art/effects/numbers';

/** What the golden pig's pool holds. */
export default metalFont('+0123456789,.xKM', 52, fireMetal);
