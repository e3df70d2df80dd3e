import { picture, place } from '#art/draw';
import { shafts } from '#art/fish/sea';

/**
 * Rays of sunlight without a sea. The game moves and fades them over one. They don't touch the sides of the picture, so no edge is visible.
 */
export default { rays: picture(1600, 900, place(280, 0, shafts(31, 7, '#e6fdff', 0.9, 850)), [0, 0]) };
