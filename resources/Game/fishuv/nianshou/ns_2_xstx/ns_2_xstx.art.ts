/*
 * Makes a strip of twelve from the shared farewell drawing.
 */
import { strip } from '#art/draw';
import { farewell } from '#art/skeletons/yearBeast/blasts';

export default strip('ns_2_xstx', 12, farewell);
