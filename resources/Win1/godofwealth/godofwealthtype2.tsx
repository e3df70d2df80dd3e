/*
 * Lays out a page with a column of tabs at the left, a framed figure in the middle, and three rows
 * of facts above an upgrade button at the right. The tabs start from one inactive SideTab bound as
 * template, so the layout itself names no tiers. The bound texts are empty until code outside the
 * layout fills them.
 */
import { ToggleGroup } from '#engine/controls/ToggleGroup';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { part } from '#prefab/Spec';
import { godofwealthtype2 } from '#views/wealth/godofwealthtype2';

const gold = 0xffd66e;
/**
 * The x is minus half of the width, and 328 leaves 14 units on each side of a 356-wide row, so
 * change both numbers together. The const assertion keeps align as the literal 'left' instead of a
 * plain string.
 */
const fact = { text: '', size: 24, outline: dark, align: 'left', width: 328, x: -164 } as const;

/** The tiers of the god of wealth on the left, with the chosen one beside them. */
export default prefab(godofwealthtype2, (kit) => {
  const { Page, Frame, Column, Text, Button, SideTab, Prize, Spine, Ribbon } = kit;
  // The column of facts hangs from its top edge at y 158. Rows of 132, 68 and 68 with two gaps of
  // 7 make 282, so it ends at -124, which is 30 above the top of the button at -190 + 36 = -154.
  return (
    <Page theme="festival">
      <Column x={-350} y={230} anchor={[0.5, 1]} gap={6} fit parts={[part(ToggleGroup)]}>
        <SideTab bindNode="template" text="" width={150} height={60} active={false} />
      </Column>

      <Prize color={0xe8702a} rays={0xffe07a} width={310} height={460} x={-100} />
      <Spine bind="god" src="res/ani/heroes/wealth" x={-100} y={-140} scale={0.86} />
      <Ribbon bind="title" text="" size={27} width={290} height={60} x={-100} y={-152} />
      <Text bind="upTo" text="" size={25} color={0xffe37a} outline={dark} width={270} height={36} x={-100} y={-204} />

      <Text bind="tier" text="" size={36} outline={dark} fade={gold} width={340} height={50} x={248} y={198} />
      <Column x={248} y={158} anchor={[0.5, 1]} gap={7} fit>
        <Frame look="row" width={356} height={132}>
          <Text bind="gains" {...fact} lineHeight={36} height={116} />
        </Frame>
        <Frame look="row" width={356} height={68}>
          <Text bind="recharge" {...fact} lineHeight={28} height={60} wrap />
        </Frame>
        <Frame look="row" width={356} height={68}>
          <Text bind="bet" {...fact} lineHeight={28} height={60} wrap />
        </Frame>
      </Column>
      <Button bindNode="btnUpGrade" text="game_1512" width={240} height={72} x={248} y={-190} click="onBtnUPGrade" />
    </Page>
  );
});

export { answers, sample } from './godofwealthtype1';
