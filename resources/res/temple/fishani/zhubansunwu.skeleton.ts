import type { AnimationSource } from '#engine/animation/SkeletonSource';
import { detailed } from '../../../../tools/art/skeletons/detailed';
import { figure, type Limb } from '../../../../tools/art/skeletons/figure';
import { flash, ring } from '../../../../tools/art/skeletons/flashes';
import { acting, cast } from '../../../../tools/art/skeletons/legend/cast';
import { movements } from '../../../../tools/art/skeletons/legend/fighter';
import { monkeyMoves } from '../../../../tools/art/skeletons/legend/monkeyMoves';
import { monkeyParts } from '../../../../tools/art/skeletons/legend/monkeyParts';
import { pigMoves } from '../../../../tools/art/skeletons/legend/pigMoves';
import { pigParts } from '../../../../tools/art/skeletons/legend/pigParts';
import { ease, sharp } from '../../../../tools/art/skeletons/motion';
import { burst, fading, layered } from '../../../../tools/art/skeletons/strikes';

// The monkey with his staff or the pig with his rake comes from the right, strikes at the middle, and is off again.

const unseen = ['cloud', 'ring', 'flash'];
const limbs: Record<string, Limb> = {
  root: { at: [0, 0] },
  ...cast('monkey', monkeyParts, { on: 'root', at: [0, 0] }, unseen),
  ...cast('pig', pigParts('monk'), { on: 'root', at: [0, 0] }, unseen),
  ring: { on: 'root', at: [0, 20], picture: ring(150), scale: 2, alpha: 0, depth: 30, glow: true },
  flash: { on: 'root', at: [0, 20], picture: flash(80), scale: 4, alpha: 0, depth: 30, glow: true },
};
const scene = figure(limbs);
const shown = (name: string) => scene.slots.map((slot) => slot.name).filter((slot) => slot.startsWith(name));

/** What one does while the other is away: he faces the left, and shows between these times. */
const strike = (name: string, other: string, hit: number, end: number, skill: AnimationSource, late: number): AnimationSource =>
  layered(acting(name, limbs, skill, late, end), {
    bones: {
      [name]: {
        x: ease(0, 860, 0.45, 270, hit - 0.3, 250, hit, 200, hit + 0.45, 230, end, 930),
        y: ease(0, 420, 0.45, 80, hit - 0.3, 80, hit, 110, hit + 0.45, 90, end, 440),
        scaleX: [[0, -1]],
        angle: [...ease(0, -40, 0.45, 0), ...ease(hit + 0.45, 0, end, -30)],
      },
      ...burst(hit, 1.6).bones,
    },
    slots: {
      ...fading(shown(other), [[0, 0]]),
      ...fading(
        shown(name).filter((slot) => !slot.endsWith('sweep')),
        sharp(0, 0, 0.1, 1, end - 0.1, 1, end, 0),
      ),
      ...burst(hit, 1.6).slots,
    },
  });

const monkey = movements(figure(monkeyParts), monkeyMoves);
const pig = movements(figure(pigParts('monk')), pigMoves);

export default {
  ...scene,
  pictures: detailed(scene.pictures, 1),
  animations: {
    hurt: strike('monkey', 'pig', 1.5, 2.4, monkey.skill as AnimationSource, -0.14),
    hurt2: strike('pig', 'monkey', 1.9, 2.8, pig.skill3 as AnimationSource, 1.16),
  },
};
