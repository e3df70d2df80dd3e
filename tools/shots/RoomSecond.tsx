import type { Node } from '#engine/Node';
import { collecting } from './pages/roomButtons';
import { suits } from './pages/topPanels';
import { sitDown, table } from './Room';

/** A second room, whose players collect suits, soul stones and what the lucky bag holds. */
export default table(suits, collecting);

export const sample = (root: Node) => sitDown(root, 2, undefined, 2);
