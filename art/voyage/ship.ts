/*
 * Draws the player's ship in separate pieces, each around the point where it is joined to the
 * rest, so that it can be placed and moved alone. Only `hull` and `stays` use the coordinates of
 * the whole ship. `part` gives most pieces their smooth outline, paint and marks, and `rail` adds
 * the golden trim. The pieces are built at load, except masts and sails, which are functions
 * because their sizes differ.
 */
import { bulge, deep } from '../cannons/parts';
import { across, down, line, lines, oval, type Points, place, shape, smooth, solid } from '../draw';
import { fishKingWhole } from '../fishKing';
import { gold, ink, post } from '../items';
import { pane, type Stone } from '../town';

// The player's ship, 650 long and 590 high, which sails to the right. The middle of her waterline is at (0,0).

const stone: Stone = { wall: '#ffe6c0', roof: '#f0382e', gold: '#ffc433', lamp: '#ffe070', ink, line: 2.6 };
const part = (outline: Points, paint: string, marks = '', width = 4.6) => solid(smooth(outline), paint, ink, width, { marks });

const hullOutline =
  '-266,-222 -266,-222 -158,-196 -158,-196 -152,-142 -152,-142 -64,-132 -64,-132 -58,-94 -58,-94 100,-96 100,-96 106,-132 106,-132 200,-142 292,-168 292,-168 244,-76 196,6 130,56 -170,52 -212,0 -236,-96';
/**
 * Every plank line has the same bend, and `y` only shifts it. For `y` = -10 it runs from -44 at
 * the stern through -8 halfway to -56 at the bow.
 */
const wale = (y: number) => `M-280 ${y - 34}Q-20 ${y + 44} 300 ${y - 46}`;
const ports = [-160, -104, -48, 8, 64, 120]
  .map((x) => {
    // The ports rise towards the ends to follow the bend of the planks: at x = 8 the height is
    // about -34, at x = -160 about -40.4.
    const y = -34 - (x / 190) ** 2 * 9;
    // Frame, dark opening, muzzle and raised lid are layered in this order.
    return place(
      x,
      y,
      shape('M-17 -16H17V16H-17Z', ink) +
        shape('M-13 -12H13V12H-13Z', '#4a1408') +
        oval(0, 2, 9, 9, ink) +
        oval(0, 2, 6.4, 6.4, '#8a94b0') +
        oval(0, 2, 3.4, 3.4, ink) +
        part('-18,-30 -18,-30 18,-30 18,-30 16,-16 16,-16 -16,-16 -16,-16', '#f0382e', '', 2.8),
    );
  })
  .join('');
/**
 * The widest stroke comes first, so 3.5 of ink stays visible on each side of the gold.
 */
const rail = (d: string) => lines(d, [ink, 15], [gold, 8], ['#fff6c0', 2.4]);

export const hull =
  part(
    hullOutline,
    down('#f0a05a', '#c8642e 45%', '#7a3214'),
    line(wale(-10) + wale(22), '#7a3010b0', 4) +
      line(wale(-112), '#1f5ad0', 46) +
      line(wale(-86), gold, 8) +
      line(wale(-140), gold, 7) +
      shape(`${wale(44)}L300 90H-280Z`, '#5a1c10'),
  ) +
  ports +
  [-238, -206, -174].map((x, i) => pane(x, -142 + i * 5, 20, 34, stone)).join('') +
  rail('M-272 -228L-156 -200M-152 -146L-62 -136M-60 -98L102 -100M104 -136Q204 -144 296 -174');

/** A golden sea dragon at the bow. */
export const figurehead =
  part('-40,34 -14,-8 14,-34 40,-62 74,-66 92,-50 84,-38 62,-36 56,-12 30,14 -10,44', bulge(gold)) +
  part('40,-62 30,-92 58,-72', bulge('#ff8a2a'), '', 3.4) +
  oval(66, -52, 6, 6, ink) +
  oval(67, -53, 2, 2, '#ffffff') +
  line('M-14 14Q10 -4 30 -30M6 16Q28 0 42 -20', '#c8700f', 4);
/**
 * The spar is drawn upright and then turned by 62 degrees, which brings its tip to about
 * (132,-70). The picture's margins in `rigged` must hold that point.
 */
export const bowsprit = place(0, 0, post('-9,-150 9,-150 11,30 -11,30', '#a8602e', 4.4), { angle: 62 });

/**
 * The foot is at (0,0). The knob reaches 12 above `high`, so the picture needs a margin larger
 * than that at the top.
 */
export const mast = (high: number) =>
  post(
    [
      [-7, -high],
      [-7, -high],
      [7, -high],
      [7, -high],
      [11, 0],
      [11, 0],
      [-11, 0],
      [-11, 0],
    ],
    '#b86a34',
    4.4,
  ) +
  oval(0, -high, 12, 12, ink) +
  oval(0, -high, 8.6, 8.6, bulge(gold));
export const lookout =
  part('-34,-34 -34,-34 34,-34 34,-34 25,4 25,4 -25,4 -25,4', across('#e8a05a', '#a8562a'), line('M-40 -16H40', '#7a3010', 4)) +
  rail('M-38 -36H38');

/** A yard, 224 long, and the sail that is rolled up under it. */
export const yard = part('-112,-8 -112,-8 112,-8 112,-8 112,8 112,8 -112,8 -112,8', across('#e8a05a', '#a8562a'), '', 4);
export const roll =
  part('-98,6 -60,2 0,4 60,2 98,6 100,20 60,26 0,28 -60,26 -100,20', down('#fffdf4', '#fff2d8 50%', '#e0b080')) +
  line('M-66 0L-64 28M-22 0L-22 30M22 0L22 30M66 0L64 28', '#b0602c', 5);
/** A sail full of wind, joined at the middle of its yard. */
export function sail(half: number, high: number, emblem = ''): string {
  // Points are given in units of the sail: x is multiplied by `half` and y by `high`, so one
  // outline fits every size. In the main sail, 100 by 210, the point 1.34,.36 becomes (134, 75.6).
  const at = (points: string) =>
    points.split(' ').map((pair) => {
      const [x = 0, y = 0] = pair.split(',').map(Number);
      return [x * half, y * high] as const;
    });
  // The right edge swells to 1.34 and the left edge is drawn in to -.76, so the sail looks blown
  // forward. `rigged` sizes its picture for this shape, with 1.1 times `half` to the left and 1.4
  // to the right plus a few units.
  const cloth = at('-1,0 -1,0 .94,0 .94,0 1.34,.36 1.3,.74 1.08,1 1.08,1 .2,.87 -1.06,.99 -1.06,.99 -.76,.5');
  // A seam bends with the cloth: in the main sail, the one at 0.4 starts at x = 40, is pulled
  // towards 82 and ends at 50.
  const seam = (x: number) => `M${x * half} 0Q${(x + 0.42) * half} ${high * 0.46} ${(x + 0.1) * half} ${high}`;
  return solid(smooth(cloth), down('#fffdf4', '#fff2d8 55%', '#e8bc8a'), ink, 4.4, {
    marks:
      line([-0.6, -0.1, 0.4].map(seam).join(''), '#d8a87080', 3) +
      line(smooth(at('-1.3,.93 .2,.8 1.3,.94'), false), '#f0382e', high * 0.06) +
      place(half * 0.02, high * 0.43, emblem),
  });
}
/**
 * The emblem has a fixed radius of 50 and isn't scaled with the sail, so it needs a sail as large
 * as the main one.
 */
export const emblem =
  oval(0, 0, 50, 50, '#1f5ad0') + oval(0, 0, 43, 43, gold) + oval(0, 0, 38, 38, '#2f7ae8') + place(2, 6, fishKingWhole(9), { scale: 0.27 });
export const jib = part(
  '0,0 0,0 96,96 236,164 236,164 110,158 22,186 22,186 26,90',
  down('#fffdf4', '#fff2d8 55%', '#e8bc8a'),
  line('M40 40Q70 110 40 180M100 90Q120 130 104 166', '#d8a87080', 3),
);

/**
 * The end at the pole lies at x = 0, so the flag swings and stretches from there.
 */
export const pennant = part(
  '0,-12 40,-20 84,-8 136,-16 136,-16 112,0 134,16 134,16 84,12 40,2 0,12',
  across('#ff6a4a', '#e0242c 50%', deep('#e0242c')),
  line('M0 0Q40 -10 84 2T140 0', gold, 5),
  3.8,
);
/**
 * The upper ends meet the mastheads: the main mast stands at -90 and is 444 high, which puts its
 * top at -534, next to -532 here. Move a mast or change its height, and these points must follow.
 */
export const stays = line(
  'M-146 -392L-262 -226M-146 -392L-20 -532L136 -440L392 -240M-20 -532L-166 -150M136 -440L-14 -100M136 -440L206 -146',
  ink,
  3.4,
);
