import { prefab } from '#prefab/kit/index';
import { Win2HistoryRank } from '#views/ranks/Win2HistoryRank';

/** Further rankings, which the main ranking window doesn't show. */
export default prefab(Win2HistoryRank, ({ Window, Pages, HeroPlace, Spine }) => (
  <Window theme="everyday" title="tip_301">
    <HeroPlace x={-306} y={-292}>
      <Spine src="res/ani/captain" play="idle" scale={0.54} />
    </HeroPlace>
    <Pages bind="pages" side panel={false} tabWidth={170} width={600} height={482} x={89} y={-37} />
  </Window>
));

export { answers } from '../Win1/Rank/RankPage';
