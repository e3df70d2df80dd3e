import { cannon } from '#art/cannons/cannon';
import { knob, rod } from '#art/cannons/inked';
import { band, bulge, column, gold, ink, mouth, piece, round } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { ring } from '#art/cannons/ways';
import { dots, line, oval, place, polygon, shape, smooth } from '#art/draw';

/** The thunder god's drum with its sticks. */
export default cannon({
  light: shots[10236].light,
  muzzle: 116,
  lift: 28,
  way: ring,
  flash: polygon('6,-56 -34,4 -6,2 -18,52 34,-12 6,-8 24,-52'),
  aura: piece(smooth('-44,-8 -70,-2 -84,16 -76,34 -54,38 -30,52 0,44 30,52 54,38 76,34 84,16 70,-2 44,-8 0,-24'), bulge('#7a8ae0')),
  side: rod('M26 20L74 -36', '#e8a04a', 6) + knob(77, -40, 9, 9, bulge('#ffffff')) + line('M40 4L48 10M48 -5L56 1', '#c8283a', 4),
  barrel:
    column('20,-90 20,-90 24,-40 30,4 30,4 0,14', '#4a5ae0') +
    piece(polygon('5,-84 -13,-56 -2,-56 -8,-32 13,-62 2,-62 10,-84'), '#ffe23c', 2) +
    mouth(-116, 31, gold, '#8ae8ff'),
  housing:
    piece(smooth('-46,-14 0,-22 46,-14 50,10 42,42 0,52 -42,42 -50,10'), round('#e2303c')) +
    dots('-38,36 -20,43 0,46 20,43 38,36', gold, 8) +
    oval(0, -4, 47, 27, ink) +
    oval(0, -4, 44, 24, bulge(gold)) +
    oval(0, -4, 36, 18.4, bulge('#fff4d8')) +
    [0, 120, 240]
      .map((angle) => place(0, -4, shape(smooth('1,-1 7,-3 9,-10 3,-14 -5,-11 -5,-11 0,-8'), '#e2303c'), { angle, scale: 1.15 }))
      .join('') +
    band(20, 48, 6),
});
