import { picture, place } from '#art/draw';
import { treasureBurst } from '#art/effects/treasureBurst';
import { bell } from '#art/skeletons/bull/head';

/** The bull bursts at the cannon of the player who caught him, and his bells fly around. */
export default treasureBurst('animation', {
  things: [picture(60, 60, place(0, -16, bell, { scale: 0.7 }))],
  coins: 20,
  light: '#ffb84a',
  size: 1.6,
});
