import { shot } from '../../../../tools/sound/shots';

/** The shot of cannons that are sea creatures: they spit. */
export default shot(
  [
    { wave: 'sine', note: 'A4', bend: [-9, 2, 7], attack: 0.006, decay: 0.09, volume: 0.9 },
    { wave: 'sine', note: 'A5', bend: [-9, 2, 7], attack: 0.006, decay: 0.07, volume: 0.5 },
    { wave: 'noise', bandpass: [900, 2200], attack: 0.01, decay: 0.06, volume: 0.6 },
  ],
  0.5,
);
