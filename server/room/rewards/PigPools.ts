import { pick } from '#rules/pick';
import type { Clock } from '../../Clock';
import type { Dice } from '../Dice';
import type { Seat } from '../seats/Seat';
import { type PoolId, SharedPools } from './SharedPools';

/** The shares of a pool that a pig may bring, in per cent. Twice as much comes half as often. */
const shares = [5, 10, 20, 30, 60];
/** Which part of a pig's worth is staked for the pools. */
const stake = 0.1;
const nothing = { prize: 0, share: 0 };

/** The golden pigs' pools. Players who catch a pig may win a share of its room's pool on top. */
export class PigPools extends SharedPools {
  constructor(clock: Clock) {
    super(clock, {
      name: 'golden pigs',
      // They grow as fast as the lobby lets its numbers grow between two reports.
      pools: { 'sea 3': { begins: 12_000_000, grows: 240 }, 'sea 4': { begins: 48_000_000, grows: 240 } },
      apart: 4 * 3600_000,
      robotWins: ({ league }, luck) => ({
        pool: league > 2 ? 'sea 4' : 'sea 3',
        share: pick(shares, luck ** 2) ?? 0,
      }),
    });
  }

  /**
   * Draws which share of the pool a pig of that worth brings on top, mostly none. The sea takes a stake for it from each catch, so that
   * pigs pay no more than other fish in the long run.
   */
  draw({ account, isRobot, luck }: Seat, pool: PoolId, worth: number, dice: Dice): { prize: number; share: number } {
    const share = dice.weigh(shares, (one) => 1 / one) ?? 0;
    const prize = Math.floor(((this.coins(pool) ?? 0) * share) / 100);
    if (prize === 0) return nothing;
    const staked = Math.min(prize, worth * stake);
    luck.owed -= staked;
    if (dice.random() * prize >= staked) return nothing;
    this.take(account, pool, share, prize, isRobot);
    return { prize, share };
  }
}
