import { beaten } from '#art/skeletons/dragonGod/moves';
import { godHeadParts } from '#art/skeletons/dragonGod/parts';
import { figure } from '#art/skeletons/figure';

/** The dragon god's head while players beat him. */
export default { ...figure(godHeadParts), animations: { jiesuang: beaten } };
