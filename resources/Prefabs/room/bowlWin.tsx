/*
 * Reuses BigWin for the treasure bowl, with another animation and a larger number.
 */
import { prefab } from '#prefab/kit/index';
import { BigWin } from '#views/fishing/wins/BigWin';

/** The treasure bowl has given all its gold. */
export default prefab(BigWin, ({ Node, Spine, Text }) => (
  <Node>
    <Spine bind="spine" src="res/ani/newfishani/jubaobazha2" play="2" loop={false} localized />
    <Text bind="number" string="0" font="res/font/fishdeadlabel" size={66} />
  </Node>
));

/**
 * This layout has no rune score, and the second number is 0, where the sample of bigWin.tsx has
 * 8000.
 */
export const sample = (root: { getComponent(type: typeof BigWin): BigWin | null }) => root.getComponent(BigWin)?.init(88_400, 0, () => {});
