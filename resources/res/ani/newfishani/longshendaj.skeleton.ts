/*
 * Builds the dragon god from his parts and makes his moves from the slots of that same figure.
 */
import { dragonGodMoves } from '#art/skeletons/dragonGod/moves';
import { dragonGodParts } from '#art/skeletons/dragonGod/parts';
import { figure } from '#art/skeletons/figure';

const god = figure(dragonGodParts);

export default { ...god, animations: dragonGodMoves(god.slots) };
