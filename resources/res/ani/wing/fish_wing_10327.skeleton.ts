import { piece } from '#art/cannons/parts';
import { boss, spread } from '#art/cannons/spread';
import { across, line, smooth } from '#art/draw';

/** The long fins of a goldfish. */
export default spread(
  5,
  piece(
    smooth('0,-8 44,-26 96,-38 146,-30 160,-8 138,-2 150,18 120,18 118,36 84,26 44,20 0,8'),
    across('#f0401f', '#ff9a3c 40%', '#ffe0b0 75%', '#ffffff'),
  ) + line('M8 -2Q70 -20 140 -22M8 0Q70 -4 134 -4M8 2Q60 14 112 26', '#e0501aa0', 2.8),
  boss('#ffffff', '#ff7a2a'),
  { from: 62, to: -40, last: 0.7 },
);
