import type { AnimationSource, SkeletonSource, SlotTracks } from '#engine/animation/SkeletonSource';
import { resized } from '../draw';
import { calmed, ease, show, sized, together } from './motion';
import { still } from './still';

/** How many seconds each animation takes, and how many pass until a caught creature has gone limp. */
type Seconds = Record<'run' | 'turn' | 'die' | 'limp' | '1', number>;

/**
 * Additional movements of a creature, by animation. They are added to the movements that all creatures have. In "die", all parts must be at
 * rest again when the creature goes limp.
 */
export type OwnMovements = (seconds: Seconds) => Record<string, Partial<AnimationSource>>;

export interface Creature extends Omit<SkeletonSource, 'animations'> {
  /** The length of one beat, in seconds. */
  beat: number;
  /** Returns the body's movement with so many `beats` within the duration. `strength` 1 is the usual strength. */
  swim: (duration: number, beats: number, strength: number) => AnimationSource;
  /** Returns how the body bends while the creature turns around. Without this it goes on swimming. */
  bend?: ((duration: number) => AnimationSource) | undefined;
  own?: OwnMovements | undefined;
}

/** How much coarser the picture of a dead creature is. Nobody notices, because it sinks and fades. */
const coarse = 1.5;

/**
 * Makes a creature's four animations from its swimming movement. The swimming animation has two names, because the room calls it
 * "animation" for some creatures and "run" for others. The second bone must carry the whole creature.
 * If a slot's picture has a twin with "Shut" at the end of its name, the slot winks with it. A twin with "Caught" is shown when the
 * creature has been caught.
 */
export function creature({ beat, swim, bend, own, ...skeleton }: Creature): SkeletonSource {
  const whole = skeleton.bones[1]?.name ?? '';
  const short = Math.max(0.9, beat);
  const seconds: Seconds = { run: beat * 4, turn: short, die: 1.9, limp: 1.2, '1': short };
  const { turn, die, limp } = seconds;
  const variant = (name: string, ending: 'Shut' | 'Caught') => (name + ending in skeleton.pictures ? name + ending : name);
  const pictures = {
    ...skeleton.pictures,
    still: resized(
      still(skeleton, (name) => variant(name, 'Caught')),
      1 / coarse,
    ),
  };

  const slots = (tracks: (picture: string) => SlotTracks): Record<string, SlotTracks> =>
    Object.fromEntries(skeleton.slots.flatMap(({ name, picture }) => (picture ? [[name, tracks(picture)]] : [])));
  const wink = slots((picture) => ({ picture: show(0, picture, beat * 2.3, variant(picture, 'Shut'), beat * 2.3 + 0.14, picture) }));
  const caught = slots((picture) => ({ picture: show(0, picture, 0.05, variant(picture, 'Caught'), limp, null) }));
  const move = (tracks: NonNullable<AnimationSource['bones']>[string]) => ({ bones: { [whole]: tracks } });

  const animations: Record<string, AnimationSource> = {
    run: together(swim(seconds.run, 4, 1), { slots: wink }),
    // The creature swims a tight loop with a bent body, and then goes on.
    turn: together(
      bend?.(turn) ?? swim(turn, 1, 1),
      move({ angle: ease(0, 0, turn * 0.12, -8, turn * 0.9, 366, turn, 360), y: ease(0, 0, turn * 0.5, 26, turn, 0) }),
    ),
    // The creature shudders, rolls on its back and goes limp. Then one picture replaces all parts, sinks and fades.
    die: together(
      {
        ...calmed(swim(limp, 3, 1.2)),
        duration: die,
        slots: { ...caught, still: { alpha: [...ease(0, 0), [limp - 0.001, 0, 'step'], ...ease(limp, 1, die, 0)] } },
      },
      move({
        x: ease(0, 0, 0.08, -9, 0.16, 8, 0.24, -5, 0.32, 0),
        y: ease(0, 0, 0.45, 26, die, -90),
        angle: ease(0, 0, 0.1, 12, 0.22, -10, 0.34, 6, 1.05, 186, 1.3, 177, die, 182),
      }),
    ),
    // The creature comes out of the deep with strong strokes.
    '1': together(
      swim(short, 2, 1),
      move({
        x: ease(0, -90, short, 0),
        y: ease(0, -30, short * 0.65, 8, short, 0),
        angle: ease(0, 24, short * 0.7, -4, short, 0),
        ...sized(0, 0.05, short * 0.65, 1.07, short, 1),
      }),
    ),
  };
  for (const [name, movement] of Object.entries(own?.(seconds) ?? {})) {
    animations[name] = together(animations[name] ?? { duration: 1 }, movement);
  }
  return {
    ...skeleton,
    pictures,
    bones: [...skeleton.bones, { name: 'still', parent: whole, scaleX: coarse, scaleY: coarse }],
    slots: [{ name: 'still', bone: 'still', picture: 'still', alpha: 0 }, ...skeleton.slots],
    animations,
    aliases: { animation: 'run' },
  };
}
