/*
 * Draws the well as separate strings of SVG markup, so that falling things can be painted between
 * `mouth` and `front`. The ring of stones is split for this: its far half belongs to `mouth` and
 * its near half to `front`. The roof with its posts and the heart of thread are pictures of their
 * own.
 */
import { ball, blend, down, glow, line, lines, onBothSides, oval, place, slant, smooth, solid } from './draw';
import { gold, ink, post, thing } from './items';

// A wishing well, about 300 wide. The middle of its opening is at (0,30).

const stone = '#b4bfe4';
/**
 * Half of a ring: 1 gives the far half, which arches upwards, and 0 the near one. The inner arc
 * runs back from right to left, so it needs the opposite sweep flag to bulge to the same side.
 */
const rim = (side: 0 | 1) => `M-130 30A130 44 0 0 ${side} 130 30L104 30A104 31 0 0 ${1 - side} -104 30Z`;
const stones = (d: string) =>
  solid(d, down('#ffffff', `${stone} 40%`, '#6f7cb4'), ink, 4.6, {
    marks: line('M-88 -20L-80 90M-40 -20L-36 90M10 -20L8 90M58 -20L54 90M100 -20L92 90', '#4a548a90', 4),
  });

/** The parts behind things that fall into the well. */
export const mouth =
  stones(rim(1)) +
  oval(0, 30, 106, 33, ink) +
  oval(0, 32, 102, 30, ball('#ff9ad8', '#a83ad0 50%', '#3a1480')) +
  oval(0, 38, 70, 16, glow('#ffe0f8', '#ff9ae090 50%', '#ff9ae000'));

/**
 * The upper edge sags to y = 70 in the middle. The near rim covers y = 61 to 74 there and is drawn
 * later, so it hides this edge.
 */
const wall = 'M-118 34C-104 82 104 82 118 34L108 112C96 150 -96 150 -108 112Z';
const courses =
  line('M-118 72Q0 128 118 72M-112 100Q0 154 112 100', '#4a548ab0', 4.4) +
  line('M-84 62L-82 88M-30 76L-30 104M30 76L30 104M84 62L82 88M-58 98L-56 122M0 104L0 130M58 98L56 122', '#4a548ab0', 4.4) +
  oval(-70, 80, 16, 6, '#ffffff50') +
  oval(14, 92, 20, 6, '#ffffff50');
const moss = (x: number, y: number, size: number) =>
  place(x, y, thing('-22,-6 -10,-12 4,-9 16,-12 24,-4 18,6 10,3 4,12 -4,4 -12,10 -20,4', '#5ac85a', 3), { scale: size });

/** The parts in front of them. */
export const front =
  solid(wall, down(blend(stone, '#ffffff', 0.3), `${stone} 40%`, '#5a66a0'), ink, 5, { marks: courses }) +
  stones(rim(0)) +
  moss(-96, 54, 0.9) +
  moss(70, 74, 0.7);

const tiles = smooth(
  '0,-206 34,-196 78,-166 134,-142 166,-148 166,-148 156,-120 116,-108 0,-104 -116,-108 -156,-120 -166,-148 -166,-148 -134,-142 -78,-166 -34,-196',
);
/** A red thread with bells between the posts. */
const thread = 'M-112 -86Q-60 -50 0 -66Q60 -50 112 -86';
const bell = thing('-7,-8 7,-8 9,6 9,6 -9,6 -9,6', gold, 3) + oval(0, 8, 3.4, 3.4, ink);

/**
 * The posts come first, so that the roof covers their tops.
 */
export const shelter =
  onBothSides(
    post('102,-112 102,-112 122,-112 122,-112 122,34 122,34 102,34 102,34', '#d84a3a', 4.4) +
      post('97,-30 97,-30 127,-30 127,-30 127,-18 127,-18 97,-18 97,-18', gold, 3.4),
  ) +
  solid(tiles, slant('#b8ffe0', '#26b89a 42%', '#0c5f6a'), ink, 5, {
    marks: line(
      'M0 -210L0 -100M-22 -204Q-40 -150 -50 -100M22 -204Q40 -150 50 -100M-52 -186Q-86 -140 -104 -100M52 -186Q86 -140 104 -100',
      '#0b4a5470',
      4.4,
    ),
  }) +
  lines('M-160 -140Q-140 -118 -112 -114Q0 -108 112 -114Q140 -118 160 -140', [ink, 10], ['#ffd75a', 5]) +
  thing('0,-232 12,-222 14,-210 6,-200 -6,-200 -14,-210 -12,-222', '#ff6a9a', 4) +
  lines(thread, [ink, 8], ['#ff3a4a', 4]) +
  [
    [-62, -60],
    [0, -60],
    [62, -60],
  ]
    .map(([x = 0, y = 0]) => place(x, y, bell))
    .join('');

/** Both ends of a red thread form a heart. */
const heart = 'M0 66C-40 30 -86 4 -80 -38C-74 -74 -18 -74 0 -28C18 -74 74 -74 80 -38C86 4 40 30 0 66';
const ends = 'M0 66Q-22 84 -46 74M0 66Q22 84 46 74';
/**
 * `replace` changes only the first match, so the dashes rely on `line` returning a single element
 * that ends in `/>`. The golden knot comes last and covers the point (0,66), where the heart and
 * both ends meet.
 */
export const threadHeart =
  lines(heart + ends, [ink, 19], ['#ff3a4a', 11]) +
  line(heart + ends, '#ffa0a8', 3).replace('/>', ' stroke-dasharray="8 9"/>') +
  thing('-16,58 0,50 16,58 20,68 12,78 0,74 -12,78 -20,68', '#ffc83a', 4);
