import type { RequestOf } from '../../proto/messages';
import { spend } from '../accounts/award';
import { bag, holds } from '../accounts/bag';
import { tellDeed } from '../deeds';
import type { Odds } from './balance/Odds';
import { type Item, items, kinds } from './balance/tables';
import type { FishRecord } from './Fish';
import type { Seat } from './Seat';
import type { Table } from './Table';

const LOCK = 10001;
const FREEZE = 10003;
export const RAGE = 10000;
export const SCATTER = 10006;

/** They work only while few fish are about. */
const LAMPS = [10022, 10178, 10179];
/** Milliseconds after which the sea rests again for whoever has a lamp. */
const REST_EVERY = 120_000;
/** Milliseconds between two looks into the bags. */
const STEP = 5000;

/** The most that are used at a time. */
const MOST = 99;
/** The most fish that a blast takes along. */
const VICTIMS = 15;

/** How a use went, as clients are told. */
enum Result {
  Done = 0,
  Unknown = 1,
  NotHere = 2,
  TooFew = 3,
  NothingCame = 4,
  Formation = 6,
}

/** What players use at a table. */
export class Items {
  private nextRest = 0;

  constructor(
    private readonly table: Table,
    private readonly odds: Odds,
  ) {}

  advance(now: number): void {
    if (now < this.nextRest) return;
    const hasLamp = [...this.table.seats.values()].some(
      ({ account, isRobot }) => !isRobot && LAMPS.some((lamp) => holds(account, lamp, now)),
    );
    this.nextRest = now + (hasLamp ? REST_EVERY : STEP);
    if (hasLamp) this.table.sea.rest(now);
  }

  use(seat: Seat, { PID = 0, Counts = 1 }: RequestOf<'UseProp'>): void {
    const item = items.find((row) => row.item === PID);
    // Only blasts come in heaps.
    const count = item?.worth ? Math.max(1, Math.min(Counts, MOST)) : 1;
    const ResCode = item ? this.refusal(item, count, seat) : Result.Unknown;
    const answer = { ResCode, ChairID: seat.chair, UserID: seat.account.id, PID, Counts: bag(seat.account).items[PID] ?? 0 };
    if (!item || ResCode !== Result.Done) {
      seat.send('UseProp', answer);
      return;
    }
    const now = this.table.clock.now();
    if (!seat.isRobot) tellDeed(seat.account, { what: 'useItem', item: PID }, now);
    const { seconds = 0, brings, worth, kind } = item;
    seat.run(PID, now + seconds * 1000);
    if (PID === RAGE) seat.run(LOCK, now + seconds * 1000);
    if (PID === FREEZE) this.table.sea.freeze(seconds, now);
    this.table.tell('UseProp', { ...answer, Duration: seconds, ...(worth && this.blast(seat, { worth }, count)) });
    if (worth) this.table.tellJade(seat);
    if (brings) this.table.announce(this.table.sea.call(brings, seat.chair, now, kinds.get(kind ?? 0)));
  }

  /** Takes the items from the bag only when they can be used. */
  private refusal({ item, seconds, brings, worth }: Item, count: number, seat: Seat): Result {
    const { sea } = this.table;
    if (!seconds && !brings && !worth) return Result.NotHere;
    if (item === FREEZE && sea.hasFormation) return Result.Formation;
    if (brings === 'boss' && sea.hasBoss) return Result.NothingCame;
    return spend(seat.account, { ID: item, Counts: count }) ? Result.Done : Result.TooFew;
  }

  /** It pays by its own worth, and takes fish along that fit into it. So nobody gains by waiting for a full sea. */
  private blast(seat: Seat, row: Pick<Item, 'worth'> & { worth: [number, number] }, count: number) {
    let worth = 0;
    for (let i = 0; i < count; i++) worth += this.odds.draw(row);
    const WinScore = worth * seat.multiple;
    seat.purse.earn(WinScore);
    const DeadInfo: FishRecord[] = [];
    for (const fish of this.table.sea.inView(this.table.clock.now())) {
      const { role, kind } = fish.swimmer;
      const [least] = kind.worth;
      if ((role !== 'small' && role !== 'middling') || least > worth || DeadInfo.length === VICTIMS) continue;
      worth -= least;
      this.table.sea.caught(fish);
      DeadInfo.push({ ...fish.record, Type: 0, Times: least, Score: least * seat.multiple });
    }
    return { WinScore, Cannon: seat.multiple, DeadInfo };
  }
}
