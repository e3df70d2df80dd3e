import { clipped, glow, oval, type Point, picture, polygon } from '../../../../tools/art/draw';

/** Rays of light behind something worth having; they thin out, so nothing shows where the picture ends. */
const rays = Array.from({ length: 16 }, (_, i) => {
  const half = i % 2 ? 0.06 : 0.1;
  const edge = (turn: number): Point => [Math.cos(turn) * 400, Math.sin(turn) * 400];
  const middle = (i * Math.PI) / 8;
  return polygon([[0, 0], edge(middle - half), edge(middle + half)]);
}).join('');

export default {
  halo: picture(
    700,
    700,
    oval(0, 0, 300, 300, glow('#ffe98ab0', '#ffb02e50 45%', '#ff8a1c00')) +
      clipped(rays, oval(0, 0, 345, 345, glow('#fffbd8f0', '#ffe27aa0 45%', '#ffc93c00'))),
  ),
};
