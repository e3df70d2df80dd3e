import { registrationDay } from '../accounts/registrationDay';
import type { Feature } from '../Feature';

/** The tasks of a player's first weeks. Which are open depends on the day. */
export default {
  messages: {
    Task30DayInfosResp: (player) => player.send('Task30DayInfosResp', { DayIndex: registrationDay(player.account, player.clock.now()) }),
  },
} satisfies Feature;
