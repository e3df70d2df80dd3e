import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { prizeGames } from '#views/fishing/prizes/prizeShows';
import { SeatSign } from '#views/fishing/prizes/SeatSign';
import { sampleWin } from '#views/fishing/prizes/showSample';

/** A sign over the seat of another player who is playing a special game. */
export default prefab(SeatSign, ({ Node, Spine, Text }) => (
  <Node>
    <Spine bind="skeleton" scale={0.8} />
    <Text bind="words" text="" size={24} outline={0x5a1404} color={0xffee7b} width={320} height={34} y={-92} wrap lineHeight={28} />
  </Node>
));

export const sample = (root: EngineNode) => root.getComponent(SeatSign)?.init(prizeGames.shakes, ...sampleWin({}));
