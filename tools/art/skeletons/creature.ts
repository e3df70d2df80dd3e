import type { AnimationSource, SkeletonSource } from '#engine/animation/SkeletonSource';
import { ease, together } from './motion';

type Seconds = Record<'run' | 'turn' | 'die' | '1', number>;

/** Movements of a creature's own, by animation: laid over those that all have. */
export type OwnMovements = (seconds: Seconds) => Record<string, Partial<AnimationSource>>;

export interface Creature extends Omit<SkeletonSource, 'animations'> {
  /** Seconds of one beat. */
  beat: number;
  /** The body's movement, `beats` times within the duration, at its usual strength or another. */
  swim: (duration: number, beats: number, strength: number) => AnimationSource;
  own?: OwnMovements | undefined;
}

/**
 * A creature's four animations, made from its way to swim. The second bone carries the whole of it. Where
 * there is a picture with "Shut" behind the name of a slot's own, the slot winks with it; one with "Caught" shows once
 * the creature has been caught.
 */
export function creature({ beat, swim, own, ...skeleton }: Creature): SkeletonSource {
  const { pictures, slots } = skeleton;
  const whole = skeleton.bones[1]?.name ?? '';
  const seconds: Seconds = { run: beat * 4, turn: beat, die: 1.6, '1': beat };

  const show = (ending: 'Shut' | 'Caught', from: number, to?: number): Partial<AnimationSource> => ({
    slots: Object.fromEntries(
      slots.flatMap(({ name, picture = name }) => {
        if (!pictures[picture + ending]) return [];
        const keys: [number, string][] = [
          [0, picture],
          [from, picture + ending],
        ];
        if (to) keys.push([to, picture]);
        return [[name, { picture: keys }]];
      }),
    ),
  });
  const fade = (...keys: number[]) => ({ slots: Object.fromEntries(slots.map(({ name }) => [name, { alpha: ease(...keys) }])) });
  const move = (tracks: NonNullable<AnimationSource['bones']>[string]) => ({ bones: { [whole]: tracks } });

  const animations: Record<string, AnimationSource> = {
    run: together(swim(seconds.run, 4, 1), show('Shut', beat * 2.3, beat * 2.3 + 0.14)),
    // Once about itself, and on.
    turn: together(
      swim(seconds.turn, 1, 1),
      move({ scaleX: ease(0, 1, beat * 0.5, -1, beat, 1), angle: ease(0, 0, beat * 0.5, 8, beat, 0) }),
    ),
    // A shudder, then belly up and down into the dark.
    die: together(
      together(swim(seconds.die, 3, 0.7), together({ ...fade(0, 1, 1.1, 1, 1.6, 0), duration: seconds.die }, show('Caught', 0.05))),
      move({
        angle: ease(0, 0, 0.12, 14, 0.26, -12, 0.4, 8, 0.6, 0),
        scaleX: ease(0, 1, 0.12, 1.1, 0.26, 0.95, 0.4, 1),
        scaleY: ease(0, 1, 0.12, 0.86, 0.26, 1.08, 0.5, 1, 0.95, -1),
        y: ease(0, 0, 0.5, 14, 1.6, -60),
      }),
    ),
    // Out of the dark with strong strokes.
    '1': together(
      together(swim(seconds['1'], 2, 1), fade(0, 0, beat * 0.35, 1)),
      move({
        x: ease(0, -70, beat, 0),
        scaleX: ease(0, 0.55, beat * 0.6, 1.06, beat, 1),
        scaleY: ease(0, 0.55, beat * 0.6, 0.97, beat, 1),
      }),
    ),
  };
  for (const [name, movement] of Object.entries(own?.(seconds) ?? {})) {
    animations[name] = together(animations[name] ?? { duration: 1 }, movement);
  }
  return { ...skeleton, animations };
}
