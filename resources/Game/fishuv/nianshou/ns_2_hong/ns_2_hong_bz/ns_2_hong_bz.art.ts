/*
 * Makes a strip of nine from the shared impact drawing.
 */
import { strip } from '#art/draw';
import { impact } from '#art/skeletons/yearBeast/blasts';

export default strip('ns_2_hong_bz', 9, impact);
