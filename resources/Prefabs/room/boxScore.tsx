import { prefab } from '#prefab/kit/index';
import { turns } from '#prefab/kit/moves';
import { BoxScore } from '#views/fishing/fish/great/BoxScore';

/** Shows how much the greedy chest has swallowed. */
export default prefab(BoxScore, ({ Node, Picture, Text }) => (
  <Node name="boxScore">
    <Picture src="res/ui/room/seat_bet" sliced={[22, 19, 22, 19]} width={190} height={46} />
    <Picture src="res/ui/room/fish_rays" scale={0.42} x={-84} parts={[turns(2)]} />
    <Picture src="res/ui/diaoluojinbi/jinbi_0" scale={0.5} x={-84} />
    <Text bind="score" string="12,000" font="res/font/ycfnt" size={34} x={12} width={140} height={40} />
  </Node>
));
