import { shot } from '../../../../tools/sound/shots';

/** The shot of metal cannons: a dry bang, and the bolt that slides back. */
export default shot([
  { wave: 'square', note: 'A4', fm: { ratio: 1.41, depth: 0.6 }, bandpass: 1500, at: 0.03, decay: 0.035, volume: 0.25 },
]);
