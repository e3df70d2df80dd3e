import { prefab } from '#prefab/kit/index';
import { Win1Task } from '#views/tasks/Win1Task';

/** The tasks of the day and of the week. */
export default prefab(Win1Task, ({ Window, Pages, HeroPlace, Spine }) => (
  <Window theme="everyday" title="tip_410" help="taskhelp">
    <HeroPlace x={-306} y={-292}>
      <Spine src="res/ani/captain" play="idle" scale={0.84} />
    </HeroPlace>
    <Pages
      bind="pages"
      x={89}
      y={-37}
      width={574}
      tabs={[
        { text: 'tip_417', page: 'Win1/Task/TaskDay', red: ['task', 1] },
        { text: 'game_750', page: 'Win1/Task/TaskWeek', red: ['task', 2], point: 34 },
      ]}
    />
  </Window>
));

export { answers } from './Task/TaskDay';
