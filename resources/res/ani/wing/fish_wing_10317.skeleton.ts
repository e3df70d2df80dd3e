import { piece } from '#art/cannons/parts';
import { spread } from '#art/cannons/spread';
import { line, polygon, slant } from '#art/draw';

/** Shards of clear ice. */
export default spread(
  6,
  piece(polygon('0,-8 50,-22 104,-16 152,0 96,14 44,18 0,8'), slant('#ffffff', '#a8f0ff 40%', '#3a8af0')) +
    line('M0 0L50 -4L152 0M50 -4L50 -22M50 -4L44 18M104 -16L96 14', '#ffffffc0', 2.6),
  piece(polygon('6,-26 26,-40 46,-16 38,14 20,26 6,16'), slant('#ffffff', '#8fe4ff 45%', '#2a70e0')) +
    line('M26 -40L24 -4L46 -16M24 -4L20 26M24 -4L6 16', '#ffffffb0', 2.4),
);
