import { dice, glow, line, oval, type Point, pair, shape } from '../draw';
import { glint } from '../items';

/** Light around a glowing thing. The colour must have six digits. */
export const halo = (x: number, y: number, r: number, colour: string, strength = 1) => {
  const alpha = (part: number) =>
    Math.round(255 * part * strength)
      .toString(16)
      .padStart(2, '0');
  return oval(x, y, r, r, glow(`${colour}${alpha(0.85)}`, `${colour}${alpha(0.42)} 32%`, `${colour}${alpha(0.13)} 64%`, `${colour}00`));
};

/** A glint that flashes once and is brightest when `time` is `at`. */
export function twinkle(x: number, y: number, size: number, time: number, at = 0) {
  const bright = Math.cos(Math.PI * (time - at)) ** 6;
  return bright < 0.06 ? '' : oval(x, y, size * bright, size * bright, glow('#ffffffb0', '#ffffff00')) + glint(x, y, size * bright);
}

/** Lightning that jumps from the first point over the second to the third, thickest in its middle. Each seed gives it another shape. */
export function spark([x0, y0]: Point, [x1, y1]: Point, [x2, y2]: Point, seed: number, colour: string, width = 4.5) {
  const roll = dice(seed);
  const count = 9;
  const loose = Math.hypot(x2 - x0, y2 - y0) * 0.16;
  const way = Array.from({ length: count + 1 }, (_, i): Point => {
    const t = i / count;
    const [a, b, c] = [(1 - t) ** 2, 2 * t * (1 - t), t ** 2];
    const stray = i % count === 0 ? 0 : loose * (i % 2 ? 1 : -1) * (0.35 + 0.65 * roll());
    return [a * x0 + b * x1 + c * x2 + stray * 0.5 * (roll() - 0.5), a * y0 + b * y1 + c * y2 + stray];
  });
  const side = (sign: number) => way.map(([x, y], i): Point => [x, y + sign * width * 0.5 * Math.sin((Math.PI * i) / count)]);
  const d = `M${[...side(-1), ...side(1).reverse()].map(pair).join('L')}Z`;
  const [x, y] = way[3 + Math.floor(roll() * 4)] as Point;
  const twig = `M${pair([x, y])}L${pair([x + (roll() - 0.5) * 10, y + Math.sign(y1 - y0) * 7])}L${pair([x + (roll() - 0.5) * 18, y + Math.sign(y1 - y0) * 15])}`;
  return line(d, `${colour}58`, width * 1.8) + line(d + twig, colour, width * 0.6) + shape(d, '#fff') + line(twig, '#fff', width * 0.25);
}
