import { skeleton } from '../../../../../tools/sound/creatures';

/** The guitar melody for strike number 4 of the beaten skeleton king. It gets higher with each strike. */
export default skeleton('A4 _ B4 D5 _');
