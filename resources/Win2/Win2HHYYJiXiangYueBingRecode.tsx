import { prefab } from '#prefab/kit/index';
import { Win2HHYYJiXiangYueBingRecode } from '#views/moon/Win2HHYYJiXiangYueBingRecode';

/** The players who have shared the pools of the mooncake packs in earlier rounds. */
export default prefab(Win2HHYYJiXiangYueBingRecode, ({ Window, Frame, Lines }) => (
  <Window theme="festival" title="game_1260" width={700}>
    <Frame look="panel" width={632} height={520} y={-16} />
    <Lines bind="list" lines={2} width={620} height={508} y={-16} />
  </Window>
));

export { answers } from '../Win1/moon/ModuleHHYYJiXiangYueBing';
