/*
 * Plays a localized animation once, without a loop, and draws the won number in front of it.
 */
import { prefab } from '#prefab/kit/index';
import { BigWin } from '#views/fishing/wins/BigWin';

/** A great win in the time temple. */
export default prefab(BigWin, ({ Node, Spine, Text }) => (
  <Node>
    <Spine bind="spine" src="res/temple/ani/by_bys" play="1" loop={false} localized />
    <Text bind="number" string="0" font="res/font/af_sz_2" size={48} />
  </Node>
));

/**
 * The last argument is a callback, left empty here because nothing follows the picture.
 */
export const sample = (root: { getComponent(type: typeof BigWin): BigWin | null }) => root.getComponent(BigWin)?.init(12880, 0, () => {});
