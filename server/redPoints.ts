import type { ReddotModule } from '#proto/ReddotModule';
import type { Player } from './Player';

const lit = new WeakMap<Player, Map<ReddotModule, number>>();
const untold = new WeakSet<Player>();

/**
 * Turns the red point of a feature on or off, to tell the player whether something waits there. Each message contains all points that
 * are on, because the client turns off all others.
 */
export function redPoint(player: Player, module: ReddotModule, on: boolean, state = 0): void {
  const mine = lit.get(player) ?? new Map();
  lit.set(player, mine);
  if (on) mine.set(module, state);
  else mine.delete(module);
  // Changes at the same time, as after a login, are sent in one message.
  if (untold.has(player)) return;
  untold.add(player);
  setImmediate(() => {
    untold.delete(player);
    player.send('ReddotPush', { Key: [...mine].map(([one, value]) => `${one}_${value}`) });
  });
}
