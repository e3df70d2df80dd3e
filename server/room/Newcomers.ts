import type { Draft, ResponseOf } from '#proto/messages';
import type { Someone } from '../accounts/Account';
import type { Clock } from '../Clock';
import { bulletsLeft, bulletsOfDraw, firstWeekEnds, goldCards, leastCannon } from '../keptForRooms/goldCards';
import type { Seat } from './seats/Seat';

/** Bullets between two reports. */
const TELLS = 5;

/** The activity of a newcomer's first days: bullets earn draws of gold cards. */
export class Newcomers {
  constructor(private readonly clock: Clock) {}

  /** To someone who comes. */
  show(seat: Seat): void {
    if (seat.isRobot) return;
    const Open = this.isOpen(seat);
    seat.send('XinShouActivityStatusResp', { Open });
    if (Open) this.tell(seat);
  }

  fired(seat: Seat, bullets: number): void {
    if (seat.isRobot || seat.multiple < leastCannon || !this.isOpen(seat)) return;
    const mine = goldCards(seat);
    const before = mine.fired;
    mine.fired = Math.min(bulletsOfDraw({ account: seat.account, clock: this.clock }), before + bullets);
    if (Math.floor(mine.fired / TELLS) !== Math.floor(before / TELLS)) this.tell(seat);
  }

  private isOpen({ account }: Seat): boolean {
    return this.clock.now() < firstWeekEnds(account);
  }

  private tell(seat: Seat): void {
    seat.send('XinShouTotalBulletsResp', bulletsOf({ account: seat.account, clock: this.clock }));
  }
}

/** How far a newcomer is with the next draw, as clients are told. */
export const bulletsOf = (player: Someone): Draft<ResponseOf<'XinShouTotalBulletsResp'>> => ({
  LeftBullets: bulletsLeft(player),
  TotalBullets: bulletsOfDraw(player),
  MinCannon: leastCannon,
  UserGoldCard: goldCards(player).cards,
});
