import { purchases } from '../../accounts/purchases';
import { switchesOf } from '../../accounts/switches';
import type { Feature } from '../../Feature';

/** Tells a player what is switched on, ahead of the login's answer: where a new player begins depends on it. */
export default {
  entered(player) {
    const { account } = player;
    player.send('UserConfigResp', { SpreaderConfig: switchesOf(account), AppendConfig: JSON.stringify(purchases(account)) });
  },
} satisfies Feature;
