import { picture } from '#art/draw';
import { dragon } from '#art/effects/emblems/animals';
import { hitPanel } from '#art/effects/hitPanel';

/** The panel that shows what the strikes of the beaten dragon god have won. The number is 5 below the middle. */
export default { coinBg2: picture(560, 370, hitPanel({ half: 196, high: 44, y: 5, colour: '#0f8a6a', emblem: dragon, hit: 8 })) };
