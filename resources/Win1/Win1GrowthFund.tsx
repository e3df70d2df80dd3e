/*
 * Builds a window with five side tabs, a summary with its purchase button, and a list with one row
 * for each step of a fund. The row is a prefab of its own, handed to the list as row. A row's
 * button calls act with 'claim', while the list names onGetBtnClicked as its claim handler. The
 * tabs call onToggleChecked with '0' to '4', strings that follow their order in the column.
 */
import { PlayerRecord } from '#data/PlayerRecord';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { Win1GrowthFund } from '#views/offers/Win1GrowthFund';
import { Win1GrowthFundItem } from '#views/offers/Win1GrowthFundItem';

/**
 * The width of the right-hand side. The card takes it as it is, the list is 4 wider, the panel 12
 * wider and the frame of a row 6 narrower, so one change resizes them together. The offsets, such
 * as x 106, do not follow.
 */
const width = 650;

/**
 * One row of the list. Its face has four ways, and the button is found only in claim; the other
 * three put a grey ribbon in its place. The multiple, the bar and the cells lie outside the faces,
 * so a change of face leaves them alone.
 */
const step = prefab(Win1GrowthFundItem, ({ Node, Frame, Text, Bar, Row, Item, Faces, Button, Ribbon, Claimable }) => {
  // A function, so that each call makes fresh nodes. Both cells bind into the same lists, which
  // gives a row two entries in cells, items and counts.
  const cell = () => (
    <Node bindNodes="cells" width={138} height={104}>
      <Item bindAll="items" size={70} y={14} />
      <Text bindAll="counts" string="" size={22} outline={dark} fade={0xffe07a} width={136} height={28} y={-36} />
    </Node>
  );
  // The cells start at x -156 and take 2 × 138 + 4 = 280, so they end at 124. The ribbons begin at
  // 133 and the button at 176, which leaves no room for a third cell.
  return (
    <Node width={width} height={108}>
      <Frame look="row" width={width - 6} height={104} />
      <Faces
        bind="face"
        ways={{
          claim: (
            <Node>
              <Claimable width={width - 14} height={94} />
              <Frame look="own" width={width - 6} height={104} />
              <Button text="art_13" small width={136} height={58} size={26} x={244} click={['act', 'claim']} />
            </Node>
          ),
          locked: <Ribbon text="tip_403" look="grey" size={22} width={186} height={50} x={226} />,
          unbought: <Ribbon text="tip_342" look="grey" size={22} width={186} height={50} x={226} />,
          claimed: <Ribbon text="tip_140" look="grey" size={22} width={186} height={50} x={226} />,
        }}
      />
      <Text bind="multiple" text="" size={23} lineHeight={26} outline={dark} width={146} height={58} wrap x={-238} y={14} />
      <Bar bind="bar" look="gold" width={136} height={18} x={-238} y={-32} />
      <Row anchor={[0, 0.5]} x={-156} height={104} gap={4} fit>
        {cell()}
        {cell()}
      </Row>
    </Node>
  );
});

/**
 * Spread into all five tabs to keep them equal. With gaps of 10 the column is 5 × 78 + 4 × 10 =
 * 430 high.
 */
const tab = { width: 200, height: 78 } as const;

/** Packs that pay again each time the player's cannon reaches a new level. */
export default prefab(Win1GrowthFund, ({ Window, Tabs, Column, SideTab, Frame, Light, Picture, Text, Buy, Ribbon, Rows }) => (
  <Window theme="vip" title="fund_title" width={936}>
    <Tabs x={-332} y={226}>
      <Column anchor={[0.5, 1]} width={200} gap={10} fit>
        <SideTab bindAll="tabs" text="" {...tab} click={['onToggleChecked', '0']} />
        <SideTab bindAll="tabs" text="" {...tab} click={['onToggleChecked', '1']} />
        <SideTab bindAll="tabs" text="" {...tab} click={['onToggleChecked', '2']} />
        <SideTab bindAll="tabs" text="" {...tab} click={['onToggleChecked', '3']} />
        <SideTab bindAll="tabs" text="" {...tab} click={['onToggleChecked', '4']} />
      </Column>
    </Tabs>
    <Frame look="card" width={width} height={156} x={106} y={154} />
    <Light width={300} height={220} color={0xffc85a} x={-112} y={154} opacity={130} />
    <Picture src="res/ui/goods/gold_6" scale={0.95} x={-112} y={156} />
    <Text bind="fundName" text="" size={27} outline={dark} fade={0xffd66e} width={330} height={38} x={92} y={206} />
    <Text text="fund_at_once" size={22} color={soft} outline={dark} width={200} height={30} x={92} y={170} />
    <Text bind="atOnce" string="" size={34} outline={0x7a3605} fade={0xffd23e} width={230} height={46} x={92} y={128} />
    <Buy bind="buy" look="green" width={190} height={66} size={28} x={316} y={138} />
    <Ribbon bindNode="bought" text="tip_140" look="grey" width={180} x={316} y={138} active={false} />
    <Frame look="panel" width={width + 12} height={354} x={106} y={-108} />
    <Rows bind="list" row={step} claim="onGetBtnClicked" width={width + 4} height={348} gap={6} padding={6} x={106} y={-108} />
  </Window>
));

/** For pictures of the window: gives the player a cannon that has reached the second step. */
export const sample = () => PlayerRecord.setCannon(2500);

export const answers: Answers = {
  // One entry for each of the five tabs. The Status lists hold five, four, four, four and three
  // values, so the tabs can be tried with lists of different lengths.
  GrowthfundInfoResp: () => ({
    Info: [
      { GoodsID: 7055, Status: [2, 2, 0, 1, 1] },
      { GoodsID: 7056, Status: [1, 1, 1, 1] },
      { GoodsID: 7057, Status: [1, 1, 1, 1] },
      { GoodsID: 7058, Status: [1, 1, 1, 1] },
      { GoodsID: 7059, Status: [1, 1, 1] },
    ],
  }),
};
