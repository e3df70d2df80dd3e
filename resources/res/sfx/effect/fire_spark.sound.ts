import { shot } from '../../../../tools/sound/shots';

/** The shot of lightning cannons: an electric coil discharges. */
export default shot(
  [
    {
      wave: 'saw',
      note: 'A4',
      bend: [12, 3, 7, -5],
      fm: { ratio: 0.5, depth: 0.7 },
      lowpass: [2600, 900],
      highpass: 350,
      decay: 0.1,
      volume: 0.7,
    },
  ],
  0.6,
);
