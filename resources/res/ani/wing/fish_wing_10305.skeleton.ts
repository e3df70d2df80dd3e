import { gold, piece } from '#art/cannons/parts';
import { feathered } from '#art/cannons/plumage';
import { across, line, smooth } from '#art/draw';

/** Feathers of fire. */
export default feathered(
  piece(
    smooth('0,-8 40,-20 78,-18 104,-24 140,-10 140,-10 120,-4 126,8 126,8 98,4 90,16 90,16 60,12 30,14 0,9'),
    across('#e2201a', '#ff7a1a 40%', '#ffd23c 80%', '#fff6b0'),
  ) + line('M20 -2Q70 -10 112 -10', '#fff0a0', 3),
  '#f0402c',
  gold,
);
