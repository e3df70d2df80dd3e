import { picture } from '#art/draw';
import { plate, plateStar, plateWing } from '#art/skeletons/duck';

/** The plate over the duck with what it is worth: the plate, a star of it, and the wing at its right. */
export default {
  duck_magnification_01: picture(190, 82, plate),
  duck_magnification_02: picture(46, 46, plateStar),
  duck_magnification_wing: picture(114, 80, plateWing, [44, 46]),
};
