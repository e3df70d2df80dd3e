import { bulge, gold, ink, piece, round } from '#art/cannons/parts';
import { down, glow, line, lines, oval, type Point, palette, picture, polygon, shape, smooth } from '#art/draw';
import { flash } from '#art/effects/light';
import { text } from '#art/text';

/** One colour for every three VIP levels. */
const ranks = ['#4f86c8', '#23a855', '#8a46f0', '#f0303c', '#2a1a3c'];

function vip(level: number) {
  const plate = (wide: number, high: number) =>
    smooth(
      `${-wide},${-high} ${-wide},${-high} 0,${-high - 4} ${wide},${-high} ${wide},${-high} ${wide + 6},0 ${wide},${high} ${wide},${high} 0,${high + 4} ${-wide},${high} ${-wide},${high} ${-wide - 6},0`,
    );
  return picture(
    100,
    56,
    piece(polygon('-13,-14 -16,-27 -7,-21 0,-31 7,-21 16,-27 13,-14'), round(gold), 2.4) +
      piece(plate(40, 14), round(gold), 2.6) +
      piece(plate(36, 9.5), bulge(ranks[Math.floor(level / 3)] ?? gold), 1.4) +
      text(`VIP${level}`, { size: 25, room: 78 }, { fill: down(...palette.gold), ink, outline: 0.1 }),
    [50, 34],
  );
}

const box = (width: number, height: number, more: string) => {
  const [x, y] = [width / 2 - 4, height / 2 - 4];
  const d = `M${-x + y} ${-y}L${x - y} ${-y}Q${x} ${-y} ${x} 0Q${x} ${y} ${x - y} ${y}L${-x + y} ${y}Q${-x} ${y} ${-x} 0Q${-x} ${-y} ${-x + y} ${-y}Z`;
  return picture(width, height, lines(d, [ink, 7], [gold, 3.6]) + shape(d, down('#2f6bb8', '#12305f')) + more);
};

const honour = 'M-34 -48H34Q48 -48 48 -34V34Q48 48 34 48H-34Q-48 48 -48 34V-34Q-48 -48 -34 -48Z';

const rays = Array.from({ length: 12 }, (_, i) => {
  const reach = i % 2 ? 62 : 78;
  const at = (turn: number): Point => [Math.sin((turn * Math.PI) / 6) * reach, -Math.cos((turn * Math.PI) / 6) * reach];
  return polygon([[0, 0], at(i - 0.24), at(i + 0.24)]);
}).join('');

const clock =
  oval(-62, 0, 24, 24, ink) +
  oval(-62, 0, 21, 21, bulge(gold)) +
  oval(-62, 0, 14.6, 14.6, ink) +
  oval(-62, 0, 12.6, 12.6, '#ffffff') +
  line('M-62 -7L-62 0L-56 3', ink, 3);

export default {
  ...Object.fromEntries(Array.from({ length: 13 }, (_, level) => [`vip${level}`, vip(level)])),
  /** The frame around the portrait of a player with a high VIP level. */
  touxiangkuang: picture(
    124,
    132,
    lines(honour, [ink, 13], [down('#fff6b0', '#ffc83a 45%', '#c0700f'), 8], ['#c22ad0', 2.4]) +
      piece(polygon('-20,-44 -25,-62 -11,-54 0,-69 11,-54 25,-62 20,-44'), round(gold), 3) +
      oval(0, -51, 4.6, 4.6, '#f0303c'),
    [62, 72],
  ),
  /** Rays that turn behind a prize. */
  u66: picture(
    160,
    160,
    oval(0, 0, 78, 78, glow('#fff6b0', '#ffd23ca0 45%', '#ffb01a00')) + shape(rays, glow('#ffffff', '#fff6c0 50%', '#ffe26a00')),
  ),
  /** The background of the player's own score in a contest. */
  hf_node6: box(180, 48, ''),
  /** The background of the number of time bullets that were won. */
  fe_shiguangdanbg: box(190, 56, clock),
  /** The flash at a catch. The game shows it four times as large. */
  fe_dead_ani_10: picture(120, 120, flash),
};
