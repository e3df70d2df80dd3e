import { bulge, gold } from '#art/cannons/parts';
import { ball, down, faded, glow, line, onBothSides, oval, picture, place, polygon, shape, smooth, solid } from '#art/draw';
import { tiger } from '#art/effects/emblems/animals';
import { circle } from '#art/effects/emblems/things';
import { ring, rings, sector } from '#art/effects/rings';
import { plate } from '#art/festive';
import { glint, ink, thing } from '#art/items';

/** The rings are shown larger by this factor, so the rim and the hand are enlarged, too. */
const grown = 1.47;
const bulbs = circle(24, 138);

/** The table under the rings: a golden rim with bulbs, and claws that hold it. */
const floor =
  onBothSides(thing('104,96 136,110 150,140 132,156 110,142 84,126', gold, 4) + thing('126,-74 158,-92 176,-66 160,-40 138,-36', gold, 4)) +
  oval(0, 5, 152, 152, ink) +
  oval(0, 5, 148, 148, '#a85a0c') +
  oval(0, 0, 148, 148, down('#fff8c0', '#ffcf3c 35%', '#e08a14 80%', '#ffc84a')) +
  oval(0, 0, 142, 142, '#8a4408') +
  oval(0, 0, 132, 132, down('#fff0a0', '#e0901a')) +
  oval(0, 0, 129.6, 129.6, ink) +
  bulbs
    .map(
      ([x, y], i) =>
        oval(x, y, 5.6, 5.6, '#5a2a08') +
        oval(x, y, 4.4, 4.4, ball('#ffffff', i % 2 ? '#ff8a6a 50%' : '#8af0ff 50%', i % 2 ? '#d8301e' : '#1a8ae0')),
    )
    .join('') +
  line('M-120 -76Q-92 -116 -50 -132', '#ffffffd0', 5);

/** The parts above the rings: the hand that points at a field of each ring, and the knob in the middle. */
const top =
  faded(0.5, shape('M-17 -128L17 -128L8 -12L-8 -12Z', down('#ffffffb0', '#ffffff30'))) +
  line('M-17 -126L-8 -12M17 -126L8 -12', '#fff6c0', 2.4) +
  solid(smooth('0,-112 0,-112 -17,-136 -20,-152 0,-164 20,-152 17,-136'), bulge('#f0382c'), ink, 4) +
  oval(-5, -148, 6, 4, '#ffffffd0') +
  oval(0, 0, 15, 15, ink) +
  oval(0, 0, 12, 12, bulge(gold)) +
  oval(-3.4, -4, 3.6, 2.6, '#ffffff');

const light = ({ inner, outer }: (typeof rings)[number]) =>
  picture(
    2 * outer + 24,
    2 * outer + 24,
    `<circle r="${outer}" fill="none" stroke="#fff2c0" stroke-width="9" opacity=".35"/><circle r="${outer}" fill="none" stroke="#ffffff" stroke-width="3.4"/><circle r="${inner}" fill="none" stroke="#ffffff" stroke-width="2" opacity=".7"/>` +
      [0, 120, 240].map((angle) => shape(sector(inner, outer, angle, angle + 46), glow('#ffffff00', '#ffffff50'))).join(''),
  );

const paw = thing('-15,-6 -8,-15 6,-16 15,-7 14,9 -13,9', '#e8eef8', 3.6) + line('M-5 8L-5 0M5 8L5 0', ink, 3);

/** The roulette table with four rings, which the room turns one after the other. */
export default {
  img_floor: picture(552, 490, place(0, 0, floor, { scale: grown })),
  img_top: picture(90, 506, place(0, 0, top, { scale: grown })),
  /** The plate at the table's foot, on which the win is counted up. */
  zph3: picture(470, 116, plate(204, 37, '#c8281e') + onBothSides(oval(204, -3, 12, 12, ink) + oval(204, -3, 8.6, 8.6, bulge('#3fb8ff')))),
  ...Object.fromEntries(
    rings.flatMap((one, i) => [
      [`ring_${i + 1}`, picture(2 * one.outer + 6, 2 * one.outer + 6, ring(one))],
      [`light_${i + 1}`, light(one)],
    ]),
  ),
  /** A tiger that looks over the rim, and nods when a ring stops. */
  tiger: picture(150, 130, place(0, -4, tiger, { scale: 1.1 }) + place(-46, 46, paw) + place(46, 46, paw) + glint(40, -40, 8), [75, 65]),
  /** A spark that runs around a ring. */
  spark: picture(
    40,
    40,
    oval(0, 0, 19, 19, glow('#ffffff 12%', '#ffe8a0c0 36%', '#ffb05a00')) +
      shape(polygon('0,-18 2,-2 18,0 2,2 0,18 -2,2 -18,0 -2,-2'), '#ffffff'),
  ),
};
