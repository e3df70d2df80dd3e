import { skeleton } from '../../../../../tools/sound/creatures';

/** The guitar melody for strike number 8 of the beaten skeleton king. It gets higher with each strike. */
export default skeleton('G5 A5 . G5 A5 _');
