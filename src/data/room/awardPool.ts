import type { ResponseOf } from '#proto/messages';

type Pool = ResponseOf<'PoolInfoResp'>;

/** The pool of prizes that the player's catches fill, as the server sends it. */
export const awardPool = {
  /** The pool's latest state, or null before the server has sent it. */
  current: null as Pool | null,

  /** Takes a message about the pool. Only the first one contains the prizes, so they are kept. */
  take(message: Pool): Pool {
    const { AwardPool, TotalFishCounts = 0 } = message;
    const FishCounts = Math.min(message.FishCounts ?? 0, TotalFishCounts);
    awardPool.current = { ...(awardPool.current ?? message), AwardPool, FishCounts, TotalFishCounts };
    return awardPool.current;
  },

  /** Called when a prize was drawn. That always costs points, so if the server names none, none are left. */
  draw({ AwardPool = 0 }: ResponseOf<'PoolAwardReq'>): void {
    const { current } = awardPool;
    if (current) awardPool.current = { ...current, AwardPool, FishCounts: 0 };
  },
};
