import { descent } from '#art/effects/descent';
import { sides } from '#art/effects/duel';

/** The arrival of the blue side's boss. */
export default descent(sides.left, '#a8dcff');
