import { ball, down, line, lines, oval, picture, shape, slant, smooth } from '../draw';
import { star } from '../items';
import { heap } from '../treasure';
import { carver } from './carve';
import { cut } from './cut';
import type { Limb } from './figure';
import { symmetric } from './points';

const ink = '#4a1a06';
const width = 5;
const piece = carver(ink, width, '#fff0a8b0');
const gold = slant('#fffbd0', '#ffc93a 42%', '#b8580c');
const red = slant('#ff9a7a', '#dc2430 42%', '#7a0a22');

// The treasure bowl. Its middle is at (0,0), and its face looks at the player.

/** The visible part of the inside, behind the gold. */
const inside = oval(0, -58, 150, 30, ink) + oval(0, -58, 142, 23, down('#5a1606', '#b8520c'));

const belly = smooth(symmetric('0,-46 70,-48 132,-58 148,-20 136,26 104,66 60,88 0,94'));
const clouds = 'M-132 24q14 -26 34 -12q6 -20 26 -10q14 8 2 22M132 24q-14 -26 -34 -12q-6 -20 -26 -10q-14 8 -2 22';
const front =
  piece(smooth('-88,72 -44,86 -56,120 -84,128 -98,104'), gold) +
  piece(smooth('88,72 44,86 56,120 84,128 98,104'), gold) +
  piece(belly, red, { marks: line(clouds, '#ffcf4a', 7) + line('M-110 70Q0 110 110 70', '#ffcf4a', 12), rim: '#ffb06ab0' }) +
  piece(smooth(symmetric('0,-36 80,-38 152,-50 162,-64 152,-78 152,-78 146,-64 80,-52 0,-50')), gold) +
  shape(smooth('-126,-34 -84,-32 -96,-4 -118,2'), '#ffffff70');

const eye =
  oval(0, 0, 24, 27, ink) +
  oval(0, 0, 19, 22, ball('#ffffff', '#ffffff 60%', '#c8d8f0')) +
  oval(1, 3, 13, 15, ink) +
  oval(-4, -4, 5.4, 6, '#ffffff') +
  oval(6, 9, 3, 3, '#ffffffc0');
const laughing = line('M-18 8Q0 -22 18 8', ink, 9);
const greedy =
  oval(0, 0, 24, 27, ink) +
  oval(0, 0, 19, 22, ball('#fffbd0', '#ffd23e 60%', '#e08a14')) +
  shape(star(17), '#ffffff') +
  line(star(17), '#b8640a', 3);
const smile =
  shape(smooth('-34,-8 -34,-8 0,2 34,-8 34,-8 26,18 0,30 -26,18'), ink) +
  shape(smooth('-27,-1 0,7 27,-1 20,14 0,24 -20,14'), down('#7a0a1a', '#c82a3a')) +
  oval(0, 18, 13, 6, '#ff8a7a');
const cheeks = oval(-74, 22, 14, 9, '#ff8a6ac0') + oval(74, 22, 14, 9, '#ff8a6ac0');

/** A ring that hangs from (0,0) as a handle. */
const handle =
  lines('M0 2C-34 2 -40 58 -2 60C36 58 30 6 0 2', [ink, 22], ['#ffc93a', 12]) +
  line('M-18 16Q-28 34 -14 50', '#fff6c0', 4) +
  oval(0, 0, 16, 16, ink) +
  oval(0, 0, 11, 11, ball('#fff', '#6af0c0 40%', '#0d8a5a'));

/** The bowl with its gold, on a limb `whole` whose joint is the bowl's middle. */
export const bowl: Record<string, Limb> = {
  inside: { on: 'whole', at: [0, 0], drawing: inside, depth: 1 },
  heap: { on: 'whole', at: [0, -46], picture: picture(300, 150, heap(122, 76, 12), [150, 124]), depth: 2 },
  handleLeft: { on: 'whole', at: [-150, -30], picture: cut(handle), depth: 3 },
  handleRight: { on: 'whole', at: [150, -30], like: 'handleLeft', depth: 3 },
  front: { on: 'whole', at: [0, 0], drawing: front + cheeks, depth: 4 },
  eyeLeft: { on: 'whole', at: [-42, 2], picture: cut(eye), depth: 5 },
  eyeRight: { on: 'whole', at: [42, 2], like: 'eyeLeft', depth: 5 },
  smile: { on: 'whole', at: [0, 36], picture: cut(smile), depth: 5 },
};

/** Pictures of other eyes. */
export const moods = { laughing: cut(laughing), greedy: cut(greedy) };

/** Changes the eyes from one time on, and back to the usual ones at another. */
export function looks(mood: keyof typeof moods, from: number, to?: number) {
  const keys: [number, string][] = [[0, 'eyeLeft']];
  if (from === 0) keys.pop();
  keys.push([from, mood]);
  if (to) keys.push([to, 'eyeLeft']);
  return { eyeLeft: { picture: keys }, eyeRight: { picture: keys } };
}
