import { descent } from '#art/effects/descent';
import { sides } from '#art/effects/duel';

/** The red side's boss comes. */
export default descent(sides.right, '#ffc0a8');
