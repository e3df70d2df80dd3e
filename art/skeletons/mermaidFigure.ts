/*
 * Assembles a mermaid from one table of limbs: a jointed tail from `arms`, the hand-placed parts
 * of the guard, and the caller's `more`, minus the names in `without`. `figure` turns the table
 * into a skeleton, and `creature` gets it together with the entry and swimming movements. The keys
 * of the table tie it all together, because `on`, the entry pose and the swimming tracks refer to
 * limbs by name.
 */
import type { SkeletonSource } from '#engine/animation/SkeletonSource';
import { arms } from './arms';
import { creature } from './creature';
import { cut } from './cut';
import { figure, type Limb } from './figure';
import * as guard from './mermaid';
import { ease, wave } from './motion';

interface Dress {
  /** Changes the colours of a drawing. */
  dyed?: (drawing: string) => string;
  /** Additional limbs. */
  more?: Record<string, Limb>;
  /** Limbs of the guard that this mermaid doesn't have. */
  without?: readonly string[];
}

/** A mermaid. One kind guards the palace, another rules the sea. */
export function mermaid({ dyed = (drawing) => drawing, more = {}, without = [] }: Dress = {}): SkeletonSource {
  // The fluke hangs on `tail10`, which the table below doesn't define, so it is expected from this
  // call. Mind that when changing the number of joints.
  const { limbs: tail, swing } = arms(
    { drawing: dyed(guard.tail), along: guard.tailLine, ink: guard.ink, joints: [0, 20, 40, 60, 79, 98, 116, 134, 151, 168, 184] },
    { tail: { on: 'whole', at: [0, 36], angle: 98, curl: [-4, -12, -15, -13] } },
  );
  const [glowAt, glow] = guard.tridentGlow;
  const look = { drawing: dyed(guard.gaze.drawing), shut: guard.gaze.shut, caught: guard.gaze.caught };
  // `more` is spread last, so a limb in it replaces the guard's limb of the same name whole, not
  // field by field.
  const limbs: Record<string, Limb> = {
    root: { at: [-16, 4] },
    whole: { on: 'root', at: [-16, 4] },
    ...tail,
    fluke: { on: 'tail10', at: -14, picture: cut(dyed(guard.fluke)), depth: -0.5 },
    hipFin: { on: 'whole', at: [-32, 44], angle: 30, picture: cut(dyed(guard.hipFin)), depth: -1 },
    chest: { on: 'whole', at: [0, 30], drawing: guard.torso, depth: 1 },
    mane: { on: 'chest', at: [0, -150], drawing: dyed(guard.mane), depth: -2 },
    armour: { on: 'chest', at: [0, 30], drawing: dyed(guard.armour), depth: 2 },
    tridentArm: { on: 'chest', at: [-34, -62], drawing: dyed(guard.tridentArm), depth: 3 },
    trident: { on: 'tridentArm', at: [-90, -74], drawing: dyed(guard.trident), depth: 4 },
    fist: { on: 'tridentArm', at: [-90, -74], drawing: guard.fist, depth: 5 },
    head: { on: 'chest', at: [0, -90], drawing: dyed(guard.face), depth: 6 },
    gaze: { on: 'head', at: [0, -124], ...look, depth: 7 },
    fringe: { on: 'head', at: [0, -160], drawing: dyed(guard.fringe), depth: 8 },
    diadem: { on: 'head', at: [0, -170], drawing: dyed(guard.diadem), depth: 9 },
    shieldArm: { on: 'chest', at: [34, -62], drawing: dyed(guard.shieldArm), depth: 10 },
    shield: { on: 'shieldArm', at: [78, -10], drawing: guard.shield, depth: 11 },
    glow: { on: 'trident', at: glowAt, picture: cut(glow), depth: 3.5, alpha: 0.8 },
    ...more,
  };
  // Only the named keys go. Without `trident`, for example, `glow` stays and still hangs on
  // 'trident', unless it is named too.
  for (const name of without) delete limbs[name];
  return creature({
    ...figure(limbs),
    beat: 1.4,
    // The trident starts one and a half turns back, at -540, overshoots to 14 at three quarters of
    // `entry`, and settles. Both tracks end at 0, so she finishes in her resting pose.
    own: ({ '1': entry }) => ({
      // She spins her trident and stands guard.
      '1': {
        bones: {
          trident: { angle: ease(0, -540, entry * 0.75, 14, entry, 0) },
          tridentArm: { angle: ease(0, 0, entry * 0.4, -34, entry * 0.8, 5, entry, 0) },
        },
      },
    }),
    swim: (duration, beats, strength) => {
      const turn = (size: number, lag = 0) => ({ angle: wave(duration, size * strength, { beats, lag }) });
      const bones = {
        ...swing(duration, 7 * strength, { beats, lag: 0.08 }),
        whole: { y: wave(duration, 9 * strength, { beats, lag: 0.2 }) },
        chest: turn(3, 0.5),
        head: turn(4, 0.7),
        mane: { ...turn(5, 0.9), scaleX: wave(duration, 0.05, { beats, lag: 0.3, middle: 1 }) },
        fluke: turn(16, 0.95),
        hipFin: turn(14, 0.3),
        tridentArm: turn(5, 0.1),
        shieldArm: turn(5, 0.6),
        shield: turn(4, 0.8),
      };
      // Tracks of limbs in `without` are dropped here, so that none moves a bone that was taken
      // away. The glow swings between 0.6 and 1, around its resting alpha of 0.8.
      return {
        duration,
        bones: Object.fromEntries(Object.entries(bones).filter(([name]) => !without.includes(name))),
        slots: { glow: { alpha: wave(duration, 0.2, { beats, middle: 0.8 }) } },
      };
    },
  });
}
