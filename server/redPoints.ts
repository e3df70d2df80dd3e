import type { ReddotModule } from '#proto/ReddotModule';
import type { Player } from './Player';

const lit = new WeakMap<Player, Map<ReddotModule, number>>();
const untold = new WeakSet<Player>();

/**
 * Something waits for the player in a feature, or nothing any more. Each message tells all that is lit, for the client
 * begins with everything dark: so features don't switch each other's points off.
 */
export function redPoint(player: Player, module: ReddotModule, on: boolean, state = 0): void {
  const mine = lit.get(player) ?? new Map();
  lit.set(player, mine);
  if (on) mine.set(module, state);
  else mine.delete(module);
  // What several features say at once, as when a player comes, is one message.
  if (untold.has(player)) return;
  untold.add(player);
  setImmediate(() => {
    untold.delete(player);
    player.send('ReddotPush', { Key: [...mine].map(([one, value]) => `${one}_${value}`) });
  });
}
