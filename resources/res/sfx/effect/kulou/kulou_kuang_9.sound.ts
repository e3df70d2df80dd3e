import { skeleton } from '../../../../../tools/sound/creatures';

/** The guitar melody for strike number 9 of the beaten skeleton king. It gets higher with each strike. */
export default skeleton('A5 B5 . A5 B5 D6 _');
