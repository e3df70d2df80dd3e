import { skeleton } from '../../../../../tools/sound/creatures';

/** Hit number 1 on the skeleton king: his lick climbs. */
export default skeleton('E4 _ G4 _');
