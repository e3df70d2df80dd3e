/*
 * Builds one page layout for two scripts, and the sample server answers for both. taskPage takes
 * the script and two text names, and TaskWeek calls it with its own. The cast makes the compiler
 * check bindings against TaskDay in both cases, so a name bound in the layout must exist in
 * TaskWeek too.
 */
import type { ConcreteComponent } from '#engine/Component';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import type { TextName } from '#prefab/tag';
import { ItemId } from '#rules/ItemId';
import { TaskDay } from '#views/tasks/TaskDay';
import type { TaskWeek } from '#views/tasks/TaskWeek';

/** A page of tasks. Its origin is the middle of the window's panel. */
export const taskPage = <Script extends TaskDay | TaskWeek>(script: ConcreteComponent<Script>, points: TextName, note: TextName) =>
  prefab(script as ConcreteComponent<TaskDay>, ({ Node, Boxes, Claims, Picture, Text, Column }) => (
    <Node>
      <Picture src="res/ui/theme/everyday/dial" x={-379} y={190}>
        <Text bind="numLabel" string="0" size={38} outline={dark} width={84} height={50} />
      </Picture>
      <Text text={points} size={22} outline={dark} width={166} wrap height={56} x={-379} y={106} />
      <Boxes bind="boxes" open="onOpen" width={554} height={114} y={176} />
      {/* Three rows fit, and the edge of the fourth, which shows that there are more. */}
      <Claims bind="list" claim="onClaim" go="onGo" width={562} height={310} gap={3} padding={3} y={-38} />
      <Column y={-222} fit>
        <Text text={note} size={22} color={soft} width={540} height={28} />
        <Text bind="tips2" string="" size={22} color={0xffe9a8} width={540} height={28} />
      </Column>
    </Node>
  ));

/** The day's tasks. */
export default taskPage(TaskDay, 'tip_478', 'tip_477');

/** For pictures and tests, the server answers with one task in each state. */
export const answers: Answers = {
  // The three fields are JSON strings, unlike the weekly answer, which holds plain arrays. Task 7
  // is in TaskConfig but has no entry in Task, which covers a task without progress. Active is 62,
  // so it passes the boxes at 20, 40 and 60, while ActiveID names only 1 and 2: the third box is
  // reached but not listed.
  TaskInfo: () => ({
    TaskConfig: JSON.stringify([
      { ID: 103, Type: 1, Total: 1, Active: 10, Award: [ItemId.Gold, 2000] },
      { ID: 0, Type: 1, Total: 100, Active: 30, Award: [ItemId.Gold, 5000] },
      { ID: 102, Type: 1, Total: 3, Active: 20, Award: [ItemId.Lock, 2] },
      { ID: 7, Type: 8, Total: 50, Active: 20, Award: [ItemId.Gold, 100000] },
    ]),
    ActiveConfig: JSON.stringify([20, 40, 60, 80, 100].map((Active, i) => ({ ID: i + 1, Active, Award: [ItemId.Gold, 5000 * (i + 1)] }))),
    TaskInfo: JSON.stringify({
      Active: 62,
      ActiveID: [1, 2],
      Task: [
        [103, 1, 1],
        [0, 100, 0],
        [102, 1, 0],
      ],
    }),
  }),
  // Active is 130, which passes the boxes at 40 and 100, but GiftBoxAwardInfo names only box 1, so
  // box 2 is reached and not listed. The amounts grow by 50,000 a box, up to 250,000 for the
  // fifth.
  WeekTaskInfoResp: () => ({
    TaskInfos: [
      { TaskID: 1001, TaskProgress: 6000, TaskState: 1 },
      { TaskID: 1002, TaskProgress: 120, TaskState: 2 },
      { TaskID: 1006, TaskProgress: 5, TaskState: 3 },
    ],
    GiftBoxAwardCfg: [40, 100, 180, 280, 400].map((NeedActive, i) => ({ ID: i + 1, NeedActive, AwardCfg: [0, 50000 * (i + 1)] })),
    GiftBoxAwardInfo: [1],
    Active: 130,
  }),
};
