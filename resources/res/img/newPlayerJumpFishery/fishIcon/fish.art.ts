import { fishIcon } from '../../../../../tools/art/fishIcon';
import { fishLooks } from '../../../../../tools/art/fishLooks';

/** By the fish's kind. */
export default Object.fromEntries(Object.entries(fishLooks).map(([kind, [look, view]]) => [kind, fishIcon(look, view)]));
