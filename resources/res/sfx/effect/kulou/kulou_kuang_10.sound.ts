import { skeleton } from '../../../../../tools/sound/creatures';

/** The guitar melody for strike number 10 of the beaten skeleton king. It gets higher with each strike. */
export default skeleton('B5 D6 B5 D6 E6 _ _ _');
