/*
 * Draws a crowned jellyfish that pulses as she swims. The bell is one still drawing that is bent
 * for each time, while the arms and threads are worked out anew from a row of points. Threads are
 * painted first, then the arms, the bell, the crown and the twinkles, so the bell hides where
 * everything below is fastened. The bell and the crown share the same squeeze and rise, which
 * keeps them together.
 */
import {
  ball,
  bentDrawing,
  down,
  eye,
  glow,
  line,
  oval,
  type Point,
  pair,
  picture,
  place,
  shape,
  smooth,
  solid,
  strip,
  tube,
} from '#art/draw';
import { crown } from '#art/festive';
import { twinkle } from '#art/fish/shine';

const ink = '#5a0f3c';

/** A frill that hangs from the height `y` and is lower in the middle. */
function frill(half: number, y: number, deep: number, folds: number) {
  // Point i of the upper ends of the folds, from left to right. For a half width of 74, a height
  // of 20 and a depth of 12, the ends lie at 20 and the middle at 30.8.
  const at = (i: number): Point => {
    const x = -half + (2 * half * i) / folds;
    return [x, y + deep * 0.9 * (1 - (x / half) ** 2)];
  };
  // The control point lies between two ends and 1.5 times the depth lower. A quadratic curve goes
  // only half of the way to its control point, so a fold hangs by about 0.75 of the depth.
  const fold = (i: number) => {
    const [x, low] = at(i + 0.5);
    return `Q${pair([x, low + deep * 1.5])} ${pair(at(i + 1))}`;
  };
  return `M${pair(at(0))}${Array.from({ length: folds }, (_, i) => fold(i)).join('')}L${half * 0.9} ${y - 12}Q0 ${y + 4} ${-half * 0.9} ${y - 12}Z`;
}

const bellOutline = smooth('0,-84 34,-78 57,-55 65,-22 62,4 62,4 0,14 -62,4 -62,4 -65,-22 -57,-55 -34,-78');
/**
 * The beads follow a curve like the frill's: the middle one is at y = 10, the outermost at about
 * 3.6.
 */
const beads = [-54, -36, -18, 0, 18, 36, 54].map((x): Point => [x, 1 + 9 * (1 - (x / 64) ** 2)]);
/**
 * The wide frill comes first and hangs out from behind the bell; the white frill and the beads
 * come last, over the bell's lower edge.
 */
const bell =
  solid(frill(74, 20, 12, 8), down('#a8fff4', '#34d0d8 55%', '#1a90aa'), ink, 3, { rim: '#d8fffac0' }) +
  solid(bellOutline, ball('#fff4f8', '#ff9cc4 34%', '#f4508e 68%', '#b01c6a'), ink, 3.4) +
  line('M-18 -80Q-40 -56 -46 -30M18 -80Q40 -56 46 -30M0 -82L0 -58', '#ffffff50', 4) +
  shape(smooth('-52,-38 -42,-60 -20,-74 -20,-74 -32,-56 -46,-28'), '#ffffffd0') +
  [-24, 24].map((x) => eye(x, -28, 12.6, { ink, iris: '#7a3ad8' })).join('') +
  line('M-38 -36L-47 -41M-34 -41L-40 -50M38 -36L47 -41M34 -41L40 -50', ink, 3.4) +
  oval(-42, -10, 10, 6.4, glow('#ff2f6ad0', '#ff2f6a00')) +
  oval(42, -10, 10, 6.4, glow('#ff2f6ad0', '#ff2f6a00')) +
  shape('M-10 -13Q-5 -16 0 -13Q5 -16 10 -13Q0 1 -10 -13Z', '#c0103f') +
  solid(frill(68, 4, 10, 9), down('#ffffff', '#fff4f9 60%', '#ffc4dc'), ink, 2.8, { rim: '#ffffffc0' }) +
  beads.map(([x, y]) => oval(x, y, 5, 5, ink) + oval(x, y, 3.6, 3.6, ball('#fffbd0', '#ffcf3a 55%', '#e08a14'))).join('');

/** A long ruffled arm, or a thread with a pearl at its end. */
function trail(x: number, long: number, r: number, paint: string, time: number, pearl = false) {
  // Each point holds x, y and a thickness, with far running from 0 at the bell to 1 at the tip. On
  // an arm, four ruffles travel towards the tip; a thread stays smooth. The sideways swing is zero
  // at the root and grows with far. A thread gets 1 added to its thickness, so it still ends about
  // 1.2 thick.
  const spine = Array.from({ length: 18 }, (_, i) => {
    const far = i / 17;
    const ruffle = pearl ? 1 : 1 + 0.34 * Math.sin(2 * Math.PI * (far * 4 - time));
    const aside = 12 * far ** 0.8 * Math.sin(2 * Math.PI * (time - far * 0.9 + x / 150));
    return [x * (1 + 0.22 * far) + aside, 14 + far * long, r * (1 - far * 0.94) * ruffle + (pearl ? 1 : 0)];
  });
  const d = smooth(tube(spine));
  // The last point carries the pearl. The index 17 and the divisor above both depend on the 18
  // points, so change them together; the zeros only serve the type check.
  const [endX = 0, endY = 0] = spine[17] ?? [];
  const end = oval(endX, endY, 7, 7, ink) + oval(endX, endY, 4.8, 4.8, ball('#ffffff', '#e8f8ff 50%', '#8fc8e8'));
  return line(d, ink, 6) + shape(d, paint) + (pearl ? end : '');
}

/** The queen closes her bell and rises a little, and then opens it and sinks. */
function swim(time: number) {
  // The inner sine makes the closing quicker than the opening.
  const squeeze = Math.sin(2 * Math.PI * time + 0.5 * Math.sin(2 * Math.PI * time));
  const rise = -4 * Math.sin(2 * Math.PI * (time - 0.12));
  // The lower edge moves more than the top: at full squeeze the bell is about 3 percent narrower
  // at y = -84, but 11 percent at y = 6. It also becomes 4.5 percent taller.
  const pulse = ([x, y]: Point): Point => [x * (1 - 0.08 * squeeze * (0.4 + (y + 84) / 90)), y * (1 + 0.045 * squeeze) + rise];
  const thread = down('#fff6b8', '#ffb83a');
  // The middle arm is last in its list, so it lies over its neighbours. The crown's height repeats
  // the stretch from pulse; if only one of them is changed, the crown leaves the bell.
  return (
    [-50, -18, 18, 50].map((x, i) => trail(x, 92 + (i === 1 || i === 2 ? 14 : 0), 3.4, thread, time, true)).join('') +
    [-34, 34].map((x) => trail(x, 88, 9, down('#c8fff8', '#2fc4d0'), time + 0.3)).join('') +
    [-16, 16, 0].map((x) => trail(x, x ? 80 : 104, 11, down('#ff8fc0', '#ffc8e0 50%', '#ff5fa4'), time + 0.1)).join('') +
    bentDrawing(bell, pulse) +
    place(0, -92 * (1 + 0.045 * squeeze) + rise * 1.3, crown(70), { angle: 3 * Math.sin(2 * Math.PI * (time - 0.25)) }) +
    twinkle(2, -116, 18, time, 0.3) +
    twinkle(-34, -100, 14, time, 0.7)
  );
}

export default strip('jellyqueen', 12, (time) => picture(180, 268, place(0, 2, swim(time))));
