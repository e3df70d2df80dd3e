import { across, line, picture, shape } from '#art/draw';

export default {
  /** The trail of light behind a flying coin, which is at the trail's right end. */
  coin_trail: picture(
    160,
    40,
    shape('M78 -18Q84 0 78 18L-78 3L-78 -3Z', across('#ff9a2e00', '#ffb83ab0 45%', '#ffe48a')) + line('M0 0L74 0', '#ffffffd0', 8),
  ),
};
