/*
 * Lays out a ranking with a figure on the left and one bound list, `ranks`, over a panel on the
 * right, and supplies a made-up server answer to fill that list.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { ItemId } from '#rules/ItemId';
import { Win2JNHAiXinPaiHang } from '#views/carnival/Win2JNHAiXinPaiHang';

/** The players who have given the most to the lovebirds. */
export default prefab(Win2JNHAiXinPaiHang, ({ Window, Frame, Ranks, HeroPlace, Spine }) => (
  <Window theme="festival" title="game_1044">
    <HeroPlace x={-306} y={-292}>
      <Spine src="res/ani/heroes/lovebird" play="idle" skin="rose" scale={0.9} />
    </HeroPlace>
    <Frame look="panel" width={574} height={520} x={89} y={-14} />
    <Ranks bind="ranks" score="hearts_fed" width={562} height={496} x={89} y={-13} />
  </Window>
));

export const answers: Answers = {
  // Each shift halves the number, so the values are 480, 240, 120 and 60, and the gold falls from
  // 6,000,000 to 750,000. The order is already descending. The player's own value of 12 is below
  // the last listed one, and the rank is 0.
  QiXiMiXinRankListResp: () => ({
    Info: ['Captain Coral', 'Neptune', 'Mermaid', 'Old Salt'].map((Nickname, i) => ({
      FaceID: i + 2,
      Nickname,
      Value: 480 >> i,
      Award: { Info: [{ ID: ItemId.Gold, Counts: 6_000_000 >> i }] },
    })),
    UserRank: 0,
    UserValue: 12,
  }),
};
