import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win2JNHTiaoZhanPaiHang } from '#views/carnival/Win2JNHTiaoZhanPaiHang';

/** Who has fought most in the tower, with its gate. */
export default prefab(Win2JNHTiaoZhanPaiHang, ({ Window, Frame, Ranks, HeroPlace, Spine, Text }) => (
  <Window theme="festival" title="game_469">
    <HeroPlace x={-306} y={-292}>
      <Spine src="res/ani/heroes/cowherd" play="idle" scale={0.8} />
    </HeroPlace>
    <Frame look="panel" width={574} height={520} x={89} y={-14} />
    <Text text="game_1057" size={22} outline={dark} width={90} height={28} x={-146} y={224} />
    <Text text="tip_281" size={22} align="left" outline={dark} width={100} height={28} x={4} y={224} />
    <Text text="game_1058" size={22} outline={dark} width={150} height={28} x={186} y={224} />
    <Text text="game_1059" size={22} outline={dark} width={100} height={28} x={322} y={224} />
    <Ranks bind="ranks" width={562} height={466} x={89} y={-28} />
  </Window>
));

export const answers: Answers = {
  RoomGetRankListReq: () => ({
    Info: ['Captain Coral', 'Neptune', 'Mermaid', 'Old Salt', 'Marina'].map((NickName, i) => ({
      UserID: 900 + i,
      FaceID: i + 2,
      NickName,
      Value: 240 - i * 30,
    })),
    UserRank: 7,
    UserValue: 40,
  }),
};
