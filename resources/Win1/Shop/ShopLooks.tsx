/*
 * Lays out a shop page in two parts: a two-column wardrobe built from the cell below, and an area
 * under it that changes with the state of the offer. The tabs call onTypeChosen with '5' or '4',
 * and the tab for '5' starts checked. The lower area shows one face of "way" at a time: buying,
 * owned, or a closed text.
 */
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { LookCell } from '#views/shop/LookCell';
import { ShopLooks } from '#views/shop/ShopLooks';
import { wardrobe, wearCell } from '../Bag/BagWear';

/**
 * Only the lower part of a cell depends on "state". Positions inside Faces are relative to its y
 * of -90, so the lock at y 186 stands at 96 in the cell, well above the price at -90.
 */
const cell = wearCell(LookCell, ({ Faces, Node, PriceWords, Ribbon, Picture }) => (
  <Faces
    bind="state"
    y={-90}
    ways={{
      owned: <Ribbon text="tip_383" look="blue" size={22} width={176} height={46} />,
      locked: (
        <Node>
          <PriceWords bind="price" size={25} width={170} height={34} />
          <Picture src="res/ui/page/lock" scale={0.72} x={70} y={186} />
        </Node>
      ),
    }}
  />
));

/** Cannons and wings for money. */
export default prefab(ShopLooks, ({ Node, Use, Tabs, SideTab, Faces, Buy, Ribbon, Text, Rich, CheckBox }) => (
  <Node>
    <Use prefab={wardrobe(cell, { top: 56, foot: 140, columns: 2 })} bind="wardrobe" />
    <Tabs x={-134} y={212}>
      <SideTab text="tip_377" width={196} height={50} x={-102} checked click={['onTypeChosen', '5']} />
      <SideTab text="tip_376" width={196} height={50} x={102} click={['onTypeChosen', '4']} />
    </Tabs>
    <Faces
      bind="way"
      x={211}
      y={-198}
      ways={{
        sale: (
          <Node>
            <Rich bind="stones" string="" size={22} y={70} />
            <CheckBox bind="week" text="ui_shop_week" x={-96} y={38} scale={0.92} click="onWeekChanged" />
            <Text bindNode="ever" text="CfgMonthTask1061" size={23} outline={dark} width={240} height={32} y={38} active={false} />
            <Buy bind="buy" look="green" width={240} height={56} size={28} y={-8} />
          </Node>
        ),
        owned: <Ribbon text="tip_383" look="blue" size={25} width={220} />,
        closed: <Text bind="closed" text="" size={23} lineHeight={26} outline={dark} width={240} height={80} wrap />,
      }}
    />
  </Node>
));

export { sample } from '../Bag/BagItems';
