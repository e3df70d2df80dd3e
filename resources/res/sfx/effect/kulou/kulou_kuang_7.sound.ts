import { skeleton } from '../../../../../tools/sound/creatures';

/** Hit number 7 on the skeleton king: his lick climbs. */
export default skeleton('E5 G5 . E5 G5 _');
