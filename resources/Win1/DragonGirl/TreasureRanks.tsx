import type { Answers } from '#network/testing/Answers';
import { ItemId } from '#rules/ItemId';
import { TreasureRank } from '#views/fishing/dragonGirl/TreasureRank';
import { answers as ranks } from '../Rank/RankPage';
import { roomRanks } from '../Rank/RoomRanks';

/** What the best points of the day and of the week win. Who is blessed meets more fish that bring some. */
export default roomRanks([ItemId.Blessing, ItemId.GreatBlessing], TreasureRank);

export const answers: Answers = {
  ...ranks,
  RankAwardListInfo: ({ ID }) => ({
    ID,
    Info: [1, 2, 3, 5, 10, 20, 35, 50, 60].map((Rank, i) => ({ Rank, PropID: ItemId.Gold, PropCount: 500_000 >> i })),
  }),
};
