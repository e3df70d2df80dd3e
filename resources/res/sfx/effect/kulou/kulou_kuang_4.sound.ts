import { skeleton } from '../../../../../tools/sound/creatures';

/** Hit number 4 on the skeleton king: his lick climbs. */
export default skeleton('A4 _ B4 D5 _');
