/*
 * Lays out a reel of four cells, each with a rolling picture and a hidden digit. The lists are
 * bound in the same order, so one index means the same cell in all three.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { ModuleFishRYVHDeadEffect } from '#views/fishing/prizes/ModuleFishRYVHDeadEffect';
import { showSample } from '#views/fishing/prizes/showSample';

/** A reel that stops at the multiple of a great catch. */
export default prefab(ModuleFishRYVHDeadEffect, ({ Node, Picture, Spine, Text }) => (
  <Node>
    <Spine bind="rootAni" src="res/ani/reel/reel" play="idle" />
    {Array.from({ length: 4 }, () => (
      <Node bindNodes="cells">
        <Picture bindAll="rolling" src="res/ani/reel/shuzi_0" />
        <Text bindAll="digits" string="0" font="res/font/fishdeadlabel" size={64} active={false} />
      </Node>
    ))}
  </Node>
));

/**
 * A three-digit multiple, one digit fewer than there are cells.
 */
export const sample = (root: EngineNode) => showSample(root, { times: 276 });
