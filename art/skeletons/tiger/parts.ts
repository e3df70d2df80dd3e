/*
 * Assembles the tiger's skeleton as a table of named limbs, in which `on` names the parent, `at`
 * the joint and `depth` the place from back to front. Animations reach a limb through its key, so
 * renaming one means changing the tracks too. Joints are given in the coordinates of the whole
 * tiger, not of the parent: the head hangs at 140,-92 and its picture is cut at -26,20, which puts
 * the middle of the face at 166,-112, where the jaw, muzzle, eyes and helmet are attached. Effects
 * such as flames and flashes start with an alpha of 0 until a move shows them.
 */
import { chain } from '../chain';
import { coin } from '../coin';
import { cut } from '../cut';
import type { Limb } from '../figure';
import { flash, ring, slash } from '../flashes';
import { shower } from '../shower';
import {
  arm,
  backFire,
  chip,
  foot,
  greave,
  hock,
  maneFire,
  pauldron,
  ruff,
  saddle,
  shard,
  tail,
  tailJoints,
  thigh,
  torso,
  wisp,
} from './body';
import { eyes, head, helmet, jaw, muzzle } from './head';
import { ink, width } from './look';

/**
 * The place of one leg. Both points are in the coordinates of the whole tiger, so moving the hip
 * does not take the knee along.
 */
interface Leg {
  hip: readonly [number, number];
  knee: readonly [number, number];
  /**
   * The parts of a leg spread around this value: at 5 the foot is at 4.9, the greave at 5.05 and
   * the fire at 4.8. The far legs at 1 stay behind the torso at 3.
   */
  depth: number;
  hind?: boolean;
}

/** A leg of two parts, with its armour and its fire. The far legs use the pictures of the near ones. */
function leg(name: string, { hip, knee, depth, hind = false }: Leg): Record<string, Limb> {
  // A hind leg has other drawings, but its lower part is still called Foot, so the gaits can treat
  // the four legs alike.
  const [upper, lower] = hind ? [thigh, hock] : [arm, foot];
  // The name has to end in Near for a leg to get its own picture. Any other borrows from the near
  // leg of its kind: hindFarUpper is like hindNearUpper.
  const look = (part: string, drawing: string) =>
    name.endsWith('Near') ? { picture: cut(drawing, [0, 0]) } : { like: `${hind ? 'hind' : 'fore'}Near${part}` };
  // The foot hangs from the upper leg, and the greave and the fire from the foot, so they follow
  // its swing. On a hind leg the greave sits farther back and lower: a knee at -122,100 puts it at
  // -138,126. Greave and fire are drawn once, for foreNear, and the other legs refer to that limb.
  return {
    [`${name}Upper`]: { on: 'body', at: hip, ...look('Upper', upper), depth },
    [`${name}Foot`]: { on: `${name}Upper`, at: knee, ...look('Foot', lower), depth: depth - 0.1 },
    [`${name}Greave`]: {
      on: `${name}Foot`,
      at: [knee[0] - (hind ? 16 : 0), knee[1] + (hind ? 26 : 8)],
      ...(name === 'foreNear' ? { picture: cut(greave, [0, 0]) } : { like: 'foreNearGreave' }),
      depth: depth + 0.05,
    },
    [`${name}Fire`]: {
      on: `${name}Foot`,
      at: [knee[0] - 18, knee[1] + 92],
      ...(name === 'foreNear' ? { picture: cut(wisp, [0, 0]) } : { like: 'foreNearFire' }),
      alpha: 0,
      depth: depth - 0.2,
    },
  };
}

/** Pieces of the broken armour, and what the beaten tiger leaves behind. */
export const scraps = shower('scrap', {
  things: [chip, shard].map((drawing) => cut(drawing, [0, 0])),
  count: 12,
  from: [20, -40],
  wide: 260,
  start: 0.55,
  end: 0.72,
  flight: 1.1,
  up: 230,
  aside: 380,
  down: 340,
  depth: 20,
});
/**
 * The coins start at 1.25, while the tiger is falling in `die`. The last may start at 2.3, and
 * with a flight of 1.1 that makes 3.4, still within the 3.6 of that move. Change these times
 * together.
 */
export const spoils = shower('coin', {
  things: [coin],
  count: 22,
  from: [0, 60],
  wide: 220,
  start: 1.25,
  end: 2.3,
  flight: 1.1,
  up: 330,
  aside: 380,
  down: 240,
  depth: 21,
  seed: 5,
});

/** All parts of the white tiger. It looks to the right. */
export const tigerParts: Record<string, Limb> = {
  root: { at: [0, 0] },
  aura: { on: 'root', at: [0, 10], picture: flash(82, '#ffb43a'), scale: 4, alpha: 0, depth: -5 },
  whole: { on: 'root', at: [0, 0] },
  body: { on: 'whole', at: [-20, 0] },
  ...leg('foreFar', { hip: [122, 34], knee: [130, 128], depth: 1 }),
  ...leg('hindFar', { hip: [-96, 22], knee: [-76, 106], depth: 1, hind: true }),
  ...chain('tail', {
    on: 'body',
    at: [-184, -56],
    angle: -30,
    drawing: tail,
    joints: tailJoints,
    ink,
    width,
    curl: [-12, -14, -15, -12, -2, 12, 18, 18],
    depth: 2,
  }),
  torso: { on: 'body', at: [-20, 0], drawing: torso, depth: 3 },
  saddle: { on: 'torso', at: [-60, -40], drawing: saddle, depth: 4.6 },
  ...leg('hindNear', { hip: [-142, 16], knee: [-122, 100], depth: 4, hind: true }),
  ...leg('foreNear', { hip: [60, 30], knee: [66, 126], depth: 5 }),
  ruff: { on: 'body', at: [90, -20], drawing: ruff, depth: 5.5 },
  pauldron: { on: 'foreNearUpper', at: [54, 18], picture: cut(pauldron, [0, 0]), depth: 5.6 },
  head: { on: 'body', at: [140, -92], picture: cut(head, [-26, 20]), depth: 8 },
  maneFire: { on: 'head', at: [162, -116], picture: cut(maneFire, [0, 0]), alpha: 0, depth: 7 },
  backFire: { on: 'torso', at: [-50, -84], picture: cut(backFire, [0, 0]), alpha: 0, depth: 2.9 },
  tailFire: { on: 'tail8', at: -36, angle: 90, like: 'foreNearFire', alpha: 0, depth: 2.5 },
  jaw: { on: 'head', at: [166, -112], picture: cut(jaw, [0, 0]), depth: 8.2 },
  muzzle: { on: 'head', at: [166, -112], picture: cut(muzzle, [0, 0]), depth: 8.3 },
  eyes: { on: 'head', at: [166, -112], picture: cut(eyes, [0, 0]), depth: 8.4 },
  helmet: { on: 'head', at: [166, -112], picture: cut(helmet, [0, 0]), depth: 8.6 },
  slash: { on: 'root', at: [300, 110], picture: slash(110), alpha: 0, depth: 18 },
  ring: { on: 'root', at: [60, 0], picture: ring(130), scale: 2, alpha: 0, depth: 19, glow: true },
  flash: { on: 'root', at: [0, 0], picture: flash(80), scale: 4, alpha: 0, depth: 19, glow: true },
  ...scraps.limbs,
  ...spoils.limbs,
};
