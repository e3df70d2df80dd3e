import { GameSceneData } from '#data/room/GameSceneData';
import { unrevealed } from '#data/room/ownPurse';
import type { Chair } from '#data/room/state';
import { ItemId } from '#rules/ItemId';

/** The two numbers of a seat: the items whose pictures are beside them, and how to get their values. */
export interface SeatNumbers {
  items: readonly [first: number, second: number];
  values(chair: Chair): [first: number, second: number];
}

const { isOwnChair, getMatchAttr, getPlayerDiamond, getPlayerScore, getPlayerTimeBulletCnt } = GameSceneData;

const gold: SeatNumbers = {
  items: [ItemId.Gold, ItemId.Diamonds],
  values(chair) {
    const hidden = isOwnChair(chair) ? unrevealed : { gold: 0, diamonds: 0 };
    return [Math.max(0, getPlayerScore(chair) - hidden.gold), getPlayerDiamond(chair) - hidden.diamonds];
  },
};
const timeBullets: SeatNumbers = {
  items: [ItemId.Jade, ItemId.Diamonds],
  values: (chair) => [getPlayerTimeBulletCnt(chair), getPlayerDiamond(chair)],
};
/** The numbers of the other players in a contest. */
const contest: SeatNumbers = {
  items: [ItemId.MatchTicket, ItemId.TimeBullet],
  values: (chair) => [getMatchAttr(chair, 'MatchIntegral'), getMatchAttr(chair, 'MatchBullet')],
};

export function numbersOf(isOwn: boolean): SeatNumbers {
  if (GameSceneData.isTimeTemple()) return timeBullets;
  return GameSceneData.isRoom('match') && !isOwn ? contest : gold;
}
