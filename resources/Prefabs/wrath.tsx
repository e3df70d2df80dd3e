/*
 * Lays out the wrath scene as a prefab and offers a sample run of it. The title, the arms, the
 * king and the points text start inactive, so the bare prefab shows nothing until code behind the
 * Wrath component switches them on through their binds.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { sampleWin } from '#views/fishing/prizes/showSample';
import { Wrath } from '#views/wrath/Wrath';
import { outline } from './room/rows';

/** The sea king's wrath, over the whole sea. */
export default prefab(Wrath, ({ Banner, Light, Node, Rolling, Spine, Text }) => (
  <Node>
    <Node bindNode="title" y={60} active={false}>
      <Light width={820} height={260} color={0xa86aff} opacity={170} />
      <Banner text="wrath_title" width={700} size={46} />
    </Node>
    <Spine bind="arms" src="res/ani/haiwangzhinu/Chushou01" active={false} />
    <Node bindNode="king" active={false}>
      <Spine src="res/ani/haiwangzhinu/haiwangzhinu" play="1" localized />
      <Rolling bind="gold" font="res/font/fishdeadlabel" size={62} y={-105} width={420} height={76} />
    </Node>
    <Node y={30}>
      <Text bind="points" text="" size={54} outline={outline} fade={0xffc62e} width={520} height={76} active={false} />
    </Node>
  </Node>
));

export const sample = (root: EngineNode) => {
  const [, room] = sampleWin({});
  // The optional call makes this a no-op on a root that lacks the component. An empty DeadInfo and
  // a do-nothing callback suffice for a preview.
  root.getComponent(Wrath)?.init({ ChairID: 0, WinScore: 128_400, Integral: 141_240, DeadInfo: [] }, room, () => {});
};
