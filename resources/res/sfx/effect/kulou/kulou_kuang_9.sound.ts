import { skeleton } from '../../../../../tools/sound/creatures';

/** Hit number 9 on the skeleton king: his lick climbs. */
export default skeleton('A5 B5 . A5 B5 D6 _');
