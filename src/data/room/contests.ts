import type { ResponseOf } from '#proto/messages';

type Ranks = ResponseOf<'FishKingCompeteRankResp'>;

/** The fishing kings' contest, as the server has last sent it. */
export const fishingKing = {
  /** When the contest ends, in seconds on the server's clock. */
  until: 0,
  /** The `FishTaskID` of the contest's task. */
  task: 0,
  /** Whether the contest has been announced. Its button is then visible at the side of the room. */
  isShown: false,
  ranks: [] as Ranks['RankList'],
  own: null as Ranks['UserInfo'] | null,
};
