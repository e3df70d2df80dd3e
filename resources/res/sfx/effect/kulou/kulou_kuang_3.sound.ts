import { skeleton } from '../../../../../tools/sound/creatures';

/** The guitar melody for strike number 3 of the beaten skeleton king. It gets higher with each strike. */
export default skeleton('G4 A4 B4 _');
