import { cut } from '../../../../tools/art/skeletons/cut';
import { detailed } from '../../../../tools/art/skeletons/detailed';
import { figure } from '../../../../tools/art/skeletons/figure';
import { movements } from '../../../../tools/art/skeletons/legend/fighter';
import { eyesCaught, eyesShut } from '../../../../tools/art/skeletons/legend/pig';
import { pigMoves } from '../../../../tools/art/skeletons/legend/pigMoves';
import { pigParts } from '../../../../tools/art/skeletons/legend/pigParts';

/** The pig as a travelling monk: on his cloud, and at work for the one who caught him. */
const pig = figure(pigParts('monk'));

export default {
  ...pig,
  pictures: detailed({ ...pig.pictures, eyesShut: cut(eyesShut, [26, -154]), eyesCaught: cut(eyesCaught, [26, -154]) }, 1.25),
  animations: movements(pig, pigMoves),
};
