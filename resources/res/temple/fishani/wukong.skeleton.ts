import { cut } from '../../../../tools/art/skeletons/cut';
import { detailed } from '../../../../tools/art/skeletons/detailed';
import { figure } from '../../../../tools/art/skeletons/figure';
import { movements } from '../../../../tools/art/skeletons/legend/fighter';
import { eyesCaught, eyesShut } from '../../../../tools/art/skeletons/legend/monkey';
import { monkeyMoves } from '../../../../tools/art/skeletons/legend/monkeyMoves';
import { monkeyParts } from '../../../../tools/art/skeletons/legend/monkeyParts';

/** The monkey king: on his cloud, and at work for the one who caught him. */
const monkey = figure(monkeyParts);

export default {
  ...monkey,
  pictures: detailed({ ...monkey.pictures, eyesShut: cut(eyesShut, [16, -150]), eyesCaught: cut(eyesCaught, [16, -150]) }, 1.25),
  animations: movements(monkey, monkeyMoves),
};
