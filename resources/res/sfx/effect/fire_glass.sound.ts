import { shot } from '../../../../tools/sound/shots';

/** The shot of cannons made of ice, glass or sugar: a small stone on a window. */
export default shot(
  [{ wave: 'sine', note: 'B5', fm: { ratio: 1.52, depth: 0.7, decay: 0.04 }, bend: [1, 0], decay: 0.11, volume: 0.6 }],
  0.6,
);
