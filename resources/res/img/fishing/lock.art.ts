import { glow, line, lines, oval, picture, place, polygon, shape } from '#art/draw';
import { ink } from '#art/hud';

const round = (r: number, from: number, to: number) => {
  const at = (turn: number) => `${(Math.sin(turn) * r).toFixed(1)} ${(-Math.cos(turn) * r).toFixed(1)}`;
  const steps = Array.from({ length: 9 }, (_, i) => from + ((to - from) * i) / 8);
  return `M${steps.map(at).join('L')}`;
};
const quarters = (r: number, half: number) =>
  [0, 1, 2, 3].map((i) => round(r, (i * Math.PI) / 2 - half, (i * Math.PI) / 2 + half)).join('');

/** The outer part of the mark on a locked fish. Both parts turn around the fish. */
const outer = [45, 135, 225, 315]
  .map((angle) =>
    place(
      0,
      0,
      shape(polygon('0,-48 17,-78 0,-70 -17,-78'), ink).replace('/>', ` stroke="${ink}" stroke-width="7"/>`) +
        shape(polygon('0,-48 17,-78 0,-70 -17,-78'), '#ff5a3a') +
        shape(polygon('0,-50 -14,-75 0,-69'), '#ffb09a'),
      { angle },
    ),
  )
  .join('');

export default {
  locking_ui01: picture(
    176,
    176,
    lines(quarters(66, 0.5), [`${ink}d0`, 11], ['#ffd23e', 5.6]) + line(quarters(68, 0.44), '#fffbd0', 1.8) + outer,
  ),
  locking_ui02: picture(
    100,
    100,
    lines(`${quarters(34, 0.62)}M0 -46V-24M0 46V24M-46 0H-24M46 0H24`, [`${ink}d0`, 9], ['#fff6c0', 4]) +
      oval(0, 0, 6.4, 6.4, ink) +
      oval(0, 0, 4, 4, '#ff5a3a'),
  ),
  /** The line from the cannon to the locked fish consists of a row of these dots, which get smaller towards the cannon. */
  locking_dot: picture(
    28,
    28,
    oval(0, 0, 13, 13, glow('#fff6c0', '#ffb03a90 40%', '#ff7a1a00')) + oval(0, 0, 5.6, 5.6, ink) + oval(0, 0, 4, 4, '#ffe45a'),
  ),
};
