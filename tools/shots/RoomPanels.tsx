import { Marquee } from '#common/forms/Marquee';
import { TopPanel } from '#common/forms/TopPanel';
import { Countdown } from '#common/numbers/Countdown';
import { NumericScrolling } from '#common/numbers/NumericScrolling';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { startClocks } from './pages/Shown';
import { dragon, empress, kingComes, kingStays, pool } from './pages/topPanels';

const panels = [dragon(1), dragon(2), pool('skeleton', 'art_90'), pool('pig', 'game_863'), empress, kingComes, kingStays];

/** All that can hang from the room's upper edge, one below the other. */
export default prefab(null, ({ Node, Use }) => (
  <Node>
    {panels.map((panel) => (
      <Use prefab={panel} />
    ))}
  </Node>
));

export const sample = (root: Node) => {
  startClocks(root, ...root.getComponentsInChildren(Countdown).map((_, i) => 45 + i * 37));
  for (const pool of root.getComponentsInChildren(NumericScrolling)) pool.setData(12_345_678);
  root.getComponentInChildren(Marquee)?.say('Attack to upgrade the Queen');
  for (const [i, { body }] of root.getComponentsInChildren(TopPanel).entries())
    body.setPosition(i % 2 ? 270 : -270, -Math.floor(i / 2) * 130);
};
