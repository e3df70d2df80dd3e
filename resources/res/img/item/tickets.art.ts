/*
 * Makes three tickets from one template, `ticket`, which differ in colour and symbol. The symbols
 * share one brown and stay within about 9 of the centre.
 */
import { shape, smooth } from '#art/draw';
import { icon, ticket } from '#art/items';

const brown = '#a8560c';
const bolt = shape('M2 -9L-6 2L-1 2L-3 9L6 -2L1 -2Z', brown);
const clover = shape(smooth('0,-9 5,-6 3,-1 9,-2 9,4 2,3 2,9 -2,9 -2,3 -9,4 -9,-2 -3,-1 -5,-6'), brown);
const cup = shape('M-7 -8L7 -8Q7 1 2 3L2 5L5 8L-5 8L-2 5L-2 3Q-7 1 -7 -8Z', brown);

export default {
  /** The voucher, the raffle ticket and the match ticket. */
  item_3: icon(ticket('#2f9af0', bolt)),
  item_10106: icon(ticket('#a85af0', clover)),
  item_10529: icon(ticket('#2fb05a', cup)),
};
