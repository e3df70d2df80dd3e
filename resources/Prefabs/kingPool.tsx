/*
 * Builds the wheel for KingPool, with the pool above and a reel of percentages below. The reel
 * gets one text for each entry of poolShares, in the same order, so a change to that list changes
 * the reel too. The won number starts inactive.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { poolShares } from '#rules/room/reels';
import { KingPool } from '#views/fishing/prizes/KingPool';
import { showSample } from '#views/fishing/prizes/showSample';

const ink = 0x2a0a4a;

/** The Rock Star's pool, and the share that the player who has caught him gets. */
export default prefab(KingPool, ({ Frame, Node, Picture, Rays, Reel, Text }) => (
  <Node>
    <Rays width={620} color={0xc86aff} />
    <Node bind="wheel">
      <Picture src="res/img/activity/3045/ZP9" y={110} />
      <Text bind="pool" string="0" font="res/font/fishdeadlabel" size={50} y={100} />
      <Frame look="prize" width={250} height={130} y={-30} />
      <Reel
        bind="reel"
        width={226}
        height={104}
        y={-30}
        things={poolShares.map((share) => (
          <Text bindAll="shares" string={`${share}%`} size={64} outline={ink} fade={0xffc62e} width={216} height={80} />
        ))}
      />
    </Node>
    <Text bind="number" string="0" font="res/font/dff" size={66} y={-150} active={false} />
  </Node>
));

/**
 * The figures have to agree: 30 percent of 15,000,000 is 4,500,000, the score.
 */
export const sample = (root: EngineNode) => showSample(root, { score: 4_500_000, params: [30, 15_000_000] });
