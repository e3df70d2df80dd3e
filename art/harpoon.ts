import { line, shape } from './draw';
import { gold, post, thing } from './items';

/** A barbed harpoon for dragons, upright and about 100 long. (0,0) is on its shaft. */
export const harpoon =
  post('-4.4,-14 -4.4,-14 4.4,-14 4.4,-14 4.4,48 4.4,48 -4.4,48 -4.4,48', '#a8622e', 3.2) +
  post('-5.4,6 -5.4,6 5.4,6 5.4,6 5.4,28 5.4,28 -5.4,28 -5.4,28', '#e0302a', 3) +
  line('M-4 11L4 15M-4 17L4 21M-4 23L4 27', '#ffd08a', 2) +
  thing('0,-50 0,-50 9,-34 17,-12 17,-12 7,-17 5,-8 5,-8 -5,-8 -5,-8 -7,-17 -17,-12 -17,-12 -9,-34', '#a8c8f0') +
  shape('M0 -45L0 -12L-4 -12L-5 -20L-12 -17L-7 -33Z', '#ffffff90') +
  post('-8,-10 -8,-10 8,-10 8,-10 7,0 7,0 -7,0 -7,0', gold, 3);
