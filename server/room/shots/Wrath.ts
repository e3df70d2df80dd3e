import { ItemId } from '../../../proto/ItemId';
import { isAmong, wrathRooms } from '../../../proto/rooms';
import { spend } from '../../accounts/award';
import { bag } from '../../accounts/bag';
import { addPoints } from '../../accounts/rankPoints';
import { STONES, wrathsOf } from '../../accounts/wrath';
import type { Odds } from '../balance/Odds';
import { takeAlong } from '../fish/takeAlong';
import type { Seat } from '../seats/Seat';
import type { Table } from '../Table';
import { Result } from './itemResults';

/** Shots of the multiple in use that it wins. The sea takes them back little by little. */
const WORTH: [number, number] = [50, 250];
const VICTIMS = 25;
/** Gold that it wins, for a point, and by how much each fish raises the points. */
const PER_FISH = 0.02;
/** Milliseconds until there may be another one at the table. */
const LASTS = 15_000;
const KEPT = 5;

/** Soul stones call the sea king: he beats the sea for their player, once at a time. */
export class Wrath {
  private until = 0;

  constructor(
    private readonly table: Table,
    private readonly odds: Odds,
  ) {}

  call(seat: Seat): void {
    const { table } = this;
    const { account, luck, multiple } = seat;
    const now = table.clock.now();
    const PID = ItemId.SoulStone;
    const ResCode = this.refusal(seat, now);
    const answer = { ResCode, ChairID: seat.chair, UserID: account.id, PID, Counts: bag(account).items[PID] ?? 0 };
    if (ResCode !== Result.Done) {
      seat.send('UseProp', answer);
      return;
    }
    this.until = now + LASTS;
    table.tellDeed(seat, { what: 'useItem', item: PID });
    const WinScore = this.odds.draw(WORTH) * multiple;
    seat.purse.earn(WinScore);
    luck.owed -= WinScore;
    const { DeadInfo } = takeAlong(table.sea, table.sea.inView(now), multiple, WinScore, VICTIMS);
    const Integral = Math.round(WinScore * (1 + PER_FISH * DeadInfo.length));
    addPoints(account, 'wrath', Integral, now);
    const mine = wrathsOf(account);
    mine.calls = [{ time: now, gold: WinScore, points: Integral }, ...mine.calls].slice(0, KEPT);
    table.tell('UseProp', { ...answer, WinScore, Integral, Cannon: multiple, DeadInfo });
  }

  private refusal({ account }: Seat, now: number): Result {
    if (!isAmong(wrathRooms, this.table.room)) return Result.NotHere;
    if (now < this.until) return Result.Busy;
    return spend(account, { ID: ItemId.SoulStone, Counts: STONES }) ? Result.Done : Result.TooFew;
  }
}
