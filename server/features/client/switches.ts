import type { Feature } from '../../Feature';
import type { Player } from '../../Player';
import { purchases } from '../shop/boughtOnce';
import { switchesOf } from './switchValues';

/** Ahead of the login's answer: where a new player begins depends on it. */
export default { entered: tellSwitches } satisfies Feature;

/** Tells a player what is switched on, which offers are used up, and which cards pay. */
export function tellSwitches(player: Player): void {
  const { account } = player;
  player.send('UserConfigResp', { SpreaderConfig: switchesOf(account), AppendConfig: JSON.stringify(purchases(account)) });
}
