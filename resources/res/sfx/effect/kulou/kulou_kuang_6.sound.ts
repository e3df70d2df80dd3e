import { skeleton } from '../../../../../tools/sound/creatures';

/** Hit number 6 on the skeleton king: his lick climbs. */
export default skeleton('D5 _ E5 G5 _');
