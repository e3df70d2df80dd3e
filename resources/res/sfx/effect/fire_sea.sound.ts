import { shot } from '../../../../tools/sound/shots';

/** Cannons that live, with tentacles, fins and shells: they spit. */
export default shot([{ wave: 'sine', note: 'A4', bend: [-9, 2, 7], attack: 0.006, decay: 0.09, volume: 0.9 }], 0.5);
