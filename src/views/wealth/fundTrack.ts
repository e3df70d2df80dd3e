import type { WealthFund } from '#data/CaiShenData';

export interface FundLevel {
  level: number;
  gold: number;
  /** "locked" until the track is bought, "ahead" until the god reaches the level, "ready" when the gold can be claimed. */
  state: 'locked' | 'ahead' | 'ready' | 'taken';
}

/** The levels of a fund's track: 0 for the deluxe one, 1 for the ordinary one. */
export function fundTrack({ Info, Level, Status }: WealthFund, track: 0 | 1, reached: number): FundLevel[] {
  const paid = Level[track];
  return Info.map((row) => {
    const [, gold] = track === 0 ? row.HighAward : row.LowAward;
    const bought = row.Level <= reached ? 'ready' : 'ahead';
    return { level: row.Level, gold, state: row.Level <= paid ? 'taken' : Status[track] === 1 ? bought : 'locked' };
  });
}
