import { skeleton } from '../../../../../tools/sound/creatures';

/** The guitar melody for strike number 6 of the beaten skeleton king. It gets higher with each strike. */
export default skeleton('D5 _ E5 G5 _');
