import { look } from '#art/skeletons/dragon/head';
import { dragonMoves } from '#art/skeletons/dragon/moves';
import { dragonParts } from '#art/skeletons/dragon/parts';
import { figure } from '#art/skeletons/figure';
import { shaded, winking } from '#art/skeletons/shown';

/** The thunder dragon, who turns into the dragon god when he has been beaten. */
const dragon = winking(shaded(figure(dragonParts), 0xa8b8c8, ['armFar', 'antlerFar']), 'eye', look);

export default { ...dragon, animations: dragonMoves(dragon.slots) };
