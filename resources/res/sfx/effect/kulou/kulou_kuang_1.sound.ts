import { skeleton } from '../../../../../tools/sound/creatures';

/** The guitar melody for strike number 1 of the beaten skeleton king. It gets higher with each strike. */
export default skeleton('E4 _ G4 _');
