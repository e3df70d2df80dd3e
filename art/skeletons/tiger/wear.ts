import type { BoneTracks, SlotTracks } from '#engine/animation/SkeletonSource';
import { ease, sharp } from '../motion';
import { fading } from '../strikes';
import { tailJoints } from './body';

type Slots = Record<string, SlotTracks>;

// The tiger's armour, its stripes, and its flames.

export const legs = ['hindNear', 'foreNear', 'hindFar', 'foreFar'] as const;
const armour = ['helmet', 'saddle', 'pauldron', ...legs.map((leg) => `${leg}Greave`)];
export const fires = ['maneFire', 'backFire', 'tailFire', ...legs.map((leg) => `${leg}Fire`)];

/** Slots that are always visible. */
export const body = [
  'torso',
  'ruff',
  'head',
  'jaw',
  'muzzle',
  'eyes',
  ...tailJoints.map((_, i) => `tail${i}`),
  ...legs.flatMap((leg) => [`${leg}Upper`, `${leg}Foot`]),
];

/** The slots with stripes, and the names of their pictures. The far legs use the pictures of the near ones. */
const striped = { torso: 'torso', ruff: 'ruff', head: 'head' } as Record<string, string>;
for (const part of ['Upper', 'Foot']) for (const leg of legs) striped[leg + part] = `${leg.slice(0, 4)}Near${part}`;
export const stripedPictures = [...new Set(Object.values(striped))];

/** Makes the stripes burn from some times on, and dark again from others. */
export const burnt = (...keys: readonly [number, boolean][]): Slots =>
  Object.fromEntries(
    Object.entries(striped).map(([slot, picture]) => [
      slot,
      { picture: keys.map(([time, on]): [number, string] => [time, on ? `${picture}Aflame` : picture]) },
    ]),
  );

/** Hides the armour. */
export const bare = fading(armour, [[0, 0]]);

/** The armour flies off in all directions. */
export function loses(at: number): { bones: Record<string, BoneTracks>; slots: Slots } {
  const flights: Record<string, readonly [x: number, y: number, turn: number]> = {
    helmet: [90, 330, 400],
    saddle: [-300, 240, -260],
    pauldron: [210, 130, -300],
    hindNearGreave: [-260, 60, 220],
    foreNearGreave: [150, -40, -240],
    hindFarGreave: [-160, 120, -200],
    foreFarGreave: [290, 110, 260],
  };
  const bones: Record<string, BoneTracks> = {};
  for (const [name, [x, y, turn]] of Object.entries(flights)) {
    bones[name] = {
      x: sharp(0, 0, at, 0, at + 0.9, x),
      y: [...ease(0, 0, at, 0, at + 0.4, y), ...ease(at + 0.95, y - 260)],
      angle: sharp(0, 0, at, 0, at + 0.9, turn),
    };
  }
  return { bones, slots: fading(armour, ease(0, 1, at + 0.5, 1, at + 0.9, 0)) };
}
