import { prefab } from '#prefab/kit/index';
import { DuckTimes } from '#views/fishing/fish/great/DuckTimes';

/** Shows what the lucky duck is worth at the moment. */
export default prefab(DuckTimes, ({ Node, Picture, Text }) => (
  <Node name="times">
    <Picture src="res/img/yazi/duck_magnification_wing" x={80} y={10} />
    <Picture src="res/img/yazi/duck_magnification_wing" x={-80} y={10} scale={[-1, 1]} />
    <Picture src="res/img/yazi/duck_magnification_01" />
    <Text bind="Timelab" string="" font="res/font/ycfnt" size={40} y={-2} width={130} height={52} />
    {[0, 1, 2, 3, 4].map(() => (
      <Picture bindNodes="stars" src="res/img/yazi/duck_magnification_02" y={34} />
    ))}
  </Node>
));
