import type { SkeletonSource } from '#engine/animation/SkeletonSource';

/** Colours every slot with "Far" in its name. Limbs on the far side use the same pictures, but are darker. */
export const farSide = <Figure extends Pick<SkeletonSource, 'slots'>>(figure: Figure, color: number): Figure => ({
  ...figure,
  slots: figure.slots.map((slot) => (slot.name.includes('Far') ? { ...slot, color } : slot)),
});
