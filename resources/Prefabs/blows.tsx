/*
 * Draws the blows, the one who strikes, and the count beside them, while the panel with the
 * picture and its number waits below. The thunder and the panel start inactive, so the layout
 * alone shows neither of them.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { Blows } from '#views/fishing/prizes/Blows';
import { showSample } from '#views/fishing/prizes/showSample';

/** Someone great strikes the sea; what the blows have won stands below. */
export default prefab(Blows, ({ Node, Picture, Spine, Text }) => (
  <Node>
    <Spine bind="thunder" src="res/ani/newfishani/chuzi2" scale={1.3} y={40} active={false} />
    <Spine bind="striker" />
    <Node bindNode="panel" active={false} y={-190}>
      <Picture bind="picture" />
      <Text bind="number" string="0" font="res/font/fishdeadlabel" size={50} />
    </Node>
    <Text bind="count" string="" font="res/font/bh2" size={60} x={230} y={-70} />
  </Node>
));

/**
 * Goes through the same showSample as the other prize views, here with a score and three params.
 */
export const sample = (root: EngineNode) => showSample(root, { kind: 1200, score: 96_000, params: [20, 45, 70] });
