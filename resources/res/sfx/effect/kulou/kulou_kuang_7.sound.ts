import { skeleton } from '../../../../../tools/sound/creatures';

/** The guitar melody for strike number 7 of the beaten skeleton king. It gets higher with each strike. */
export default skeleton('E5 G5 . E5 G5 _');
