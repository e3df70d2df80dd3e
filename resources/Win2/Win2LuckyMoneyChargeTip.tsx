/*
 * Builds a small confirmation window around one large amount and a buy button. The amount, bound
 * as `gold`, and the button, bound as `buy`, are open to the view component, which gets its data
 * through setData. Closing the window has a handler of its own, onClickClose.
 */
import type { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { LuckyMoneyChargeTip } from '#views/luckyMoney/LuckyMoneyChargeTip';

/** Asks players once more before they pay for a draw. */
export default prefab(LuckyMoneyChargeTip, ({ Window, HeroPlace, Picture, Text, Buy }) => (
  <Window theme="festival" title="lucky_royal_dice" close="onClickClose" width={620} height={470}>
    <HeroPlace rays color={0xffc85a} height={190} y={-20} />
    <Picture src="res/ui/award/heap" scale={0.62} y={16} />
    <Text text="lucky_wait" size={24} outline={dark} width={520} wrap height={64} y={142} />
    <Text bind="gold" string="10,000,000" size={52} outline={0x7a3605} fade={0xffd23e} width={520} height={70} y={-72} />
    <Buy bind="buy" goods={9022} look="green" text="game_1602" width={280} height={70} size={31} y={-156} ordered="close" />
  </Window>
));

/**
 * The amount written in the layout is only a starting text, so a picture of the window needs this
 * call to pass real data to the component.
 */
export const sample = (root: Node) => root.getComponent(LuckyMoneyChargeTip)?.setData(3);
