/*
 * Builds a stiff fish from fixed strings at load, so a frame just beats the fins and tilts the
 * whole. `swim` joins three fins, the box, the face and the side fin in that order, and SVG paints
 * later pieces over earlier ones. That hides the fin roots behind the box and keeps the side fin
 * in front.
 */
import { clipped, dots, eye, fitted, glow, line, outlined, oval, shape, slant, smooth, solid, strip } from '#art/draw';
import { beatFin, drawFin, type Fin } from '#art/fish/fin';
import { turned } from '#art/fish/turn';

const ink = '#4a2c06';
const outline = smooth('-42,-16 -42,-16 -28,-38 -28,-38 30,-40 30,-40 50,-22 58,2 50,22 32,34 32,34 -32,32 -32,32 -46,16');
/**
 * The lower edge of this face, the front edge of `front` and the pale ridge line in `box` repeat
 * the same curves. Change them together, or gaps open along the ridges.
 */
const top = 'M-42 -16L-28 -38L30 -40L50 -22L34 -18Q-4 -12 -42 -16Z';
const front = 'M34 -18L50 -22Q66 2 50 22L32 34Q40 8 34 -18Z';
const fin = slant('#ffe9a0', '#ffab3e', '#ee6a2a');
const fins: Fin[] = [
  { root: '-66,-6 -66,8', tips: '-84,-18 -94,-10 -95,10 -86,20', beat: 20 },
  { root: '-18,-38 -32,-34', tips: '-22,-54 -34,-58 -44,-50 -44,-40', beat: 22, phase: 0.2 },
  { root: '-16,32 -32,32', tips: '-22,46 -34,50 -44,42', beat: 22, phase: 0.6 },
];
const side: Fin = { root: '4,6 2,18', tips: '-10,-2 -20,4 -20,18 -8,24', beat: 30 };
/**
 * Stays in the order of `fins`, because `swim` pairs a drawing with its fin by index.
 */
const drawn = fins.map((one) => drawFin(one, fin, ink, 2.4));
const sideDrawn = drawFin(side, fin, ink, 2.2);

const box =
  solid(smooth('-36,-10 -58,-8 -72,-8 -72,10 -58,10 -36,16'), '#ffc93e', ink, 2.6) +
  solid(outline, slant('#ffe24a', '#ffcb1f 50%', '#f09a12'), ink, 2.8) +
  clipped(
    outline,
    shape(top, '#fff59a') +
      shape(front, '#ffe96a') +
      line('M-42 -16Q-4 -12 34 -18L50 -22M34 -18Q40 8 32 34', '#fffbd0', 3.4) +
      dots('-30,2 -14,-3 -24,18 -9,27 12,26 4,-5', '#33254f', 9) +
      dots('-37,-8 -22,-8 -36,14 2,24 24,28 -4,10 12,-10', '#33254f', 4.5) +
      dots('-24,-26 -5,-25 14,-27 32,-29', '#33254f', 7) +
      dots('-14,-33 4,-34 22,-35 46,6 44,18', '#33254f', 4.5),
  );
const face =
  eye(24, -2, 11, { ink, iris: '#36b6e0' }) +
  oval(26, 18, 7, 4.5, glow('#ff7a5cb0', '#ff7a5c00')) +
  outlined('M54 -2Q64 -8 66 0Q68 4 65 6Q66 13 54 11Q50 5 54 -2Z', '#ff9c7a', ink, 2.4) +
  line('M65 5L57 5', ink, 2);

function swim(time: number) {
  // The side fin gets twice the time and beats twice in a loop. A whole factor is needed for it to
  // end where it began.
  const drawing =
    drawn.map((drawing, i) => beatFin(drawing, fins[i] as Fin, time)).join('') + box + face + beatFin(sideDrawn, side, time * 2);
  // The body is stiff as a box, so the fish only rocks.
  return turned(drawing, [0, 0], 3 * Math.sin(2 * Math.PI * time));
}

export default strip('boxfish', 12, fitted(swim));
