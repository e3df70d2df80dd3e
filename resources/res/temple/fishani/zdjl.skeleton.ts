import { detailed } from '../../../../tools/art/skeletons/detailed';
import { figure } from '../../../../tools/art/skeletons/figure';
import { ladyMoves } from '../../../../tools/art/skeletons/legend/ladyMoves';
import { ladyFaces, ladyParts } from '../../../../tools/art/skeletons/legend/ladyParts';

/** The white-bone lady: how she comes, floats and leaves. */
const lady = figure(ladyParts);

export default {
  ...lady,
  pictures: detailed({ ...lady.pictures, ...ladyFaces }, 1.25),
  animations: ladyMoves(lady.slots.map((slot) => slot.name)),
};
