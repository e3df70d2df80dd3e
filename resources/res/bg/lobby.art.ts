import { blend, down, glow, outlined, oval, picture, place, shape } from '../../../tools/art/draw';
import { bush, dome, fan, grass, tubes } from '../../../tools/art/fish/coral';
import { dusk, hazed, pool, ridge, rock, shafts, water } from '../../../tools/art/fish/sea';
import { house, lantern, lighthouse, onion, pane, quay, type Stone, street, tower } from '../../../tools/art/town';

/** The sea people's harbour town: their palace on the hill, lit houses round the bay, and the quay where the player arrives. */
const colours = {
  cream: '#ffe9d6',
  blush: '#ffc3c9',
  mint: '#bdeee2',
  coral: '#ff6472',
  teal: '#1fb7b0',
  violet: '#8c62ee',
  amber: '#ff9c3a',
  gold: '#ffc83e',
  lamp: '#ffe27a',
  green: '#2fc08c',
  ink: '#2a1a5e',
  stone: '#7d84cf',
  shadow: '#1a2468',
};
const sea = '#2a93dc';
const near = hazed(colours, sea, 0.04);
const middle = hazed(colours, sea, 0.14);
const far = hazed(colours, '#6fb4f2', 0.3);
const farthest = hazed(colours, sea, 0.66);

/** Light shines through the water as it is. */
const built = ({ ink, gold }: typeof colours, wall: string, roof: string): Stone => ({ wall, roof, gold, lamp: colours.lamp, ink });

const hall = built(far, far.cream, far.coral);
const wing = built(far, far.cream, far.teal);
const palace =
  oval(0, -210, 420, 330, glow('#fff3b0b0', '#ffe98a40 45%', '#ffe98a00')) +
  place(-92, -60, tower(46, 250, 3, wing)) +
  place(92, -60, tower(46, 250, 3, wing)) +
  place(0, -60, tower(74, 300, 3, hall, 1.3)) +
  place(-188, 0, tower(58, 190, 2, wing)) +
  place(188, 0, tower(58, 190, 2, wing)) +
  outlined('M-160 0V-118H160V0Z', down(blend(far.cream, '#ffffff', 0.3), far.cream, blend(far.cream, far.ink, 0.3)), far.ink, 4) +
  onion(0, -122, 190, 120, hall) +
  outlined('M-172 -118H172V-134H-172Z', far.gold, far.ink, 3.4) +
  [-126, -82, 82, 126].map((x) => pane(x, -34, 24, 54, hall)).join('') +
  outlined('M-44 0V-62Q0 -116 44 -62V0Z', down('#fffbe0', far.lamp, far.amber), far.ink, 4) +
  outlined('M-60 0H60L84 24H-84ZM-84 24H84L112 50H-112Z', down(blend(far.cream, '#ffffff', 0.4), far.cream), far.ink, 3.4);

const skyline = [
  [250, 150, 44, 'teal'],
  [330, 210, 40, 'coral'],
  [420, 130, 52, 'violet'],
  [1130, 140, 50, 'violet'],
  [1215, 215, 40, 'teal'],
  [1310, 150, 46, 'coral'],
] as const;

const drawing =
  water(['#54d8f6', '#27a8e6 32%', '#1777c8 66%', '#0f4d9c'], '#f4ffff', 800) +
  ridge(8, 700, 360, down('#3ba6e2', '#2388ca'), 40) +
  skyline
    .map(([x, height, width, roof]) => place(x, 660, tower(width, height, 3, built(farthest, farthest.cream, farthest[roof]))))
    .join('') +
  place(800, 700, rock(3, 760, 150, far.stone, far.shadow)) +
  place(800, 590, palace) +
  shafts(5, 8, '#f0ffff', 0.8) +
  // The town on both sides of the bay.
  place(250, 760, rock(2, 560, 240, middle.stone, middle.shadow)) +
  place(1380, 760, rock(5, 600, 260, middle.stone, middle.shadow)) +
  place(188, 556, tower(66, 190, 3, built(middle, middle.blush, middle.violet))) +
  place(290, 566, house(100, 84, built(middle, middle.mint, middle.coral))) +
  place(396, 640, house(96, 78, built(middle, middle.cream, middle.teal))) +
  place(1400, 540, lighthouse(250, built(middle, '#f6f2ff', middle.coral))) +
  place(1296, 570, house(108, 86, built(middle, middle.blush, middle.teal))) +
  place(1196, 646, house(92, 76, built(middle, middle.cream, middle.violet))) +
  shape('M0 690C400 660 1200 660 1600 690V800H0Z', down('#ffe7b8', '#e2c8a4 45%', '#7c9cc0')) +
  place(800, 752, street(500, 100, built(near, '#ffdcc0', near.coral))) +
  pool(800, 700, 520, '#fff6c8c0') +
  place(470, 712, bush(4, 90, middle.coral, middle.shadow)) +
  place(1130, 712, bush(9, 90, middle.violet, middle.shadow)) +
  // The quay.
  place(-10, 752, quay(1620, 160, built(near, '#c9a6c8', near.coral))) +
  place(530, 760, lantern(150, near)) +
  place(1070, 760, lantern(150, near)) +
  place(60, 760, fan(3, 190, near.coral, near.ink)) +
  place(150, 880, rock(11, 420, 200, near.stone, near.shadow)) +
  place(300, 890, dome(2, 150, near.amber, near.ink)) +
  place(1540, 770, tubes(2, 190, near.amber, near.ink)) +
  place(1480, 885, rock(12, 420, 210, near.stone, near.shadow)) +
  place(1310, 900, grass(2, 130, 7, near.green, near.shadow)) +
  dusk('#0a2f6b', 770);

export default { lobby: picture(1600, 900, drawing, [0, 0]) };
