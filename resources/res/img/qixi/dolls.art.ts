import { dolls } from '#art/dolls';
import { place } from '#art/draw';
import { icon } from '#art/items';

/** The dolls of the claw machine, by their numbers. The last one is rare. */
export default Object.fromEntries(dolls.map((doll, i) => [`doll_${i + 1}`, icon(place(0, 6, doll, { scale: 0.87 }))]));
