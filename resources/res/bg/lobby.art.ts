/*
 * Paints the whole lobby as one string, from the water at the back to the quay in front, and
 * exports it as a picture of 1600 by 900. Each depth has its own copy of the palette, hazed by a
 * different amount, and built turns such a palette into the materials for a building. The palace
 * is drawn around its own origin first and then placed and scaled as one piece. All of it is
 * computed once, when the module loads, so each constant must stand above the ones that use it.
 */
import { blend, down, edge, glow, line, lines, oval, picture, place, shape } from '#art/draw';
import { bush, dome, fan, grass, tubes } from '#art/fish/coral';
import { dusk, hazed, pool, ridge, rock, shafts, water } from '#art/fish/sea';
import { house, lantern, lighthouse, onion, pane, quay, type Stone, scallop, street, tower } from '#art/town';

/**
 * The names are the contract here: the hazed palettes are read by the same names, and skyline
 * picks its roofs by them. Removing or renaming one breaks those uses.
 */
const colours = {
  cream: '#ffe6c0',
  blush: '#ffb3a6',
  mint: '#9fe8d4',
  coral: '#f4404f',
  teal: '#0fb3ae',
  violet: '#8a48ea',
  amber: '#ff9430',
  gold: '#ffc433',
  lamp: '#ffe070',
  green: '#22b87c',
  ink: '#27104e',
  stone: '#6f74d2',
  shadow: '#121a5c',
};
const sea = '#1c86d8';
/**
 * The same object as colours, not a copy, so the things in front get no haze at all.
 */
const near = colours;
const middle = hazed(colours, sea, 0.08);
const far = hazed(colours, '#4aa4ee', 0.12);
/**
 * Hazed far more than the palace, 0.72 against 0.12, so that the towers of the skyline sink into
 * the water behind it.
 */
const farthest = hazed(colours, '#3a9fe4', 0.72);

/** Building materials. Their lights keep their colour, however much water is in front of them. */
const built = ({ ink, gold }: typeof colours, wall: string, roof: string, line: number): Stone => ({
  wall,
  roof,
  gold,
  lamp: colours.lamp,
  ink,
  line,
});

const hall = built(far, far.cream, far.coral, 3);
const wing = built(far, far.cream, far.teal, 2.8);
/**
 * Used for the outline, the filling and the shaded edge of the palace front, so the three can't
 * drift apart. It is 336 wide and stands on y 0, where the steps begin.
 */
const front = 'M-168 0V-126H168V0Z';
/**
 * Draws one step with its top at y, reaching half to each side. The line comes first and the
 * filling covers its inner half, which leaves about 2.5 of the 5 visible as an outline. The step
 * for 0, 66, 14 runs from x -66 to 66 and from y 0 to 14.
 */
const stairs = (y: number, half: number, high: number) =>
  line(`M${-half} ${y}H${half}V${y + high}H${-half}Z`, far.ink, 5) +
  shape(`M${-half} ${y}H${half}V${y + high}H${-half}Z`, down(blend(far.cream, '#ffffff', 0.5), blend(far.cream, far.ink, 0.3)));
const gate = 'M-42 0V-56Q-42 -86 0 -104Q42 -86 42 -56V0Z';
/**
 * Painted from back to front: glow, shell, towers, then the front with its dome, windows and gate.
 * The steps continue one another, so each y is the previous y plus the previous height: 0 + 14 =
 * 14 and 14 + 16 = 30. Changing one height means moving the steps below it.
 */
const palace =
  oval(0, -230, 540, 400, glow('#fffdf8f0', '#f4f0ff80 42%', '#c8e8ff00')) +
  scallop(0, -96, 570, 336, 11, built(far, far.cream, '#ff9fb0', 3)) +
  place(-100, -70, tower(50, 232, 3, wing)) +
  place(100, -70, tower(50, 232, 3, wing)) +
  place(0, -70, tower(82, 292, 3, hall, 1.3)) +
  place(-206, 0, tower(66, 196, 2, wing)) +
  place(206, 0, tower(66, 196, 2, wing)) +
  line(front, far.ink, 6) +
  shape(front, down(blend(far.cream, far.ink, 0.34), `${far.cream} 40%`, blend(far.cream, '#ffffff', 0.3))) +
  edge(front, 'below', 8, '#ffc27a90') +
  onion(0, -140, 214, 128, hall) +
  line('M-182 -126H182', far.ink, 20) +
  line('M-182 -128H182', far.gold, 12) +
  line('M-180 -131H180', '#fff6c8', 3) +
  [-134, -84, 84, 134].map((x) => pane(x, -28, 27, 66, hall)).join('') +
  lines(gate, [far.ink, 17], [far.gold, 9]) +
  shape(gate, down('#fff8d0', `${far.lamp} 45%`, '#ff9a3c')) +
  line('M0 0V-100', '#c0600c80', 3) +
  stairs(0, 66, 14) +
  stairs(14, 88, 16) +
  stairs(30, 112, 18);

/**
 * Each row is x, height, width and roof, while tower takes the width before the height. The first
 * row becomes a tower of 50 by 170 at x 40. No tower stands between x 440 and 1160, which leaves
 * room for the palace at 800. The roofs need "as const" to count as keys of the palette and not as
 * plain strings.
 */
const skyline = [
  [40, 170, 50, 'coral'],
  [110, 250, 46, 'teal'],
  [368, 190, 48, 'teal'],
  [440, 130, 52, 'violet'],
  [1160, 140, 50, 'violet'],
  [1236, 205, 46, 'coral'],
  [1500, 250, 48, 'teal'],
  [1566, 170, 50, 'violet'],
] as const;

/**
 * The order is the depth. The shafts of light come after the skyline and its hills but before the
 * palace, so they don't wash over the palace or the town. Dusk comes last and therefore lies over
 * everything, the quay included.
 */
const drawing =
  water(['#4fd8fa', '#1f9cec 26%', '#0f68cc 58%', '#0b3f96'], '#f4ffff', 700) +
  ridge(8, 690, 330, down('#3aa0e6', '#1f7ccc'), 50) +
  skyline
    .map(([x, height, width, roof]) => place(x, 650, tower(width, height, 3, built(farthest, farthest.cream, farthest[roof], 1.2))))
    .join('') +
  ridge(21, 760, 560, down('#2b82cf', '#1a5fb0'), 40) +
  shafts(5, 8, '#f0ffff', 0.9) +
  place(800, 720, rock(3, 860, 190, far.stone, far.shadow)) +
  place(800, 590, palace, { scale: 0.93 }) +
  // The town on both sides of the bay.
  place(230, 770, rock(2, 640, 270, middle.stone, middle.shadow)) +
  place(1400, 770, rock(5, 660, 290, middle.stone, middle.shadow)) +
  place(196, 552, tower(80, 190, 2, built(middle, middle.blush, middle.violet, 4))) +
  place(312, 574, house(122, 92, built(middle, middle.mint, middle.coral, 4))) +
  place(430, 656, house(116, 86, built(middle, middle.cream, middle.teal, 4.4))) +
  place(1410, 540, lighthouse(256, built(middle, '#fff2e4', middle.coral, 4))) +
  place(1298, 570, house(122, 92, built(middle, middle.blush, middle.teal, 4))) +
  place(1176, 658, house(112, 84, built(middle, middle.cream, middle.violet, 4.4))) +
  place(96, 560, bush(12, 80, middle.coral, middle.shadow)) +
  place(262, 664, dome(4, 74, middle.amber, middle.shadow)) +
  place(300, 668, grass(5, 62, 6, middle.green, middle.shadow)) +
  place(560, 664, tubes(3, 62, middle.violet, middle.shadow)) +
  place(1060, 668, dome(6, 66, middle.coral, middle.shadow)) +
  place(1330, 672, bush(8, 78, middle.amber, middle.shadow)) +
  place(1380, 676, grass(7, 66, 6, middle.green, middle.shadow)) +
  place(1500, 572, tubes(5, 84, middle.coral, middle.shadow)) +
  shape('M0 700C400 664 1200 664 1600 700V800H0Z', down('#ffe4a8', '#e6bd86 45%', '#8a7ca8')) +
  place(800, 756, street(520, 110, built(near, '#ffd0a4', near.coral, 4))) +
  pool(800, 700, 620, '#fff2b0e0') +
  place(500, 726, bush(4, 110, middle.coral, middle.shadow)) +
  place(1100, 726, bush(9, 110, middle.violet, middle.shadow)) +
  // The quay.
  place(-10, 752, quay(1620, 160, built(near, '#b78fd0', near.coral, 4))) +
  place(560, 762, lantern(150, near)) +
  place(1040, 762, lantern(150, near)) +
  place(60, 760, fan(3, 200, near.coral, near.ink)) +
  place(140, 880, rock(11, 440, 210, near.stone, near.shadow)) +
  place(330, 838, dome(2, 130, near.amber, near.ink)) +
  place(1540, 770, tubes(2, 190, near.amber, near.ink)) +
  place(1480, 885, rock(12, 440, 220, near.stone, near.shadow)) +
  place(1300, 850, grass(2, 130, 7, near.green, near.shadow)) +
  dusk('#081f5b', 770);

/** The harbour town of the sea people: their palace on the hill, lit houses around the bay, and the quay where the player arrives. */
export default { lobby: picture(1600, 900, drawing, [0, 0]) };
