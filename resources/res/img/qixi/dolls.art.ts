import { dolls } from '../../../../tools/art/dolls';
import { place } from '../../../../tools/art/draw';
import { icon } from '../../../../tools/art/items';

/** What the claw machine holds, in the order of its numbers; the last one is rare. */
export default Object.fromEntries(dolls.map((doll, i) => [`doll_${i + 1}`, icon(place(0, 6, doll, { scale: 0.87 }))]));
