import { clipped, glow, oval, type Point, picture, polygon } from '../../../../../tools/art/draw';

const rays = Array.from({ length: 12 }, (_, i) => {
  const half = i % 2 ? 0.07 : 0.13;
  const edge = (turn: number): Point => [Math.cos(turn) * 200, Math.sin(turn) * 200];
  const middle = (i * Math.PI) / 6;
  return polygon([[0, 0], edge(middle - half), edge(middle + half)]);
}).join('');

/** Rays that turn behind a great win. */
export default {
  guang: picture(
    360,
    360,
    oval(0, 0, 160, 160, glow('#fff3a8c0', '#ffb02e60 50%', '#ff8a1c00')) +
      clipped(rays, oval(0, 0, 178, 178, glow('#ffffff', '#fff0a0c0 40%', '#ffd23c00'))),
  ),
};
