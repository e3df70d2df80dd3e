/*
 * Draws the layers of a wheel separately: the disc, the rim, two sets of lamps, the mine and a
 * plate. The disc, the rim and the lamps take their points from the same helper, so they fit
 * together when their centres meet.
 */
import { ball, down, glow, hoop, line, oval, type Point, picture, place, polygon, shape } from '#art/draw';
import { plate } from '#art/festive';
import { ink, thing } from '#art/items';

/**
 * The value first is counted in steps, not in degrees. With 6 points, 0.5 shifts them by 30
 * degrees, which puts the second set of lamps between those of the first; together they cover the
 * 12 studs of the rim.
 */
const around = (count: number, reach: number, first = 0) =>
  Array.from({ length: count }, (_, i): Point => {
    const turn = ((i + first) / count) * 2 * Math.PI;
    // Point 0 is at the top, and the others follow clockwise.
    return [Math.sin(turn) * reach, -Math.cos(turn) * reach];
  });

const sectors = around(12, 170)
  .map((at, i) => {
    // The last sector wraps round to point 0 and closes the circle. The index stays between 0 and
    // 11, so the fallback only satisfies the type.
    const next = around(12, 170)[(i + 1) % 12] ?? at;
    // The colours alternate without a clash at the seam because the number of sectors is even.
    return shape(polygon([[0, 0], at, next]), i % 2 ? '#f0402e' : '#ffc83a');
  })
  .join('');

const bulb = ([x, y]: Point) =>
  oval(x, y, 24, 24, glow('#fffbd0', '#ffe04a80 45%', '#ffb02e00')) + oval(x, y, 9.5, 9.5, ball('#ffffff', '#fff6b0 50%', '#ffc62e'));

/**
 * The horns are drawn before the body, which hides their lower ends.
 */
const horns = [-80, -40, 0, 40, 80]
  .map((angle) => place(0, 0, thing('-8,-52 8,-52 8,-52 10,-68 0,-74 -10,-68', '#c8d4e8', 3.4), { angle }))
  .join('');
/** A grinning sea mine. */
const mine =
  horns +
  oval(0, 0, 60, 58, ink) +
  oval(0, 0, 55.5, 53.5, ball('#a8b8d8', '#4a5a80 50%', '#1a2440')) +
  line('M-34 -12L-12 -4M34 -12L12 -4', ink, 7) +
  oval(-19, 4, 10, 11, '#fff4a0') +
  oval(19, 4, 10, 11, '#fff4a0') +
  oval(-17, 6, 5, 6, '#c01a1a') +
  oval(17, 6, 5, 6, '#c01a1a') +
  line('M-20 28Q0 40 20 28', ink, 5) +
  line('M-38 -24Q-28 -40 -10 -43', '#ffffffb0', 6);

/** The wheel of fire behind the gold from the bomber plane's mines. */
export default {
  wheel: picture(360, 360, sectors + oval(0, 0, 172, 172, glow('#fff6b0d0', '#ffe27a50 55%', '#7a141400'))),
  rim: picture(
    440,
    440,
    hoop(186, ink, 48) +
      hoop(186, down('#fff6b0', '#ffc83a 40%', '#b8640a'), 39) +
      hoop(186, '#8a4408', 23) +
      around(12, 186)
        .map(([x, y]) => oval(x, y, 11, 11, ink) + oval(x, y, 8.5, 8.5, '#c88a4a'))
        .join(''),
  ),
  lamps1: picture(440, 440, around(6, 186).map(bulb).join('')),
  lamps2: picture(440, 440, around(6, 186, 0.5).map(bulb).join('')),
  mine: picture(170, 160, mine, [85, 88]),
  plate: picture(460, 110, plate(210, 38, '#a8141c')),
};
