import { picture } from '#art/draw';
import { plate, plateStar, plateWing } from '#art/skeletons/duck';

/** The plate over the duck that shows what it is worth: the plate itself, a star, and the wing on its right. */
export default {
  duck_magnification_01: picture(190, 82, plate),
  duck_magnification_02: picture(46, 46, plateStar),
  duck_magnification_wing: picture(114, 80, plateWing, [44, 46]),
};
