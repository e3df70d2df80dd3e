import { skeleton } from '../../../../../tools/sound/creatures';

/** The guitar melody for hit number 9 on the skeleton king. It gets higher with each hit. */
export default skeleton('A5 B5 . A5 B5 D6 _');
