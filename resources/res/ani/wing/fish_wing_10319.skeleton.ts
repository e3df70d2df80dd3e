import { rod } from '#art/cannons/inked';
import { gold, piece } from '#art/cannons/parts';
import { boss, spread } from '#art/cannons/spread';
import { across, line, oval, smooth } from '#art/draw';

/** A peacock's feathers with eyes. */
export default spread(
  9,
  rod('M0 0L120 0', gold, 3) +
    piece(smooth('50,0 84,-19 118,-24 146,-14 160,0 146,14 118,24 84,19'), across('#0a7a8a', '#1fc08a 50%', '#c8ff6a')) +
    oval(126, 0, 19, 15, gold) +
    oval(127, 0, 14, 11, '#1fd0e8') +
    oval(129, 0, 8, 7, '#2a2ab0') +
    line('M66 -8L78 -16M66 8L78 16M84 -10L94 -18M84 10L94 18', '#d8ffb0a0', 2.4),
  boss('#2a6af0'),
  { from: 104, to: -8, last: 0.74 },
);
