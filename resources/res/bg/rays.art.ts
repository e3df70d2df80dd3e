import { picture, place } from '#art/draw';
import { shafts } from '#art/fish/sea';

/** Sunlight without a sea, to be moved and faded over one. No shaft touches the picture's sides. */
export default { rays: picture(1600, 900, place(280, 0, shafts(31, 7, '#e6fdff', 0.9, 850)), [0, 0]) };
