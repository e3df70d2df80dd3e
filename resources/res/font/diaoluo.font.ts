import { goldMetal } from '#art/effects/metals';
import { metalFont } from '#art/effects/numbers';

/** For what the player wins in the temple. */
export default metalFont('+0123456789,.xKM', 40, goldMetal);
