import { place } from '#art/draw';
import { glint, icon } from '#art/items';
import { blossom, fallen, rose } from '#art/rose';

/** A rose, and the pieces from which a new one can be made. */
export default {
  item_10587: icon(place(12, -15, rose, { angle: 28, scale: 0.88 }) + glint(30, -34, 7)),
  item_10588: icon(
    place(2, -12, blossom, { angle: -12, scale: 1.02 }) +
      place(-24, 24, fallen('#ff5a78'), { angle: -52, scale: 0.74 }) +
      place(20, 27, fallen(), { angle: 38, scale: 0.8 }) +
      glint(30, -32, 7),
  ),
};
