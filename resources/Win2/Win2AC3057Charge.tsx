import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { Win2AC3057Charge } from '#views/activities/hunts/Win2AC3057Charge';
import { Worn, wares } from './Win2holyMonsterCharge';

/** The prizes for the tokens of the white tiger's hunt, and a reward for many points. */
export default prefab(Win2AC3057Charge, ({ Barter, Button, Frame, Glint, Items, Prize, Ribbon, Text, Window }) => (
  <Window theme="festival" title="game_147" width={980}>
    <Prize width={300} height={530} x={-302} y={-12} color={0x3a6ad8} rays={0xcfe8ff}>
      <Worn cannon={10240} wing={10326} scale={1.06} y={96} />
      <Glint x={-100} y={200} />
      <Glint x={104} y={60} after={1.4} />
      <Ribbon text="CfgCannonAndWing1055" width={314} height={58} size={26} y={-50} />
      <Text text="CfgCannonAndWing1155" size={22} lineHeight={25} outline={dark} width={268} height={52} wrap y={-108} />
      <Frame look="well" width={268} height={40} y={-160} />
      <Text text="CfgCannonAndWing1083" size={24} outline={dark} fade={0xffd23e} width={250} height={32} y={-159} />
      <Text text="CfgCannonAndWing1183" size={22} lineHeight={25} outline={dark} width={268} height={52} wrap y={-210} />
    </Prize>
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
