/*
 * Lists exchanges as a table, under a running line of news. The captions and the rows take their
 * places from the same columns table, so a column is moved or resized there and both follow. A tap
 * on a row's button travels from the row through the list to onLookBtnClicked in the window's
 * view. The news and the records arrive separately: the first through setInfos, the second as an
 * answer from the server.
 */
import type { Node as EngineNode } from '#engine/Node';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { ExchangeRecord } from '#views/gifts/ExchangeRecord';
import { Win2ExchangeRecords } from '#views/gifts/Win2ExchangeRecords';

/**
 * Rows are centred on 0 and reach 442 to either side. The last column ends at 362 + 78 = 440, so
 * there is almost no room left for wider columns.
 */
const width = 884;
/** The middle and the width of each column. */
const columns = { order: [-350, 166], time: [-160, 196], title: [54, 222], status: [226, 116], look: [362, 156] } as const;
/**
 * Turns a pair from columns into the properties of a text: title gives x 54 and width 222, so it
 * covers -57 to 165. It sets no colour, which leaves that to the caller.
 */
const at = ([x, room]: readonly [number, number]) => ({ x, width: room, height: 32, outline: dark, size: 22 });

/**
 * One record. Faces holds two texts in the same place, and status decides which of them is seen.
 * The button calls act with 'tap', the same name under which Rows below is given onLookBtnClicked,
 * so the two must agree.
 */
const row = prefab(ExchangeRecord, ({ Node, Frame, Text, Faces, Button }) => (
  <Node width={width} height={56}>
    <Frame bindNode="stripe" look="row" width={width} height={56} />
    <Text bind="order" string="" {...at(columns.order)} />
    <Text bind="time" string="" {...at(columns.time)} color={soft} />
    <Text bind="title" text="" {...at(columns.title)} fade={0xffe07a} />
    <Faces
      bind="status"
      ways={{
        accepted: <Text text="tip_801" {...at(columns.status)} />,
        sent: <Text text="tip_802" color={0x77ff61} {...at(columns.status)} />,
      }}
    />
    <Button bindNode="look" text="tip_475" look="yellow" small width={120} height={46} x={columns.look[0]} click={['act', 'tap']} />
  </Node>
));

/** The goods for which the player has exchanged something. */
export default prefab(Win2ExchangeRecords, ({ Window, Frame, Marquee, Text, Rows }) => {
  // The captions stand outside the list, so they stay in place while it scrolls. At y 132 with
  // height 32 they reach down to 116, just above the top of the list at -84 + 198 = 114.
  const head = { color: 0xffe9a8, y: 132 };
  return (
    <Window theme="treasure" title="tip_246" width={960}>
      <Frame look="well" width={width} height={38} y={226} />
      <Marquee bind="news" repeats seconds={36} size={22} width={width - 20} height={36} y={226} />
      <Text text="tip_795" size={23} align="left" outline={dark} width={860} height={32} x={-width / 2 + 6} y={178} />
      <Frame look="panel" width={width + 16} height={438} y={-64} />
      <Text text="tip_796" {...at(columns.order)} {...head} />
      <Text text="tip_797" {...at(columns.time)} {...head} />
      <Text text="tip_798" {...at(columns.title)} {...head} />
      <Text text="tip_799" {...at(columns.status)} {...head} />
      <Text text="tip_800" {...at(columns.look)} {...head} />
      <Rows bind="list" row={row} tap="onLookBtnClicked" empty="game_965" width={width + 4} height={396} gap={2} padding={2} y={-84} />
    </Window>
  );
});

/**
 * The news takes colour tags inside the text, so the line has to be shown as rich text.
 */
export const sample = (root: EngineNode) =>
  root
    .getComponent(Win2ExchangeRecords)
    ?.setInfos(['Congrats! Player <color=#ffd34d>30012</color> redeemed: <color=#ffd34d>Magic Lamp</color>!']);

export const answers: Answers = {
  // The records cover different cases: status 0, status 1 with a CardID, and status 1 without one.
  // The last also takes its title from a CfgItem key and its icon from a number, unlike the two
  // gifts.
  GiftExchangeRecord: () => ({
    Info: [
      { OrderID: '318204550917', Time: '2026-12-31 09:05', Titile: 'gift_cap', Icon: 'gift_cap', Status: 0 },
      { OrderID: '530066412875', Time: '2026-12-30 21:40', Titile: 'gift_plush', Icon: 'gift_plush', Status: 1, CardID: '530066412875' },
      { OrderID: '117720938841', Time: '2026-12-30 18:12', Titile: 'CfgItem1426', Icon: '10022', Status: 1 },
    ],
  }),
};
