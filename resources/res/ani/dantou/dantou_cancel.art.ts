import { ball, lines, oval, picture } from '#art/draw';
import { drawn, ink } from '#art/hud';

/** A mark on a chosen bomb: a tap puts it away again. */
export default {
  dantou_cancel: picture(
    84,
    84,
    oval(0, 0, 39, 39, '#04122b90') +
      lines('M0 -34A34 34 0 1 1 0 34A34 34 0 1 1 0 -34Z', [ink, 10], [ball('#ff9a78', '#ee4430 50%', '#a81616'), 5.6]) +
      drawn('M-13 -13L13 13M13 -13L-13 13', '#ffffff', 8),
  ),
};
