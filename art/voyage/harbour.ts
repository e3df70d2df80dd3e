import { ball, blend, clipped, dice, down, edge, glow, line, lines, oval, type Point, place, shape, smooth } from '../draw';
import { hazed } from '../fish/sea';
import { foot } from '../sea/layers';
import { house, lighthouse, quay, type Stone, tower } from '../town';

// The harbour in the morning. (0,0) is the middle of the screen, and the horizon is 70 below it.

export const horizon = 70;
export const sun: Point = [500, 6];

/** A strip of the sky, which is stretched over the whole width. */
export const sky = shape(`M-8 ${-foot}H8V${foot}H-8Z`, down('#2a78e0', '#6fc0fa 26%', '#ffe6bc 49%', '#ffb66e 59%', '#ff9a5a'));
/** The light of the sun, drawn at a quarter of its size, and the sun itself. */
export const sunlight = oval(0, 0, 150, 112, glow('#fffbe8', '#fff0c8b0 30%', '#ffe0a850 62%', '#ffdca000'));
export const disc = oval(0, 0, 84, 84, glow('#ffffff 66%', '#fffdf4c0 80%', '#fffaea00'));

/** A cloud that is lit by the low sun. */
export function cloud(seed: number, long: number): string {
  const roll = dice(seed);
  const knobs = Array.from({ length: 7 }, (_, i) => {
    const x = (i / 6 - 0.5) * long;
    const r = long * (0.1 + 0.11 * Math.sin((i / 6) * Math.PI)) * (0.85 + roll() * 0.35);
    return [x, -r * 0.5, r] as const;
  });
  const d = knobs.map(([x, y, r]) => oval(x, y, r, r * 0.84, down('#ffffff', '#fff4e6 50%', '#ffd4b0'))).join('');
  return (
    knobs.map(([x, y, r]) => oval(x, y, r + 3, r * 0.84 + 3, '#ffffff70')).join('') +
    d +
    knobs.map(([x, y, r]) => oval(x - r * 0.2, y - r * 0.2, r * 0.6, r * 0.46, '#ffffffb0')).join('')
  );
}

const colours = {
  cream: '#ffe6c0',
  coral: '#f4404f',
  teal: '#0fb3ae',
  violet: '#8a48ea',
  gold: '#ffc433',
  ink: '#27104e',
  green: '#3fae5a',
  rock: '#7a7fc8',
};
const near = hazed(colours, '#ffd8b8', 0.1);
const built = (roof: string, thick: number): Stone => ({
  wall: near.cream,
  roof,
  gold: near.gold,
  lamp: '#ffe070',
  ink: near.ink,
  line: thick,
});

const hill = (outline: string, colour: string) => {
  const d = smooth(outline);
  return (
    line(d, near.ink, 7) +
    shape(d, ball(blend(colour, '#ffffff', 0.55), `${colour} 55%`, blend(colour, near.ink, 0.4))) +
    edge(d, 'above', 6, '#ffffff70')
  );
};
/** The town that the ship leaves, with a lighthouse at the end of its pier. The lighthouse stands on (0,0), and the town is to its left. */
export const town =
  hill('-700,40 -640,-60 -560,-130 -470,-150 -380,-120 -300,-60 -210,-40 -130,40 -400,70', near.green) +
  place(-478, -120, tower(52, 140, 2, built(near.violet, 3))) +
  place(-388, -84, tower(42, 104, 2, built(near.teal, 3))) +
  place(-560, -60, tower(44, 96, 1, built(near.coral, 3))) +
  place(-300, -28, house(86, 60, built(near.coral, 3))) +
  place(-486, -30, house(104, 72, built(near.teal, 3))) +
  place(-396, 0, house(92, 62, built(near.violet, 3))) +
  place(-190, 0, house(88, 60, built(near.teal, 3))) +
  place(-700, 0, quay(740, 70, built(near.teal, 3))) +
  place(0, 4, lighthouse(190, built(near.coral, 3)));

/** The distance from one wave's crest to the next. */
export const swell = 150;
const crests = (count: number) =>
  `M${(-count * swell) / 2} 14${Array.from({ length: count }, (_, i) => {
    const x = (i - count / 2) * swell;
    return `C${x + swell * 0.3} 20 ${x + swell * 0.42} 16 ${x + swell * 0.56} 0C${x + swell * 0.62} -8 ${x + swell * 0.72} -14 ${x + swell * 0.8} -12C${x + swell * 0.74} 0 ${x + swell * 0.84} 14 ${x + swell} 14`;
  }).join('')}`;
/** A row of white waves, which the game colours. It is `count` waves wide, centred on (0,0), and reaches `deep` down. */
export function waves(count: number, deep: number): string {
  const [top, half] = [crests(count), (count * swell) / 2];
  const body = `${top}V${deep}H${-half}Z`;
  return (
    shape(body, down('#ffffff', '#d0e4f4 40%', '#a8c8e4')) +
    clipped(body, place(0, 26, line(top, '#ffffff90', 5)) + place(60, 52, line(top, '#ffffff50', 4)))
  );
}
/** The foam on the crests of the waves. */
export const foam = (count: number) => line(crests(count), '#e8faff', 5);
/** The sun's light on the water, 300 wide. */
export const glitter = Array.from({ length: 16 }, (_, i) => {
  const [y, half] = [i * 9, (30 + i * 6) * (i % 3 ? 0.7 : 1)];
  const x = ((i * 37) % 50) - 25;
  return oval(x, y, half, 2.4, '#fff2c8');
}).join('');

/** The great wave at the beginning and the end of the scene. Its crest is at the height 0. */
export const breaker = (() => {
  const lips = Array.from({ length: 8 }, (_, i) => {
    const x = -400 + i * 100;
    return `C${x + 22} 30 ${x + 34} 18 ${x + 42} -4C${x + 48} -22 ${x + 70} -34 ${x + 92} -24C${x + 76} -16 ${x + 74} 8 ${x + 100} 16`;
  }).join('');
  const top = `M-400 16${lips}`;
  const body = `${top}V360H-400Z`;
  const under = (y: number, colour: string, width: number) => place(0, y, line(top, colour, width));
  return (
    shape(body, down('#7fe4ff', '#2f9af0 22%', '#1560c8 60%', '#0b3c8c')) +
    clipped(body, under(34, '#ffffff80', 10) + under(74, '#c8f4ff50', 8) + under(130, '#c8f4ff30', 7)) +
    lines(top, ['#0b2f6b', 16], ['#ffffff', 9])
  );
})();

/** A flying gull, 60 wide. Its wings beat around (0,0). */
export const gull =
  lines('M-30 -6Q-16 -20 0 0Q16 -20 30 -6', ['#27306a', 11], ['#ffffff', 6]) + oval(0, 1, 7, 5, '#27306a') + oval(0, 0, 5, 3.6, '#ffffff');
