/*
 * Lays out a wheel window for two kinds of turn and binds its parts to LuckyMoneyTurn. Each part
 * inside the window starts inactive, so it opens as a bare frame until something switches on a
 * wheel, the factor, a button or the sum. The vip page also starts at opacity 0, so activating it
 * alone does not make it visible.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { LuckyMoneyTurn } from '#views/luckyMoney/LuckyMoneyTurn';
import sum from '../Prefabs/luckyMoney/LuckyMoneyAdd';

/**
 * Array.from makes 16 real entries that hold undefined. A plain new Array(16) would have holes,
 * which map skips, and the wheels would get no labels.
 */
const fields = Array.from({ length: 16 });

/** The free turn of the wheel, and the royal one. */
export default prefab(LuckyMoneyTurn, ({ Window, Page, Frame, Light, Wheel, Node, Picture, Text, Button, Buy, Rays, Use }) => {
  // Called once for each wheel, so the two never share label elements.
  const prizes = () => fields.map(() => <Text string="" size={24} outline={dark} width={56} height={32} y={32} />);
  // The spin and buy buttons take the same place, so at most one of them should be active at a
  // time.
  const button = { x: 276, y: -150, active: false };
  return (
    <Window theme="festival" title="lucky_wheel" close="onClickClose">
      <Page bindNode="ground" theme="vip" opacity={0} active={false}>
        <Frame look="frame" width={820} height={628} />
        <Light width={760} height={560} color={0xe89aff} x={-130} opacity={150} />
      </Page>
      <Wheel bind="freeWheel" x={-150} y={-28} colors={[0xf0402e, 0xffe6b0]} prizes={prizes()} active={false} />
      <Wheel bind="royalWheel" lit x={-130} y={-50} scale={1.35} colors={[0xa84af2, 0xffc62e]} prizes={prizes()} active={false} />
      <Node bindNode="factor" x={276} y={86} active={false}>
        <Rays width={330} color={0xffc85a} />
        <Picture src="res/img/item/item_0" scale={1.8} y={30} />
        <Text bind="base" string="" size={52} outline={0x7a3605} fade={0xffd23e} y={-66} />
      </Node>
      <Button bindNode="spin" text="lucky_spin" width={206} height={76} size={34} {...button} click="onClickDraw" />
      <Buy bindNode="buy" goods={9023} look="green" text="game_1602" width={206} height={76} size={29} {...button} />
      <Use prefab={sum} bind="sum" y={-160} active={false} />
    </Window>
  );
});

export const answers: Answers = {
  GoodLuckGoldAwardReq: () => ({ Type: 4, Multiple: 40, Score: 4_000_000 }),
};
