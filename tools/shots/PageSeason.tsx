/*
 * Draws a track of six levels, each a column with one reward above the bar and one below it, under
 * a header with the level, its progress and the time left. One index decides how the columns look:
 * passed, present or ahead. The layout makes the cells empty, and `sample` starts the clock and
 * fills them in the order in which the columns create them.
 */
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { fillCells, Shown, startClocks } from './pages/Shown';

/**
 * Each entry makes a column 104 to the right of the one before, from x -206 to 314.
 */
const levels = [10, 11, 12, 13, 14, 15];
/**
 * An index into `levels`, so 2 means level 12. Columns before it are dimmed and stamped, and this
 * one gets the frame behind it and the red point. The 12 on the dial and the 0.44 of the long bar
 * are written out in the layout and don't follow it.
 */
const now = 2;
/**
 * Looks of the lower cells by column, gold from the fourth on.
 */
const looks = ['cell_purple', 'cell_purple', 'cell_purple', 'cell_gold', 'cell_gold', 'cell_gold'] as const;

/** A track of levels with two rows of rewards. */
export default prefab(
  Shown,
  ({ Window, Frame, Text, Bar, TimeLeft, Picture, Rays, Ribbon, Glint, Claimable, Item, Level, RedPoint, Button, Price, Node }) => (
    <Window theme="vip" title="game_1322" onHelp="tapped" ornament="left">
      <Rays width={300} x={-248} y={180} color={0xffb0ff} />
      <Frame look="panel" width={752} height={314} y={-53} />
      <Frame look="row" width={494} height={142} x={129} y={187} />
      <Picture src="res/ui/theme/everyday/dial" scale={0.74} x={-66} y={188}>
        <Text string="12" size={42} outline={0x6b3208} />
      </Picture>
      <Text text="game_1373" size={26} align="left" outline={0x071a38} width={376} height={36} x={-14} y={228} />
      <Bar look="blue" width={376} height={30} value={0.64} x={174} y={189}>
        <Text string="640 / 1,000" size={23} outline={0x071a38} y={1} />
      </Bar>
      <TimeLeft width={180} x={76} y={147} />
      <Text text="tip_277" align="right" color={0xbfdcff} width={160} height={30} x={362} y={147} />
      <Frame look="card" width={100} height={112} x={-316} y={40} />
      <Text text="game_417" size={25} outline={0x071a38} width={90} height={40} x={-316} y={40} />
      <Frame look="own" width={104} height={120} x={-316} y={-135} />
      <Picture src="res/ui/page/lock" x={-316} y={-112} />
      <Text text="game_1018" size={23} outline={0x071a38} width={84} height={34} x={-316} y={-156} />
      <Node x={-206 + now * 104} y={-48}>
        <Claimable width={106} height={306} />
        <Frame look="own" width={108} height={308} />
      </Node>
      <Bar look="gold" width={728} height={24} value={0.44} y={-46} />
      {levels.map((level, i) => (
        <Node x={-206 + i * 104}>
          <Node opacity={i < now ? 140 : 255}>
            <Item size={92} y={40} />
          </Node>
          {i < now && <Picture src="res/ui/kit/stamp" scale={0.8} y={42} />}
          {i === now && <RedPoint x={42} y={82} />}
          <Level string={`${level}`} state={i < now ? 'reached' : i === now ? 'now' : 'ahead'} y={-46} />
          <Item look={looks[i]} size={96} y={-135} />
          <Picture src="res/ui/page/lock" scale={0.72} x={38} y={-94} />
        </Node>
      ))}
      <Button text="game_481" width={230} height={62} size={28} x={-90} y={-250} click="tapped" />
      <Price text="tip_341" cost="$9.99" small={false} size={28} width={312} height={62} x={208} y={-250} click="tapped" />
      <Picture src="res/img/wing/fish_wing_10307" scale={1.2} x={-248} y={198} />
      <Picture src="res/img/pao/v10" x={-248} y={190} />
      <Glint x={-300} y={164} />
      <Glint x={-224} y={244} after={1.4} />
      <Ribbon text="game_993" params={[30]} look="violet" width={204} x={-248} y={116} />
    </Window>
  ),
);

export const sample = (root: Node) => {
  // 14,400 + 930 = 15,330 seconds, or 4 hours, 15 minutes and 30 seconds.
  startClocks(root, 4 * 3600 + 930);
  // Amounts for the upper row; the ids stand in `freeIds` at the same index, as `paidIds` and
  // `paid` do for the lower row.
  const free = [20000, 3, 40000, 5, 3, 80000];
  const freeIds = [0, 10000, 0, 2, 10003, 0];
  const paidIds = [1, 10016, 1, 10187, 10018, 20000];
  const paid = [50, 2, 80, 1, 1, 1];
  // Each column creates its upper cell before its lower one, so the pairs must alternate too:
  // level 10 gives [0, 20000] and then [1, 50], level 11 [10000, 3] and then [10016, 2]. Listing
  // one whole row before the other would put rewards in the wrong cells. A level without an entry
  // falls back to id 0 and amount 0.
  fillCells(
    root,
    levels.flatMap((_, i) => [[freeIds[i] ?? 0, free[i] ?? 0] as const, [paidIds[i] ?? 0, paid[i] ?? 0] as const]),
  );
};
