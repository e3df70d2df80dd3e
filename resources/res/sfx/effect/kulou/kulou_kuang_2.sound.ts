import { skeleton } from '../../../../../tools/sound/creatures';

/** Hit number 2 on the skeleton king: his lick climbs. */
export default skeleton('E4 G4 A4 _');
