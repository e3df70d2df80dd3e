/*
 * Builds the skeleton and the single animation of a weapon that strikes (0,0). The geometry is
 * worked out backwards from the blow: the grip is placed so that the weapon's head lands on (0,0),
 * and the trail is drawn around that same grip. The flying chips come from `scatter`, whose limbs,
 * bones and slots are merged with the ones made here. One moment, `blowAt`, ties together the
 * chips, the event and the lights.
 */
import type { AnimationSource, SkeletonSource } from '#engine/animation/SkeletonSource';
import { deep } from '../cannons/parts';
import { glow, line, lines, picture, polygon, shape, slant } from '../draw';
import { figure, type Limb } from '../skeletons/figure';
import { both, ease, sharp } from '../skeletons/motion';
import { crack, flare, halo } from './light';
import { seen } from './moves';
import { scatter } from './scatter';

interface Smite {
  /** The weapon, upright and held at (0,0). Its head is `long` above that point. */
  weapon: string;
  long: number;
  /** The colour of the light that follows the swinging weapon. */
  trail: string;
  /** The size of the blow. With 1, it cracks about 300 of the sea. */
  force?: number;
  /** Pieces that fly off where the weapon lands. */
  rubble?: readonly string[];
}

/**
 * Two default splinters for `rubble`, each with a dark edge under a slanting shine.
 */
const stone = (colour: string) =>
  ['-14,-10 6,-16 16,2 4,14 -12,10', '-16,2 -2,-14 14,-6 10,12 -8,14'].map((points) =>
    picture(44, 44, line(polygon(points), deep(deep(colour)), 6) + shape(polygon(points), slant('#ffffff', `${colour} 45%`, deep(colour)))),
  );

/** When the weapon leans to the left by so many degrees, its head is on (0,0). */
const fallen = 56;
/**
 * The weapon has a fixed key at 0.34 and the cracks have one at 1.15, so this must stay above 0.34
 * and below 0.75 for the keys to remain in order.
 */
const blowAt = 0.42;
/**
 * Long enough for the last movements: the chips are gone by 0.97, the cracks by 1.15 and the
 * weapon by 1.2.
 */
const duration = 1.25;

/** A great weapon that is raised, comes down on (0,0) and splits the water there. */
export function smite({ weapon, long, trail, force = 1, rubble = stone('#8ab0d8') }: Smite): SkeletonSource {
  const turn = (fallen * Math.PI) / 180;
  // To the right of the target and below it. With `long` 100 the grip is at about (82.9, 55.9).
  const grip = [long * Math.sin(turn), long * Math.cos(turn)] as const;
  // Outer and inner edge of the trail, from the place of the blow back along the swing, from 56 to
  // -47.6 degrees. At the head it reaches from 0.745 to 1.17 of `long`, and it narrows to a point
  // at the other end.
  const swung = Array.from({ length: 15 }, (_, i) => {
    const at = ((fallen - i * 7.4) * Math.PI) / 180;
    const half = 0.17 * (1 - i / 14) ** 0.8;
    return [
      [-Math.sin(at) * long * (1 + half), -Math.cos(at) * long * (1 + half)],
      [-Math.sin(at) * long * (1 - half * 1.5), -Math.cos(at) * long * (1 - half * 1.5)],
    ] as const;
  });
  // The inner edge is reversed so that the outline runs out along one side and back along the
  // other without crossing itself.
  const sweep = polygon([...swung.map(([outer]) => outer), ...swung.map(([, inner]) => inner).reverse()]);
  // Without an `end`, all the chips start together at the blow. Shorter lists of rubble are used
  // in turn, and pictures after the twelfth are not used.
  const chips = scatter('chip', {
    things: rubble,
    count: 12,
    start: blowAt,
    flight: 0.55,
    reach: 210 * force,
    sink: 110,
    size: force * 0.66,
    depth: 6,
    seed: 8,
  });
  // Each crack zigzags outwards, with its corners turned by 9, -7 and 3 degrees from its own
  // direction. The longest end 142 from the middle, which leaves room for their thick edge in a
  // picture of 310.
  const cracks = [12, 58, 97, 150, 204, 246, 301, 338].map((angle, i) => {
    const at = (far: number, more: number) => {
      const a = ((angle + more) * Math.PI) / 180;
      return `${(Math.sin(a) * far).toFixed(1)} ${(-Math.cos(a) * far).toFixed(1)}`;
    };
    const far = i % 2 ? 112 : 142;
    return `M${at(26, 0)}L${at(far * 0.45, 9)}L${at(far * 0.7, -7)}L${at(far, 3)}`;
  });
  // What depends on the blow starts with alpha 0 and is revealed by its slot. `force` enlarges the
  // effects but not the weapon, whose size must agree with `long`. The trail has no movement of
  // its own, because its whole arc is already drawn around the grip.
  const limbs: Record<string, Limb> = {
    root: { at: [0, 0] },
    cracks: {
      on: 'root',
      at: [0, 0],
      scale: force,
      picture: picture(310, 310, lines(cracks.join(''), ['#0a1a4a90', 9], [trail, 5], ['#ffffff', 2.4])),
      alpha: 0,
      depth: 1,
    },
    ring: { on: 'root', at: [0, 0], scale: 1.7 * force, picture: picture(190, 190, halo(92, trail, 0.16)), glow: true, alpha: 0, depth: 1 },
    trail: {
      on: 'root',
      at: grip,
      picture: picture(Math.ceil(long * 2.5), Math.ceil(long * 1.4), shape(sweep, glow('#ffffff', `${trail}e0`)), [
        long * 1.25,
        long * 1.3,
      ]),
      glow: true,
      alpha: 0,
      depth: 2,
    },
    weapon: { on: 'root', at: grip, angle: fallen, picture: weapon, alpha: 0, depth: 4 },
    star: { on: 'root', at: [0, 0], scale: force, picture: picture(250, 250, crack(120, 8, 12)), alpha: 0, depth: 5 },
    flash: {
      on: 'root',
      at: [0, 0],
      scale: 1.5 * force,
      picture: picture(240, 240, flare(118, trail, 3, 11)),
      glow: true,
      alpha: 0,
      depth: 5,
    },
    ...chips.limbs,
  };
  const hit = blowAt;
  // The weapon's angles are added to its resting 56 degrees: -108 leans it 52 to the right, 4
  // carries it slightly past the target, and 0 puts its head back on (0,0). The trail shows from
  // 0.05 before the blow, while the weapon is still swinging.
  const animation: AnimationSource = {
    duration,
    events: [[hit, 'lands']],
    bones: {
      weapon: {
        // The weapon appears, is drawn back, strikes, bounces a little and disappears.
        angle: ease(0, -70, 0.12, -92, 0.32, -108, 0.34, -104, hit, 4, hit + 0.07, -7, hit + 0.15, 0, 1.2, -3),
        ...both(ease(0, 0.3, 0.12, 1.08, 0.2, 1, 0.95, 1, 1.2, 0.86)),
        x: sharp(hit, 0, hit + 0.03, -7, hit + 0.06, 6, hit + 0.09, -4, hit + 0.12, 0),
      },
      star: { ...both(sharp(hit, 0.2, hit + 0.05, 1.15, hit + 0.13, 0.9, hit + 0.2, 0.3)), angle: sharp(hit, -8, hit + 0.2, 12) },
      flash: both(sharp(hit, 0.3, hit + 0.05, 1.1, hit + 0.4, 0.8)),
      ring: both(ease(hit, 0.2, hit + 0.42, 1.4)),
      cracks: both(ease(hit, 0.3, hit + 0.1, 1.06, hit + 0.2, 1)),
      ...chips.bones,
    },
    slots: {
      weapon: { alpha: sharp(0, 0, 0.08, 1, 0.95, 1, 1.2, 0) },
      trail: { alpha: sharp(0, 0, hit - 0.05, 0, hit - 0.02, 1, hit + 0.05, 0.9, hit + 0.2, 0) },
      star: seen(hit, hit + 0.2, { soft: 0.06 }),
      flash: seen(hit, hit + 0.4, { soft: 0.3 }),
      ring: seen(hit, hit + 0.42, { soft: 0.28 }),
      cracks: { alpha: sharp(0, 0, hit, 0, hit + 0.01, 1, hit + 0.4, 0.9, 1.15, 0) },
      ...chips.slots,
    },
  };
  return { ...figure(limbs), animations: { animation } };
}
