import { picture } from '#art/draw';
import { bull } from '#art/effects/emblems/animals';
import { hitPanel } from '#art/effects/hitPanel';

/** The bull's fight: the win stands 75 above the foot, the blow's number above the bull. */
export default { img_2: picture(470, 270, hitPanel({ half: 150, high: 36, y: -80, colour: '#c8281e', emblem: bull, hit: 6 }), [235, 266]) };
