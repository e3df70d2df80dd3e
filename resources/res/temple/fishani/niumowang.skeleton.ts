/*
 * Assembles the bull from shared parts and adds the picture eyesCaught before detailed handles the
 * whole set.
 */
import { cut } from '#art/skeletons/cut';
import { detailed } from '#art/skeletons/detailed';
import { figure } from '#art/skeletons/figure';
import { eyesCaught } from '#art/skeletons/legend/bull';
import { bullMoves } from '#art/skeletons/legend/bullMoves';
import { bullParts } from '#art/skeletons/legend/bullParts';
import { movements } from '#art/skeletons/legend/fighter';

/** The bull king, who swims through the sea. */
const bull = figure(bullParts);

/**
 * The spread comes first, so the pictures and animations below replace those of the bull.
 */
export default {
  ...bull,
  pictures: detailed({ ...bull.pictures, eyesCaught: cut(eyesCaught, [26, -140]) }, 1.3),
  animations: movements(bull, bullMoves),
};
