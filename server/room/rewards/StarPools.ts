import { pick } from '#rules/pick';
import { poolShares } from '#rules/room/reels';
import type { Clock } from '../../Clock';
import type { Dice } from '../Dice';
import type { Seat } from '../seats/Seat';
import { type PoolId, SharedPools } from './SharedPools';

const robotShares = [1, 5, 10, 20, 40, 60];
/** The part of his worth that the star's catcher stakes for a share of the pool, and at most that of the pool. */
const STAKE = 0.35;
const MOST = 0.08;
/** At the least his strikes bring this part of what he is worth. */
const STRIKES = 0.3;

export interface PoolShare {
  share: number;
  /** What lay in the pool, and what the share of it is. */
  pool: number;
  prize: number;
  /** So much less his strikes bring. */
  staked: number;
}

/** The Rock Star's pools. Whoever beats him gets a share of his room's pool, a small one mostly. */
export class StarPools extends SharedPools {
  constructor(clock: Clock) {
    // A hundredth is little even for who has shot with the room's least multiple.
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

  /** On average a share brings what was staked for it. Shots that could never pay for one have none. */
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
    // Where even the least share is more than could be staked.
    if (staked < least) luck.owed -= least - staked;
    this.take(account, id, won.share, won.prize, isRobot);
    return { ...won, pool, staked };
  }
}
