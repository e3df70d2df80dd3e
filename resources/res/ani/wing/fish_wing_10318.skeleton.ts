import { gold, piece, round } from '#art/cannons/parts';
import { boss, spread } from '#art/cannons/spread';
import { down, line, oval, smooth } from '#art/draw';

/** Seven swords. */
export default spread(
  7,
  piece('M40 -9L132 -8L156 0L132 8L40 9Z', down('#ffffff', '#dfe8ff 48%', '#8aa0d0 52%', '#c8d8f8')) +
    piece(smooth('0,-5 30,-5 32,-22 42,-24 44,0 42,24 32,22 30,5 0,5'), round(gold), 2.8) +
    oval(37, 0, 5, 6, '#f0343c') +
    line('M8 -4L8 4M16 -4L16 4', '#8a1430', 3.4),
  boss('#f0343c'),
);
