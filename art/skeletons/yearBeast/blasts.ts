import { ball, dice, faded, glow, line, oval, type Point, picture, shape, smooth } from '../../draw';
import { star } from '../../items';

// Explosions of the New Year, frame by frame. They are drawn small, because the game shows them two or three times as large.

const soot = '#5a1a1a';
/** A movement that is fast at first and then gets slower. */
const out = (time: number) => 1 - (1 - Math.min(1, Math.max(0, time))) ** 3;
/** The opacity: 1 up to the time `from`, then falling to 0. */
const fading = (time: number, from: number) => Math.min(1, Math.max(0, (1 - time) / (1 - from)));

const puffs = (count: number, seed: number, draw: (turn: number, far: number, size: number) => string) => {
  const roll = dice(seed);
  return Array.from({ length: count }, (_, i) =>
    draw(((i + roll() * 0.6) / count) * 2 * Math.PI, 0.7 + 0.5 * roll(), 0.7 + 0.5 * roll()),
  ).join('');
};

/** Clouds of smoke that roll outwards, along the ground with a small `flat`, or in all directions with 1. */
const smoke = (time: number, reach: number, size: number, flat: number, seed: number, colours: readonly [string, string, string]) => {
  const balls: [number, number, number][] = [];
  puffs(19, seed, (turn, far, wide) => {
    // Every other cloud stays nearer to the middle.
    const way = reach * far * out(time) * (balls.length % 2 ? 1 : 0.46);
    balls.push([Math.cos(turn) * way, Math.sin(turn) * way * flat - 6 * time, size * wide * (0.5 + 0.6 * out(time)) * (1 - 0.45 * time)]);
    return '';
  });
  balls.sort((a, b) => a[1] - b[1]);
  return (
    balls.map(([x, y, r]) => oval(x, y, r + 2, r * 0.88 + 2, soot)).join('') +
    balls.map(([x, y, r]) => oval(x, y, r, r * 0.88, ball(...colours))).join('')
  );
};

/** A ball of fire with flames all around. */
const blaze = (r: number, tips: number, turn: number) => {
  const tongue = (size: number) =>
    smooth(
      Array.from({ length: tips }, (_, i): Point[] => {
        const at = (part: number, far: number): Point => {
          const angle = turn + ((i + part) / tips) * 2 * Math.PI;
          return [Math.cos(angle) * r * far * size, Math.sin(angle) * r * far * size];
        };
        return [at(0, 0.72), at(0.62, 1.12), at(0.62, 1.12)];
      }).flat(),
    );
  return (
    line(tongue(1), soot, 5) +
    shape(tongue(1), '#f0461e') +
    shape(tongue(0.8), '#ff961e') +
    shape(tongue(0.58), '#ffd84a') +
    shape(tongue(0.34), '#fff8d0')
  );
};

/** Something hits the ground: fire, and then smoke that clears. */
export const impact = (time: number) =>
  picture(
    176,
    150,
    faded(fading(time, 0.86), smoke(time, 62, 32, 0.6, 5, ['#fff4e0', '#f4c08a 50%', '#b0603a'])) +
      (time < 0.5 ? faded(fading(time * 2, 0.6), blaze(22 + 50 * out(time * 2.4), 11, time * 3)) : ''),
    [88, 84],
  );

const colours = ['#ff5a4a', '#ffd83c', '#5ae88a', '#ff7ad0', '#ffb02e', '#5ad8ff'];
/** Sparks that fly out in a ring and sink. */
const sparks = (time: number, reach: number, count: number, seed: number, size: number) => {
  const fall = 16 * time * time;
  return puffs(count, seed, (turn, far, wide) => {
    const [from, to] = [reach * far * out(time * 0.82) * 0.66, reach * far * out(time)];
    const at = (way: number): Point => [Math.cos(turn) * way, Math.sin(turn) * way + fall];
    const [[x0, y0], [x, y]] = [at(from), at(to)];
    const colour = colours[Math.floor(turn * 5.3 + seed) % colours.length] as string;
    const r = size * wide * (1 - 0.5 * time);
    return (
      line(`M${x0} ${y0}L${x} ${y}`, `${colour}b0`, r * 0.9) +
      oval(x, y, r * 1.1, r * 1.1, colour) +
      oval(x, y, r * 0.5, r * 0.5, '#ffffff')
    );
  });
};

/** Something disappears with a flash, a ring of smoke, and stars of all colours. */
export const farewell = (time: number) => {
  const light = 1 - Math.min(1, time * 2.2);
  return picture(
    176,
    176,
    faded(fading(time, 0.5), smoke(time, 58, 20, 0.9, 9, ['#ffffff', '#ffe0b8 50%', '#e08a5a'])) +
      (time < 0.4 ? blaze(18 + 44 * out(time * 3), 12, -time * 2) : '') +
      faded(fading(time, 0.7), sparks(time, 74, 18, 3, 5)) +
      (light > 0 ? oval(0, 0, 80, 80, glow('#ffffff', `#fff0b0${Math.round(light * 200 + 16).toString(16)} 40%`, '#fff0b000')) : ''),
  );
};

/** Fireworks: a spark rises and opens into three rings. */
export const fireworks = (time: number) => {
  if (time < 0.2) {
    const y = 100 - 500 * time;
    return picture(
      250,
      250,
      line(`M0 ${y + 46}L0 ${y}`, '#ffd83c90', 8) +
        line(`M0 ${y + 26}L0 ${y}`, '#ffffff', 5) +
        shape(
          smooth([
            [0, y - 12],
            [8, y],
            [0, y + 9],
            [-8, y],
          ]),
          '#fff6c8',
        ),
    );
  }
  const t = (time - 0.2) / 0.8;
  const star0 = `<g transform="scale(${(0.4 + out(t * 2)) * 0.9})">${line(star(30), soot, 7) + shape(star(30), '#ffd83c') + shape(star(14), '#fff8d0')}</g>`;
  return picture(
    250,
    250,
    faded(fading(t, 0.6), sparks(t, 112, 22, 1, 6.5) + sparks(t * 0.9, 76, 16, 4, 5.5) + sparks(t * 0.8, 42, 10, 8, 4.5)) +
      (t < 0.45 ? faded(fading(t / 0.45, 0.5), star0) : ''),
  );
};
