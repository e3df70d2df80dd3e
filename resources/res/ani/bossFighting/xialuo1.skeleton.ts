import { descent } from '#art/effects/descent';
import { sides } from '#art/effects/duel';

/** The blue side's boss comes. */
export default descent(sides.left, '#a8dcff');
