/*
 * Draws a prize in two groups: the thing, with its light, rays, icon and words, is visible from
 * the start, and the burst stays hidden until it is switched on. The icon and the words are empty
 * until they are set.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { TreasureFlight } from '#views/fishing/effects/TreasureFlight';
import type { Room } from '#views/fishing/room/parts';

/** A prize that flies to its winner: a reward of the dragon girl or coins of the dragon king. */
export default prefab(TreasureFlight, ({ Light, Node, Picture, Rays, Text }) => (
  <Node>
    <Node bindNode="thing">
      <Light width={300} height={300} color={0xffc85a} opacity={170} />
      <Rays width={260} />
      <Picture bind="icon" y={8} />
      <Text bind="words" string="" size={30} outline={0x0a4a2a} lineHeight={36} width={320} height={80} y={-84} wrap />
    </Node>
    <Node bindNode="burst" active={false}>
      <Light width={260} height={260} color={0xfff0b0} />
      <Rays width={300} color={0xffe07a} />
    </Node>
  </Node>
));

export const sample = (root: EngineNode) =>
  root.getComponent(TreasureFlight)?.init({ text: 'game_48', icon: 'res/img/item/item_0', size: 1.5 }, 400_000, 0, {
    seats: { getCannonWorldPos: () => ({ x: 300, y: 80 }) },
  } as unknown as Room);
