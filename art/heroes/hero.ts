import type { AnimationSource, SkeletonSource } from '#engine/animation/SkeletonSource';
import { glow, oval, type Point, picture } from '../draw';
import { cut } from '../skeletons/cut';
import { figure, type Limb } from '../skeletons/figure';
import { together, wave } from '../skeletons/motion';
import type { Eyes } from './face';

export interface HeroLimb extends Limb {
  /** How far the limb swings as the hero breathes, in degrees to each side, and how much later than the body, in breaths. */
  sway?: number;
  lag?: number;
}

interface Hero {
  /** The hero's limbs. The feet stand on (0,0). Limbs without `on` hang on the body, and the limb "head" turns and carries the eyes. */
  limbs: Record<string, HeroLimb>;
  eyes: Eyes;
  /** When the hero winks in the calm loop, or from when to when the eyes laugh. */
  looks: Looks;
  /** A small gesture within the loop, mostly between the seconds 4 and 7. */
  gesture?: Partial<AnimationSource>;
  /** More animations. They are made from the hero's breathing. */
  own?: (breathe: Breathe) => Record<string, AnimationSource>;
}
type Looks = readonly (readonly [from: number, to?: number])[];
export type Breathe = (duration: number, breaths: number) => AnimationSource;

/** The length of the calm loop, in seconds. */
export const calm = 7.2;

/** A character that stands beside a window's content. It breathes, winks, and makes a small gesture now and then. */
export function hero({ limbs, eyes, looks, gesture = {}, own }: Hero): SkeletonSource {
  const all: Record<string, HeroLimb> = {
    root: { at: [0, 0] },
    whole: { on: 'root', at: [0, 0] },
    body: { on: 'whole', at: [0, 0] },
    head: { on: 'body', at: [0, -166] },
  };
  for (const [name, limb] of Object.entries(limbs)) all[name] = { on: 'body', ...limb };
  all.eyes = { on: 'head', at: eyes.at, drawing: eyes.open, depth: 5, ...all.eyes };
  const skeleton = figure(all);

  const breathe: Breathe = (duration, beats) => ({
    duration,
    bones: {
      ...Object.fromEntries(
        Object.entries(all).flatMap(([name, { sway, lag = 0.2 }]) =>
          sway ? [[name, { angle: wave(duration, sway, { beats, lag }) }]] : [],
        ),
      ),
      body: { scaleY: wave(duration, 0.014, { beats, middle: 1 }) },
      head: { angle: wave(duration, 1.4, { lag: 0.1 }), y: wave(duration, 1.6, { beats, lag: 0.1 }) },
    },
  });
  return {
    ...skeleton,
    pictures: { ...skeleton.pictures, eyesShut: cut(eyes.shut, eyes.at), eyesMerry: cut(eyes.merry, eyes.at) },
    animations: {
      idle: together(together(breathe(calm, 3), look(calm, looks)), gesture),
      ...own?.(breathe),
    },
  };
}

/** Adds names under which the game may ask for the same animations. Each alias has the name of the animation that it plays. */
export const alsoNamed = (skeleton: SkeletonSource, aliases: Record<string, string>): SkeletonSource => ({ ...skeleton, aliases });

/** One figure in several colours, each of which is a skin. */
export function inColours<Name extends string>(colours: Record<Name, string>, draw: (colour: string) => SkeletonSource): SkeletonSource {
  const [first, ...others] = Object.keys(colours) as Name[];
  const plain = draw(colours[first as Name]);
  const pictures = { ...plain.pictures };
  const skins: Record<string, Record<string, string>> = { [first as Name]: {} };
  for (const name of others) {
    const own = draw(colours[name]);
    const skin: Record<string, string> = {};
    for (const { name: slot, picture } of own.slots) {
      if (!picture || own.pictures[picture] === plain.pictures[picture]) continue;
      pictures[`${picture}_${name}`] = own.pictures[picture] ?? '';
      skin[slot] = `${picture}_${name}`;
    }
    skins[name] = skin;
  }
  return { ...plain, pictures, skins };
}

/** Eyes that wink at these times, or laugh from one time to another. */
export function look(duration: number, moments: Looks): Partial<AnimationSource> {
  const keys: [number, string][] = [[0, 'eyes']];
  for (const [from, to] of moments) keys.push([from, to ? 'eyesMerry' : 'eyesShut'], [Math.min(duration, to ?? from + 0.13), 'eyes']);
  return { slots: { eyes: { picture: keys } } };
}

/** Soft light around a place, to be added to the colours below it. Its picture is small and gets stretched. */
export const halo = (at: Point, reach: number, colour: string) => ({
  at,
  picture: picture(
    128,
    128,
    oval(0, 0, 64, 64, glow(`${colour}e8`, `${colour}a8 25%`, `${colour}58 50%`, `${colour}1c 75%`, `${colour}00`)),
  ),
  scale: reach / 64,
  glow: true,
});
