import type { OutcomeOf } from '#proto/answers';
import { ItemId } from '#rules/ItemId';
import { isAmong, wrathRooms } from '#rules/rooms';
import { spend } from '../../accounts/award';
import { bag } from '../../accounts/bag';
import { addPoints } from '../../keptForRooms/rankPoints';
import { STONES, wrathsOf } from '../../keptForRooms/wrath';
import type { Odds } from '../balance/Odds';
import { takeAlong } from '../fish/takeAlong';
import type { Seat } from '../seats/Seat';
import type { TableForParts } from '../TableForParts';

/** What a call wins, in shots of the player's current multiple. Later catches become a little rarer until the sea has this back. */
const WORTH: [number, number] = [50, 250];
/** The most fish that die of one call. */
const VICTIMS = 25;
/** A call brings a point for each gold coin that it wins. Each fish that dies raises the points by this part. */
const PER_FISH = 0.02;
/** Milliseconds until the next call is possible at the same table. */
const LASTS = 15_000;
/** How many calls are remembered for each player, so that clients can list them. */
const KEPT = 5;
/** Seconds between two calls by robots. */
const ROBOTS: [number, number] = [400, 1600];

/** Soul stones call the sea king. He beats the sea, and the player gets what that wins. Only one call at a time is possible. */
export class Wrath {
  private until = 0;
  /** When the next robot calls him. */
  private next = 0;

  constructor(
    private readonly table: TableForParts,
    private readonly odds: Odds,
  ) {}

  /** To be called regularly. */
  advance(now: number): void {
    if (now < this.next || !isAmong(wrathRooms, this.table.room)) return;
    const robot = this.next > 0 && now >= this.until && [...this.table.seats.values()].find(({ isRobot }) => isRobot);
    this.next = now + this.odds.draw(ROBOTS) * 1000;
    if (robot) this.strike(robot, now);
  }

  call(seat: Seat): void {
    const now = this.table.clock.now();
    const ResCode = this.refusal(seat, now);
    if (ResCode === 'done') this.strike(seat, now);
    else seat.send('UseProp', { ...answerFor(seat), ResCode });
  }

  private strike(seat: Seat, now: number): void {
    const { table } = this;
    const { account, luck, multiple } = seat;
    this.until = now + LASTS;
    table.tellDeed(seat, { what: 'useItem', item: ItemId.SoulStone });
    const WinScore = this.odds.draw(WORTH) * multiple;
    seat.purse.earn(WinScore);
    luck.owed -= WinScore;
    const { DeadInfo } = takeAlong(table.sea, table.sea.inView(now), multiple, WinScore, VICTIMS);
    const Integral = Math.round(WinScore * (1 + PER_FISH * DeadInfo.length));
    addPoints(account, 'wrath', Integral, now);
    const mine = wrathsOf(account);
    mine.calls = [{ time: now, gold: WinScore, points: Integral }, ...mine.calls].slice(0, KEPT);
    table.tell('UseProp', { ...answerFor(seat), WinScore, Integral, Cannon: multiple, DeadInfo });
  }

  private refusal({ account }: Seat, now: number): OutcomeOf<'UseProp'> {
    if (!isAmong(wrathRooms, this.table.room)) return 'notHere';
    if (now < this.until) return 'busy';
    return spend(account, { ID: ItemId.SoulStone, Counts: STONES }) ? 'done' : 'tooFew';
  }
}

const answerFor = ({ chair, account }: Seat) => ({
  ResCode: 'done' as const,
  ChairID: chair,
  UserID: account.id,
  PID: ItemId.SoulStone,
  Counts: bag(account).items[ItemId.SoulStone] ?? 0,
});
