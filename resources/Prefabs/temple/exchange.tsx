/*
 * Lays out an exchange panel: three bullet tabs on top, the chosen bullet and the jade in two
 * wells, a row that sets the amount, and two buttons with a line of text below. Clicks and slider
 * moves go to ExchangePanel by method name, and the bound pictures and texts show its results. The
 * texts written here, such as "x 1" and "x 500K", are what stands there until the panel sets
 * others.
 */
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { ExchangePanel } from '#views/temple/ExchangePanel';

/** Exchanges bullets, on the left, for jade, on the right. A slider chooses how many. */
export default prefab(ExchangePanel, ({ Node, Frame, Tabs, SideTab, Picture, Text, Slide, Button }) => {
  // The index gives both the place and the argument of onToggleChecked, which receives it as a
  // string. With (index - 1) * 108, the tabs stand at -108, 0 and 108, and at 96 wide they leave
  // gaps of 12. Tab "0" starts checked, which matches the bronze bullet being listed first.
  const bullet = (item: number, index: string) => (
    <SideTab string="" width={96} height={72} x={(Number(index) - 1) * 108} checked={index === '0'} click={['onToggleChecked', index]}>
      <Picture src={`res/img/item/item_${item}`} scale={0.66} depth={1} />
    </SideTab>
  );
  // The amount row has little room to spare. The minus button begins at -180 - 25 = -205 and the
  // max button ends at 168 + 40 = 208, while the panel ends at 210 on each side.
  return (
    <Node width={420} height={460}>
      <Frame look="panel" width={420} height={460} />
      <Tabs y={182}>
        {bullet(ItemId.BronzeBullet, '0')}
        {bullet(ItemId.SilverBullet, '1')}
        {bullet(ItemId.GoldBullet, '2')}
      </Tabs>
      <Frame look="well" width={150} height={136} x={-122} y={64} />
      <Picture bind="icons" src="res/img/item/item_10016" x={-122} y={80} />
      <Text bind="txt_bullet2" string="x 1" size={24} outline={dark} width={136} height={32} x={-122} y={20} />
      <Frame look="well" width={150} height={136} x={122} y={64} />
      <Picture src="res/img/item/item_10005" x={122} y={80} />
      <Text bind="blTxt" string="x 500K" size={24} outline={dark} width={136} height={32} x={122} y={20} />
      <Picture bindNode="btn_change1" src="res/ui/kit/arrow" scale={[-0.8, 0.8]} y={64} />
      <Text bind="txt_bullet3" string="0" size={22} outline={dark} width={140} height={28} x={-122} y={-22} />
      <Text bind="stone_num3" string="0" size={22} outline={dark} width={140} height={28} x={122} y={-22} />
      <Button name="btn_dis" string="−" look="blue" small width={50} x={-180} y={-74} click="onBtndisClicked" />
      <Slide bind="Slider" width={134} x={-60} y={-74} change="onSliderChanged" />
      <Button name="btn_add" string="+" look="blue" small width={50} x={48} y={-74} click="onBtnAddClicked" />
      <Text bind="txt_chargeNum" string="1" size={25} outline={dark} width={52} height={34} x={102} y={-74} />
      <Button name="btn_max" text="game_867" look="green" small size={22} width={80} x={168} y={-74} click="onBtnMaxClicked" />
      <Button
        bind="btn_change2"
        text="game_569"
        look="blue"
        small
        size={22}
        width={186}
        height={56}
        x={-100}
        y={-138}
        click="onBtnChangeClicked"
      />
      <Button
        bind="btn_charge"
        text="game_567"
        look="green"
        size={22}
        width={186}
        height={60}
        x={100}
        y={-138}
        click="onChargeBtnClicked"
      />
      <Text bind="txt_LeftTimes" string="" size={22} width={390} height={30} y={-196} />
    </Node>
  );
});
