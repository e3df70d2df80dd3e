/*
 * Draws a popcorn cart whose barrel is the striped box and whose housing is a smiling face. Order
 * matters in the barrel: three clusters of corn come before the box and stand behind its rim, four
 * come after it and spill over the front. The wheel is the side art, built from a red disc, a dark
 * disc, gold spokes and a hub.
 */
import { cannon } from '#art/cannons/cannon';
import { cheeks, eyes } from '#art/cannons/faces';
import { smoke } from '#art/cannons/flashes';
import { knob } from '#art/cannons/inked';
import { bulge, gold, ink, piece } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { spit } from '#art/cannons/ways';
import { across, clipped, line, oval, polygon, shape } from '#art/draw';

const red = '#f03c4a';
/**
 * One outline with three uses: the white body, the clipping edge for the stripes and the shading
 * on top. The stripes run from y -95 to 12, past the box at -92 and 10, and rely on the clip to
 * trim them.
 */
const box = polygon('-35,-92 35,-92 25,10 -25,10');
/**
 * Three overlapping circles around x, y: two low at the sides and one on top.
 */
const puffs = (x: number, y: number, r: number, paint: string) =>
  oval(x - 7, y + 3, r, r, paint) + oval(x + 7, y + 2, r, r, paint) + oval(x, y - 6, r, r, paint);
/**
 * The same cluster is drawn twice, first in ink with radius 11.6 and then in cream with 8.8, which
 * leaves a rim of 2.8 around the whole clump and no ink lines inside it. The small curl goes on
 * last.
 */
const corn = (x: number, y: number) =>
  puffs(x, y, 11.6, ink) + puffs(x, y, 8.8, bulge('#fff0b8')) + line(`M${x - 4} ${y + 3}Q${x} ${y - 3} ${x + 5} ${y + 2}`, '#e0a02a', 2.6);

/** A popcorn cart. */
export default cannon({
  light: shots[10214].light,
  muzzle: 112,
  way: spit,
  flash: smoke,
  side:
    knob(58, 20, 28.6, 28.6, bulge(red)) +
    knob(58, 20, 17.4, 17.4, '#8a1430') +
    line('M58 4L58 36M42 20L74 20M47 9L69 31M69 9L47 31', gold, 4.4) +
    knob(58, 20, 5.4, 5.4, gold),
  barrel:
    corn(-24, -100) +
    corn(24, -100) +
    corn(0, -110) +
    piece(box, '#ffffff') +
    clipped(
      box,
      shape('M-24 -95L-10 -95L-8 12L-18 12ZM10 -95L24 -95L18 12L8 12ZM-40 -95L-35 -95L-24 12L-36 12ZM35 -95L40 -95L36 12L24 12Z', red) +
        shape(box, across('#5a102a50', '#ffffff00 35%', '#5a102a60')),
    ) +
    corn(-13, -92) +
    corn(13, -92) +
    corn(-32, -86) +
    corn(32, -86),
  housing:
    knob(0, 8, 41.6, 38.6, bulge('#ffc52c')) +
    eyes(15, 2, 9) +
    cheeks(28, 17) +
    piece('M-13 18Q0 22 13 18Q12 34 0 34Q-12 34 -13 18Z', '#a01c30', 2.4) +
    oval(0, 30, 7, 3.6, '#ff7a8a'),
});
