import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { TreasureFlight } from '#views/fishing/dragonGirl/TreasureFlight';
import type { Room } from '#views/fishing/room/parts';

/** What somebody has won in the dragon girl's sea. */
export default prefab(TreasureFlight, ({ Light, Node, Picture, Rays, Text }) => (
  <Node>
    <Light width={300} height={300} color={0xffc85a} opacity={170} />
    <Rays width={260} />
    <Picture bind="icon" y={8} />
    <Text bind="words" string="" size={30} outline={0x0a4a2a} lineHeight={36} width={320} height={80} y={-84} wrap />
  </Node>
));

export const sample = (root: EngineNode) =>
  root.getComponent(TreasureFlight)?.init(400_000, 4, 0, { seats: { getCannonWorldPos: () => ({ x: 300, y: 80 }) } } as unknown as Room);
