/*
 * Shows a prize pool: six stage tabs, a ring of ten prizes with a light that runs around them, the
 * progress and draw button inside the ring, and a list of gifts for coupons at the right. The
 * ring's coordinates are computed in `places`, and its cells are made in that same order. `sample`
 * relies on this when it fills the cells and when it names the cell where the light stops.
 */
import type { Offer } from '#common/forms/BarterOffer';
import { Lights } from '#common/forms/Lights';
import { Rows } from '#common/forms/Rows';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { fillCells, Shown } from './pages/Shown';

const dark = 0x08291f;
const stages = ['game_369', 'game_370', 'game_371', 'game_372', 'game_373', 'game_374'] as const;
/**
 * Counted from 0, so 3 checks the fourth tab, `game_372`. The same name is written out as the
 * title inside the ring and does not follow this value.
 */
const now = 3;
/** Ten prizes about what can be drawn: the light runs clockwise. */
const places = [0, 1, 2, 3, 4, 9, 8, 7, 6, 5].map((place, i) => ({ place, x: ((i < 5 ? i : 9 - i) - 2) * 122, y: i < 5 ? 126 : -126 }));

/** What the fish have saved up for: a stage with ten prizes, one of which is drawn; and gifts for coupons. */
export default prefab(
  Shown,
  ({ Window, Count, Tabs, Row, Tab, Frame, Lights, Item, Node, Text, Bar, Button, Rays, Picture, Barter, Glint }) => (
    <Window theme="treasure" title="game_1101" width={980}>
      <Count icon="res/img/item/item_2" iconScale={0.56} string="1,500" width={190} x={-330} y={236} />
      <Count icon="res/img/item/pearl" iconScale={0.56} string="320" width={190} x={-110} y={236} />
      <Tabs x={-448} y={184}>
        <Row anchor={[0, 0.5]} height={54} gap={1} fit>
          {stages.map((text, i) => (
            <Tab text={text} checked={i === now} width={107} height={54} click="tapped" />
          ))}
        </Row>
      </Tabs>
      <Frame look="panel" width={650} height={426} x={-128} y={-54} />
      <Lights
        x={-128}
        y={-54}
        things={places.map(({ x, y }, i) => <Item look={i % 5 === 2 ? 'cell_gold' : 'cell'} size={108} x={x} y={y} />)}
        mark={<Frame look="prize" width={118} height={120} />}
      />
      <Node x={-128} y={-54}>
        <Rays width={230} x={-206} color={0xffd86a} />
        <Picture src="res/img/item/item_2" scale={1.3} x={-206} y={6} />
        <Glint x={-240} y={40} />
        <Text text="game_372" size={34} outline={0x841900} fade={0xffd23e} width={190} height={46} x={-20} y={30} />
        <Bar look="gold" width={196} height={34} value={0.72} x={-20} y={-16}>
          <Text string="3.6K/5K" size={23} outline={dark} y={1} />
        </Bar>
        <Button text="game_1567" width={196} height={84} size={32} x={200} click="tapped" />
      </Node>
      <Text text="game_1568" size={24} lineHeight={27} outline={dark} fade={0xffec9a} width={240} height={58} wrap x={326} y={222} />
      <Frame look="panel" width={258} height={356} x={326} y={12} />
      <Barter short buy="tapped" width={258} height={352} x={326} y={12} />
      <Button text="game_1393" look="yellow" width={250} height={66} x={326} y={-226} click="tapped" />
    </Window>
  ),
);

export const sample = (root: Node) => {
  // The entries run clockwise, not row by row. Index 4 is the top right cell at (244, 126), and
  // index 5 stands right below it at (244, -126), because the lower row is laid out from right to
  // left. The gold cells are indexes 2 and 7, the middle of each row.
  fillCells(root, [
    [2, 100],
    [0, 50_000],
    [20000, 1],
    [1, 20],
    [10001, 5],
    [0, 80_000],
    [10003, 5],
    [2, 2000],
    [1, 50],
    [10000, 10],
  ]);
  // Each entry is an item, its number and its price in item 2.
  const gifts = [
    [10018, 1, 2000],
    [0, 1_000_000, 5000],
    [10016, 1, 800],
    [1, 500, 1200],
  ] as const;
  // The stock of 1500 repeats the "1,500" typed in the counter at the top. It covers the gifts at
  // 800 and 1200 but not those at 2000 and 5000, so both kinds of offer appear.
  root.getComponentInChildren(Rows)?.fill(gifts.map(([id, num, cost]): Offer => ({ awards: [id, num], cost: [2, cost], have: 1500 })));
  // Index 2 is the gold cell in the middle of the upper row, holding item 20000. Unlike a plain
  // `put`, this call is given a time and a number of rounds.
  root.getComponentInChildren(Lights)?.stopAt(2, { seconds: 0.5, rounds: 1 });
};
