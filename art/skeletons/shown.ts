import type { SkeletonSource, SlotSource, SlotTracks } from '#engine/animation/SkeletonSource';
import { cut } from './cut';
import type { eyes } from './faces';
import { ease, show } from './motion';

type Figure = Omit<SkeletonSource, 'animations'>;

/** Fades everything that a figure shows at rest. */
export const fades = (slots: readonly SlotSource[], ...keys: number[]): Record<string, SlotTracks> =>
  Object.fromEntries(slots.filter(({ alpha }) => alpha === undefined).map(({ name }) => [name, { alpha: ease(...keys) }]));

/** Shows another picture in a slot from one moment to another. */
export const swaps = (slot: string, usual: string, other: string, from: number, to: number): Record<string, SlotTracks> => ({
  [slot]: { picture: show(0, usual, from, other, to, usual) },
});

/** Adds the pictures of a closed eye and of a spinning one. */
export const winking = (figure: Figure, eye: string, { shut, caught, joint }: ReturnType<typeof eyes>): Figure => ({
  ...figure,
  pictures: { ...figure.pictures, [`${eye}Shut`]: cut(shut, joint), [`${eye}Caught`]: cut(caught, joint) },
});

/** Darkens limbs on the far side. */
export const shaded = (figure: Figure, colour: number, names: readonly string[]): Figure => ({
  ...figure,
  slots: figure.slots.map((slot) => (names.includes(slot.name) ? { ...slot, color: colour } : slot)),
});
