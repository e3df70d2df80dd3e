import { down, palette, picture, place, shape } from '#art/draw';
import { crown } from '#art/festive';
import { board, ink, metal } from '#art/hud';
import { text } from '#art/text';

/** The sign for VIP players. The game writes the level beside it. */
export default {
  vip: picture(
    88,
    70,
    place(0, 10, shape(board(84, 42, 15), ink) + shape(board(79, 37, 13), metal) + shape(board(71, 29, 10), down('#c87aff', '#6a24b8'))) +
      place(0, -16, crown(46)) +
      text('VIP', { size: 28, y: 11, room: 66 }, { fill: down(...palette.gold), ink }),
  ),
};
