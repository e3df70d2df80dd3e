import { picture, place } from '#art/draw';
import { plate } from '#art/festive';
import { rope } from '#art/rope';
import { horn } from '#art/skeletons/bull/head';

/** The rope from a seat to the bull, and the sign that the bull carries. */
export default {
  img_1: picture(600, 19, rope('M-290 0L290 0', 18)),
  img_4: picture(
    270,
    120,
    place(-84, -8, horn, { scale: 0.46, angle: -8 }) +
      place(84, -8, horn, { scale: 0.46, angle: 8, flip: true }) +
      place(0, 10, plate(92, 30, '#c4202c')),
    [135, 66],
  ),
};
