import { prefab } from '#prefab/kit/index';
import { Win1GodOfWealth } from '#views/wealth/Win1GodOfWealth';

/** The player's god of wealth: his level, his tier, and the gold that he hunts. */
export default prefab(Win1GodOfWealth, ({ Window, Pages, Count }) => (
  <Window theme="festival" title="game_1160" onHelp="onBtnHelp" width={948}>
    <Count bind="txt_score" icon="res/img/item/item_0" iconScale={0.52} width={236} x={304} y={232} />
    <Pages
      bind="pages"
      width={872}
      height={488}
      y={-42}
      tabWidth={172}
      tabs={[
        { text: 'tip_589', page: 'Win1/godofwealth/godofwealthtype1', red: ['caiShenBtn', 3] },
        { text: 'game_1512', page: 'Win1/godofwealth/godofwealthtype2', red: ['caiShenBtn', 1] },
        { text: 'game_1513', page: 'Win1/godofwealth/godofwealthtype3', red: ['caiShenBtn', 2] },
      ]}
    />
  </Window>
));

export { answers, sample } from './godofwealth/godofwealthtype1';
