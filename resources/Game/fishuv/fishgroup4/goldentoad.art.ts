/*
 * Draws a golden toad sitting on a bubble. One sine of time squashes the bubble, lowers the toad
 * and fills its throat, while the widening of the body follows a little later. The still parts are
 * made once at loading, and sit joins them from back to front for the given time.
 */
import { pair } from '#art/cannons/parts';
import { ball, bentDrawing, dots, glow, line, oval, type Point, palette, picture, place, shape, smooth, solid, strip } from '#art/draw';
import { gleam } from '#art/fish/precious';
import { twinkle } from '#art/fish/shine';
import { coin, star } from '#art/items';

const ink = palette.brownInk;
const skin = ball('#fffde0', '#ffd93e 40%', '#f2a01c 74%', '#b8600c');
const money = coin('#ff9a2e', shape(star(18), '#fff6b8'));

/**
 * Twelve points, 30 degrees apart, on a circle about the origin.
 */
const rim = (r: number) =>
  smooth(Array.from({ length: 12 }, (_, i): Point => [Math.cos((i * Math.PI) / 6) * r, Math.sin((i * Math.PI) / 6) * r]));
/**
 * The places of the highlights grow with the radius, but the stroke widths and the small lower
 * glint keep their size, so a very different radius would change the look.
 */
const bubble = (r: number) =>
  line(rim(r + 1), '#0c3f7a', 7) +
  oval(0, 0, r, r, glow('#4fd4ff50', '#4fc8ff80 55%', '#5fc4ffc0 82%', '#f4ffff')) +
  line(`M${-r * 0.72} ${r * 0.1}Q${-r * 0.66} ${r * 0.62} ${-r * 0.1} ${r * 0.78}`, '#ffffffd0', 6) +
  line(`M${r * 0.76} ${r * 0.02}Q${r * 0.74} ${r * 0.44} ${r * 0.42} ${r * 0.68}`, '#ffb0e890', 7) +
  oval(r * 0.1, r * 0.46, 6, 4.6, '#ffffffa0');

const hindLeg =
  solid(smooth('30,10 48,-6 66,2 72,24 58,42 34,40'), skin, ink, 3.2) +
  solid(smooth('40,36 64,34 82,42 80,48 70,47 74,55 62,50 60,58 48,48'), skin, ink, 3);
const frontLeg = solid(smooth('12,14 28,14 30,36 38,46 32,50 26,47 22,54 16,48 8,50 12,38'), skin, ink, 3);
const body = smooth('0,-34 40,-28 54,0 48,30 26,44 0,47 -26,44 -48,30 -54,0 -40,-28');
const headOutline = smooth('0,-52 26,-54 50,-44 62,-22 50,-4 26,6 0,8 -26,6 -50,-4 -62,-22 -50,-44 -26,-54');
const lump = solid(smooth('14,-46 18,-68 36,-74 52,-64 52,-44 36,-36'), skin, ink, 3.2);

/**
 * Open eyes, or a curved lid at the same places. The toad blinks from time 0.5 to 0.56. The white
 * glint is at x - 4 in both eyes, so the light comes from one side; mirroring one eye would spoil
 * that.
 */
const looks = (open: boolean) =>
  [-35, 35]
    .map((x) =>
      open
        ? oval(x, -56, 14.4, 14.8, ink) +
          oval(x, -56, 11.8, 12.2, ball('#fff6c0', '#ff7a3a 55%', '#c0202a')) +
          oval(x, -55, 8.4, 6, '#1d1020') +
          oval(x - 4, -61, 3.8, 3.4, '#fff') +
          oval(x + 5, -51, 1.7, 1.7, '#ffffffd0')
        : line(`M${x - 13} -56Q${x} -46 ${x + 13} -56`, ink, 4.4),
    )
    .join('');

function sit(time: number) {
  const swell = Math.sin(2 * Math.PI * time);
  // The body's widening trails the bubble by 0.15 of a turn, which makes it look soft and heavy.
  const late = Math.sin(2 * Math.PI * (time - 0.15));
  // Only x changes, by at most 4 percent, so the body keeps its height under the head.
  const breathe = ([x, y]: Point): Point => [x * (1 + 0.04 * late), y];
  // Both ovals grow by the same amounts, and the dark one has radii 3 larger, so the ink edge
  // keeps its width. The light one is between 7 and 19 high from its middle.
  const throat =
    oval(0, 8, 35 + 4 * swell, 16 + 6 * swell, ink) + oval(0, 8, 32 + 4 * swell, 13 + 6 * swell, ball('#ffffff', '#fff0b0 50%', '#f0b040'));
  // The bubble is scaled about its own middle, which is then moved to 0,58. At full swell it is
  // 1.06 wide and 0.94 high, so its top sinks by about 3 while the toad sinks by 5, pressing into
  // it.
  return (
    `<g transform="translate(0 58)scale(${1 + 0.06 * swell} ${1 - 0.06 * swell})">${bubble(54)}</g>` +
    place(
      0,
      -18 + 5 * swell,
      bentDrawing(
        pair(hindLeg) + solid(body, skin, ink, 3.4) + shape(smooth('0,0 26,8 30,28 16,42 0,45 -16,42 -30,28 -26,8'), '#fff0b8'),
        breathe,
      ) +
        pair(frontLeg) +
        throat +
        pair(lump) +
        solid(headOutline, skin, ink, 3.4) +
        gleam(headOutline, time) +
        looks(time < 0.5 || time > 0.56) +
        dots('-14,-40 0,-45 14,-40 -54,-22 54,-22', '#3fc47a', 7) +
        dots('-15,-42 -1,-47 13,-42 -55,-24 53,-24', '#d8ffd8', 2.6) +
        line('M-50 -20Q-34 -6 0 -5Q34 -6 50 -20', ink, 4) +
        place(0, -2, money, { scale: 0.42 }) +
        line('M-7 -30L-6 -27M7 -30L6 -27', ink, 3.6),
    ) +
    twinkle(12, -28, 18, time, 0.3) +
    twinkle(-40, -88, 16, time, 0.75)
  );
}

export default strip('goldentoad', 12, (time) => picture(188, 236, place(0, -1, sit(time))));
