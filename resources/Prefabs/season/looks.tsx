import { prefab } from '#prefab/kit/index';
import { SeasonLooks } from '#views/season/SeasonLooks';

/** The season's wing and cannon, as a player would wear them. */
export default prefab(SeasonLooks, ({ Node, Picture, Glint }) => (
  <Node width={300} height={260}>
    <Picture bind="wing" src="res/img/wing/fish_wing_10341" scale={1.2} y={30} />
    <Picture bind="cannon" src="res/img/pao/v10256" scale={1.2} />
    <Glint x={-80} y={90} />
    <Glint x={92} y={50} after={1.4} />
  </Node>
));
