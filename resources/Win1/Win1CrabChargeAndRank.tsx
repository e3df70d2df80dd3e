import { prefab } from '#prefab/kit/index';
import { Win1CrabChargeAndRank } from '#views/crabs/Win1CrabChargeAndRank';

/** The prizes for which players exchange suits, and the players with the most bounty points. */
export default prefab(Win1CrabChargeAndRank, ({ Pages, Window }) => (
  <Window theme="treasure" title="game_858" onHelp="onBtnHelp" width={960}>
    <Pages
      bind="pages"
      y={-37}
      width={906}
      tabWidth={210}
      tabs={[
        { text: 'game_424', page: 'Win1/Crab/CrabExchange' },
        { text: 'game_425', page: 'Win1/Crab/CrabRank' },
      ]}
    />
  </Window>
));

export { answers, sample } from './Crab/CrabExchange';
