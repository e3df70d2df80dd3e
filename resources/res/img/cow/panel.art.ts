import { picture } from '#art/draw';
import { bull } from '#art/effects/emblems/animals';
import { hitPanel } from '#art/effects/hitPanel';

/** The panel of the bull's fight. The win is 75 above its lower edge, and the number of the strike is above the bull. */
export default { img_2: picture(470, 270, hitPanel({ half: 150, high: 36, y: -80, colour: '#c8281e', emblem: bull, hit: 6 }), [235, 266]) };
