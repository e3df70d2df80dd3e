/*
 * Draws an upright animal from pieces built once at load, then bends them for each moment. `swim`
 * beats the fin first, joins it to the fixed body and sends both through `curl`, so the fin nods
 * with the body. The sines repeat when `time` grows by 1, which lets the strip loop.
 */
import { bentDrawing, eye, fitted, line, type Point, shape, slant, smooth, solid, strip, tube } from '#art/draw';
import { beatFin, drawFin } from '#art/fish/fin';

const ink = '#4d0f2e';
const trunk = smooth(tube('-2,-44,9 -12,-30,11 -10,-14,16 -4,2,17 -6,20,12 -10,36,8.5 -4,50,7 8,55,6 17,48,5 15,39,3.5 9,41,2'));
const head = smooth('40,-42 40,-50 26,-53 16,-64 0,-66 -12,-54 -9,-38 6,-32 20,-38');
const crown = 'M-4 -36L-25 -42L-16 -52L-27 -64L-11 -65L-11 -79L1 -71L11 -80L16 -56Z';
/**
 * Each ring starts one unit further right and ends 1.5 further left than the one above, to follow
 * the narrowing trunk. The first is M-22 -24Q-8 -17 10 -25.
 */
const rings = [-24, -14, -4, 6, 16, 26, 35].map((y, i) => `M${-22 + i} ${y}Q-8 ${y + 7} ${10 - i * 1.5} ${y - 1}`).join('');
const fin = { root: '-20,-12 -20,12', tips: '-34,-20 -42,-10 -42,4 -33,15', notch: 0.14, beat: 20 } as const;
const finDrawing = drawFin(fin, slant('#fff2a0', '#ffb03a'), ink, 2.4);

const body =
  solid(crown, slant('#fff2a0', '#ff9a3a'), ink, 2.4) +
  solid(trunk, slant('#ff9ac0', '#ff5a92 50%', '#d92a72'), ink, 2.6) +
  shape(smooth('8,-24 12,-8 13,6 6,20 0,14 3,-4'), '#ffe9a8') +
  line(rings, `${ink}70`, 1.8) +
  solid(head, slant('#ffa6c8', '#ff5a92 60%', '#e23a7c'), ink, 2.6) +
  eye(8, -51, 8, { ink });

/** The seahorse stays in its place and nods. Only its tail curls, and its fin beats fast. */
function swim(time: number) {
  const wave = Math.sin(2 * Math.PI * time);
  const nod = 2 * Math.cos(2 * Math.PI * time);
  const curl = ([x, y]: Point): Point => {
    // Zero down to y 5, so nothing above that turns. At y 55 it is 1, and squaring it keeps the
    // bend gentle near the trunk: the angle there peaks at 0.22 radians.
    const low = Math.max(0, y - 5) / 50;
    const angle = low * low * 0.22 * wave;
    return [x * Math.cos(angle) - (y - 5) * Math.sin(angle) * 0.7, y + x * Math.sin(angle) - nod];
  };
  return bentDrawing(beatFin(finDrawing, fin, time * 2) + body, curl);
}

export default strip('seahorse', 12, fitted(swim));
