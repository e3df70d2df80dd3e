import { shot } from '../../../../tools/sound/shots';

/** Cannons of fire: a breath that catches light. */
export default shot([{ wave: 'noise', bandpass: [500, 1500, 700], resonance: 1, attack: 0.015, decay: 0.13, volume: 0.9 }], 0.7);
