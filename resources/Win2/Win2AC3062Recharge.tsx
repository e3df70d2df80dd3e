/*
 * Lays out two columns, each with a heading above each of its two lists. The left one has an
 * exchange for pieces and a list of rooms, the right one has packs and a list of activities. Both
 * the rooms and the activities use the row called source, and both send its "go" action to
 * onSource, so that one method has to deal with either kind of entry.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { PassSource } from '#views/idleVoyage/PassSource';
import { Win2AC3062Recharge } from '#views/idleVoyage/Win2AC3062Recharge';

/**
 * The four headings spread this style and add only their text and position, which keeps the two
 * columns alike.
 */
const head = { size: 24, outline: dark, fade: 0xffec9a, width: 420, height: 32 } as const;

/**
 * A left-aligned text starts at its x, so the words run from -196 to 64, and the button starts at
 * 78. Widening the text by more than 14 would put it under the button.
 */
const source = prefab(PassSource, ({ Button, Frame, Node, Text }) => (
  <Node width={420} height={62}>
    <Frame look="row" width={416} height={60} />
    <Text bind="words" string="" size={23} lineHeight={24} align="left" outline={dark} width={260} height={52} wrap x={-196} />
    <Button text="tip_334" look="yellow" small width={120} height={48} size={24} x={138} click={['act', 'go']} />
  </Node>
));

/** Shows how players get the certificates for the three ships. */
export default prefab(Win2AC3062Recharge, ({ Barter, Packs, Rows, Text, Window }) => (
  <Window theme="festival" title="voyage_passes" width={950}>
    <Text text="voyage_pieces" {...head} x={-220} y={218} />
    <Barter bind="pieces" short width={436} height={124} buy="onExchangeBtnClicked" x={-220} y={136} />
    <Text text="voyage_where" {...head} x={-220} y={42} />
    <Rows bind="rooms" row={source} go="onSource" gap={16} width={436} height={250} x={-220} y={-104} />
    <Text text="CfgItem1522" {...head} x={226} y={218} />
    <Packs look="small" bind="packs" columns={2} width={440} height={244} x={226} y={78} />
    <Text text="CfgItem1521" {...head} x={226} y={-60} />
    <Rows bind="activities" row={source} go="onSource" gap={4} width={436} height={210} x={226} y={-184} />
  </Window>
));

export const answers: Answers = {
  // One exchange is on offer, at a cost of 100, next to a Voucher0 of 150.
  GuaJiConvertVoucherInfoResp: () => ({ Voucher0: 150, List: [{ PropID: ItemId.SailingPass, Cost: 100 }] }),
};
