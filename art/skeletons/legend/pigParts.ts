/*
 * Puts the pig's drawings on a tree of limbs, where `on` names the parent and `like` takes over
 * another limb's picture. The names are those of the monkey's parts, so that moves such as the
 * raid fit both: `plumes` carries the ears here, and `crown` the hat. Each call builds a new table
 * for the chosen outfit.
 */
import { cut } from '../cut';
import type { Limb } from '../figure';
import { flash, ring } from '../flashes';
import { arms, bodies, cape, cloud, ears, eyes, hats, head, legs, rake, tail } from './pig';

/** All parts of the pig, in armour or as a travelling monk. */
export function pigParts(wear: 'marshal' | 'monk'): Record<string, Limb> {
  const [upper, fore] = arms[wear];
  // The order of painting comes from `depth`, not from the order of the list. The rake at 11.5
  // lies between the near upper arm at 11 and the near forearm at 12, so the hand closes over the
  // pole. The ears at 6.5 are behind the head but in front of the chest. `hit`, `ring` and `flash`
  // hang on `root`, so the scale and the jumps of `whole` don't move them.
  return {
    root: { at: [0, 0] },
    whole: { on: 'root', at: [0, 0], scale: 0.82 },
    ...(wear === 'monk' ? { cloud: { on: 'whole', at: [0, 196], picture: cut(cloud, [0, 0]), depth: 1 } } : {}),
    hips: { on: 'whole', at: [0, 50] },
    tail: { on: 'hips', at: [-92, 60], picture: cut(tail, [0, 0]), depth: 0.5 },
    farLeg: { on: 'hips', at: [44, 78], angle: 12, picture: cut(legs[wear], [0, 0]), depth: 2 },
    nearLeg: { on: 'hips', at: [-42, 82], angle: -8, like: 'farLeg', depth: 3 },
    chest: { on: 'hips', at: [0, 50], drawing: bodies[wear], depth: 5 },
    ...(wear === 'marshal' ? { cape: { on: 'chest', at: [-30, -50], drawing: cape, depth: 0 } } : {}),
    farArm: { on: 'chest', at: [76, -36], angle: -24, picture: cut(upper, [0, 0]), depth: 4 },
    farFore: { on: 'farArm', at: 56, angle: 74, picture: cut(fore, [0, 0]), depth: 4.1 },
    head: { on: 'chest', at: [6, -66], scale: 1.04, drawing: head, depth: 7 },
    plumes: { on: 'head', at: [14, -170], drawing: ears, depth: 6.5 },
    eyes: { on: 'head', at: [26, -154], drawing: eyes, depth: 8 },
    crown: { on: 'head', at: [14, -190], drawing: hats[wear], depth: 9 },
    nearArm: { on: 'chest', at: [-78, -34], angle: -128, like: 'farArm', depth: 11 },
    nearFore: { on: 'nearArm', at: 56, angle: -84, like: 'farFore', depth: 12 },
    weapon: { on: 'nearFore', at: 76, angle: -46, picture: cut(rake, [0, 0]), depth: 11.5 },
    /** The place where a blow lands. */
    hit: { on: 'root', at: [250, 170] },
    ring: { on: 'root', at: [170, 150], picture: ring(150), scale: 2, alpha: 0, depth: 14, glow: true },
    flash: { on: 'root', at: [170, 150], picture: flash(80), scale: 3, alpha: 0, depth: 14, glow: true },
  };
}
