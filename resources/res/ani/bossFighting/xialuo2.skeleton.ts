import { descent } from '#art/effects/descent';
import { sides } from '#art/effects/duel';

/** The arrival of the red side's boss. */
export default descent(sides.right, '#ffc0a8');
