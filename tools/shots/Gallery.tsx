/*
 * Puts the basic controls into one window, in their looks, sizes and states, so that they can be
 * compared side by side. Nearly all of them get their texts and values straight from the layout.
 * Item cells and the head are the exception: they are filled through their components, which
 * sample looks up under the built root.
 */
import { ComHeadItem } from '#common/items/ComHeadItem';
import { CommProp, type PropInfo } from '#common/items/CommProp';
import type { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { ItemId } from '#rules/ItemId';

/** The basic parts of windows in one picture, to check that they look alike. `Entries` has the parts that aren't in windows. */
export default prefab(
  null,
  ({
    Window,
    Tabs,
    Tab,
    SideTab,
    Button,
    CheckBox,
    Switch,
    Edit,
    Bar,
    Slide,
    Frame,
    Text,
    Item,
    Head,
    Count,
    Banner,
    RedPoint,
    Row,
    Picture,
  }) => (
    <Window title="tip_410" width={1180} height={640} close={false}>
      <Tabs y={236} x={-40}>
        <Tab text="tip_417" x={-190} checked />
        <Tab text="game_750" x={0} />
        <Tab string="Long name of a tab" x={190} />
      </Tabs>
      <Tabs x={-470} y={100}>
        <SideTab string="Gifts" checked />
        <SideTab string="Season pass" y={-76}>
          <RedPoint x={86} y={26} />
        </SideTab>
        <SideTab string="Kartu bulanan" y={-152} />
      </Tabs>
      <Frame look="inset" x={90} y={-60} width={900} height={470} />
      <Row x={-110} y={130} width={440} gap={12}>
        <Button string="Claim" />
        <Button string="Go" look="yellow" />
      </Row>
      <Button string="Confirm" look="blue" x={210} y={130} />
      <Button string="Delete" look="red" x={400} y={130} />
      <Button string="Claim" small x={-260} y={60} />
      <Button string="Klaim hadiah" look="yellow" small x={-120} y={60} />
      <Button string="Go" look="blue" small x={20} y={60} />
      <Button string="x 20" look="red" small x={160} y={60} />
      <CheckBox string="Do not prompt" x={270} y={60} checked />
      <Switch x={-280} y={0} checked />
      <Switch x={-170} y={0} />
      <Slide x={20} y={0} value={0.6} />
      <Edit x={320} y={0} hint="game_20" />
      <Frame look="row" x={-60} y={-86} width={560} height={92}>
        <Head x={-226} scale={0.82} />
        <Picture src="res/ui/kit/stamp" x={230} />
        <Text string="Catch 50 fish" x={-180} y={18} align="left" color={0xe8f6ff} />
        <Bar x={-75} y={-20} width={210} value={0.62} />
      </Frame>
      <Bar x={360} y={-70} width={240} value={0.5} look="gold" />
      <Bar x={360} y={-110} width={240} value={0.85} look="blue" />
      <Row x={-40} y={-205} width={600} gap={10}>
        <Item />
        <Item look="cell_green" />
        <Item look="cell_purple" />
        <Item look="cell_gold" />
      </Row>
      <Count icon="res/img/item/item_0" iconScale={0.6} string="1,234,567" x={390} y={-170} />
      <Banner string="Congratulations" x={350} y={-235} width={380} size={28} />
    </Window>
  ),
);

export const sample = (root: Node) => {
  // One entry for each of the four Item tags in the bottom row, in the same order: plain, green,
  // purple, gold. The last two also carry an effId, so the cells are seen both with and without
  // one.
  const awards: PropInfo[] = [
    { id: 0, num: 15000 },
    { id: ItemId.GoldBullet, num: 3 },
    { id: 10302, num: 1, effId: 2 },
    { id: 10210, num: 1, effId: 3 },
  ];
  // Cells and awards are matched by index alone, so the second cell, cell_green, gets three of
  // GoldBullet. With a fifth cell in the window, awards[4] would be undefined and setData would be
  // called with that; add an award whenever you add an Item.
  root.getComponentsInChildren(CommProp).forEach((cell, i) => {
    cell.setData(awards[i]);
  });
  // Takes just the first head found, which is enough for the single Head tag in the row frame. A
  // second one would stay unfilled.
  root.getComponentInChildren(ComHeadItem)?.setHead(1);
};
