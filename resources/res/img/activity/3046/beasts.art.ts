/*
 * Paints one wide underwater scene from layers joined back to front, so a later piece covers an
 * earlier one. The sand comes after the dragon and phoenixes but before the tiger and the
 * tortoise, which therefore stand on top of it. A band that darkens from y 196 down comes last and
 * covers the foot of the whole scene.
 */
import { portrait } from '#art/cannons/portrait';
import { down, faded, glow, oval, place, polygon, shape, smooth } from '#art/draw';
import { sunburst } from '#art/festive';
import { framed } from '#art/framed';
import { heap } from '#art/treasure';
import icePhoenix from '../../../../SpineFish/bingfenghuang.skeleton';
import firePhoenix from '../../../../SpineFish/huofenghuang.skeleton';
import dragon from '../../../ani/newfishani/longshendaj.skeleton';
import tiger from '../../../ani/newfishani/whitetiger.skeleton';
import tortoise from '../../../ani/newfishani/xw.skeleton';

/**
 * The backdrop reaches 360 sideways and 240 up and down, just over half of these sizes, so a
 * larger picture needs larger backdrop shapes.
 */
const [wide, high] = [716, 470];

/**
 * A ray that widens on its way down and fades out. With x 90, foot 130 and half 56 it spans 67.6
 * to 112.4 at the top and 74 to 186 at the foot.
 */
const beam = (x: number, foot: number, half: number) =>
  shape(
    polygon([
      [x - half * 0.4, -240],
      [x + half * 0.4, -240],
      [foot + half, 200],
      [foot - half, 200],
    ]),
    down('#ffffff60', '#ffffff00'),
  );
const water =
  shape('M-360 -240H360V240H-360Z', down('#8ae8ff', '#2f9ae8 26%', '#1454b8 58%', '#0a1f5c')) +
  beam(-180, -260, 60) +
  beam(-60, -80, 44) +
  beam(90, 130, 56) +
  beam(230, 320, 50);
const far =
  faded(
    0.5,
    shape(
      smooth('-370,240 -370,60 -310,20 -260,50 -220,0 -160,60 -90,90 0,104 90,84 150,40 210,-6 250,44 310,10 370,56 370,240'),
      '#1a4a9c',
    ),
  ) + shape(smooth('-370,240 -370,140 -280,118 -180,134 -80,120 40,132 150,116 260,134 370,118 370,240'), down('#2a6ac0', '#0e2c6c'));
const ground = shape(smooth('-370,250 -370,196 -250,178 -110,190 0,180 120,192 250,176 370,194 370,250'), down('#f0d49a', '#a87a4a'));
/**
 * The x values match those of the tiger and the tortoise below, so move them together.
 */
const shadows = [-212, 206].map((x) => oval(x, 192, 132, 13, glow('#5a3a1c90', '#5a3a1c60 60%', '#5a3a1c00'))).join('');
const bubbles = [
  [-320, -150, 9],
  [-300, -178, 5],
  [-130, -196, 6],
  [132, -200, 7],
  [326, -96, 9],
  [306, -120, 5],
  [-336, 30, 7],
  [338, 50, 6],
]
  .map(
    ([x = 0, y = 0, r = 0]) =>
      oval(x, y, r, r, glow('#ffffff20 55%', '#e8faff90 84%', '#ffffff')) + oval(x - r * 0.3, y - r * 0.36, r * 0.26, r * 0.2, '#ffffff'),
  )
  .join('');

/** The great beasts of the sea around their dragon. There is room for a line of text at the bottom. */
export default {
  beasts: framed(
    wide,
    high,
    water +
      far +
      place(0, -50, sunburst(310, 18)) +
      place(-226, -128, portrait(firePhoenix, 'f'), { scale: 0.36 }) +
      place(228, -122, portrait(icePhoenix, 'i'), { scale: 0.37, flip: true }) +
      place(0, -6, portrait(dragon, 'd'), { scale: 0.62 }) +
      ground +
      shadows +
      bubbles +
      place(-212, 84, portrait(tiger, 't'), { scale: 0.42 }) +
      place(206, 86, portrait(tortoise, 'x'), { scale: 0.42, flip: true }) +
      place(0, 196, heap(70, 24, 5), { scale: 0.9 }) +
      shape('M-360 196H360V240H-360Z', down('#0a143c00', '#0a143ce0 40%', '#0a143c')),
  ),
};
