import type { WealthFund } from '#data/CaiShenData';

/** One level of a fund's track. */
export interface FundLevel {
  level: number;
  gold: number;
  /** "locked" until the track is bought, "ahead" until he has grown so far, "ready" to be claimed. */
  state: 'locked' | 'ahead' | 'ready' | 'taken';
}

/** The deluxe track is 0, the ordinary one 1. */
export function fundTrack({ Info, Level, Status }: WealthFund, track: 0 | 1, reached: number): FundLevel[] {
  const paid = Level[track];
  return Info.map((row) => {
    const [, gold] = track === 0 ? row.HighAward : row.LowAward;
    const bought = row.Level <= reached ? 'ready' : 'ahead';
    return { level: row.Level, gold, state: row.Level <= paid ? 'taken' : Status[track] === 1 ? bought : 'locked' };
  });
}
