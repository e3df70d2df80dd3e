/*
 * Lays out the throw of a die: a base amount with a times sign on the left, the die on the right
 * and the sum below. These three start inactive and are bound, so the view can bring them in one
 * by one. The die and the sum are prefabs of their own, placed here with Use.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { LuckyMoneyDice } from '#views/luckyMoney/LuckyMoneyDice';
import die from '../Prefabs/luckyMoney/dice';
import sum from '../Prefabs/luckyMoney/LuckyMoneyAdd';

/** The free throw of the dice, and the royal one. */
export default prefab(LuckyMoneyDice, ({ Window, Light, Rays, Node, Picture, Text, Use }) => (
  <Window theme="festival" title="lucky_dice" close="onClickClose">
    <Picture src="res/ui/award/heap" scale={0.86} y={-180} />
    <Light width={620} height={520} color={0xffc85a} y={100} opacity={150} />
    <Rays width={560} color={0xffc85a} x={110} y={106} />
    <Node bindNode="factor" x={-190} y={100} active={false}>
      <Picture src="res/img/item/item_0" scale={1.8} y={30} />
      <Text bind="base" string="" size={52} outline={0x7a3605} fade={0xffd23e} y={-66} />
      <Text string="×" size={64} outline={dark} x={146} />
    </Node>
    <Use prefab={die} bind="die" x={110} y={112} scale={1.2} active={false} />
    <Use prefab={sum} bind="sum" y={-160} active={false} />
  </Window>
));

export const answers: Answers = {
  // The score is 6 × 100,000, so it divides evenly by the multiple.
  GoodLuckGoldAwardReq: () => ({ Type: 2, Multiple: 6, Score: 600_000 }),
};
