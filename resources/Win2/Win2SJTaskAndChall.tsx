import { prefab } from '#prefab/kit/index';
import { Win2SJTaskAndChall } from '#views/season/Win2SJTaskAndChall';
import level from '../Prefabs/season/level';

/** The season's challenges and its store. */
export default prefab(Win2SJTaskAndChall, ({ Window, Pages, Use }) => (
  <Window theme="vip" title="side_season" help="sjsdrule" width={900} height={640}>
    <Pages
      bind="pages"
      tabWidth={172}
      width={852}
      height={500}
      y={-48}
      tabs={[
        { text: 'game_1321', page: 'Win2/Season/SeasonWeeks', red: ['sjZL', 160] },
        { text: 'game_1322', page: 'Win2/Season/SeasonWhole', red: ['sjZL', 780] },
        { text: 'new101', page: 'Win2/Season/SeasonStore', red: ['sjZL', 151] },
      ]}
    />
    <Use prefab={level} x={280} y={228} />
  </Window>
));

export { answers, sample } from './Season/SeasonWeeks';
