import type { ResponseOf } from '#proto/messages';

type Ranks = ResponseOf<'FishKingCompeteRankResp'>;

/** The fishing kings' contest as the server has told of it last. */
export const fishingKing = {
  /** Until when it runs, in seconds on the server's clock. */
  until: 0,
  /** `FishTaskID` of what they compete in. */
  task: 0,
  /** It has been announced: its button stands at the room's side. */
  isShown: false,
  ranks: [] as Ranks['RankList'],
  own: null as Ranks['UserInfo'] | null,
};
