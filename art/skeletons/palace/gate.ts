/*
 * Draws the parts of the palace gate as SVG strings: door, knocker with its ring, pearl, pillar,
 * eaves and lantern. Each has its own origin, so that it can be placed and moved by itself. Door
 * and pillar exist for the right side only. Flat parts are paths from `box`, round ones are
 * stacked discs, and curved metal comes from `piece`, with later shapes covering earlier ones.
 */
import { deep } from '../../cannons/parts';
import { across, ball, blend, clipped, dots, down, line, lines, oval, type Point, place, shape, slant, smooth } from '../../draw';
import { dragon } from '../../effects/emblems/animals';
import { shell } from '../../effects/emblems/things';
import { scales } from '../../fish/marks';
import { moulded } from '../moulded';
import { symmetric } from '../points';

// The gate of the dragon palace. It fills a screen of 1136 × 640, centred on (0,0).

const ink = '#3a0a1e';
const [red, gold, sea] = ['#d8263c', '#ffc23a', '#1fa89a'];
const metal = slant('#fffbd0', '#ffcf3a 42%', '#b8560f');
const piece = moulded({ ink, width: 5 });
/**
 * Takes the four edges, not a width and a height.
 */
const box = (left: number, top: number, right: number, foot: number) => `M${left} ${top}H${right}V${foot}H${left}Z`;
const frame = (left: number, top: number, right: number, foot: number, size: number) =>
  lines(box(left, top, right, foot), [ink, size + 9], [gold, size], ['#fff2b0', size * 0.24]);

/** The great seal where both doors meet: golden rings with shells. Each door has one half of it. */
const seal = 118;
const ring = (r: number, paint: string) => oval(0, 0, r, r, paint);
/**
 * Each smaller disc leaves only a ring of the one before: ink from 125 to 118, metal to 104, ink
 * again to 100. A shell is first put 72 above the centre and then turned around it. The extra 15
 * degrees keep the middle of every shell off the vertical seam between the doors.
 */
const medallion =
  ring(seal + 7, ink) +
  ring(seal, metal) +
  ring(seal - 14, ink) +
  ring(seal - 18, ball('#ffb0c8', '#c8306a 55%', '#5a0c3a')) +
  Array.from({ length: 12 }, (_, i) => place(0, 0, place(0, -72, shell, { scale: 0.42, angle: 180 }), { angle: i * 30 + 15 })).join('') +
  ring(50, ink) +
  ring(45, metal) +
  ring(34, ink) +
  ring(30, '#2a0618');

/**
 * The ink lies 2 lower than the metal, so 1 of it shows above a stud and 5 below, like a shadow.
 */
const studs = (xs: readonly number[], ys: readonly number[]) =>
  ys
    .flatMap((y) => xs.map((x) => [x, y] as const))
    .map(([x, y]) => oval(x, y + 2, 15, 15, ink) + oval(x, y, 12, 12, ball('#fffde0', `${gold} 45%`, '#a8500c')))
    .join('');
/**
 * `side` is the direction in which the clouds grow from `y`: 1 is down and -1 is up. On the door,
 * the upper ones fill -154 to -80 and the lower ones 154 to 80.
 */
const clouds = (y: number, side: number) =>
  piece(
    symmetric(
      `0,${y} -40,${y - side * 4} -60,${y + side * 22} -96,${y + side * 12} -116,${y + side * 40} -70,${y + side * 58} -24,${y + side * 46} 0,${y + side * 70}`,
    ),
    metal,
    line(
      `M-76 ${y + side * 34}Q-50 ${y + side * 54} -30 ${y + side * 30}M76 ${y + side * 34}Q50 ${y + side * 54} 30 ${y + side * 30}`,
      '#b8560c',
      5,
    ),
  );

/**
 * Twice 326 is 652, so the doors reach 6 beyond the screen above and below. The clouds on the door
 * are at 308, the middle of the studs from 176 to 440.
 */
const [wide, high] = [500, 326] as const;
/** The right door. It hangs on its outer edge at (500,0) and closes at (0,0). */
export const wing =
  shape(box(0, -high, wide, high), ink) +
  shape(box(5, -high, wide, high), across(blend(red, '#ffffff', 0.12), `${red} 30%`, deep(red))) +
  clipped(box(5, -high, wide, high), scales([0, -high], [wide, high], 44, '#8a0a2470')) +
  frame(24, -high + 30, wide - 24, high - 30, 15) +
  studs([176, 242, 308, 374, 440], [-238, -176]) +
  studs([176, 242, 308, 374, 440], [176, 238]) +
  place(308, 0, clouds(-150, 1) + clouds(150, -1)) +
  clipped(box(0, -high, wide, high), medallion) +
  line(`M3 ${-high}V${high}`, ink, 7);

/** A dragon's head that holds a ring, and the ring, which hangs from (0,0). */
export const knocker =
  oval(0, 0, 74, 74, ink) +
  oval(0, 0, 68, 68, metal) +
  oval(0, 0, 56, 56, ball(blend(sea, '#ffffff', 0.5), `${sea} 50%`, deep(sea))) +
  place(0, -4, dragon, { scale: 1.24 });
/**
 * The ring is open at the top, between -14 and 14, and its lowest point is at y = 96, where `pull`
 * puts the bead.
 */
const hoop = 'M-14 0C-66 10 -60 92 0 96C60 92 66 10 14 0';
export const pull =
  lines(hoop, [ink, 25], [gold, 15]) +
  line('M-42 30Q-46 66 -18 82', '#fff6c0', 5) +
  oval(0, 94, 17, 17, ink) +
  oval(0, 94, 12.6, 12.6, ball('#ffffff', '#8af0e0 45%', '#0d7a8a'));

/** The pearl that has kept the gate closed. */
export const pearl = ring(36, ink) + ring(31, ball('#ffffff', '#fff0fa 40%', '#e098d0')) + oval(-11, -13, 9, 6.4, '#ffffff');

/** A pillar with clouds around it, for the right side. Its middle is (0,0). */
export const pillar =
  shape(box(-44, -340, 44, 340), ink) +
  shape(box(-38, -340, 38, 340), across('#ff9a7a', `${red} 35%`, '#5a0618')) +
  [-210, -70, 70, 210]
    .map((y) => {
      // A band that climbs around the pillar from left to right. For `y` -210 its upper edge goes
      // from -170 to -244. It ends at -44 and 44, exactly at the edges of the pillar's ink, so
      // both widths must change together.
      const d = smooth([
        [-44, y + 40],
        [-44, y + 40],
        [-10, y + 14],
        [44, y - 34],
        [44, y - 34],
        [44, y - 4],
        [44, y - 4],
        [-6, y + 44],
        [-44, y + 72],
        [-44, y + 72],
      ]);
      return line(d, ink, 8) + shape(d, metal) + line(`M-40 ${y + 50}Q-6 ${y + 24} 40 ${y - 22}`, '#fff6c0', 4);
    })
    .join('') +
  piece(
    [
      [-52, 250],
      [-52, 250],
      [52, 250],
      [52, 250],
      [60, 330],
      [60, 330],
      [-60, 330],
      [-60, 330],
    ] as Point[],
    metal,
    line('M-54 276H54', '#b8560c', 6),
  );

/**
 * The 27 tiles run from -585 to 585, so the row is symmetric. The grooves lie 22 to the right of
 * each tile, about halfway to the next. With a radius of 25 at a distance of 45, the tile ends
 * overlap slightly and leave no gaps.
 */
const tiles = Array.from({ length: 27 }, (_, i) => -585 + i * 45);
/** The roof over the gate. */
export const eaves =
  shape(box(-600, -340, 600, -262), down('#c8fff0', `${sea} 40%`, deep(sea))) +
  tiles.map((x) => line(`M${x + 22} -340V-268`, `${ink}60`, 6)).join('') +
  tiles
    .map((x) => oval(x, -262, 25, 22, ink) + oval(x, -263, 20, 17, metal) + oval(x, -263, 8, 7, ball('#ffffff', '#8af0e0 45%', '#0d7a8a')))
    .join('') +
  shape(box(-600, -248, 600, -222), ink) +
  shape(box(-600, -245, 600, -226), down('#fffbd0', gold, '#b8560f')) +
  dots(
    tiles.map((x): Point => [x, -236]),
    '#b8182e',
    9,
  );

/**
 * The upper cap is drawn after the cord and the paper, and hides the cord's end at y = -30. The
 * tassels start at 42, just below the lower cap.
 */
export const lantern =
  lines('M0 -60V-30', [ink, 8], [gold, 3.6]) +
  piece(
    '0,-34 34,-28 50,0 34,30 0,36 -34,30 -50,0 -34,-28',
    slant('#ffe0a0', '#ff5a3a 45%', '#a8101e'),
    line('M0 -40V40M-22 -34Q-34 0 -22 34M22 -34Q34 0 22 34', '#ffb04a', 4),
  ) +
  piece('-20,-40 20,-40 22,-28 -22,-28', metal) +
  piece('-20,30 20,30 22,40 -22,40', metal) +
  lines('M-10 42V74M0 42V82M10 42V74', [ink, 8], [gold, 3.6]);
