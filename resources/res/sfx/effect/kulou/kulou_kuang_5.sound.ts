import { skeleton } from '../../../../../tools/sound/creatures';

/** The guitar melody for strike number 5 of the beaten skeleton king. It gets higher with each strike. */
export default skeleton('B4 D5 E5 _ _');
