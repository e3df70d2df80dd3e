import { prefab } from '#prefab/kit/index';
import { Win1DragonKingbirthAndKeystand } from '#views/fishing/dragonKing/Win1DragonKingbirthAndKeystand';

const tabs = [
  { text: 'game_468', page: 'Win1/DragonKing/Nests' },
  { text: 'game_469', page: 'Win1/DragonKing/HatchRanks' },
] as const;

/** The dragon king's eggs, and the players who have hatched the best ones. */
export default prefab(Win1DragonKingbirthAndKeystand, ({ Pages, Window }) => (
  <Window theme="treasure" title="game_468" help="DragonKingbirth">
    <Pages bind="pages" y={-37} tabs={tabs} />
  </Window>
));

export { answers, sample } from './DragonKing/Nests';
