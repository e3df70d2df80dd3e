import { bent, clipped, down, line, oval, picture, polygon, shape, slant, smooth } from '../draw';
import { glint } from '../items';

const ink = '#5a2404';
const r = 25;
const thick = 9;
const fish = smooth('-16,-10 -16,-10 -8,-4 -2,-9 0,-14 0,-14 8,-9 17,1 10,8 0,10 -8,4 -16,11 -16,11 -13,0');
const ridges = [-75, -50, -25, 0, 25, 50, 75].map((angle) => (angle * Math.PI) / 180);

/**
 * A thick gold coin that turns. `time` runs from 0 to 1 during half a turn. Both sides show the fish, so after half a turn the coin looks
 * as it did at first.
 */
export function goldCoin(time: number): string {
  const turn = (time < 0.5 ? time : time - 1) * Math.PI;
  const [wide, aside] = [Math.cos(turn), (Math.sin(turn) * thick) / 2];
  const disc = (size: number, paint: string) => oval(aside, 0, r * wide * size, r * size, paint);
  const body = (grow: number, paint: string) =>
    [-aside, aside].map((x) => oval(x, 0, r * wide + grow, r + grow, paint)).join('') +
    shape(
      polygon(
        [-1, 1].flatMap(
          (end) =>
            [
              [-aside * end, end * (r + grow)],
              [aside * end, end * (r + grow)],
            ] as const,
        ),
      ),
      paint,
    );
  const onFace = (d: string) => bent(d, ([x, y]) => [aside + x * wide, y]);
  // The light moves over the coin's face while it turns towards the viewer.
  const shine = (time < 0.5 ? time : time - 1) * 90 + 2;
  const round = onFace(smooth([0, 1, 2, 3, 4, 5, 6, 7].map((i) => [Math.sin(i * 0.7854) * r * 0.97, Math.cos(i * 0.7854) * r * 0.97])));
  const face =
    disc(1, slant('#fffde0', '#ffe04a 38%', '#f59a0f')) +
    disc(0.8, '#b8640a') +
    disc(0.76, slant('#f29c16', '#ffcb38 50%', '#fff0a0')) +
    line(onFace(fish), '#a85206', 2.6) +
    shape(onFace(fish), down('#fffde0', '#ffe05a')) +
    line(onFace('M9 -2L9 -1M-1 -4Q3 1 -1 5'), '#a85206', 2.2) +
    clipped(round, shape(onFace(`M${shine - 4} -30L${shine + 8} -30L${shine - 8} 30L${shine - 20} 30Z`), '#ffffff8c')) +
    line(onFace('M-21 -8Q-18 -18 -8 -21'), '#ffffff', 2.8) +
    (wide > 0.9 ? glint(aside + 14 * wide, -15, time === 0 ? 13 : 8) : '');
  const rim = ridges.map((at) => {
    const [x, y] = [-Math.sign(aside) * r * wide * Math.cos(at), r * Math.sin(at)];
    return `M${x - aside} ${y}L${x + aside} ${y}`;
  });
  return body(3, ink) + body(0, '#f0a01c') + line(rim.join(''), '#a85206', 2) + (wide > 0.01 ? face : '');
}

/** A turning ring of jade, with which the time temple pays. `time` runs from 0 to 1 during half a turn. */
export function jadeRing(time: number): string {
  const turn = (time < 0.5 ? time : time - 1) * Math.PI;
  const [wide, aside] = [Math.max(0.05, Math.cos(turn)), (Math.sin(turn) * thick) / 2];
  const ring = (x: number, grow: number, paint: string) => {
    const [outer, inner] = [r + grow, r * 0.36 - grow];
    const half = (size: number, end: number, sweep: number) => `A${size * wide} ${size} 0 0 ${sweep} ${x + end * size * wide} 0`;
    const hole = wide > 0.3 ? `M${x - inner * wide} 0${half(inner, 1, 0)}${half(inner, -1, 0)}Z` : '';
    return shape(`M${x - outer * wide} 0${half(outer, 1, 1)}${half(outer, -1, 1)}Z${hole}`, paint);
  };
  return (
    [-aside, aside].map((x) => ring(x, 3, '#0a4a2c')).join('') +
    ring(-aside, 0, '#1c8a54') +
    ring(aside, 0, slant('#f0fff0', '#7af0a4 40%', '#1fa45e')) +
    line(`M${aside - 18 * wide} -7Q${aside - 14 * wide} -17 ${aside - 3 * wide} -19`, '#ffffff', 3.6) +
    (wide > 0.9 ? glint(aside + 15 * wide, -15, time === 0 ? 12 : 8) : '')
  );
}

const count = 8;
/** The pictures of a spinning coin, `coin0` to `coin7`. */
export const coinPictures = spinning(goldCoin);
/** The pictures of a spinning ring of jade. They have the same names as the coin's, and replace them. */
export const jadePictures = spinning(jadeRing);
export const coinPicture = (step: number) => `coin${((step % count) + count) % count}`;

function spinning(draw: (time: number) => string): Record<string, string> {
  return Object.fromEntries(Array.from({ length: count }, (_, i) => [`coin${i}`, picture(60, 60, draw(i / count))]));
}
