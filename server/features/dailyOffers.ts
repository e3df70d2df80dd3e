import type { Feature } from '../Feature';

/** Tells players what they have bought today: nothing, for nothing is sold. */
export default {
  messages: { DailyRecharge: (player) => player.send('DailyRecharge') },
} satisfies Feature;
