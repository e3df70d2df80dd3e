import { prefab } from '#prefab/kit/index';
import { turns } from '#prefab/kit/moves';

/** The year beast leaps out of the deep. */
export default prefab(null, ({ Node, Picture, Spine }) => (
  <Node name="yearBeast">
    <Picture src="res/ui/fish_ui/u66" scale={5} parts={[turns(-8)]} />
    <Spine src="res/ani/heroes/yearbeast" play="idle" y={-150} scale={1.3} />
  </Node>
));
