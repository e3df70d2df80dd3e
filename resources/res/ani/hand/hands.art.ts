import { picture, shadowed } from '#art/draw';
import { glove } from '#art/glove';

/** The fingertip is in the middle of the picture, so it is where the game puts the hand. */
const hand = (angle: number) => picture(300, 300, shadowed(4, glove(angle)));

export default {
  /** A hand that points up to the left. */
  hand: hand(-32),
  /** A hand that points down, for things at the lower edge. */
  hand_new: hand(168),
};
