import type { ResponseOf } from '#proto/messages';

type Pool = ResponseOf<'PoolInfoResp'>;

/** What the player's fish have saved up for a draw, as the table tells it. */
export const awardPool = {
  /** Null before the table has told it. */
  current: null as Pool | null,

  /** Only the first message tells the prizes. */
  take(message: Pool): Pool {
    const { AwardPool, TotalFishCounts = 0 } = message;
    const FishCounts = Math.min(message.FishCounts ?? 0, TotalFishCounts);
    awardPool.current = { ...(awardPool.current ?? message), AwardPool, FishCounts, TotalFishCounts };
    return awardPool.current;
  },

  /** A prize has been drawn. */
  draw({ AwardPool }: ResponseOf<'PoolAwardReq'>): void {
    const { current } = awardPool;
    if (current) awardPool.current = { ...current, AwardPool: AwardPool ?? current.AwardPool, FishCounts: 0 };
  },
};
