import { down, glow, inset, line, oval, picture, place, shape } from '#art/draw';
import { digitCase } from '#art/effects/digitCase';
import { koi } from '#art/effects/emblems/animals';
import { sunburst } from '#art/festive';

const window = 'M-24 -37H24Q32 -37 32 -29V29Q32 37 24 37H-24Q-32 37 -32 29V-29Q-32 -37 -24 -37Z';

/**
 * The seven-coloured koi beside its four digits, a window whose digit has stopped, the rim of the window that stops next, and rays for the
 * whole number.
 */
export default {
  qicaijinli_1: picture(
    540,
    250,
    place(0, 33, digitCase({ windows: [-180, -110, -40, 30], half: 32, high: 38, colour: '#e0302c' })) +
      place(138, 14, inset(picture(110, 110, koi), 'k'), { scale: 1.6 }),
  ),
  lit: picture(
    84,
    94,
    line(window, '#ffe27a', 10) + shape(window, down('#ffc83e', '#fffbe0 30%', '#fffdf0 60%', '#ffb83a')) + line(window, '#ffffff', 3.4),
  ),
  next: picture(110, 120, oval(0, 0, 54, 59, glow('#ffb02e00 50%', '#ffb02e90 72%', '#ff8a1e00')) + line(window, '#ffe07a', 7)),
  rays: picture(400, 400, sunburst(198, 16)),
};
