/*
 * Draws a ranking window with tabs, a clock, a speaking hero and six rows made from one table. The
 * layout takes names and scores from that table, while `sample` adds faces and gifts to the built
 * tree by position. The order of the table therefore decides which row, head and cell belong
 * together.
 */
import { ComHeadItem } from '#common/items/ComHeadItem';
import type { Node } from '#engine/Node';
import { ItemId } from '../../proto/ItemId';
import { prefab } from '../../src/prefab/kit';
import { fillCells, Shown, startClocks } from './pages/Shown';

/**
 * Indexes 0 to 4 are places 1 to 5, and index 5 is the row of one's own, so a new player must go
 * in before the last entry and the test for 5 must move with it.
 */
const players = [
  { name: 'Cap***al', score: '986,400', face: 6, gift: [ItemId.TreasureChest, 1] },
  { name: 'Pea***08', score: '871,250', face: 11, gift: [ItemId.Diamonds, 500] },
  { name: 'Tor***y', score: '640,900', face: 3, gift: [ItemId.Diamonds, 300] },
  { name: 'Sta***sh', score: '512,700', face: 9, gift: [ItemId.Gold, 90000] },
  { name: 'Ott***7', score: '498,150', face: 12, gift: [ItemId.Gold, 80000] },
  { name: 'Nem***o', score: '42,300', face: 1, gift: [ItemId.Gold, 20000] },
] as const;
/**
 * Frame looks by the same index as the players.
 */
const rows = ['rank_1', 'rank_2', 'rank_3', 'row', 'row', 'own'] as const;

/** The best players, and below them the one who looks. */
export default prefab(Shown, ({ Window, Tabs, Tab, Frame, Text, TimeLeft, HeroPlace, Picture, Glint, Speech, Medal, Head, Item, Node }) => (
  <Window theme="ice" title="game_469" onHelp="tapped" ornament="left">
    <Frame look="panel" width={560} height={412} x={96} y={-2} />
    <Tabs y={229}>
      <Tab text="tip_268" width={158} height={54} x={-93} checked />
      <Tab text="tip_270" width={158} height={54} x={73} />
      <Tab text="tip_277" width={158} height={54} x={239} />
    </Tabs>
    <Frame look="row" width={182} height={90} x={-285} y={160}>
      <Text text="game_65" color={0xbfdcff} width={164} height={30} y={20} />
      <TimeLeft width={164} y={-16} />
    </Frame>
    <HeroPlace x={-292} y={-252}>
      <Picture src="res/ui/hero/penguin" scale={0.94} y={133} />
      <Glint x={-108} y={152} />
    </HeroPlace>
    <Speech text="CfgMsgnTIPS1014" width={186} height={68} tail="right" x={-285} y={72} />
    {players.map(({ name, score }, i) => {
      // The other rows step down by 80 from 158, so the fifth stands at 158 - 4 * 80 = -162, and
      // one's own is set apart at -248 with place 128.
      const own = i === 5;
      return (
        <Node x={96} y={own ? -248 : 158 - i * 80}>
          <Frame look={rows[i] ?? 'row'} width={own ? 560 : 540} height={own ? 72 : 74} />
          <Medal place={own ? 128 : i + 1} x={-228} y={1} scale={own ? 0.94 : 1} />
          <Head scale={0.66} x={-154} />
          <Text string={name} size={25} align="left" outline={0x071a38} width={140} height={36} x={-112} />
          <Text string={score} size={25} align="right" color={0xffec9a} outline={0x071a38} width={140} height={36} x={172} />
          <Item look={i === 0 ? 'cell_gold' : i < 3 ? 'cell_purple' : 'cell'} size={own ? 58 : 64} x={228} />
        </Node>
      );
    })}
  </Window>
));

export const sample = (root: Node) => {
  startClocks(root, 15175);
  // The nth head found takes the nth player's face; a head beyond the table gets face 1.
  root.getComponentsInChildren(ComHeadItem).forEach((head, i) => {
    head.setHead(players[i]?.face ?? 1);
  });
  // Gifts go in as pairs of id and amount, in table order, one for the Item in each row.
  fillCells(
    root,
    players.map(({ gift }) => gift),
  );
};
