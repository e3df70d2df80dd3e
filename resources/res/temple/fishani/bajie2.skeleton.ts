import { cut } from '#art/skeletons/cut';
import { detailed } from '#art/skeletons/detailed';
import { figure } from '#art/skeletons/figure';
import { movements } from '#art/skeletons/legend/fighter';
import { eyesCaught, eyesShut } from '#art/skeletons/legend/pig';
import { pigMoves } from '#art/skeletons/legend/pigMoves';
import { pigParts } from '#art/skeletons/legend/pigParts';

/** The pig as a travelling monk. He rides on his cloud, and fights for the player who has caught him. */
const pig = figure(pigParts('monk'));

export default {
  ...pig,
  pictures: detailed({ ...pig.pictures, eyesShut: cut(eyesShut, [26, -154]), eyesCaught: cut(eyesCaught, [26, -154]) }, 1.25),
  animations: movements(pig, pigMoves),
};
