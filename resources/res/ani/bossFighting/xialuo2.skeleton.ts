import { descent } from '../../../../tools/art/effects/descent';
import { sides } from '../../../../tools/art/effects/duel';

/** The red side's boss comes. */
export default descent(sides.right, '#ffc0a8');
