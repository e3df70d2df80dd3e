/*
 * Lays out 32 inactive, empty labels, which HarmNumbers gets as one list, so a hit needs no new
 * node.
 */
import type { Node as EngineNode } from '#engine/Node';
import { stage } from '#engine/Stage';
import { prefab } from '#prefab/kit/index';
import { HarmNumbers } from '#views/fishing/bosses/HarmNumbers';

/** The numbers that show how much hits take from a world boss. */
export default prefab(HarmNumbers, ({ Node, Text }) => (
  <Node name="harm">
    {Array.from({ length: 32 }, () => (
      <Text bindAll="labels" string="" font="res/font/bh2" size={44} active={false} />
    ))}
  </Node>
));

/**
 * Shows three amounts at the same point, the middle of the stage. Without the component, nothing
 * happens.
 */
export const sample = (root: EngineNode) => {
  for (const amount of [9500, 19_000, 28_500])
    root.getComponent(HarmNumbers)?.show(amount, { x: stage.width / 2, y: stage.height / 2 }, null);
};
