/*
 * Puts together an emblem of tridents, a medal, a crowned fish and a ribbon as a tree of limbs.
 * Everything hangs on `whole`, directly or through `fish` and `title`, so moving one of these
 * carries its parts along. The right trident reuses the left one's picture at the opposite angle.
 * `depth` sets what covers what, from the medal at 1 up to the ribbon at 7, whose ends at 6 stay
 * behind it.
 */
import { blend, clipped, down, line, oval, picture, place, shape } from './draw';
import { crown, tail } from './festive';
import { fishKing } from './fishKing';
import { ink } from './items';
import type { Limb } from './skeletons/figure';
import { trident } from './trident';
import { medallion } from './windows/materials';

/**
 * A circle of radius 104 that cuts off the waves. It consists of two half circles because an SVG
 * arc that ends where it starts isn't drawn.
 */
const disc = 'M0 -104A104 104 0 1 1 0 104A104 104 0 1 1 0 -104Z';
/**
 * Each T mirrors the control point before it, so the arcs, 44 wide, bend up and down in turn,
 * starting upwards. The line repeats the upper edge without the closing sides, which would
 * otherwise be stroked too.
 */
const waves = (y: number, colour: string) =>
  shape(`M-130 ${y}Q-108 ${y - 18} -86 ${y}T-42 ${y}T2 ${y}T46 ${y}T90 ${y}T134 ${y}V130H-130Z`, colour) +
  line(`M-130 ${y}Q-108 ${y - 18} -86 ${y}T-42 ${y}T2 ${y}T46 ${y}T90 ${y}T134 ${y}`, '#ffffffb0', 5);
/**
 * The darker waves at 64 come second and so lie in front of those at 34. Both fills reach down to
 * 130 and out past the circle, and `clipped` trims them to it.
 */
const medal =
  oval(0, 2, 138, 139, ink) + medallion(134, '#ffbe3c', '#2f8af0', ink) + clipped(disc, waves(34, '#1f6ae0') + waves(64, '#1450b8'));

/**
 * Both long edges bend alike, 8 higher in the middle than at the ends, so the ribbon is 54 high
 * all along.
 */
const band = 'M-152 -18Q0 -34 152 -18L152 36Q0 20 -152 36Z';
/**
 * The ink line is centred on the edge and the fill covers its inner half, which leaves 5 of its 10
 * visible. The gold lines follow the same bend, 8 inside each edge.
 */
const ribbon =
  line(band, ink, 10) +
  shape(band, down(blend('#e8302c', '#ffffff', 0.4), '#e8302c 45%', '#9a0f1c')) +
  line('M-148 -10Q0 -26 148 -10M-148 28Q0 12 148 28', '#ffc83a', 4);

/**
 * The fish's parts are renamed because `tail` is already the imported ribbon end. Mind the swap:
 * `fin` here is the fish's tail, and `hand` is its fin.
 */
const { tail: fin, back, body, eye, fin: hand } = fishKing(5);

/** The king of the fish in front of crossed tridents, as limbs that hang on the limb `root`. It is about 420 wide, centred on (0,0). */
export const contestEmblem: Record<string, Limb> = {
  whole: { on: 'root', at: [0, 0] },
  left: { on: 'whole', at: [0, 0], picture: picture(110, 500, place(0, -64, trident()), [55, 236]), angle: 42, scale: 1.12 },
  right: { on: 'whole', at: [0, 0], like: 'left', angle: -42, scale: 1.12 },
  medal: { on: 'whole', at: [0, 0], picture: picture(286, 288, medal), depth: 1 },
  fish: { on: 'whole', at: [0, 0], scale: 1.06, depth: 3 },
  tail: { on: 'fish', at: [-58, 6], drawing: fin, depth: 2 },
  back: { on: 'fish', at: [6, -50], drawing: back, depth: 2 },
  body: { on: 'fish', at: [0, 0], drawing: body, depth: 3 },
  eye: { on: 'fish', at: [66, -12], drawing: eye, depth: 3 },
  fin: { on: 'fish', at: [4, 20], drawing: hand, depth: 4 },
  crown: { on: 'fish', at: [39, -86], picture: picture(100, 90, crown(78)), angle: -14, depth: 5 },
  /** The contest's name is shown on this limb. */
  title: { on: 'whole', at: [0, 118], picture: picture(330, 90, ribbon), depth: 7 },
  endLeft: {
    on: 'title',
    at: [-144, 124],
    picture: picture(170, 70, place(0, 0, tail(62, 26, '#c01c24'), { flip: true }), [100, 34]),
    depth: 6,
  },
  endRight: { on: 'title', at: [144, 124], picture: picture(170, 70, tail(62, 26, '#c01c24'), [70, 34]), depth: 6 },
};
