/*
 * Draws an open scallop shell with a dark blue hollow for the prize, layering ribs, rim and glow
 * over one outline made of nine lobes.
 */
import { deep } from './cannons/parts';
import { ball, clipped, down, glow, line, oval, type Point, pair, shape } from './draw';
import { ink, thing } from './items';

// A shell of the palace that contains a prize, 132 wide, centred on (0,0).

const lobes = 9;
/**
 * Walks along an arc around (0,8) from -1.9 to 1.9 radians: 0 is the lower left end, 4.5 the top
 * at (0,-52), and 9 the lower right end.
 */
const at = (i: number, far = 1): Point => {
  const turn = ((i / lobes) * 2 - 1) * 1.9;
  return [Math.sin(turn) * 60 * far, 8 - Math.cos(turn) * 60 * far];
};
/**
 * The control points lie half a step on and 15% further out, which makes each lobe bulge. The path
 * closes through (0,60) at full size, where the ribs start too.
 */
const edge = (far: number) =>
  `M${pair(at(0, far))}${Array.from({ length: lobes }, (_, i) => `Q${pair(at(i + 0.5, far * 1.15))} ${pair(at(i + 1, far))}`).join('')}L0 ${8 + 52 * far}Z`;
export const shellEdge = edge(1);

export const huntShell =
  thing('-22,50 -22,50 22,50 22,50 30,62 0,66 -30,62', '#ffbb2c', 3.6) +
  line(shellEdge, ink, 8) +
  shape(shellEdge, down('#ffc8de', '#ff8ab8 50%', '#d84a8a')) +
  clipped(shellEdge, line(Array.from({ length: lobes - 1 }, (_, i) => `M0 60L${pair(at(i + 1))}`).join(''), '#c83a7ac0', 3)) +
  line(edge(0.95).replace(/L0 [^Z]*Z/, ''), '#ffffffa0', 3) +
  oval(0, 2, 42, 40, ink) +
  oval(0, 2, 38.6, 36.6, ball('#4f8af0', `#1b4a9c 60%`, deep('#1b4a9c'))) +
  oval(0, 10, 32, 26, glow('#8fd4ff90', '#8fd4ff00'));
