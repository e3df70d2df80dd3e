import { prefab } from '#prefab/kit/index';
import { Win1DragonGirlTreasureNew } from '#views/fishing/dragonGirl/Win1DragonGirlTreasureNew';

const tabs = [
  { text: 'game_1130', page: 'Win1/DragonGirl/TreasurePath' },
  { text: 'game_469', page: 'Win1/DragonGirl/TreasureRanks', rankings: [39, 90], value: 'game_1144' },
  { text: 'game_764', page: 'Win1/DragonGirl/FishIntroduce' },
] as const;

/** The window of the dragon girl's treasures. A tap on the treasure panel in the room opens it. */
export default prefab(Win1DragonGirlTreasureNew, ({ Pages, Window }) => (
  <Window theme="treasure" title="game_1177" onHelp="onHelpBtnClicked" width={900} height={640}>
    <Pages bind="pages" y={-38} width={840} height={492} tabWidth={160} tabs={tabs} />
  </Window>
));

export { answers } from './DragonGirl/TreasurePath';
