import type { AnimationSource, SkeletonSource } from '#engine/animation/SkeletonSource';
import { blend, clipped, down, glow, line, oval, picture, shadowed, shape } from '../draw';
import { excerpt } from '../skeletons/excerpt';
import { wave } from '../skeletons/motion';
import { reduced } from '../skeletons/reduced';
import { metal, white } from '../windows/materials';

/** What players see through a room's gate, and the hero in front of it. */
export interface Beyond {
  /** The colours of the water, from top to bottom. */
  water: readonly [light: string, middle: string, deep: string];
  /** Things in the water, between -80 and 80, which stand on the ground at the height 40. */
  view: string;
  /** The colour of the gate's enamel. */
  colour: string;
  hero: SkeletonSource;
  /** The name of the hero's animation. */
  plays: string;
  /** The size of the hero, and the place of the feet. */
  size: number;
  feet?: readonly [x: number, y: number];
}

/** The length of the animation, in seconds. */
const seconds = 7.2;
const ink = '#3a1a05';

/** Half the gate's width, its highest point and its lowest. */
const [half, top, foot] = [98, -158, 158];
const floor = 42;

/** The gate's outline, smaller by `by` on each side. */
function arch(by: number): string {
  const [x, high, low, round] = [half - by, top + by, foot - by, 26 - by / 2];
  const shoulder = high + 96;
  return (
    `M${-x} ${low - round}Q${-x} ${low} ${-x + round} ${low}L${x - round} ${low}Q${x} ${low} ${x} ${low - round}` +
    `L${x} ${shoulder}C${x} ${high + 36} ${x * 0.62} ${high} 0 ${high}C${-x * 0.62} ${high} ${-x} ${high + 36} ${-x} ${shoulder}Z`
  );
}

const beam = (x: number, wide: number) => shape(`M${x} -150L${x + wide} -150L${x + wide * 2.6 - 34} 40L${x - 50} 40Z`, '#ffffff26');

/** A golden gate with a sea behind it. Its lower part is plain, because the game writes there what the room requires. */
function gate({ water, view, colour }: Beyond): string {
  const dark = blend(colour, '#04102a', 0.72);
  return (
    shadowed(5, shape(arch(0), ink)) +
    shape(arch(3), metal('#ffbe3c', ink)) +
    shape(arch(10), ink) +
    shape(arch(12), down(blend(colour, white, 0.35), `${colour} 50%`, blend(colour, ink, 0.45))) +
    shape(arch(17), ink) +
    clipped(
      arch(19),
      shape('M-99 -160L99 -160L99 60L-99 60Z', down(...water)) +
        beam(-60, 18) +
        beam(-6, 26) +
        beam(44, 14) +
        view +
        oval(0, -30, 84, 100, glow('#ffffff90', '#ffffff30 55%', '#ffffff00')) +
        oval(0, floor + 10, 120, 24, down(blend(water[0], white, 0.6), water[1])) +
        shape(`M-99 ${floor}L99 ${floor}L99 170L-99 170Z`, down(blend(colour, dark, 0.45), dark)) +
        line(`M-99 ${floor}L99 ${floor}`, '#ffffff70', 2.5),
    ) +
    line(arch(5), '#ffffff90', 1.6)
  );
}

const prefixed = (name: string, prefix: string) => `${prefix}${name}`;

/** The view through the gate and the hero, as parts of a skeleton whose names begin with `prefix`. */
function scene(beyond: Beyond, prefix: string) {
  const { hero, plays, size, feet = [0, -36] } = beyond;
  const small = reduced(excerpt(hero, plays, 'stands', seconds), size);
  const name = (own: string) => prefixed(own, prefix);
  const [root, ...bones] = small.bones;
  const { bones: moves = {}, slots: looks = {} } = small.animations.stands as AnimationSource;
  const renamed = <Value>(all: Record<string, Value>) => Object.fromEntries(Object.entries(all).map(([own, value]) => [name(own), value]));
  return {
    pictures: { [name('gate')]: picture(230, 346, gate(beyond)), ...renamed(small.pictures) },
    bones: [
      { ...root, name: name(root?.name ?? ''), parent: 'root', x: feet[0], y: feet[1] },
      ...bones.map((bone) => ({ ...bone, name: name(bone.name), parent: name(bone.parent ?? '') })),
    ],
    slots: [
      { name: name('gate'), bone: 'root', picture: name('gate') },
      ...small.slots.map((slot) => ({
        ...slot,
        name: name(slot.name),
        bone: name(slot.bone),
        ...(slot.picture && { picture: name(slot.picture) }),
      })),
    ],
    moves: renamed(moves),
    looks: Object.fromEntries(
      Object.entries(looks).map(([slot, tracks]) => [
        name(slot),
        {
          ...tracks,
          ...(tracks.picture && {
            picture: tracks.picture.map(([time, shown]): [number, string | null] => [time, shown === null ? null : name(shown)]),
          }),
        },
      ]),
    ),
  };
}

/** The entrance of a room, or of several rooms that share a gate. Each room has an animation of its own. */
export function entrance(rooms: Record<string, Beyond>): SkeletonSource {
  const scenes = Object.entries(rooms).map(([animation, beyond], i) => ({ animation, ...scene(beyond, `${'ab'[i]}_`) }));
  return {
    pictures: Object.assign({}, ...scenes.map((one) => one.pictures)),
    bones: [{ name: 'root' }, ...scenes.flatMap((one) => one.bones)],
    slots: scenes.flatMap((one) => one.slots),
    animations: Object.fromEntries(
      scenes.map((shown) => {
        const others = scenes.filter((one) => one !== shown).flatMap((one) => one.slots);
        const hidden = Object.fromEntries(others.map((slot) => [slot.name, { alpha: [[0, 0]] as [number, number][] }]));
        const moves = { root: { y: wave(seconds, 2) }, ...shown.moves };
        return [shown.animation, { duration: seconds, bones: moves, slots: { ...shown.looks, ...hidden } }];
      }),
    ),
  };
}
