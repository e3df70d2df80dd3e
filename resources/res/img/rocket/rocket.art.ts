import { rocket } from '#art/cannons/shots';
import { faded, inset, picture, place, strip } from '#art/draw';
import { flame } from '#art/effects/flame';
import { crack, halo } from '#art/effects/light';
import { cloud, foam } from '#art/effects/smoke';

const frame = (drawing: string) => picture(190, 500, drawing);
const leans = [0.1, -0.08, 0.02, -0.12, 0.08, -0.02];

/** The crazy rocket: while it flies upwards, and while it waits at the seat with its fuse burning. */
const flying = strip('rocket', 6, (time) => {
  const i = Math.round(time * 6);
  const [high, lean] = [112 + (i % 2) * 22, (leans[i] ?? 0) * 120];
  const tail = (x: number, size: number, turn: number) =>
    place(x, 96, `<g transform="scale(1 -1)">${flame(high * size, 28 * size, lean)}</g>`, { angle: turn });
  return frame(place(0, 22, inset(rocket, `r${i}`)) + tail(-15, 0.62, 14) + tail(15, 0.62, -14) + tail(0, 1, 0));
});

/** A cloud of fire or foam, as a part of an explosion. */
const puff = (svg: string, name: string, scale: number, x = 0, y = 0, angle = 0) => place(x, y, inset(svg, name), { scale, angle });
const hot = cloud('#fffbd0', '#ffc21e', '#f0600c', '#7a2404');
const ember = cloud('#ffe0a0', '#f0702a', '#a82a1a', '#5a1210');
const apart = [0, 51, 103, 154, 206, 257, 309].map(
  (angle) => [Math.sin((angle * Math.PI) / 180), Math.cos((angle * Math.PI) / 180), angle] as const,
);

/** The rocket's explosion, which fills the screen. The room shows the pictures five times as large, each for 0.1 seconds. */
const blast = [
  halo(34, '#ffb88a') + crack(68, 12, 12),
  puff(hot, 'a', 0.62) + crack(42, 6, 11),
  halo(74, '#ffb88a', 0.12) +
    apart.map(([x, y, angle], i) => puff(hot, `a${i}`, 0.34, x * 34, y * 34, angle)).join('') +
    puff(hot, 'b', 0.52),
  apart.map(([x, y, angle], i) => puff(ember, `a${i}`, 0.3, x * 46, y * 46, angle)).join('') + puff(ember, 'b', 0.44),
  faded(
    0.9,
    puff(foam, 'a', 0.7) + apart.map(([x, y, angle], i) => (i % 2 ? puff(foam, `b${i}`, 0.2, x * 56, y * 56, angle) : '')).join(''),
  ),
];

export default {
  ...flying,
  ...Object.fromEntries(blast.map((drawing, i) => [`rocketbao_${i}`, picture(150, 150, drawing)])),
};
