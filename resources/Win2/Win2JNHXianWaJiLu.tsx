import { prefab } from '#prefab/kit/index';
import { Win2JNHXianWaJiLu } from '#views/carnival/Win2JNHXianWaJiLu';

/** The players who have won a pool of the doll machine. */
export default prefab(Win2JNHXianWaJiLu, ({ Window, Frame, Lines }) => (
  <Window theme="festival" title="tip_306" width={760}>
    <Frame look="panel" width={692} height={520} y={-16} />
    <Lines bind="list" lines={2} width={680} height={508} y={-16} />
  </Window>
));

export { answers } from '../Win1/carnival/drType';
