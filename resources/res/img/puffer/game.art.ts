import { bulge, deep } from '#art/cannons/parts';
import { ball, blend, down, glow, line, lines, oval, picture, place, shape } from '#art/draw';
import { circle } from '#art/effects/emblems/things';
import { puffer } from '#art/effects/puffer';
import { gold, ink } from '#art/items';

// The crazy puffer's game. The puffer looks through a porthole at the player, and a gauge shows how soon it bursts.

const porthole =
  oval(0, 8, 214, 214, '#1a060880') +
  oval(0, 0, 212, 212, ink) +
  oval(0, 0, 206, 206, down('#fffbd0', '#ffd23e 30%', '#b8680c 86%', '#ffc84a')) +
  oval(0, 0, 178, 178, ink) +
  oval(0, 0, 173, 173, ball('#7ae0ff', '#1f8ad8 45%', '#0a2a6a')) +
  circle(12, 192)
    .map(([x, y]) => oval(x, y, 10, 10, ink) + oval(x, y, 7.4, 7.4, bulge('#e8963a')))
    .join('') +
  [
    [-110, 60, 9],
    [-92, 92, 6],
    [116, 40, 8],
    [104, 84, 11],
    [-122, -20, 5],
    [74, 116, 6],
  ]
    .map(([x = 0, y = 0, r = 0]) => oval(x, y, r, r, glow('#ffffff20 60%', '#d8f6ff90 88%', '#ffffff')))
    .join('');
const gloss = line('M-140 -62Q-112 -124 -50 -146', '#ffffff90', 17) + line('M-26 -153L-14 -155', '#ffffff90', 15);

/** A lamp of the gauge. The lower ones have calm colours, the upper ones warning colours. */
const lamp = (colour: string, lit: boolean) =>
  picture(
    96,
    34,
    (lit ? oval(0, 0, 47, 16, glow(`${colour}c0`, `${colour}00`)) : '') +
      shape('M-34 -9H34Q40 -9 40 -3V3Q40 9 34 9H-34Q-40 9 -40 3V-3Q-40 -9 -34 -9Z', ink) +
      shape(
        'M-33 -6H33Q37 -6 37 -2V2Q37 6 33 6H-33Q-37 6 -37 2V-2Q-37 -6 -33 -6Z',
        lit ? down('#ffffff', `${colour} 50%`, deep(colour)) : '#6a4a3a',
      ),
  );
const colours = ['#3fd07a', '#a8d83a', '#ffc82e', '#ff8a2e', '#ff3a3a'];

const watch =
  lines('M0 -52V-64M30 -44L38 -52', [ink, 14], [gold, 7]) +
  oval(0, 0, 52, 52, ink) +
  oval(0, 0, 48, 48, bulge(gold)) +
  oval(0, 0, 37, 37, ink) +
  oval(0, 0, 34, 34, ball('#ffffff', '#fff6dc 60%', '#e8c890')) +
  circle(12, 27)
    .map(([x, y], i) => oval(x, y, i % 3 ? 2 : 3.4, i % 3 ? 2 : 3.4, '#8a4a1a'))
    .join('') +
  line('M0 0V-20M0 0L13 8', '#c8202c', 5) +
  oval(0, 0, 5, 5, ink);

/** The puffer after so many blows. With each it gets larger, redder and more unhappy. */
const swollen = (i: number) => picture(320, 310, place(0, 4, puffer({ full: 1.26 + 0.15 * i, strain: i / 5, fins: i % 2 ? 0.7 : -0.4 })));

export default {
  porthole: picture(440, 440, porthole),
  gloss: picture(360, 360, gloss),
  watch: picture(120, 150, place(0, 8, watch)),
  lamp_off: lamp('#000000', false),
  ...Object.fromEntries(colours.map((colour, i) => [`lamp_${i}`, lamp(blend(colour, '#ffffff', 0.1), true)])),
  ...Object.fromEntries([0, 1, 2, 3, 4, 5].map((i) => [`puffer_${i}`, swollen(i)])),
};
