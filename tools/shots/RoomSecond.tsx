import type { Node } from '#engine/Node';
import suits, { sample as showSuits } from '../../resources/Prefabs/ModuleFishUICrabInfoLayer';
import gauge, { sample as showStones } from '../../resources/Prefabs/ModuleFishUIWPQMNode';
import { sitDown, table } from './Room';

/** The second room, where players collect suits, soul stones and lucky bags. */
export default table(suits, gauge);

export const sample = (root: Node) => {
  showSuits();
  showStones(root);
  sitDown(root, 2, undefined, 2);
};
