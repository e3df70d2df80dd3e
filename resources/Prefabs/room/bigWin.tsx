/*
 * Lays out an animation that plays once, with the won number over it and a rune score below that
 * starts inactive.
 */
import { prefab } from '#prefab/kit/index';
import { BigWin } from '#views/fishing/wins/BigWin';

/** A great win in the middle of the screen. */
export default prefab(BigWin, ({ Node, Picture, Spine, Text }) => (
  <Node>
    <Spine bind="spine" src="res/ani/newfishani/by_djp" play="1" loop={false} localized />
    <Text bind="number" string="0" font="res/font/fishdeadlabel" size={58} />
    <Node bindNode="rune" y={-170} active={false}>
      <Picture src="res/ani/mineaward/rune_award" x={-60} scale={0.8} />
      <Text bind="runeScore" font="res/font/fushi" size={40} align="left" x={-20} />
    </Node>
  </Node>
));

/**
 * The callback is empty because nothing has to follow the preview. Without the component, nothing
 * happens.
 */
export const sample = (root: { getComponent(type: typeof BigWin): BigWin | null }) =>
  root.getComponent(BigWin)?.init(1288000, 8000, () => {});
