import { cut } from '#art/skeletons/cut';
import { detailed } from '#art/skeletons/detailed';
import { figure } from '#art/skeletons/figure';
import { movements } from '#art/skeletons/legend/fighter';
import { eyesCaught, eyesShut } from '#art/skeletons/legend/monkey';
import { monkeyMoves } from '#art/skeletons/legend/monkeyMoves';
import { monkeyParts } from '#art/skeletons/legend/monkeyParts';

/** The monkey king. He rides on his cloud, and fights for the player who has caught him. */
const monkey = figure(monkeyParts);

export default {
  ...monkey,
  pictures: detailed({ ...monkey.pictures, eyesShut: cut(eyesShut, [16, -150]), eyesCaught: cut(eyesCaught, [16, -150]) }, 1.25),
  animations: movements(monkey, monkeyMoves),
};
