import { skeleton } from '../../../../../tools/sound/creatures';

/** Hit number 5 on the skeleton king: his lick climbs. */
export default skeleton('B4 D5 E5 _ _');
