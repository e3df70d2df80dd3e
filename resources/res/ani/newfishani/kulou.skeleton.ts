import { figure } from '../../../../tools/art/skeletons/figure';
import { kingMoves } from '../../../../tools/art/skeletons/king/moves';
import { kingParts } from '../../../../tools/art/skeletons/king/parts';

/** The skeleton king of the sea, who never travels without his guitar. */
const king = figure(kingParts);

export default { ...king, animations: kingMoves(king.slots.map((slot) => slot.name)) };
