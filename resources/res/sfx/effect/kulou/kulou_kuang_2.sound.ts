import { skeleton } from '../../../../../tools/sound/creatures';

/** The guitar melody for strike number 2 of the beaten skeleton king. It gets higher with each strike. */
export default skeleton('E4 G4 A4 _');
