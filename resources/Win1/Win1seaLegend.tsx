/*
 * Builds a list of tasks with three reward columns, and the row that shows one task. The row and
 * the window's headings both take their places from the array of columns, which keeps the rewards
 * under the right heading. Clicks in a row reach the window through the list, which names onClaim
 * and onTask as its handlers. In each row the star, the three reward states and the mask start in
 * a neutral form until the view sets them.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win1seaLegend } from '#views/legend/Win1seaLegend';
import { Win1seaLegendItem } from '#views/legend/Win1seaLegendItem';

/**
 * The size of a row, used throughout its layout. Places such as 38 - width / 2 = -362 are measured
 * from the left edge. The thin line takes the full height of 96 while the frame takes 86, so with
 * a gap of 0 the lines of neighbouring rows join into one, and the frames stay apart.
 */
const [width, height] = [800, 96];
/** The columns with the rewards of the free track, the gold pass and the diamond pass. */
const columns = [118, 226, 334];
/**
 * Matched with the columns by index. The same index goes to onGetBtnClicked as a string, "0" to
 * "2", and the window sets the two passes at index 1 and 2. A new order here or in the columns
 * must therefore be carried through all of these.
 */
const looks = ['cell', 'cell_gold', 'cell_purple'] as const;

/** A task, shown as a star that shines when the task is done. Its rewards are in three columns. */
const task = prefab(Win1seaLegendItem, ({ Bar, Claimable, Faces, Fill, Frame, Items, Node, Picture, RedPoint, TapArea, Text }) => (
  <Node width={width} height={height}>
    <Fill width={4} height={height} color={0x8ad0ff} opacity={110} x={38 - width / 2} />
    <Frame look="row" width={width - 80} height={height - 10} x={38} opacity={190} />
    <TapArea width={400} height={height - 10} x={-120} click="onShowBtnClicked" silent />
    <Faces
      bind="star"
      shown="ahead"
      x={38 - width / 2}
      ways={{
        done: <Picture src="res/img/fishingkingC/star" scale={1.1} />,
        ahead: <Picture src="res/img/fishingkingC/star_off" scale={0.9} />,
      }}
    />
    <Text bind="desLabel" text="" size={24} align="left" outline={dark} width={370} height={34} x={92 - width / 2} y={17} />
    <Bar bind="progre" look="gold" width={356} height={26} x={270 - width / 2} y={-19}>
      <Text bind="proLabel" string="" size={22} outline={dark} width={330} height={28} y={1} />
    </Bar>
    {columns.map((x, i) => (
      <Node x={x}>
        <Node bindNodes="lights" active={false}>
          <Claimable width={72} height={72} />
        </Node>
        <Items bindAll="rewards" size={74} look={looks[i]} />
        <Faces
          bindAll="states"
          shown="ahead"
          ways={{
            claim: (
              <TapArea width={84} height={84} click={['onGetBtnClicked', `${i}`]}>
                <RedPoint x={34} y={34} scale={0.9} />
              </TapArea>
            ),
            done: <Picture src="res/ui/kit/stamp" scale={0.72} />,
            ahead: <Node />,
            locked: <Picture src="res/ui/page/lock" scale={0.66} x={32} y={32} />,
          }}
        />
      </Node>
    ))}
    <Node bindNode="mask" active={false}>
      <Fill width={width - 84} height={height - 14} x={38} color={0x04122b} opacity={130} />
      <Picture src="res/ui/page/lock" x={38 - width / 2} />
    </Node>
  </Node>
));

/** A hundred tasks, which are the stars of a chart. Two passes add more rewards. */
export default prefab(Win1seaLegend, ({ Button, Node, Picture, Rows, Text, TimeLeft, Window }) => (
  <Window theme="everyday" title="side_legend" width={900} height={640}>
    <Picture src="res/img/seaLegend/chart" width={836} height={536} y={-24} />
    <TimeLeft bind="timeLabel" shape="days" width={230} x={-282} y={138} />
    <Text text="game_417" size={26} outline={dark} width={100} height={36} x={columns[0]} y={140} />
    {(['pass_gold', 'pass_diamond'] as const).map((pass, i) => (
      <Node x={columns[i + 1]}>
        <Picture src={`res/img/seaLegend/${pass}`} scale={0.62} y={196} />
        <Picture bindNodes="ownNodes" src="res/ui/kit/stamp" y={142} active={false} />
        <Node bindNodes="getBtns">
          <Button text="tip_341" small width={106} height={46} size={24} y={138} click="onGetBtnClicked" />
        </Node>
      </Node>
    ))}
    <Rows bind="list" row={task} claim="onClaim" tap="onTask" width={810} height={394} gap={0} padding={4} y={-90} />
  </Window>
));

export const answers: Answers = {
  // Ten tasks with mixed states, so that one picture shows several kinds of row. The first, third
  // and fifth get TaskState 1 and the rest get 2. AwardState has one number for each reward
  // column, and only the first task has a 1 in it. So i = 0 gives task 1001 with progress 30,
  // state 1 and [1, 0, 0], and i = 1 gives task 1002 with progress 230, state 2 and zeros. The two
  // AwardLock flags differ, so both values occur.
  seaLegendList: () => ({
    AwardLock1: 1,
    AwardLock2: 0,
    TaskInfos: [30, 230, 10, 8000, 3, 1, 2, 4, 0, 0].map((TaskProgress, i) => ({
      TaskID: 1001 + i,
      TaskProgress,
      TaskState: [0, 2, 4].includes(i) ? 1 : 2,
      AwardState: i === 0 ? [1, 0, 0] : [0, 0, 0],
    })),
  }),
};
