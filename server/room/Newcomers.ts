import { kept } from '../accounts/Account';
import { registrationDay } from '../accounts/registrationDay';
import type { Clock } from '../Clock';
import type { Seat } from './seats/Seat';

/** The days after the registration on which the activity runs. */
const DAYS = 14;
/** So many bullets of at least that multiple earn a draw. */
const TotalBullets = 200;
const MinCannon = 50;
/** Bullets between two reports. */
const TELLS = 5;

const saved = kept('newcomerBullets', () => ({ fired: 0, cards: 0 }));

/** The activity of a newcomer's first days: bullets earn draws of cards. */
export class Newcomers {
  constructor(private readonly clock: Clock) {}

  /** To someone who comes. */
  show(seat: Seat): void {
    if (seat.isRobot) return;
    const Open = this.isOpen(seat);
    seat.send('XinShouActivityStatusResp', { Open });
    if (Open) tell(seat);
  }

  fired(seat: Seat, bullets: number): void {
    if (seat.isRobot || seat.multiple < MinCannon || !this.isOpen(seat)) return;
    const mine = saved(seat.account);
    const before = mine.fired;
    mine.fired = Math.min(TotalBullets, before + bullets);
    if (Math.floor(mine.fired / TELLS) !== Math.floor(before / TELLS)) tell(seat);
  }

  private isOpen({ account }: Seat): boolean {
    return registrationDay(account, this.clock.now()) <= DAYS;
  }
}

function tell(seat: Seat): void {
  const { fired, cards } = saved(seat.account);
  seat.send('XinShouTotalBulletsResp', { LeftBullets: TotalBullets - fired, TotalBullets, MinCannon, UserGoldCard: cards });
}
