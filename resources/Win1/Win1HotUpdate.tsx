/*
 * Lays a version text, a hint and a progress bar over the shared loading screen, and binds them
 * for the view to fill.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win1HotUpdate } from '#views/settings/Win1HotUpdate';
import loadingScreen from '../Prefabs/loadingScreen';

/** Covers the screen while the game's files are updated. */
export default prefab(Win1HotUpdate, ({ Node, Use, Edge, Bar, Text }) => (
  <Node>
    <Use prefab={loadingScreen} />
    <Edge left={24} top={18} width={200} height={34} clear>
      <Text bind="versionStr" string="" size={22} align="left" outline={dark} x={-100} width={200} height={34} />
    </Edge>
    <Text bind="tip1" text="" size={27} outline={dark} y={-232} width={940} height={44} />
    <Bar bind="pro" look="gold" fish y={-274} width={760} height={30} />
  </Node>
));

export const sample = (root: EngineNode) => {
  // The empty object keeps the destructuring from throwing when the component is missing; pro is
  // then undefined.
  const { pro } = root.getComponent(Win1HotUpdate) ?? {};
  // Shows the bar 40 percent full.
  if (pro) pro.progress = 0.4;
};
