import { picture, shadowed } from '#art/draw';
import { glove } from '#art/glove';

/** The fingertip lies in the middle: what the hand points at. */
const hand = (angle: number) => picture(300, 300, shadowed(4, glove(angle)));

export default {
  /** Comes from below right. */
  hand: hand(-32),
  /** Comes from above, for what lies at the lower edge. */
  hand_new: hand(168),
};
