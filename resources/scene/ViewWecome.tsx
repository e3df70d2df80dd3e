/*
 * Lays out the loading scene: the reef, a dark strip at the bottom with a tip and a progress bar,
 * and a hidden panel for notes about an update. `ViewWecome` fills the bound labels, of which the
 * percentage and the notes start empty. The percentage comes after the bar and so is drawn over
 * it, and the panel comes last and covers everything behind it.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { ViewWecome } from '#views/ViewWecome';
import reef from '../Prefabs/reef';

/** The first scene. It is shown while the game's files are checked and the login is loaded. */
export default prefab(ViewWecome, ({ Node, Use, Edge, Frame, Bar, Text, Title }) => (
  <Node>
    <Use prefab={reef} />
    <Edge left={0} right={0} bottom={0} height={110}>
      <Frame look="inset" width={1700} height={130} y={-8} />
    </Edge>
    <Text bind="tips" text="tip_180" size={25} outline={dark} y={-292} width={940} height={38} />
    <Bar bind="pro" look="gold" fish y={-334} width={760} height={30} />
    <Text bind="txtPer" string="" size={22} outline={dark} y={-333} width={120} height={28} />
    <Node bindNode="updateNode" y={-10} active={false}>
      <Frame look="frame" width={760} height={420} />
      <Frame look="inset" width={690} height={300} y={-14} />
      <Title text="tip_228" y={206} />
      <Text bind="desLabel" string="" size={24} align="left" valign="top" x={-320} y={-14} width={640} height={270} wrap />
    </Node>
  </Node>
));

/**
 * For pictures of the scene: opens the panel, which is otherwise hidden, and fills it with three
 * lines. Where the component or a bound field is absent, that step is skipped without an error.
 */
export const sample = (root: EngineNode) => {
  const scene = root.getComponent(ViewWecome);
  if (scene?.updateNode) scene.updateNode.active = true;
  if (scene?.desLabel) scene.desLabel.string = '1. A new harbour town\n2. Ten new fish\n3. Brighter seas';
};
