import { honouredVip } from '#rules/honoured';

/**
 * The looks of a seat, which depend on the player: pictures of the room's atlas, and the colours of the name, the gold and the multiple.
 */
export interface SeatLook {
  plate: string;
  bet: string;
  /** The light behind the cannon. Null for most players. */
  light: string | null;
  letters: number;
  numbers: number;
  multiple: number;
}

const others: SeatLook = {
  plate: 'seat_plate',
  bet: 'seat_bet',
  light: null,
  letters: 0xd5e8fb,
  numbers: 0xe4ecf6,
  multiple: 0xffffff,
};
const guest: SeatLook = { ...others, plate: 'seat_plate_vip', light: 'seat_light_vip', letters: 0xf4dcff };
const gold = 0xffe37a;
/** Only the player's own seat is golden. */
const own: SeatLook = {
  plate: 'seat_plate_own',
  bet: 'seat_bet_own',
  light: 'seat_light',
  letters: 0xffffff,
  numbers: gold,
  multiple: gold,
};

export function lookOf(isOwn: boolean, vip: number): SeatLook {
  return isOwn ? own : vip >= honouredVip ? guest : others;
}
