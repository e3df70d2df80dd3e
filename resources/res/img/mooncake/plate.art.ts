import { picture } from '#art/draw';
import { moonRabbit } from '#art/effects/emblems/animals';
import { hitPanel } from '#art/effects/hitPanel';

/** The plate that shows what a golden mooncake is worth. The number is 8 above the middle. */
export default {
  plate: picture(620, 340, hitPanel({ half: 200, high: 46, y: 8, colour: '#8a3ad0', emblem: moonRabbit, hit: 8 }), [310, 190]),
};
