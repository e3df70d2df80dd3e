import { prefab } from '#prefab/kit/index';
import { Win1Rank } from '#views/ranks/Win1Rank';

const page = 'Win1/Rank/RankPage';
const tabs = [
  { text: 'tip_266', page: 'Win1/Rank/RankPeak', rules: 'ui_rank_peak_rules' },
  { text: 'tip_274', page, rankings: [77, 78, 79], value: 'tip_286', rules: 'ui_rank_boss_rules', point: 72 },
] as const;

/** The leader board. */
export default prefab(Win1Rank, ({ Window, Pages, HeroPlace, Spine }) => (
  <Window theme="everyday" title="tip_279" onHelp="onQuestion">
    <HeroPlace x={-306} y={-292}>
      <Spine src="res/ani/captain" play="idle" scale={0.7} />
    </HeroPlace>
    <Pages side change="onPage" panel={false} tabWidth={170} width={600} height={482} x={89} y={-37} tabs={tabs} />
  </Window>
));

export { answers } from './Rank/RankPeak';
