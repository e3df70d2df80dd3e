import type { SkeletonSource } from '#engine/animation/SkeletonSource';
import { ease, wave } from '../skeletons/motion';

interface World {
  /**
   * The layers, drawn with the functions for a sea's layers: `soft` for the water and the rays, `hazy` for the distance, `clear` for the
   * ground.
   */
  water: string;
  far: string;
  middle: string;
  /** A layer of mist, drawn with `hazy`. It moves to and fro over the ground. */
  mist: string;
  rays: string;
}

const seconds = 12;

/** The background that appears together with a boss, as a skeleton whose animation "1" repeats for ever. */
export function world(pictures: World): SkeletonSource {
  const layers = [
    ['water', 4],
    ['far', 2],
    ['middle', 1],
    ['mist', 2],
    ['rays', 4],
  ] as const;
  return {
    pictures: { ...pictures },
    bones: [{ name: 'root' }, ...layers.map(([name, scale]) => ({ name, parent: 'root', scaleX: scale, scaleY: scale }))],
    slots: layers.map(([name]) => ({ name, bone: name, picture: name, ...(name === 'rays' ? { glow: true } : {}) })),
    animations: {
      '1': {
        duration: seconds,
        bones: {
          far: { x: wave(seconds, 7) },
          middle: { x: wave(seconds, 4, { lag: 0.5 }) },
          mist: { x: wave(seconds, 34, { lag: 0.2 }), y: wave(seconds, 6, { beats: 2 }) },
        },
        slots: { rays: { alpha: ease(0, 0.55, 4, 1, 7, 0.6, 9, 0.95, seconds, 0.55) }, mist: { alpha: ease(0, 0.8, 6, 1, seconds, 0.8) } },
      },
    },
  };
}
