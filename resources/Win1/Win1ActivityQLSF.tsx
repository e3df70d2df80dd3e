/*
 * Lays out the spring window with side tabs and an animated figure in the lower left corner, and
 * joins the answers of three pages with a timetable.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { Win1ActivityQLSF } from '#views/spring/Win1ActivityQLSF';
import { answers as beast } from './spring/SpringBeast';
import { answers as ranks } from './spring/SpringSort';
import { answers as wheel } from './spring/SpringTurn';

/** The spring festival, with a young kirin. */
export default prefab(Win1ActivityQLSF, ({ Window, Pages, HeroPlace, Spine }) => (
  <Window theme="festival" title="side_qilin" help="spring_help" width={980}>
    <Pages bind="pages" side free tabWidth={194} width={730} height={534} x={102} y={-18} />
    <HeroPlace x={-368} y={-262}>
      <Spine src="res/ani/heroes/yearbeast" play="idle" scale={0.52} />
    </HeroPlace>
  </Window>
));

export const answers: Answers = {
  ...ranks,
  ...wheel,
  ...beast,
  // The winter window answers the same request with other IDs, so the two sets of answers cannot
  // be merged without losing one timetable.
  DoubleDanTimeListResp: () => ({ Info: [107, 108, 109].map((ID) => ({ ID, StartTime: 0, EndTime: 4_000_000_000 })) }),
};
