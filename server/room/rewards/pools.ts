import type { Clock } from '../../Clock';
import type { World } from '../../World';
import { PigPools } from './PigPools';
import { StarPools } from './StarPools';

/** The pools that players of all tables share. */
interface Pools {
  readonly pigs: PigPools;
  readonly star: StarPools;
}

const known = new WeakMap<Clock, Pools>();
const recalled = new WeakSet<World>();

/** The pools of the server with that clock. */
export function poolsOf(clock: Clock): Pools {
  const mine = known.get(clock) ?? { pigs: new PigPools(clock), star: new StarPools(clock) };
  known.set(clock, mine);
  return mine;
}

/** After a restart of the server, adds again what players had won before. */
export function recallPools(world: World): void {
  if (recalled.has(world)) return;
  recalled.add(world);
  for (const pools of Object.values(poolsOf(world.clock))) pools.remember(world.accounts.all);
}
