/*
 * Assembles the lady and adds her face pictures to those of her figure.
 */
import { detailed } from '#art/skeletons/detailed';
import { figure } from '#art/skeletons/figure';
import { ladyMoves } from '#art/skeletons/legend/ladyMoves';
import { ladyFaces, ladyParts } from '#art/skeletons/legend/ladyParts';

/** The white-bone lady: she appears, floats and disappears. */
const lady = figure(ladyParts);

/**
 * The moves are made from her slot names, so a new part reaches them by itself.
 */
export default {
  ...lady,
  pictures: detailed({ ...lady.pictures, ...ladyFaces }, 1.25),
  animations: ladyMoves(lady.slots.map((slot) => slot.name)),
};
