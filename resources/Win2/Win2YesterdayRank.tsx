import { prefab } from '#prefab/kit/index';
import { Win2YesterdayRank } from '#views/activities/hunts/Win2YesterdayRank';

/** Yesterday's ranking of an event. */
export default prefab(Win2YesterdayRank, ({ Frame, Ranks, Window }) => (
  <Window theme="festival" title="昨日排行" width={820}>
    <Frame look="panel" width={752} height={520} y={-12} />
    <Ranks bind="ranks" awards={2} score="CfgItem1011" width={740} height={510} y={-12} />
  </Window>
));

export { answers } from '../Win1/Activity/activity3057';
