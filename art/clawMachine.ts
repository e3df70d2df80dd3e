import { deep } from './cannons/parts';
import {
  across,
  ball,
  blend,
  clipped,
  dots,
  down,
  edge,
  glow,
  line,
  lines,
  onBothSides,
  oval,
  type Point,
  place,
  polygon,
  shape,
  smooth,
  solid,
} from './draw';
import { love } from './heart';
import { gold, ink, star, thing } from './items';

// A claw machine, about 330 wide and 430 high, that stands on (0,0). The dolls sit in it between the heights -120 and -220.

const violet = '#8a4af0';
const pink = '#ff5a9a';
const box = (x: number, y: number, right: number, foot: number) =>
  polygon([
    [x, y],
    [right, y],
    [right, foot],
    [x, foot],
  ]);

/** The back wall with stars, and the rail on which the claw hangs. */
export const inside =
  shape(box(-136, -374, 136, -110), down('#3a2aa0', '#5a4ad8 50%', '#b08aff')) +
  [
    [-100, -330, 10],
    [-50, -300, 7],
    [20, -336, 8],
    [92, -312, 11],
    [-112, -262, 7],
    [56, -262, 8],
    [114, -246, 6],
  ]
    .map(([x = 0, y = 0, r = 0]) => place(x, y, shape(star(r), '#d8c8ff70')))
    .join('') +
  lines('M-136 -352L136 -352', [ink, 15], ['#c8d4f0', 8]) +
  line('M-134 -354.6L134 -354.6', '#ffffff', 2.6);

const pillar = thing(
  [
    [126, -384],
    [126, -384],
    [152, -384],
    [152, -384],
    [152, -104],
    [152, -104],
    [126, -104],
    [126, -104],
  ],
  pink,
  4.6,
);
const header = smooth(
  '-158,-372 -158,-372 -166,-392 -146,-412 -80,-418 -44,-438 0,-446 44,-438 80,-418 146,-412 166,-392 158,-372 158,-372',
);
const body = smooth(
  '-160,-122 -160,-122 160,-122 160,-122 166,-96 156,-84 156,-84 152,-6 152,-6 -152,-6 -152,-6 -156,-84 -156,-84 -166,-96',
);

/** The opening through which the prize comes out. */
const hatch = box(-124, -72, -38, -18);
const button = (x: number, y: number, colour: string) =>
  oval(x, y + 3, 12.4, 9, ink) +
  oval(x, y + 1.6, 9.4, 6.4, deep(colour)) +
  oval(x, y - 1.4, 9.4, 6.4, ball('#ffffff', `${colour} 50%`, deep(colour)));

/** Everything in front of the dolls. */
export const cabinet =
  onBothSides(pillar) +
  line('M139 -376L139 -112M-139 -376L-139 -112', '#ffffff60', 4) +
  solid(header, down(blend(violet, '#ffffff', 0.5), `${violet} 45%`, deep(violet)), ink, 5) +
  edge(header, 'above', 5, '#ffffff80') +
  [-68, 68].map((x) => place(x, -402, shape(star(17), ink) + shape(star(13), down('#fffbd0', '#ffc62e')))).join('') +
  place(0, -408, love(26)) +
  solid(body, down(blend(pink, '#ffffff', 0.4), `${pink} 40%`, '#b81a6a'), ink, 5) +
  clipped(body, shape(box(-180, -130, 180, -98), across('#fff2b0', '#ffc83a 50%', '#d8860f')) + line('M-180 -98L180 -98', ink, 5)) +
  line('M-150 -114L150 -114', '#ffffffb0', 4) +
  lines(hatch, [ink, 12], [gold, 6]) +
  shape(hatch, down('#2a0a3a', '#6a1a6a')) +
  line('M-122 -70L-40 -70', ink, 5) +
  lines('M32 -46L32 -70', [ink, 12], ['#c8d4f0', 6]) +
  oval(32, -76, 13, 13, ink) +
  oval(32, -76, 9.6, 9.6, ball('#ffffff', '#ff5a4a 45%', '#a8101a')) +
  oval(32, -42, 20, 8, ink) +
  oval(32, -44, 16, 5, '#7a1a5a') +
  button(78, -52, '#5ad84a') +
  button(112, -52, '#4fb8ff') +
  thing('86,-30 86,-30 124,-30 124,-30 124,-18 124,-18 86,-18 86,-18', '#c8d4f0', 3) +
  line('M95 -24L115 -24', ink, 3.4) +
  onBothSides(thing('112,-8 112,-8 144,-8 144,-8 140,2 140,2 116,2 116,2', '#5a3ab0', 4));

/** Reflections on the glass. */
export const pane =
  shape(polygon('-126,-250 -126,-330 -58,-372 -8,-372'), '#ffffff26') +
  shape(polygon('-126,-196 -126,-232 26,-372 58,-372'), '#ffffff1c') +
  line('M118 -360L118 -240', '#ffffff50', 5);

/** The places of the lamps: up the left pillar, over the sign and down the right pillar. */
const steps = [-140, -176, -212, -248, -284, -320, -356];
export const lamps: readonly Point[] = [
  ...steps.map((y): Point => [-139, y]),
  ...[-140, -108, -74, 74, 108, 140].map((x): Point => [x, -382]),
  ...[...steps].reverse().map((y): Point => [139, y]),
];
export const lamp = oval(0, 0, 10, 10, glow('#ffb02e', '#ff9a1e90 60%', '#ff9a1e00')) + oval(0, 0, 5, 5, '#fffbe0');
export const sockets = dots(lamps, '#7a1a5a', 11);

export const trolley = thing('-24,-10 -24,-10 24,-10 24,-10 20,10 20,10 -20,10 -20,10', gold, 4) + dots('-11,0 11,0', ink, 6);
/** The part that holds the prongs. Its cable is joined at (0,0). */
export const hub =
  thing('-17,2 -17,2 17,2 17,2 22,16 14,28 -14,28 -22,16', '#c8d4f0', 4) + oval(0, 15, 7.4, 7.4, ink) + oval(0, 15, 4.8, 4.8, '#ff4a7a');
/** A prong that points to the right, joined at (0,0). */
export const prong =
  thing('-5,-4 8,-6 30,14 34,34 22,54 8,60 8,60 16,44 18,32 10,18 -5,8', '#dfe8fa', 3.8) + line('M8 2Q24 16 26 32', '#ffffff', 3.4);
