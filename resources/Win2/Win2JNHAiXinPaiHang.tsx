import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { Win2JNHAiXinPaiHang } from '#views/carnival/Win2JNHAiXinPaiHang';

/** Who has given the lovebirds most, with one of them. */
export default prefab(Win2JNHAiXinPaiHang, ({ Window, Frame, Ranks, HeroPlace, Spine, Text }) => (
  <Window theme="festival" title="game_1044">
    <HeroPlace x={-306} y={-292}>
      <Spine src="res/ani/heroes/lovebird" play="idle" skin="rose" scale={0.9} />
    </HeroPlace>
    <Frame look="panel" width={574} height={520} x={89} y={-14} />
    <Text text="game_1057" size={22} outline={dark} width={90} height={28} x={-146} y={224} />
    <Text text="tip_281" size={22} align="left" outline={dark} width={130} height={28} x={18} y={224} />
    <Text text="hearts_fed" size={22} outline={dark} width={116} height={28} x={208} y={224} />
    <Text text="game_1059" size={22} outline={dark} width={100} height={28} x={322} y={224} />
    <Ranks bind="ranks" width={562} height={466} x={89} y={-28} />
  </Window>
));

export const answers: Answers = {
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
