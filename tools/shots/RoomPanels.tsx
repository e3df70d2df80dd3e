/*
 * Shows three top panels together, spread out so that they do not cover each other. The prefab
 * puts them all in one place; `sample` then moves them and fills in clocks and text.
 */
import { Marquee } from '#common/forms/Marquee';
import { TopPanel } from '#common/forms/TopPanel';
import { Countdown } from '#common/numbers/Countdown';
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { startClocks } from './pages/Shown';
import { empress, kingComes, kingStays } from './pages/topPanels';

const panels = [empress, kingComes, kingStays];

/** All that can hang from the room's upper edge, one below the other. */
export default prefab(null, ({ Node, Use }) => (
  <Node>
    {panels.map((panel) => (
      <Use prefab={panel} />
    ))}
  </Node>
));

export const sample = (root: Node) => {
  // One time for each countdown found, all different: 45, 82, 119 and so on.
  startClocks(root, ...root.getComponentsInChildren(Countdown).map((_, i) => 45 + i * 37));
  root.getComponentInChildren(Marquee)?.say('Attack to upgrade the Queen');
  // Two columns, filled line by line: panel 0 goes left, 1 right, and 2 left again, 130 lower.
  for (const [i, { body }] of root.getComponentsInChildren(TopPanel).entries())
    body.setPosition(i % 2 ? 270 : -270, -Math.floor(i / 2) * 130);
};
