/*
 * Lays out a ranking with a figure on the left and a bound list over a panel on the right. The
 * made-up answer below gives it five players, without awards.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { Win2JNHTiaoZhanPaiHang } from '#views/carnival/Win2JNHTiaoZhanPaiHang';

/** The players who have fought the most in the tower. */
export default prefab(Win2JNHTiaoZhanPaiHang, ({ Window, Frame, Ranks, HeroPlace, Spine }) => (
  <Window theme="festival" title="game_469">
    <HeroPlace x={-306} y={-292}>
      <Spine src="res/ani/heroes/cowherd" play="idle" scale={0.8} />
    </HeroPlace>
    <Frame look="panel" width={574} height={520} x={89} y={-14} />
    <Ranks bind="ranks" score="game_1058" width={562} height={496} x={89} y={-13} />
  </Window>
));

export const answers: Answers = {
  // The values fall by 30 from 240 to 120, so the list arrives in descending order. The player is
  // seventh with 40, which places them behind the five listed here and not in any of their rows.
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
