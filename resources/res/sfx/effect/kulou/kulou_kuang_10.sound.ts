import { skeleton } from '../../../../../tools/sound/creatures';

/** Hit number 10 on the skeleton king: his lick climbs. */
export default skeleton('B5 D6 B5 D6 E6 _ _ _');
