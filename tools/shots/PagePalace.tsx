/*
 * Draws ten shells with a running light on the left and a list of winners on the right. The prizes
 * table sets both the number of shells and, in sample, what lies in them, so the item cells must
 * come back in its order. Sample fills the cells, stops the light at one of them and then writes
 * the winners.
 */
import { Lights } from '#common/forms/Lights';
import { Rows } from '#common/forms/Rows';
import { CommProp } from '#common/items/CommProp';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { Shown } from './pages/Shown';

const prizes = [
  [0, 50_000],
  [10018, 1],
  [1, 20],
  [10000, 3],
  [0, 800_000],
  [20000, 1],
  [10003, 5],
  [2, 50],
  [10041, 2],
  [0, 200_000],
] as const;
/** In three lines, as pearls lie in a shell. */
const place = (i: number) => {
  // Lines of 3, 4 and 3, with the middle of each line at x 0. Index 3 begins the second line: at 0
  // of 4 gives x = (0 - 1.5) * 124 = -186, y = 0. Index 9 ends the third at x 124, y -120. More
  // than ten prizes would run on past the third line.
  const [line, at, count] = i < 3 ? [0, i, 3] : i < 7 ? [1, i - 3, 4] : [2, i - 7, 3];
  return { x: (at - (count - 1) / 2) * 124, y: 120 - line * 120 };
};

/** A light runs over the palace's ten shells, once or ten times for a price in gold. */
export default prefab(Shown, ({ Count, Frame, Item, Light, Lights, Lines, Node, Pay, Picture, Tab, Tabs, Window }) => (
  <Window theme="treasure" title="game_1388" onHelp="tapped" width={920}>
    <Count icon="res/img/item/item_0" iconScale={0.5} string="84,120,000" width={210} x={-300} y={235} />
    <Count icon="res/img/item/item_1" iconScale={0.5} string="8,800" width={150} x={-104} y={235} />
    <Light width={620} height={460} color={0xffc85a} x={-166} />
    <Lights
      x={-166}
      y={0}
      things={prizes.map((_, i) => (
        <Node {...place(i)}>
          <Picture src="res/img/palacehunt/shell" scale={0.86} />
          <Item look={null} size={82} y={4} />
        </Node>
      ))}
      mark={<Picture src="res/img/palacehunt/shell_lit" scale={0.86} />}
    />
    <Tabs y={186}>
      <Tab text="game_573" width={138} height={66} x={198} checked />
      <Tab text="tip_750" width={138} height={66} x={340} />
    </Tabs>
    <Frame look="panel" width={288} height={338} x={268} y={-16} />
    <Lines width={284} height={330} lines={2} x={268} y={-16} />
    <Pay text="game_961" look="yellow" cost={[0, 100_000]} width={384} height={64} x={-206} y={-238} pay="tapped" />
    <Pay text="game_962" look="green" cost={[0, 1_000_000]} width={404} height={64} x={206} y={-238} pay="tapped" />
  </Window>
));

export const sample = (root: Node) => {
  root.getComponentsInChildren(CommProp).forEach((cell, i) => {
    // Cells beyond the ten prizes get id 0 and num 0.
    const [id, num] = prizes[i] ?? [0, 0];
    cell.setData({ id, num });
  });
  // Index 4 is the shell with 800,000, second in the middle line.
  root.getComponentInChildren(Lights)?.stopAt(4, { seconds: 0.6, rounds: 1 });
  // Name and item are split by a line break to fill the two lines that the list gives an entry.
  const won = (name: string, item: string) => ({ text: `<color=#ffd34d>${name}</color>\n${item}` });
  root
    .getComponentInChildren(Rows)
    ?.fill([
      won('Nep***ne', 'Gold Bullet x1'),
      won('Tor***ga', 'Coin x800K'),
      won('Pea***08', 'Diamond x20'),
      won('Mar***na', 'Nuclear Bomb x2'),
      won('Cap***in', 'Coin x200K'),
    ]);
};
