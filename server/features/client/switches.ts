import type { Feature } from '../../Feature';
import type { Player } from '../../Player';
import { purchases } from '../shop/purchases';
import { switchesOf } from './switchValues';

/** Sent before the login is answered, because it decides where a new player begins. */
export default { entered: tellSwitches } satisfies Feature;

/** Tells a player which functions are switched on, which offers are used up, and which cards pay. */
export function tellSwitches(player: Player): void {
  const { account } = player;
  player.send('UserConfigResp', { SpreaderConfig: switchesOf(account), AppendConfig: JSON.stringify(purchases(account)) });
}
