/*
 * Shows an icon with a number at the seat, and holds a larger notice that starts inactive. The
 * notice sits in an edge node that centres it, 60 above the middle, while the icon and number stay
 * with the prefab's own place. Both parts pop up through a node of their own inside, so the change
 * of scale does not touch the node that is being placed. The zeros in the two totals stand there
 * until real amounts are set.
 */
import type { Node as EngineNode } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { popsUp } from '#prefab/kit/moves';
import { ModuleGetYuQuan } from '#views/fishing/payout/ModuleGetYuQuan';
import { outline } from '../room/rows';

/** Coupons or stones that a player has won, over the seat. The player's own are also announced in the middle of the screen. */
export default prefab(ModuleGetYuQuan, ({ Edge, Frame, Node, Picture, Text }) => (
  <Node name="ModuleGetYuQuan">
    <Node parts={[popsUp()]}>
      <Picture bind="icon" src="res/img/item/item_2" scale={0.5} x={-34} />
      <Text bind="numLabel" font="res/font/piaozi" size={40} align="left" />
    </Node>
    <Edge centerX={0} centerY={60} bindNode="tipNode" active={false}>
      <Node parts={[popsUp()]}>
        <Frame look="tip" width={430} height={170} />
        <Text text="art_106" size={28} color={0xffe37a} outline={outline} width={390} height={40} y={52} />
        <Text bind="cannonLabel" text="art_103" params={[0]} size={24} outline={outline} width={190} height={34} x={-98} y={6} />
        <Text bind="totalLabel" text="art_112" params={[0]} size={24} outline={outline} width={190} height={34} x={98} y={6} />
        <Text text="art_105" size={22} color={0xcfe4fa} outline={outline} width={390} height={34} y={-46} />
      </Node>
    </Edge>
  </Node>
));

export const sample = (root: EngineNode) => root.getComponent(ModuleGetYuQuan)?.setQuanInfo(2, 12, 500);
