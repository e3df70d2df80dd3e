import { cut } from '../../../../tools/art/skeletons/cut';
import { detailed } from '../../../../tools/art/skeletons/detailed';
import { figure } from '../../../../tools/art/skeletons/figure';
import { eyesCaught } from '../../../../tools/art/skeletons/legend/bull';
import { bullMoves } from '../../../../tools/art/skeletons/legend/bullMoves';
import { bullParts } from '../../../../tools/art/skeletons/legend/bullParts';
import { movements } from '../../../../tools/art/skeletons/legend/fighter';

/** The bull king on his round. */
const bull = figure(bullParts);

export default {
  ...bull,
  pictures: detailed({ ...bull.pictures, eyesCaught: cut(eyesCaught, [26, -140]) }, 1.3),
  animations: movements(bull, bullMoves),
};
