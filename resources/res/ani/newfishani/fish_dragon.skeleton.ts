import { look } from '../../../../tools/art/skeletons/dragon/head';
import { dragonMoves } from '../../../../tools/art/skeletons/dragon/moves';
import { dragonParts } from '../../../../tools/art/skeletons/dragon/parts';
import { figure } from '../../../../tools/art/skeletons/figure';
import { shaded, winking } from '../../../../tools/art/skeletons/shown';

/** The thunder dragon, who turns into the dragon god once he has been beaten. */
const dragon = winking(shaded(figure(dragonParts), 0xa8b8c8, ['armFar', 'antlerFar']), 'eye', look);

export default { ...dragon, animations: dragonMoves(dragon.slots) };
