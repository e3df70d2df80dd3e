import { dice, glow, line, oval, type Point, picture, polygon, shape, short } from '#art/draw';
import { rect } from '#art/windows/materials';

const soft = glow('#ffffff', '#ffffffa0 30%', '#ffffff38 65%', '#ffffff00');

/** Two rows of fish scales. Several such pictures side by side make an endless pattern. */
const scales =
  line('M0 0Q2 26 26 30Q50 26 52 0M-26 30Q-24 56 0 60Q24 56 26 30Q28 56 52 60Q76 56 78 30', '#ffffff', 2.4) +
  line('M11 0Q13 15 26 18Q39 15 41 0M-15 30Q-13 45 0 48Q13 45 15 30M37 30Q39 45 52 48Q65 45 67 30', '#ffffff90', 1.6);

const roll = dice(4);
const rays = Array.from({ length: 14 }, (_, i) => {
  const [middle, half] = [(i / 14) * 2 * Math.PI, 0.07 + roll() * 0.07];
  const end = (turn: number): Point => [Math.sin(turn) * 120, -Math.cos(turn) * 120];
  return polygon([[0, 0], end(middle - half), end(middle + half)]);
}).join('');

/** Light around a thing with round corners that is `size` wide. Windows stretch the middle of the picture. */
function halo(size: number, reach: number) {
  const rings = Array.from({ length: 14 }, (_, i) => {
    const out = reach * (1 - i / 14);
    return rect(reach - out, reach - out, size + 2 * out, size + 2 * out, 18 + out, '#ffe46a', `opacity="${short(0.035 + i * 0.011, 3)}"`);
  });
  return picture(size + 2 * reach, size + 2 * reach, rings.join(''), [0, 0]);
}

/** White light that gets the colour of its node, and golden light around things that can be claimed. */
export default {
  light: picture(100, 100, oval(0, 0, 49, 49, soft)),
  rays: picture(
    360,
    360,
    shape(rays, glow('#ffffffc8', '#ffffff60 50%', '#ffffff00')) + oval(0, 0, 80, 80, glow('#ffffffa0', '#ffffff00')),
  ),
  scales: picture(52, 60, scales, [0, 0]),
  gloss: picture(240, 66, shape('M0 16Q0 0 5 0L235 0Q240 0 240 16L240 36Q120 66 0 36Z', '#ffffff'), [0, 0]),
  claimable: halo(48, 26),
  /** The shadow under a character's feet. */
  shadow: picture(100, 20, oval(0, 0, 49, 9, glow('#06122cc0', '#06122c70 55%', '#06122c00'))),
};
