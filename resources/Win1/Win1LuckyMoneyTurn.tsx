import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { LuckyMoneyTurn } from '#views/luckyMoney/LuckyMoneyTurn';
import sum from '../Prefabs/luckyMoney/LuckyMoneyAdd';

const fields = Array.from({ length: 16 });

/** The free turn of the wheel, and the royal one. */
export default prefab(LuckyMoneyTurn, ({ Window, Wheel, Node, Picture, Text, Button, Rays, Use }) => {
  const multiple = () => <Text string="" size={24} outline={0x4c0812} width={56} height={32} y={32} />;
  const place = { x: -150, y: -28 };
  return (
    <Window theme="festival" title="lucky_wheel" close="onClickClose">
      <Wheel bind="free" {...place} colors={[0xf0402e, 0xffe6b0]} prizes={fields.map(multiple)} />
      <Wheel bind="royal" {...place} colors={[0xa84af2, 0xffc62e]} prizes={fields.map(multiple)} active={false} />
      <Rays width={430} color={0xffc85a} x={236} y={86} />
      <Node x={236} y={86}>
        <Picture src="res/img/item/item_0" scale={1.8} y={30} />
        <Text bind="base" string="" size={52} outline={0x7a3605} fade={0xffd23e} y={-66} />
      </Node>
      <Button bindNode="spin" text="lucky_spin" width={250} height={76} size={34} x={236} y={-150} click="onClickDraw" />
      <Use prefab={sum} bind="sum" y={-160} active={false} />
    </Window>
  );
});

export const answers: Answers = {
  GoodLuckGoldAwardReq: () => ({ Type: 4, Multiple: 40, Score: 4_000_000 }),
};
