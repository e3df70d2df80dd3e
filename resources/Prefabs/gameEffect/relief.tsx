import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { breathes, popsUp } from '#prefab/kit/moves';
import { ModuleEffectCoinLayer } from '#views/fishing/payout/ModuleEffectCoinLayer';

/** The places from which coins shoot up, one after the other. The last ones are in the middle. */
const fountains = [
  { x: 0, y: 96, size: 1 },
  { x: -74, y: 66, size: 0.8 },
  { x: 74, y: 66, size: 0.8 },
  { x: -30, y: 104, size: 0.9 },
  { x: 10, y: 96, size: 1.25 },
];

/** Shows the free coins that a player has got as relief. */
export default prefab(ModuleEffectCoinLayer, ({ Frame, Node, Picture, Rays, Rolling, Spine, Text }) => (
  <Node name="relief">
    <Node y={84} parts={[popsUp()]}>
      <Rays width={420} />
      <Picture src="res/ui/room/relief" scale={1.1} parts={[breathes()]} />
    </Node>
    {fountains.map(({ x, y, size }) => (
      <Spine bindAll="fountains" src="res/ani/fishcoin/gfx_jinbi" x={x} y={y} scale={size} />
    ))}
    <Node y={-36} parts={[popsUp(0.12)]}>
      <Frame look="tip" width={340} height={104} />
      <Text text="game_920" size={26} color={0xfffa85} outline={0x420202} width={310} height={34} y={27} />
      <Rolling bind="amount" font="res/font/jin25" size={50} width={310} height={60} y={-17} />
    </Node>
  </Node>
));

export const sample = (root: EngineNode) => root.getComponent(ModuleEffectCoinLayer)?.playJiujijin(2000);
