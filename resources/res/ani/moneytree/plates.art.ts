import { picture } from '#art/draw';
import { hitPanel } from '#art/effects/hitPanel';
import { sapling } from '#art/skeletons/moneyTree';

const stage = (half: number, high: number, y: number, hit: number) =>
  picture(2 * half + 190, 2 * high + 250, hitPanel({ half, high, y, colour: '#7a3ae0', emblem: sapling, hit }));

/** The plate with the gold that has been shaken out of the money tree, in three stages. */
export default { img_1: stage(92, 23, -3, 1), img_2: stage(110, 27, -1, 4), img_3: stage(146, 34, 18, 8) };
