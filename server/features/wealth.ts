import { kept } from '../accounts/Account';
import type { Feature } from '../Feature';

/** The cannon multiple from which a player can have one. */
const ActiveCannon = 1000;

const god = kept('wealth', () => ({ ActiveStatus: 0, Level: 1, Order: 1, Experience: 0, Seconds: 0, TotalSeconds: 0 }));

/** Players' gods of wealth. */
export default {
  messages: {
    WealthInfoResp: (player) => player.send('WealthInfoResp', { ActiveCannon, ...god(player.account) }),
    WealthActiveResp(player) {
      if (player.account.profile.Cannon >= ActiveCannon) god(player.account).ActiveStatus = 1;
      player.send('WealthActiveResp');
    },
  },
} satisfies Feature;
