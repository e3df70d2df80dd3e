import { descent } from '../../../../tools/art/effects/descent';
import { sides } from '../../../../tools/art/effects/duel';

/** The blue side's boss comes. */
export default descent(sides.left, '#a8dcff');
