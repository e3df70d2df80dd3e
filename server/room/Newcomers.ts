import type { Draft, ResponseOf } from '#proto/messages';
import type { Someone } from '../accounts/Account';
import type { Clock } from '../Clock';
import { bulletsLeft, bulletsOfDraw, firstWeekEnds, goldCards, leastCannon } from '../keptForRooms/goldCards';
import type { Seat } from './seats/Seat';

/** After so many bullets the client is told again how many are left. */
const TELLS = 5;

/** An activity for the first days of new players: their bullets earn them draws of gold cards. */
export class Newcomers {
  constructor(private readonly clock: Clock) {}

  /** Tells a player who sits down whether the activity runs. */
  show(seat: Seat): void {
    if (seat.isRobot) return;
    const Open = this.isOpen(seat);
    seat.send('XinShouActivityStatusResp', { Open });
    if (Open) this.tell(seat);
  }

  /** To be called for each shot, with the number of its bullets. */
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

/** What clients are told about the way to the next draw. */
export const bulletsOf = (player: Someone): Draft<ResponseOf<'XinShouTotalBulletsResp'>> => ({
  LeftBullets: bulletsLeft(player),
  TotalBullets: bulletsOfDraw(player),
  MinCannon: leastCannon,
  UserGoldCard: goldCards(player).cards,
});
