/*
 * Shows the best goods at the left, the list for exchanging tokens at the right, and below that
 * list a reward that depends on points. Exchanges go to exchange on the view, and the reward's
 * button to onGetBtnClicked. The panel for the best goods and the example wares come from helpers
 * in Win2holyMonsterCharge.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { Win2AC3057Charge } from '#views/activities/hunts/Win2AC3057Charge';
import { bestGoods, wares } from './Win2holyMonsterCharge';

/**
 * Built once, when the module loads. The cannon and wing IDs appear again in the wares call in
 * answers, so change both places together.
 */
const best = bestGoods({
  cannon: 10240,
  wing: 10326,
  texts: ['CfgCannonAndWing1055', 'CfgCannonAndWing1155', 'CfgCannonAndWing1083', 'CfgCannonAndWing1183'],
  color: 0x3a6ad8,
  rays: 0xcfe8ff,
});

/** The prizes for the tokens of the white tiger's hunt, and a reward for many points. */
export default prefab(Win2AC3057Charge, ({ Barter, Button, Frame, Items, Text, Use, Window }) => (
  <Window theme="festival" title="game_147" width={980}>
    <Use prefab={best} />
    <Frame look="panel" width={596} height={390} x={156} y={58} />
    <Barter bind="list" buy="exchange" width={588} height={382} x={156} y={58} />
    <Frame look="own" width={596} height={128} x={156} y={-212} />
    <Text bind="needLab" string="" size={24} outline={dark} fade={0xffec9a} width={370} height={32} x={56} y={-168} />
    <Items bind="awards" size={72} gap={8} x={56} y={-224} />
    <Button text="tip_295" width={180} height={66} size={28} x={346} y={-212} click="onGetBtnClicked" />
  </Window>
));

export const answers: Answers = {
  TigerKingConvertInfoResp: () => wares(ItemId.WhiteTigerToken, 10240, 10326, 300),
  // The player has 8120 of the 20,000 points, so this reply shows a reward that is still out of
  // reach. The first award carries an Expire of 259,200, the number of seconds in three days; the
  // other two have none.
  TigerKingPartInfoResp: () => ({
    cfgScore: 20_000,
    selfScore: 8120,
    Info: [
      { ID: 10225, Counts: 1, Expire: 3 * 86_400 },
      { ID: ItemId.Gold, Counts: 1_000_000 },
      { ID: ItemId.WhiteTigerToken, Counts: 20 },
    ],
  }),
};
