import { skeleton } from '../../../../../tools/sound/creatures';

/** Hit number 8 on the skeleton king: his lick climbs. */
export default skeleton('G5 A5 . G5 A5 _');
