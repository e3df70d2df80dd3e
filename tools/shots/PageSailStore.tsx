/*
 * Arranges twelve prizes in a ring around two draw buttons, with a running light over them and a
 * list of winners at the side, and exports the page by way of `sailWindow`. The ring, the VIP
 * levels and the awards are separate lists joined only by index. `sample` chooses a tab, fills the
 * cells, sends the light to a prize and then fills the winners and the points.
 */
import { Draws } from '#common/forms/Draws';
import { Lights } from '#common/forms/Lights';
import type { LogEntry } from '#common/forms/LogLine';
import { Rows } from '#common/forms/Rows';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { chooseTab, fillCells, Shown } from './pages/Shown';
import { dark, sailWindow } from './pages/sail';

/**
 * Here the fourth tab is the checked one.
 */
const lists = ['game_1084', 'game_1085', 'game_1086', 'game_1087'] as const;
/** Twelve prizes about the buttons: the light runs clockwise. Some are only for higher VIP levels. */
const ring = [
  [0, 0],
  [1, 0],
  [2, 0],
  [3, 0],
  [4, 0],
  [4, 1],
  [4, 2],
  [3, 2],
  [2, 2],
  [1, 2],
  [0, 2],
  [0, 1],
] as const;
/**
 * One level for each place in `ring`. Zero leaves out the label and sets the item lower, at y 2
 * instead of 14; 3 and 4 add a label, and 5 to 7 a lock as well.
 */
const vip = [0, 0, 0, 0, 0, 0, 0, 3, 4, 5, 6, 7];

/** Points of deeds buy draws. */
const page = prefab(Shown, ({ Page, Tabs, SideTab, Frame, Lights, Node, Item, Picture, Text, Draws, Lines }) => (
  <Page theme="festival">
    <Tabs y={214}>
      {lists.map((text, i) => (
        <SideTab text={text} size={23} checked={i === 3} width={174} height={66} x={(i - 1.5) * 178} click="tapped" />
      ))}
    </Tabs>
    <Lights
      x={-96}
      y={-44}
      things={ring.map(([column, row], i) => (
        <Node x={(column - 2) * 102} y={(1 - row) * 136}>
          <Frame look="card" width={96} height={128} />
          <Item look={null} size={86} y={vip[i] ? 14 : 2} />
          {(vip[i] ?? 0) > 0 && <Text string={`VIP${vip[i]}`} size={22} color={0xffe0b4} outline={dark} width={84} height={26} y={-46} />}
          {(vip[i] ?? 0) > 4 && <Picture src="res/ui/page/lock" scale={0.6} x={34} y={48} />}
        </Node>
      ))}
      mark={<Frame look="prize" width={104} height={138} />}
    />
    <Draws
      texts={['game_1471', 'game_1471']}
      params={[1, 5]}
      item="res/ui/page/new"
      counts={[1, 5]}
      costs={[100, 460]}
      draw="tapped"
      width={296}
      x={-96}
      y={-44}
    />
    <Frame look="card" width={196} height={404} x={260} y={-44} />
    <Lines lines={3} width={196} height={392} x={260} y={-44} />
  </Page>
));

export default sailWindow(page);

export const sample = (root: Node) => {
  chooseTab(root, 2);
  // In the order of `ring`, so the fourth entry lands in column 3 of the top row.
  fillCells(root, [
    [0, 10_000],
    [0, 30_000],
    [0, 50_000],
    [10000, 5],
    [10000, 10],
    [1, 10],
    [10006, 1],
    [10041, 1],
    [10743, 5],
    [10016, 1],
    [10017, 1],
    [10018, 1],
  ]);
  // Counts from 0: index 3 is the cell just filled with 5 of id 10000.
  root.getComponentInChildren(Lights)?.stopAt(3, { seconds: 0.5, rounds: 1 });
  const names = ['Coral', 'Old Salt', 'Neptune', 'Mermaid', 'Jonah'];
  // Even indexes win diamonds and odd ones bullets, with i + 5 as the amount: Coral gets 5
  // diamonds, Old Salt 6 bullets.
  root
    .getComponentInChildren(Rows)
    ?.fill(names.map((name, i): LogEntry => ({ text: 'voyage_won', params: [name, `${i % 2 ? 'Iron Bullet' : 'Diamond'} ×${i + 5}`] })));
  // Between the two costs in the layout: enough for one draw at 100, too little for five at 460.
  for (const draws of root.getComponentsInChildren(Draws)) draws.have = 280;
};
