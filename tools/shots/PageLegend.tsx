/*
 * Shows a chart of tasks as rows, each with a star, a progress bar and awards in three columns for
 * the free way and two passes. The task prefab names its changeable parts, and sample builds plain
 * objects whose keys are those names, then passes them to Rows. The same column positions serve
 * the rows and the heads above them, which keeps both in line.
 */
import { Rows } from '#common/forms/Rows';
import type { Node } from '#engine/Node';
import { i18nMgr } from '#i18n/i18nMgr';
import { prefab } from '../../src/prefab/kit';
import { dark } from '../../src/prefab/kit/letters';
import { Shown, startClocks } from './pages/Shown';
import { ShownRow } from './pages/ShownRow';

/**
 * Size of a row. Positions count from its middle, so 38 - width / 2 puts the star and the line
 * behind it at -362. That line is as high as the row, and the list has no gap, so the pieces join
 * from row to row.
 */
const [width, height] = [800, 96];
/** The columns of what the free way, the gold pass and the diamond pass bring. */
const columns = [118, 226, 334];

/** A star of the chart: lit when its task is done. What it brings lies in three columns. */
const task = prefab(ShownRow, ({ Bar, Claimable, Faces, Fill, Frame, Items, Node, Picture, RedPoint, Text }) => (
  <Node width={width} height={height}>
    <Fill width={4} height={height} color={0x8ad0ff} opacity={110} x={38 - width / 2} />
    <Frame look="row" width={width - 80} height={height - 10} x={38} opacity={190} />
    <Faces
      name="star"
      shown="ahead"
      x={38 - width / 2}
      ways={{
        done: <Picture src="res/img/fishingkingC/star" scale={1.1} />,
        ahead: <Picture src="res/img/fishingkingC/star_off" scale={0.9} />,
      }}
    />
    <Text name="words" string="" size={24} align="left" outline={dark} width={360} height={34} x={92 - width / 2} y={17} />
    <Bar name="bar" look="gold" width={356} height={26} x={270 - width / 2} y={-19}>
      <Text name="progress" string="" size={22} outline={dark} y={1} />
    </Bar>
    {columns.map((x, i) => (
      <Node x={x}>
        <Node name={`light${i}`} active={false}>
          <Claimable width={72} height={72} />
        </Node>
        <Items name={`award${i}`} size={74} look={(['cell', 'cell_gold', 'cell_purple'] as const)[i]} />
        <Faces
          name={`state${i}`}
          shown="ahead"
          ways={{
            claim: <RedPoint x={34} y={34} scale={0.9} />,
            done: <Picture src="res/ui/kit/stamp" scale={0.72} />,
            ahead: <Node />,
            locked: <Picture src="res/ui/page/lock" scale={0.66} x={32} y={32} />,
          }}
        />
      </Node>
    ))}
  </Node>
));

/** A hundred tasks as stars of a chart. Two passes add what they bring. */
export default prefab(Shown, ({ Button, Picture, Rows, Text, TimeLeft, Window }) => (
  <Window theme="everyday" title="side_legend" width={900} height={640}>
    <Picture src="res/img/seaLegend/chart" width={836} height={536} y={-24} />
    <TimeLeft shape="days" width={210} x={-292} y={138} />
    <Text text="game_417" size={26} outline={dark} width={100} height={36} x={columns[0]} y={140} />
    <Picture src="res/img/seaLegend/pass_gold" scale={0.62} x={columns[1]} y={184}>
      <Picture src="res/ui/kit/stamp" x={44} y={-66} scale={1.3} />
    </Picture>
    <Picture src="res/img/seaLegend/pass_diamond" scale={0.62} x={columns[2]} y={196} />
    <Button text="tip_341" small width={112} height={46} size={24} x={columns[2]} y={136} click="tapped" />
    <Rows row={task} width={810} height={394} gap={0} padding={4} y={-90} />
  </Window>
));

/**
 * The three states stand for the columns from left to right, and each must be one of the ways of
 * Faces: claim, done, ahead or locked. Keep need above 0, as the bar divides by it.
 */
const tasks = [
  { text: 'CfgSeaKing1001', have: 30, need: 30, states: ['claim', 'claim', 'locked'] },
  { text: 'Cfgfish_task1001', have: 12, need: 50, states: ['ahead', 'ahead', 'locked'] },
  { text: 'Cfgbycj1012', have: 1, need: 3, states: ['ahead', 'ahead', 'locked'] },
  { text: 'art_120', have: 0, need: 1, states: ['ahead', 'ahead', 'locked'] },
  { text: 'CfgSeaKing1001', have: 30, need: 30, states: ['done', 'done', 'locked'] },
];
/**
 * A flat run of id and amount, nine pairs in all. Its length must stay even, or wrapping round
 * would split a pair.
 */
const gifts = [0, 20_000, 1, 20, 10018, 1, 10000, 1, 0, 80_000, 1, 50, 1, 5, 10017, 1, 0, 500_000];

export const sample = (root: Node) => {
  // Six days, 1:23:20 in seconds.
  startClocks(root, 6 * 86400 + 5000);
  const rows = tasks.map(({ text, have, need, states }, i) => {
    // The words are looked up here because that text takes a finished string, not a key. For 12 of
    // 50 the bar gets 0.24 and the star is 'ahead'; it turns 'done' once have reaches need.
    const row = { words: i18nMgr._getLabel(text), progress: `${have}/${need}`, bar: have / need, star: have < need ? 'ahead' : 'done' };
    // Inside this callback the name hides the outer list of x positions.
    const columns = states.map((state, column) => {
      // Doubling keeps the start on an id. Row 2, column 1 gives 7 * 2 = 14, the pair 10017 and 1;
      // row 3, column 0 gives 18, which wraps to 0.
      const gift = ((i * 3 + column) * 2) % gifts.length;
      return { [`state${column}`]: state, [`light${column}`]: state === 'claim', [`award${column}`]: gifts.slice(gift, gift + 2) };
    });
    // Merges the three column objects into the row. Their keys end in the column's number, so none
    // overwrites another.
    return Object.assign(row, ...columns);
  });
  root.getComponentInChildren(Rows)?.fill(rows);
};
