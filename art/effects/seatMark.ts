import type { AnimationSource, SkeletonSource } from '#engine/animation/SkeletonSource';
import { deep } from '../cannons/parts';
import { ball, blend, down, line, oval, picture, shape } from '../draw';
import { ink } from '../items';
import { figure, type Limb } from '../skeletons/figure';
import { both, ease, wave } from '../skeletons/motion';
import { halo } from './light';
import { seen } from './moves';

const bubble = (colour: string) =>
  shape('M-18 62L0 96L18 62Z', ink) +
  oval(0, 0, 78, 78, ink) +
  shape('M-11 62L0 84L11 62Z', '#ffd25a') +
  oval(0, 0, 73, 73, down('#fff6b0', '#ffc83a 50%', '#c8780f')) +
  oval(0, 0, 66, 66, ink) +
  oval(0, 0, 63, 63, ball(blend(colour, '#ffffff', 0.6), `${colour} 55%`, deep(colour))) +
  line('M-48 -30Q-38 -48 -18 -56', '#ffffffc0', 5);

const pop = { mark: both(ease(0, 0.2, 0.05, 0.2, 0.17, 1.16, 0.27, 0.95, 0.36, 1)), ring: both(ease(0.08, 0.4, 0.5, 1.2)) };
const beat = 1.2;

interface Mark {
  colour: string;
  /** The limbs on the bone "mark", up to about 50 from its middle. */
  limbs: Record<string, Limb>;
  pictures?: Record<string, string>;
  moves: Omit<AnimationSource, 'duration'>;
  duration: number;
  /** If true, the movement repeats for ever. Otherwise the mark springs up and then stands still. */
  endless?: boolean;
}

/** A mark over another player's seat, while that player is busy with something found. */
export function seatMark({ colour, limbs, pictures, moves, duration, endless }: Mark): SkeletonSource {
  const skeleton = figure({
    root: { at: [0, 0] },
    ring: { on: 'root', at: [0, 0], picture: picture(190, 190, halo(92, '#ffc8a8')), glow: true, alpha: 0, depth: -1 },
    mark: { on: 'root', at: [0, 0], picture: picture(170, 200, bubble(colour)) },
    ...limbs,
  });
  return {
    ...skeleton,
    pictures: { ...skeleton.pictures, ...pictures },
    animations: {
      animation: {
        duration,
        bones: { ...(endless ? { mark: { y: wave(duration, 3, { beats: Math.round(duration / beat) }) } } : pop), ...moves.bones },
        slots: { ...(endless ? {} : { ring: seen(0.08, 0.5, { soft: 0.3 }) }), ...moves.slots },
      },
    },
  };
}
