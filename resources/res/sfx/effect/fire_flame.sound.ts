import { shot } from '../../../../tools/sound/shots';

/** The shot of fire cannons: a breath of air that begins to burn. */
export default shot([{ wave: 'noise', bandpass: [500, 1500, 700], resonance: 1, attack: 0.015, decay: 0.13, volume: 0.9 }], 0.7);
