import { faded, glow, lines, oval, type Point, pair, picture, place, smooth, strip } from '../draw';
import { bright, deep } from './parts';
import { type Shot, shots } from './shots';

/** The width of an open net. The room shows it a little smaller. */
const usual = 186;

/** The open net of a cannon, as frame `wang_v<cannon>_1`. */
export const openNet = (cannon: keyof typeof shots, name: string | number = cannon) => ({
  [`wang_v${name}_1`]: picture(usual, usual, net(shots[cannon], usual / 2, 1)),
});

/** The part of its full size to which the net has opened in each of the first frames. */
const opening = [0.6, 0.92];

/**
 * The frames `wang_v<cannon>_0`, `wang_v<cannon>_1`, … of a net that bursts open. It is fully open in the third frame and then fades,
 * because up to nine nets a second open on one fish, which must stay visible.
 */
export const burst = (cannon: keyof typeof shots, count: number, size = usual) =>
  strip(`wang_v${cannon}`, count, (time) => {
    const frame = Math.round(time * count);
    return picture(size, size, faded(0.55 ** Math.max(0, frame - 2), net(shots[cannon], size / 2, count > 1 ? (opening[frame] ?? 1) : 1)));
  });

/** The bursting nets of several cannons. */
export const bursts = (count: number, ...cannons: (keyof typeof shots)[]): Record<string, string> =>
  Object.assign({}, ...cannons.map((cannon) => burst(cannon, count)));

const knots = 12;

/** Draws a net that has opened to the part `open` of its size. In the beginning it is very bright. */
function net({ light, thing, size: thingSize = 20 }: Shot, size: number, open: number): string {
  const rim = size * 0.86 * (0.3 + 0.7 * open);
  const lean = (1 - open) * 1.5;
  const at = (knot: number, part: number): Point => {
    const turn = ((knot + lean) / knots) * 2 * Math.PI;
    return [Math.sin(turn) * rim * part, -Math.cos(turn) * rim * part];
  };
  const all = Array.from({ length: knots }, (_, i) => i);
  // Ropes that curve outwards to both sides cross each other and form the net's diamonds.
  const rope = (knot: number, side: number) =>
    smooth(
      [0, 0.2, 0.4, 0.6, 0.8, 1].map((part) => at(knot + side * 2 * part, part)),
      false,
    );
  const hem = `M${pair(at(0, 1))}${all.map((i) => `Q${pair(at(i + 0.5, 0.9))} ${pair(at(i + 1, 1))}`).join('')}`;
  const ropes = all.map((i) => rope(i, 1) + rope(i, -1)).join('') + hem;
  // The ropes are thin, so that a fish stays visible behind many nets.
  const width = size * 0.034;
  return (
    oval(0, 0, rim, rim, glow(`${light}38`, `${light}18 70%`, `${light}08`)) +
    lines(
      ropes,
      [glow(`${deep(light)}ff 50%`, `${deep(light)}b0`), width * 2],
      [glow(`${bright(light)} 20%`, `${light} 70%`, `${light}d0`), width * 1.2],
      [glow('#ffffff 30%', '#ffffff60'), width * 0.45],
    ) +
    all.map((i) => place(...at(i, 1), thing, { angle: ((i + lean) / knots) * 360, scale: size / 11.5 / thingSize })).join('') +
    (open < 1
      ? faded(Math.min(1, (1 - open) * 1.6), oval(0, 0, rim * 1.1, rim * 1.1, glow('#ffffff', `${bright(light)}d0 40%`, `${light}00`)))
      : '')
  );
}
