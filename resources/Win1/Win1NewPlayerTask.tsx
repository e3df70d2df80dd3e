/*
 * Lays out six side tabs, a list of tasks and a prize column. A tab calls onTab with its place as
 * a string from '0' to '5', and the list calls onClaim or onGo. The tabs and their red points are
 * collected into two lists in the same order, so one index serves both. Tabs and red points start
 * inactive, and the prize column starts without texts, until the view fills them.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win1NewPlayerTask } from '#views/tasks/Win1NewPlayerTask';

/**
 * The tabs stand 81 apart, from y 204 down to -201, so a height of 72 leaves gaps of 9. A taller
 * tab needs a larger step.
 */
const tab = { width: 190, height: 72, size: 23 } as const;

/** The tasks of a player's first weeks, and their rewards. */
export default prefab(Win1NewPlayerTask, ({ Window, Tabs, SideTab, RedPoint, Frame, Claims, Text, Prize, Node, Ribbon }) => (
  <Window theme="everyday" title="ui_first_steps" width={1070}>
    <Tabs x={-404} y={-24}>
      {['0', '1', '2', '3', '4', '5'].map((place, i) => (
        <SideTab bindAll="tabs" string="" {...tab} y={204 - i * 81} active={false} click={['onTab', place]}>
          <RedPoint bindNodes="reds" x={88} y={26} active={false} />
        </SideTab>
      ))}
    </Tabs>
    <Frame look="panel" width={570} height={490} x={-14} y={-24} />
    <Claims bind="list" claim="onClaim" go="onGo" width={560} height={408} gap={6} padding={4} x={-14} y={10} />
    <Text bind="hint" string="" size={22} color={0xffe9a8} outline={dark} width={540} height={30} x={-14} y={-238} />
    <Prize width={212} height={482} x={391} y={-24} color={0x3a8ee0}>
      <Node bindNode="prize" y={16} />
      <Text bind="prizeName" string="" size={25} outline={dark} width={186} height={62} wrap y={190} />
      <Ribbon bind="lasts" look="red" string="" width={236} y={-132} size={22} />
      <Text bind="note" string="" size={22} color={0xffe9a8} outline={dark} width={184} height={62} wrap y={-194} />
    </Prize>
  </Window>
));

/** For pictures and tests, the server answers with one task in each state. */
export const answers: Answers = {
  // The states come in mixed order, 3, 2, 1, 2, 3, 2, so a list that sorts its tasks has something
  // to sort. Only task 309 has an ExpireTime, which shows a limited task next to unlimited ones.
  Task30DayInfosResp: () => ({
    DayIndex: 3,
    TaskInfos: [
      { TaskID: 300, TaskProgress: 1, TaskState: 3 },
      { TaskID: 301, TaskProgress: 420, TaskState: 2 },
      { TaskID: 308, TaskProgress: 1, TaskState: 1 },
      { TaskID: 309, TaskProgress: 2360, TaskState: 2, ExpireTime: 1_800_000_000 },
      { TaskID: 310, TaskProgress: 2000, TaskState: 3 },
      { TaskID: 311, TaskProgress: 1, TaskState: 2 },
    ],
  }),
};
