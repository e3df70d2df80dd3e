import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { Win1FishingKingCAni } from '#views/contests/Win1FishingKingCAni';

/** Announces the fishing kings' contest. Its emblem flies to the contest's button. Players can go on shooting below it. */
export default prefab(Win1FishingKingCAni, ({ Node, Spine, Text }) => (
  <Node>
    <Spine bind="emblem" src="res/ani/fishingking/entrance" />
    <Text bindNode="title" text="contest_king" size={34} outline={0x5a0a14} width={250} height={46} active={false} />
  </Node>
));

export const sample = (root: EngineNode) => root.getComponent(Win1FishingKingCAni)?.showAni({ x: 1100, y: 300 }, () => {});
