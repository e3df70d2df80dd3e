import { glow, line, lines, oval, picture, place, polygon, shape } from '#art/draw';
import { flame } from '#art/effects/flame';
import { heads, warhead } from '#art/effects/warhead';

const shell = (drawing: string) => picture(124, 164, drawing);
/** The fire behind a bomb that flies upwards. */
const fire = (high: number, lean: number) =>
  picture(
    84,
    116,
    `<g transform="translate(0 -50) scale(1 -1)">${place(-13, 4, flame(high * 0.6, 12, -lean), { angle: -14 })}${place(13, 4, flame(high * 0.6, 12, lean), { angle: 14 })}${flame(high, 21, lean)}</g>`,
  );

const ink = '#5a0a10';
/** The mark that turns around a fish that can be bombed. The room shows it twice as large. */
const target = [0, 120, 240]
  .map((angle) =>
    place(
      0,
      0,
      lines('M-20 -46Q0 -56 20 -46', [ink, 8], ['#ff4a2a', 4.4]) +
        line(polygon('0,-34 9,-50 -9,-50'), ink, 5) +
        shape(polygon('0,-34 9,-50 -9,-50'), '#ffe04a'),
      { angle },
    ),
  )
  .join('');

/** Flying bombs: first they rise from the seat, and then they follow their fish. */
export default {
  l_e25_fire0: fire(98, 5),
  l_e25_fire1: fire(80, -7),
  l_shot_25_0: shell(warhead(...heads.gold)),
  l_shot_25_1: shell(warhead(...heads.gold, true)),
  ...Object.fromEntries(
    Object.entries(heads).flatMap(([name, [metal, paint]]) => [
      [`${name}_0`, shell(warhead(metal, paint))],
      [`${name}_1`, shell(warhead(metal, paint, true))],
    ]),
  ),
  nuclear_set_0: picture(120, 120, oval(0, 0, 58, 58, glow('#ff4a2a00 58%', '#ff6a3a60 82%', '#ff4a2a00')) + target),
};
