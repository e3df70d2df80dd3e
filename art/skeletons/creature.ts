import type { AnimationSource, SkeletonSource, SlotTracks } from '#engine/animation/SkeletonSource';
import { resized } from '../draw';
import { calmed, ease, show, sized, together } from './motion';
import { still } from './still';

/** How long each animation takes, and after how long a caught creature has grown limp. */
type Seconds = Record<'run' | 'turn' | 'die' | 'limp' | '1', number>;

/** Movements of a creature's own, by animation: laid over those that all have. In "die" all parts are at rest again when it is limp. */
export type OwnMovements = (seconds: Seconds) => Record<string, Partial<AnimationSource>>;

export interface Creature extends Omit<SkeletonSource, 'animations'> {
  /** Seconds of one beat. */
  beat: number;
  /** The body's movement, `beats` times within the duration, at its usual strength or another. */
  swim: (duration: number, beats: number, strength: number) => AnimationSource;
  /** How the body bends on its way round in a turn, if it doesn't just swim on. */
  bend?: ((duration: number) => AnimationSource) | undefined;
  own?: OwnMovements | undefined;
}

/** How much coarser the picture of a dead creature is: it sinks and fades. */
const coarse = 1.5;

/**
 * A creature's four animations, made from its way to swim; the one in which it swims on has two names, as the room calls
 * it "animation" in some creatures and "run" in others. The second bone carries the whole of it. Where there is a picture
 * with "Shut" behind the name of a slot's own, the slot winks with it; one with "Caught" shows once the creature has been
 * caught.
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
    // Once round in a tight loop, the body bent along it, and on.
    turn: together(
      bend?.(turn) ?? swim(turn, 1, 1),
      move({ angle: ease(0, 0, turn * 0.12, -8, turn * 0.9, 366, turn, 360), y: ease(0, 0, turn * 0.5, 26, turn, 0) }),
    ),
    // A shudder, then it rolls belly up and grows limp. One picture takes the place of all parts, sinks and fades.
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
    // Out of the deep, from far away, with strong strokes.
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
