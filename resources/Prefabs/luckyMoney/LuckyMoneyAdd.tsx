/*
 * Shows a prize as a sum on one line: base × multiple + VIP bonus = gold. Below it, a row of cells
 * lists the VIP levels, and at the bottom one place holds either the button that claims or the one
 * that buys.
 */
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { LuckyMoneyAdd } from '#views/luckyMoney/LuckyMoneyAdd';
import VipAddCell from './VipAddCell';

/**
 * Marks the two figures that raise the base, the multiple and the VIP bonus. The result has an
 * outline and a fade of its own.
 */
const gold = 0xffe27a;

/** Shows how a prize is calculated, with the button that claims it or buys the chance to win it. */
export default prefab(LuckyMoneyAdd, ({ Node, Frame, Text, Picture, Rolling, Rows, Faces, Button, Buy, Spine }) => {
  // Makes the signs between the figures, at the same height as them. They have no binding, so the
  // script gets the figures without the signs.
  const sign = (string: string, x: number) => <Text string={string} size={38} outline={dark} x={x} y={76} />;
  // Four groups share the binding "figures", so the script gets them as a list: base, multiple,
  // VIP bonus, result. Keep that order when you move or add a group. Each group's parts are placed
  // relative to it and move with it.
  return (
    <Node width={748} height={254}>
      <Frame look="frame" width={752} height={258} />
      <Node bindNodes="figures" x={-286} y={76}>
        <Picture src="res/img/item/item_0" scale={0.5} x={-38} />
        <Text bind="base" string="100K" size={30} outline={dark} x={22} width={72} height={44} />
      </Node>
      {sign('×', -209)}
      <Node bindNodes="figures" x={-162} y={76}>
        <Text bind="multiple" string="6" size={44} outline={dark} color={gold} width={84} height={54} />
      </Node>
      {sign('+', -114)}
      <Node bindNodes="figures" x={-44} y={76}>
        <Text text="lucky_vip" size={22} outline={dark} width={120} height={30} y={16} />
        <Text bind="vip" string="15%" size={26} outline={dark} color={gold} width={120} height={34} y={-14} />
      </Node>
      {sign('=', 34)}
      <Node bindNodes="figures" x={206} y={76}>
        <Rolling bind="gold" size={46} outline={0x7a3605} fade={0xffd23e} width={300} height={60} />
      </Node>
      <Rows bind="levels" row={VipAddCell} horizontal gap={4} padding={4} width={724} height={70} />
      <Faces
        bind="button"
        y={-80}
        ways={{
          get: <Button bindNode="get" text="tip_310" width={230} />,
          buy: <Buy bind="buy" look="green" text="game_1602" width={260} height={66} size={29} />,
        }}
      />
      <Spine bind="firework" src="res/img/turnTable/zphbao" scale={0.6} depth={5} />
    </Node>
  );
});
