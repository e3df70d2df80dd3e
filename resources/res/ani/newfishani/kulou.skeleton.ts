import { figure } from '#art/skeletons/figure';
import { kingMoves } from '#art/skeletons/king/moves';
import { kingParts } from '#art/skeletons/king/parts';

/** The skeleton king of the sea with his guitar. */
const king = figure(kingParts);

export default { ...king, animations: kingMoves(king.slots.map((slot) => slot.name)) };
