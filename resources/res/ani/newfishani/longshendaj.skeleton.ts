import { dragonGodMoves } from '../../../../tools/art/skeletons/dragonGod/moves';
import { dragonGodParts } from '../../../../tools/art/skeletons/dragonGod/parts';
import { figure } from '../../../../tools/art/skeletons/figure';

/** The dragon god. */
const god = figure(dragonGodParts);

export default { ...god, animations: dragonGodMoves(god.slots) };
