import { prefab } from '#prefab/kit/index';
import { Win2SJTaskAndChall } from '#views/season/Win2SJTaskAndChall';
import { seasonDates } from '../Prefabs/season/dates';
import level from '../Prefabs/season/level';
import looks from '../Prefabs/season/looks';

/** The season's challenges and its store, beside the season's cannon and wings. */
export default prefab(Win2SJTaskAndChall, ({ Window, Pages, Rays, Button, Use }) => (
  <Window theme="vip" title="side_season" help="sjsdrule" width={1130} height={640}>
    <Rays width={280} x={-435} y={92} color={0xffb0ff} />
    <Use prefab={looks} scale={0.8} x={-435} y={98} />
    <Use prefab={seasonDates(226, true)} x={-435} y={-96} />
    <Button bindNode="pool" text="season_pool" look="blue" width={212} height={62} size={25} x={-435} y={-256} click="onGiftBtnClicked" />
    <Pages
      bind="pages"
      tabWidth={172}
      width={852}
      height={500}
      x={112}
      y={-48}
      tabs={[
        { text: 'game_1321', page: 'Win2/Season/SeasonWeeks', red: ['sjZL', 160] },
        { text: 'game_1322', page: 'Win2/Season/SeasonWhole', red: ['sjZL', 780] },
        { text: 'new101', page: 'Win2/Season/SeasonStore', red: ['sjZL', 151] },
      ]}
    />
    <Use prefab={level} x={392} y={228} />
  </Window>
));

export { answers, sample } from './Season/SeasonWeeks';
