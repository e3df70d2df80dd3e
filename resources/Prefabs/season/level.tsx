import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { SeasonLevel } from '#views/season/SeasonLevel';

/** The player's level and the progress to the next one. */
export default prefab(SeasonLevel, ({ Node, Picture, Text, Bar }) => (
  <Node width={270} height={80}>
    <Bar bind="proBar" look="blue" width={200} height={34} value={0.64} x={32}>
      <Text bind="proLab" text="" size={23} outline={dark} width={150} height={30} x={10} y={1} />
    </Bar>
    <Picture src="res/ui/theme/everyday/dial" scale={0.74} x={-92}>
      <Text bind="expLab" string="0" size={42} outline={0x6b3208} width={84} height={56} />
    </Picture>
  </Node>
));
