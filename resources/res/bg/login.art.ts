/*
 * Paints the login background as one string and exports it as a picture of 1600 by 900. Three
 * hazed palettes give the depth, and the same bushes and rocks return in several of them with
 * another scale or flip. The chest and the bubbles are drawn around simple coordinates of their
 * own and then put into the scene.
 */
import { dots, down, glow, line, oval, palette, picture, place, pointsOf, polygon, shape, slant, solid } from '#art/draw';
import { bush, dome, grass, tubes } from '#art/fish/coral';
import { dusk, hazed, pool, ridge, rock, shafts, water } from '#art/fish/sea';

const colours = {
  pink: '#ff5f8a',
  orange: '#ff8f3a',
  violet: '#9a56ee',
  peach: '#ffba70',
  green: '#2fc08c',
  dark: '#3a1458',
  stone: '#7678c4',
  shadow: '#181f5c',
};
const near = hazed(colours, '#1d78c4', 0.05);
const middle = hazed(colours, '#1d78c4', 0.38);
const far = hazed(colours, '#1d78c4', 0.64);

/**
 * Has to be a six-digit hex colour, because the chest appends '70' to it for the faint lines
 * between its planks.
 */
const ink = palette.brownInk;
const gold = slant(...palette.gold);
/**
 * The order matters, since later coins cover earlier ones. The first six are the back row, the
 * next six lie in front of them, and the last five lie on the sand. Those five keep at least 146
 * from the middle, so with their radius of 20.5 they clear the chest, which reaches 124.
 */
const coins = pointsOf(
  '-92,-92 -60,-104 -26,-114 10,-118 46,-112 78,-100 -76,-80 -42,-92 -6,-98 30,-96 64,-84 94,-82 -150,-8 -176,2 146,-6 172,4 196,-2',
);
/**
 * Built from back to front: glow, open lid, coins, gems, then the front board, which hides the
 * lower part of the pile. Each coin is a dark oval of 20.5 by 14.5 under a gold one of 17.5 by
 * 11.5, which leaves a rim of 3.
 */
const chest =
  oval(0, -120, 330, 250, glow('#ffe98ab0', '#ffd85a40 45%', '#ffd85a00')) +
  solid('M-118 -96L-134 -178C-120 -226 120 -226 134 -178L118 -96Z', down('#7a3a1a', '#4a1f10'), ink, 5) +
  line('M-70 -104L-78 -206M70 -104L78 -206', '#d9932a', 13) +
  coins.map(([x, y]) => oval(x, y, 20.5, 14.5, '#8a4a08') + oval(x, y, 17.5, 11.5, gold)).join('') +
  solid(polygon('-20,-122 0,-142 22,-124 2,-98'), slant('#ffd0e0', '#ff4f86', '#a8124f'), '#5a0828', 3) +
  solid(polygon('48,-110 62,-126 80,-112 66,-92'), slant('#d8fff6', '#38d6c0', '#0f7a80'), '#08384a', 3) +
  solid('M-124 -80H124L110 14H-110Z', down('#c9783a', '#8a4520'), ink, 5) +
  line('M-116 -48H116M-112 -18H112', `${ink}70`, 4) +
  solid('M-86 -84H-60L-56 16H-78ZM60 -84H86L78 16H56ZM-130 -90H130V-70H-130Z', down('#ffe98a', '#f0ac2e', '#b8660f'), ink, 3.4) +
  solid('M-22 -78H22V-44Q0 -22 -22 -44Z', gold, ink, 3.4) +
  dots([[0, -58]], ink, 11) +
  line('M0 -56V-46', ink, 5);

/**
 * Clear up to 60 percent of the radius and pale at the rim. The glint scales with r: for a bubble
 * of 18 at 505, 250 it sits at 498.52, 242.8, to the upper left.
 */
const bubble = (x: number, y: number, r: number) =>
  oval(x, y, r, r, glow('#ffffff00 60%', '#e6fcff90')) + oval(x - r * 0.36, y - r * 0.4, r * 0.2, r * 0.14, '#ffffffd0');

/**
 * Dusk covers all the scenery, and the bubbles follow it so that they stay bright. Their sizes
 * repeat as 13, 8, 18 along the list of points.
 */
const drawing =
  water(['#4fd2f2', '#1f9fe0 32%', '#126fc0 66%', '#0c4795'], '#f2ffff', 800) +
  ridge(3, 740, 380, down('#2c9cd8', '#1a78ba'), 40) +
  place(470, 740, bush(4, 230, far.violet, far.dark), { scale: 0.56 }) +
  place(1130, 730, tubes(2, 240, far.orange, far.dark), { scale: 0.54 }) +
  place(450, 820, rock(2, 380, 260, far.stone, far.shadow), { scale: 0.66 }) +
  place(1160, 820, rock(5, 380, 260, far.stone, far.shadow), { scale: 0.7 }) +
  shafts(5, 8, '#f0ffff', 1) +
  place(230, 640, bush(4, 230, middle.violet, middle.dark)) +
  place(260, 850, rock(2, 380, 260, middle.stone, middle.shadow)) +
  place(1380, 640, bush(7, 240, middle.pink, middle.dark), { scale: 0.9, flip: true }) +
  place(1350, 850, rock(5, 380, 260, middle.stone, middle.shadow)) +
  shape('M-10 828C260 780 520 790 800 786C1080 790 1340 776 1610 824L1610 910L-10 910Z', down('#ffe9b8', '#b9b3a0 40%', '#2a68a0')) +
  pool(800, 826, 560, '#fff6c8c0') +
  place(800, 826, chest) +
  place(40, 700, bush(7, 240, near.violet, near.dark), { scale: 1.1, flip: true }) +
  place(150, 740, bush(7, 240, near.pink, near.dark)) +
  place(70, 930, rock(11, 420, 280, near.stone, near.shadow)) +
  place(310, 890, dome(2, 170, near.orange, near.dark)) +
  place(430, 900, grass(2, 150, 7, near.green, near.shadow)) +
  place(1560, 720, tubes(2, 240, near.orange, near.dark)) +
  place(1530, 930, rock(12, 420, 290, near.stone, near.shadow)) +
  place(1180, 900, grass(2, 150, 7, near.green, near.shadow), { flip: true }) +
  dusk('#0a2f6b', 760) +
  pointsOf('520,330 545,280 505,250 1080,330 1060,270 1095,225 120,420 140,370')
    .map(([x, y], i) => bubble(x, y, [13, 8, 18][i % 3] ?? 0))
    .join('');

/** The treasure in the reef. The middle is empty for the game's name and the buttons, and the sides for fish. */
export default { login: picture(1600, 900, drawing, [0, 0]) };
