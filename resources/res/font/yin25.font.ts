import { silverMetal } from '#art/effects/metals';
import { metalFont } from '#art/effects/numbers';

/** For what other players win. Silver. */
export default metalFont('+0123456789,.xKM', 60, silverMetal);
