/*
 * Builds a swimmer from a fixed head and a jointed tail that is put together again for each
 * moment. `swim` walks along the tail, placing five rings and a fan while position and angle add
 * up from joint to joint. The `clap` value tightens all those joints at once. Feelers, tail, legs
 * and head are joined in that order, so the head covers the places where the others begin.
 */
import { clipped, dots, down, eye, fitted, glow, line, lines, oval, type Point, slant, smooth, solid, strip } from '#art/draw';
import { drawThread } from '#art/fish/arm';
import { stroke } from '#art/fish/stroke';
import { moved, turned } from '#art/fish/turn';

const ink = '#5a0f1e';
const red = down('#ff8a5c', '#fa4a3e 45%', '#ff9a6a 85%');
const pale = slant('#ffe0b8', '#ff9a6a');

const shield = smooth('56,-13 42,-22 18,-28 -6,-26 -18,-12 -18,8 -4,20 18,21 38,13 52,1');
const head =
  solid(smooth('26,-24 50,-26 78,-38 66,-20 46,-12'), slant('#fff', '#ff8a5c 40%', '#d8283c'), ink, 2.4) +
  solid(shield, red, ink, 2.8) +
  clipped(
    shield,
    line('M-18 -20Q14 -24 50 -14', '#fff', 6) + line('M2 -30Q-10 0 4 24', `${ink}70`, 2.4) + dots('14,10 24,5 12,0', '#ffe0b8', 4.5),
  ) +
  oval(36, 6, 7, 4.5, glow('#ffe27ab0', '#ffe27a00')) +
  eye(36, -8, 10.5, { ink }) +
  line('M51 2Q46 8 39 7', ink, 2.4);

/** A ring of the tail. Each is joined to the one before at (0,0). */
function ring(size: number) {
  // The outline scales with `size` in height, but its length stays the same, so the fixed spacing
  // of the joints suits large and small rings.
  const d = smooth([
    [7, -size],
    [-11, -size],
    [-20, -size * 0.3],
    [-18, size * 0.7],
    [-8, size * 1.18],
    [4, size * 0.8],
  ]);
  return solid(d, red, ink, 2.4) + clipped(d, line(`M8 ${-size * 0.72}L-24 ${-size * 0.72}`, '#fff', 5));
}
const fan =
  ['-10,-3 -18,-22 -34,-28 -41,-14 -22,-2', '-10,3 -18,22 -34,28 -41,14 -22,2', '-6,-6 -26,-10 -46,0 -26,10 -6,6']
    .map((leaf) => solid(smooth(leaf), slant('#b8fbff', '#2fc0e8', '#1670b8'), ink, 2.4))
    .join('') + dots('-30,-17 -30,17 -33,0', '#fff', 5.5);
const paddle = solid(smooth('-4,0 5,0 3,12 -5,24 -12,18'), pale, ink, 2);
const leg = lines('M0 0L6 15L16 22', [ink, 6.4], ['#ffb38a', 2.4]);

function swim(time: number) {
  // The tail claps under the belly and opens slowly.
  const clap = stroke(time);
  let tail = '';
  let [x, y, angle] = [-11, -4, -2 + 5 * clap];
  // Sizes fall from 21 to 11 over the five rings, and the sixth part is the fan.
  for (let i = 0; i < 6; i++) {
    const size = 21 - i * 2.5;
    const joint: Point = [x, y];
    // Two beats fit in a loop, and a paddle follows the one before it by 0.16 of a beat, which
    // sends a wave down the tail.
    const beat = 26 * Math.sin(2 * Math.PI * (time * 2 - i * 0.16));
    // The paddle hangs from a point inside the ring and is joined first, so the ring hides its
    // upper end.
    const part = i === 5 ? fan : turned(moved(paddle, -6, size * 0.8), [-6, size * 0.8], beat) + ring(size);
    // The part is turned at 0,0 before it is moved, as that is where its joint lies. Putting it in
    // front of `tail` paints it beneath the earlier rings.
    tail = moved(turned(part, [0, 0], -angle), ...joint) + tail;
    x -= Math.cos((angle * Math.PI) / 180) * 14.5;
    y += Math.sin((angle * Math.PI) / 180) * 14.5;
    // Update this after the position, because the step to the next joint follows the current ring.
    // With `clap` 0 the angles are -2, 15, 32, 49, 66 and 83; with 1 they are 3, 32, 61, 90, 119
    // and 148.
    angle += 17 + 12 * clap;
  }
  const legs = [-6, 6, 18, 30].map((place, i) =>
    moved(turned(leg, [0, 0], 14 * Math.sin(2 * Math.PI * (time * 2 + i * 0.25))), place, 15 - i * 1.5),
  );
  const feeler = (angle: number, length: number, curl: number, phase: number) =>
    drawThread({ from: [50, -17], angle, length, width: 1.2, curl, wave: 9, waves: 0.6, phase }, '#fff', ink, time);
  return feeler(-112, 96, -70, 0) + feeler(-88, 84, -100, 0.35) + tail + legs.join('') + head;
}

export default strip('shrimp', 12, fitted(swim));
