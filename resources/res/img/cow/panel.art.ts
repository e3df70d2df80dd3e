import { picture } from '#art/draw';
import { bull } from '#art/effects/emblems/animals';
import { hitPanel } from '#art/effects/hitPanel';

/**
 * The panel that shows what the strikes of the caught bull have won. The number is 84 above the panel's lower edge, and that of the strike
 * is above the bull.
 */
export default { img_2: picture(470, 270, hitPanel({ half: 150, high: 36, y: -80, colour: '#c8281e', emblem: bull, hit: 6 }), [235, 266]) };
