/*
 * Shows one island on a prize card, with its award, its task and a button to go there. The award
 * cell is empty in the markup and gets its content from sample.
 */
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { fillCells, Shown } from './pages/Shown';

const dark = 0x4c0812;

/** An island that isn't reached yet: what is to be done there, and what it brings. */
export default prefab(Shown, ({ Window, Prize, Picture, Text, Item, Button }) => (
  <Window theme="festival" title="invite_island" width={620} height={520}>
    <Prize width={520} height={250} y={70} color={0x2a8ae8} rays={0x9adcff}>
      <Picture src="res/img/RedPackets/island_3" scale={1.6} y={-30} />
      <Item look="cell_gold" size={112} y={44} />
    </Prize>
    <Text text="CfgNewUserTask1009" size={27} outline={dark} width={520} height={64} wrap y={-98} />
    <Button text="invite_reach" look="yellow" width={270} height={78} size={32} y={-176} click="tapped" />
  </Window>
));

/**
 * One pair of id and amount, for the page's single Item.
 */
export const sample = (root: Node) => fillCells(root, [[0, 100_000]]);
