/*
 * Lays out a pass: a card with the main rewards, the level and its progress at the left, and a
 * ladder of levels with two awards each at the right. The button under the ladder and the ladder
 * itself both call onClaimAll, so a claim from either place takes the same path. The purchase
 * button is bound as buy, apart from its click handler, so the view can also change the button
 * itself.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { ModuleHHYYZhongQiuTeDian } from '#views/moon/ModuleHHYYZhongQiuTeDian';
import { MoonCard } from './ModuleHHYYChangEXiaFan';

/**
 * The style of the two reward names on the card. The height of 50 holds exactly two lines of 25,
 * and the names are placed 54 apart, so a third line would run into the neighbouring text.
 */
const name = { size: 22, lineHeight: 25, outline: 0x1a1450, width: 176, height: 50, wrap: true } as const;

/**
 * The special ceremony, a pass with many levels and two tracks of rewards, both of which cost money. The next great reward is always
 * visible.
 */
export default prefab(ModuleHHYYZhongQiuTeDian, ({ Page, Picture, Ribbon, Text, Glint, Bar, Button, Frame, Ladder }) => (
  <Page theme="festival">
    <MoonCard>
      <Picture src="res/img/wing/fish_wing_10338" scale={1.1} y={168} />
      <Picture src="res/img/pao/v10253" scale={0.96} y={150} />
      <Ribbon text="game_1289" width={200} height={50} y={76} />
      <Text text="CfgCannonAndWing1062" {...name} y={25} />
      <Text text="CfgCannonAndWing1095" {...name} y={-29} />
      <Text text="game_1207" size={21} outline={0x1a1450} width={120} height={26} x={28} y={-77} />
      <Bar bind="bar" look="gold" width={130} height={30} x={26} y={-110}>
        <Text bind="progress" string="" size={22} outline={dark} width={104} height={28} x={9} y={1} />
      </Bar>
      <Picture src="res/ui/theme/everyday/dial" scale={0.66} x={-56} y={-108}>
        <Text bind="level" string="" size={44} outline={0x6b3208} width={90} height={60} />
      </Picture>
      <Button text="game_1208" look="blue" small width={172} height={60} size={23} y={-204} click="onJump" />
      <Glint x={-60} y={214} />
      <Glint x={66} y={160} after={1.6} />
    </MoonCard>
    <Text text="art_175" size={23} align="left" outline={dark} width={420} height={30} x={-148} y={242} />
    <Frame look="well" width={526} height={360} x={98} y={46} />
    <Ladder bind="levels" pinned pales awards={2} claim="onClaimAll" width={522} height={352} x={98} y={46} />
    <Text text="art_174" size={23} align="left" outline={dark} width={420} height={30} x={-148} y={-152} />
    <Button text="game_481" width={200} height={66} size={27} x={-60} y={-218} click="onClaimAll" />
    <Button bindNode="buy" text="game_1206" look="yellow" width={306} height={66} size={25} x={206} y={-218} click="onBuy" />
  </Page>
));

export const answers: Answers = {
  // Level 12 with common rewards taken up to level 10, which leaves two levels to claim. GotSuper
  // is false and GotSuperLevel is 0, so the second track is still untouched.
  ZhongQiuTeDianInfoResp: () => ({ CurLevel: 12, CurExp: 546, GotGls: true, GotSuper: false, GotCommonLevel: 10, GotSuperLevel: 0 }),
  // The answer that follows a claim from the state above. GotCommonLevel moves from 10 to 12 and
  // now equals CurLevel, while the super values stay as they were. The two award lists have the
  // same content, so the amount received is the same as the configured one. Keep both answers in
  // step, or the page would jump to a state that does not follow from the first.
  ZhongQiuTeDianAwardResp: () => ({
    ResCode: 0,
    CfgAward: { Info: [{ ID: ItemId.Gold, Counts: 75_000 }] },
    RealAward: { Info: [{ ID: ItemId.Gold, Counts: 75_000 }] },
    GotGls: true,
    GotSuper: false,
    GotCommonLevel: 12,
    GotSuperLevel: 0,
  }),
};
