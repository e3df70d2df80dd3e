import { award } from '../accounts/award';
import { earn } from '../accounts/purse';
import type { Dice } from './Dice';
import type { Fish } from './Fish';
import type { Crash } from './Guns';
import { dropsOf } from './rewards/drops';
import { learn } from './rewards/levels';
import { collect } from './rewards/pool';
import type { Seat } from './Seat';
import type { Table } from './Table';

/** Pays for caught fish, and tells everyone at the table. */
export class Catches {
  constructor(
    private readonly table: Table,
    private readonly dice: Dice,
  ) {}

  /** `price` is what the bullet has cost, `worth` how many times as much it wins. */
  pay(message: Crash, seat: Seat, fish: Fish, worth: number, price: number): void {
    const { account } = seat;
    const { kind } = fish.swimmer;
    const Score = worth * price;
    const Info = dropsOf(kind, worth, price, account, this.table.room, this.dice);
    earn(account, 'Score', Score);
    award(account, Info);
    this.table.sea.caught(fish);
    const { Diamond, Lottery } = account.profile;
    this.table.tell(message, {
      ChairID: seat.chair,
      UserID: account.id,
      Cannon: price,
      DeadInfo: [{ ...fish.record, Type: 0, Score, Times: worth, Prop: { Info } }],
      Diamond: Info.some(({ ID }) => ID === 1) ? Diamond : undefined,
      Lottery: Info.some(({ ID }) => ID === 2) ? Lottery : undefined,
    });
    if (seat.isRobot) return;
    const share = (worth * price) / account.profile.Cannon;
    collect(seat, share);
    const awards = learn(account, Math.round(share), this.dice);
    if (awards) seat.send('UserLevelUpResp', { UserID: account.id, Level: account.profile.Level, Award: awards });
  }
}
