/*
 * Draws a clam shell in two halves and the foam beneath it, as three finished drawings that are
 * made once when the module loads. They share one pen and ink, and both halves take their ribs
 * from the same list.
 */
import { ball, dots, line, oval, slant, smooth } from '../../draw';
import { moulded } from '../moulded';
import { at, symmetric } from '../points';

const ink = '#4a1440';
const piece = moulded({ ink, width: 3.8 });
/**
 * The x of each rib, which the halves scale in their own way. On the back the rib for 152 runs
 * from (30.4,4) out to (170.24,-122), so the ribs fan out from the hinge. On the front it runs
 * from (136.8,-14) in to (68.4,80), so they draw together below.
 */
const fan = [-152, -116, -78, -40, 0, 40, 78, 116, 152];

/** The raised half of a giant clam, with its hinge at (0,0). */
export const shellBack = piece(
  symmetric(
    '0,-232 -24,-244 -46,-226 -74,-234 -92,-208 -120,-208 -130,-180 -156,-170 -158,-138 -178,-118 -168,-84 -150,-50 -110,-16 -60,6 0,12',
  ),
  slant('#fffafc', '#ffb6d4 42%', '#d0568e'),
  line(fan.map((x) => `M${x * 0.2} 4Q${x * 0.8} -70 ${x * 1.12} ${-236 + Math.abs(x) * 0.75}`).join(''), '#c2407e70', 7) +
    line(smooth(symmetric('0,-206 -60,-200 -112,-170 -140,-116 -132,-70').slice(0, 5), false), '#ffffff90', 8),
);

/** The lower half from the front, with a cushion of pearls. */
export const shellFront =
  dots('-96,-14 -66,-22 -34,-26 0,-28 34,-26 66,-22 96,-14', ink, 41) +
  [-96, -66, -34, 0, 34, 66, 96]
    .map((x) => oval(x, -28 + Math.abs(x) * 0.14, 16.6, 16.6, ball('#ffffff', '#fff0fa 40%', '#d89ad8')))
    .join('') +
  piece(
    symmetric('0,-8 -60,-6 -112,-14 -168,-34 -176,-14 -158,-2 -154,20 -128,30 -116,50 -88,54 -70,70 -38,68 -20,80 0,74'),
    slant('#fffafc', '#ff9cc6 42%', '#b83c80'),
    line(fan.map((x) => `M${x * 0.9} -14Q${x * 0.8} 30 ${x * 0.45} 80`).join(''), '#a82a7070', 7) +
      line(smooth('-160,-16 -100,4 0,12 100,4 160,-16', false), '#ffffffa0', 8),
  );

/** The foam on which the current carries the clam. */
export const foam = piece(
  '-150,30 -166,6 -140,-12 -118,2 -100,-18 -66,-16 -52,4 -28,-16 10,-18 24,2 50,-16 86,-14 100,4 126,-12 152,0 156,24 120,44 70,38 20,48 -40,40 -100,48',
  slant('#ffffff', '#9fecff 40%', '#2f8fe0'),
  [-110, -40, 40, 112]
    .map((x) => line(smooth(at(x, 16, '-24,12 -18,-10 0,-18 16,-6 8,10 -6,6 0,-5', x < 0 ? 1 : -1), false), '#ffffffd0', 5))
    .join(''),
);
