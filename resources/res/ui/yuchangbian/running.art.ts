import { faded, glow, line, oval, picture, shape } from '#art/draw';
import { board } from '#art/hud';

const frames = 8;
/** Eight pictures of a movement that repeats. Their names end in 1 to 8. */
const loop = (name: string, draw: (time: number) => string) =>
  Object.fromEntries(Array.from({ length: frames }, (_, i) => [`${name}_${i + 1}`, draw(i / frames)]));

/** Two lights that run around a panel, one behind the other. */
function chase(width: number, height: number, r: number, time: number, colours: readonly string[]) {
  const d = board(width, height, r);
  const half = width + height - (4 - Math.PI) * r;
  const light = (long: number, colour: string, thick: number) =>
    line(d, colour, thick).replace(
      '/>',
      ` stroke-dasharray="${long.toFixed(1)} ${(half - long).toFixed(1)}" stroke-dashoffset="${(-time * half + long).toFixed(1)}"/>`,
    );
  return (
    faded(0.3, line(d, colours[0] ?? '', 9)) +
    line(d, `${colours[1]}90`, 3) +
    Array.from({ length: 12 }, (_, i) => faded(0.13, light(half * (0.48 - i * 0.032), colours[1] ?? '', 12))).join('') +
    light(half * 0.13, '#ffffff', 4.4)
  );
}

/** The glow behind a row of items that are in use. The game stretches it to the length of the row. */
function ember(time: number) {
  const beat = 0.82 + 0.18 * Math.cos(time * 2 * Math.PI);
  return (
    faded(beat, oval(0, 0, 162, 50, glow('#ff6a30f0', '#ec2414c0 48%', '#d0140c00'))) +
    faded(
      0.5 + beat * 0.5,
      shape('M-160 -33Q0 -44 160 -33Q0 -26 -160 -33ZM-160 33Q0 44 160 33Q0 26 -160 33Z', glow('#fff0b0', '#ff9a4a 45%', '#ff3a1a00')),
    ) +
    [0, 0.5]
      .map((shift) => {
        const at = (time + shift) % 1;
        return faded(Math.sin(at * Math.PI), oval(-150 + at * 300, shift ? 33 : -33, 26, 7, glow('#ffffff', '#ffd08a80 50%', '#ff8a4a00')));
      })
      .join('')
  );
}

export default {
  /** The light around the panel of a multiple that can be unlocked now. */
  ...loop('languang', (time) => picture(340, 118, chase(314, 92, 22, time, ['#2a8af0', '#6fdcff']))),
  /** The glow behind the things that a player has bought for this room. */
  ...loop('hongguang', (time) => picture(328, 104, ember(time))),
};
