import type { Node } from '#engine/Node';
import suits, { sample as showSuits } from '../../resources/Prefabs/ModuleFishUICrabInfoLayer';
import { collecting } from './pages/roomButtons';
import { sitDown, table } from './Room';

/** A second room, whose players collect suits, soul stones and what the lucky bag holds. */
export default table(suits, collecting);

export const sample = (root: Node) => {
  showSuits();
  sitDown(root, 2, undefined, 2);
};
