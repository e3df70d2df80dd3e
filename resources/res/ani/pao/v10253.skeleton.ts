import { cannon } from '#art/cannons/cannon';
import { cheeks, eyes } from '#art/cannons/faces';
import { blossom } from '#art/cannons/flashes';
import { knob } from '#art/cannons/inked';
import { band, bulge, column, gold, ink, mouth, pair, piece } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { ring } from '#art/cannons/ways';
import { down, glow, line, oval, polygon, shape, smooth } from '#art/draw';

/** The moon rabbit, which pounds rice for the festival. */
export default cannon({
  light: shots[10253].light,
  muzzle: 114,
  way: ring,
  flash: blossom,
  aura:
    knob(0, -8, 79.6, 79.6, glow('#ffffff', '#fff6b0 60%', '#ffc83c')) +
    oval(-52, -30, 11, 10, '#f0b83c90') +
    oval(54, -44, 8, 7, '#f0b83c90') +
    oval(58, 14, 12, 11, '#f0b83c90') +
    oval(-56, 20, 7, 6, '#f0b83c90'),
  side:
    piece(smooth('16,46 18,32 34,26 42,14 60,14 68,24 84,22 92,34 104,38 98,50 60,54'), down('#ffffff', '#ffd0c0 70%', '#ff9a9a')) +
    line('M50 42Q40 38 46 30Q56 24 60 34M78 42Q88 42 86 34', '#e0607a', 3.2),
  barrel:
    column('18,-88 18,-88 21,-40 28,4 28,4 0,14', '#e8383c') +
    line('M-12 -74Q0 -60 12 -74M-13 -46Q0 -32 13 -46', gold, 4) +
    band(-62, 22, 8) +
    mouth(-114, 29, gold, '#fff07a'),
  housing:
    pair(
      piece(smooth('10,-18 16,-54 28,-80 42,-78 42,-52 34,-16'), bulge('#ffffff')) +
        shape(smooth('20,-26 24,-52 32,-68 36,-56 30,-24'), '#ffa0b8'),
    ) +
    piece(smooth('0,-30 26,-28 42,-8 44,14 30,36 0,44 -30,36 -44,14 -42,-8 -26,-28'), bulge('#ffffff')) +
    eyes(18, 3, 9, '#e8304a') +
    cheeks(31, 18) +
    piece(polygon('-5,14 5,14 0,20'), '#ff7a9a', 1.6) +
    line('M-8 23Q-4 28 0 22Q4 28 8 23', ink, 2.8) +
    piece(smooth('-34,34 0,46 34,34 36,46 0,60 -36,46'), bulge('#e8383c')) +
    knob(0, 48, 5.4, 5.4, gold),
});
