import { pick } from '#rules/pick';
import { poolShares } from '#rules/room/reels';
import type { Clock } from '../../Clock';
import type { Dice } from '../Dice';
import type { Seat } from '../seats/Seat';
import { type PoolId, SharedPools } from './SharedPools';

const robotShares = [1, 5, 10, 20, 40, 60];
/** Which part of the star's worth is staked for a share of the pool, and which part of the pool the stake can be at most. */
const STAKE = 0.35;
const MOST = 0.08;
/** His strikes bring at least this part of his worth. */
const STRIKES = 0.3;

export interface PoolShare {
  share: number;
  /** The coins in the pool, and those that the share brings. */
  pool: number;
  prize: number;
  /** By how much less his strikes bring. */
  staked: number;
}

/** The Rock Star's pools. Players who beat him get a share of their room's pool, usually a small one. */
export class StarPools extends SharedPools {
  constructor(clock: Clock) {
    // They are so small that a hundredth is little even for players who shoot with the room's lowest multiple.
    const [small, great] = [
      { begins: 4_000_000, grows: 160 },
      { begins: 24_000_000, grows: 400 },
    ];
    super(clock, {
      name: 'rock star',
      pools: { 'sea 3': small, 'sea 4': great, 'temple 1': small, 'temple 2': small },
      apart: 3 * 3600_000,
      robotWins: ({ league }, luck) => ({
        pool: league > 2 ? 'sea 4' : 'sea 3',
        share: pick(robotShares, luck ** 2) ?? 0,
      }),
    });
  }

  /** Draws a share. On average it brings what was staked for it. There is none if the star is worth less than the smallest share. */
  draw({ account, isRobot, luck }: Seat, id: PoolId, worth: number, dice: Dice): PoolShare {
    const pool = this.coins(id) ?? 0;
    const prizes = poolShares.map((share) => ({ share, prize: Math.floor((pool * share) / 100) }));
    const least = prizes[0]?.prize ?? 0;
    if (least <= 0 || least > worth) return { share: 0, pool, prize: 0, staked: 0 };
    const staked = Math.floor(Math.min(Math.max(least, Math.min(worth * STAKE, pool * MOST)), worth * (1 - STRIKES)));
    const low = dice.pick(prizes.filter(({ prize }) => prize <= Math.max(staked, least))) ?? { share: 1, prize: least };
    const high = dice.weigh(
      prizes.filter(({ prize }) => prize > staked),
      ({ share }) => 1 / share,
    );
    const isGreat = high !== undefined && dice.random() * (high.prize - low.prize) < staked - low.prize;
    const won = isGreat ? high : low;
    // If even the smallest share is more than could be staked, the sea takes back the difference later.
    if (staked < least) luck.owed -= least - staked;
    this.take(account, id, won.share, won.prize, isRobot);
    return { ...won, pool, staked };
  }
}
