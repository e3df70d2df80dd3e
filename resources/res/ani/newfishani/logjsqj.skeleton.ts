import { beaten } from '../../../../tools/art/skeletons/dragonGod/moves';
import { godHeadParts } from '../../../../tools/art/skeletons/dragonGod/parts';
import { figure } from '../../../../tools/art/skeletons/figure';

/** The dragon god's head while the players beat him. */
export default { ...figure(godHeadParts), animations: { jiesuang: beaten } };
