import { skeleton } from '../../../../../tools/sound/creatures';

/** Hit number 3 on the skeleton king: his lick climbs. */
export default skeleton('G4 A4 B4 _');
