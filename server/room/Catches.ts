import { type Award, award } from '../accounts/award';
import { tellDeed } from '../deeds';
import type { Dice } from './Dice';
import type { Fish, FishRecord } from './Fish';
import type { Crash } from './Guns';
import { Boxes } from './prizes/Boxes';
import { BOXES, tellPrize } from './prizes/prizes';
import { Sequel } from './prizes/Sequel';
import { Strikes } from './prizes/Strikes';
import { dropsOf } from './rewards/drops';
import { learn } from './rewards/levels';
import { collect } from './rewards/pool';
import type { Seat } from './Seat';
import type { Table } from './Table';

/** The part of a special game's win that comes with the fish. */
const AT_ONCE = 0.1;

/** Pays for caught fish, and tells everyone at the table. */
export class Catches {
  readonly boxes: Boxes;
  readonly strikes: Strikes;
  readonly sequel: Sequel;

  constructor(
    private readonly table: Table,
    private readonly dice: Dice,
  ) {
    this.boxes = new Boxes(table, dice);
    this.strikes = new Strikes(table);
    this.sequel = new Sequel(table, dice.random);
  }

  /** `price` is what the bullet has cost, `worth` how many times as much it wins. */
  pay(message: Crash, seat: Seat, fish: Fish, worth: number, price: number): void {
    const { account } = seat;
    const items = dropsOf(fish.swimmer.kind, worth, price, seat.highest, this.table.room, this.dice);
    const { game } = fish.swimmer.kind;
    const now = game ? Math.ceil(worth * AT_ONCE) : worth;
    this.settle(message, seat, fish, now, price, items);
    if (game) this.table.games.begin(seat, game, (worth - now) * price, price);
    if (seat.isRobot) return;
    tellDeed(account, { what: 'catch', room: this.table.room, worth }, this.table.clock.now());
    const share = (worth * price) / seat.highest;
    collect(seat, share);
    const awards = learn(account, Math.round(share), this.dice);
    if (awards) seat.send('UserLevelUpResp', { UserID: account.id, Level: account.profile.Level, Award: awards });
  }

  /** `more` goes into the record of the dead fish. */
  settle(message: Crash, seat: Seat, fish: Fish, worth: number, price: number, items: readonly Award[], more: FishRecord = {}): void {
    const { id, profile } = seat.account;
    const Score = this.strikes.begin(seat, fish.swimmer.kind.kind, worth * price, price);
    const prize = tellPrize(fish, Score, this.dice);
    const isGame = prize.Type === BOXES && !this.boxes.isPlaying(seat);
    if (isGame) this.boxes.offer(seat, Score);
    else seat.purse.earn(Score);
    award(seat.account, items);
    const { room, clock, news } = this.table;
    news.caught(seat, fish.swimmer.kind.kind, worth, Score, room.Level, clock.now());
    this.table.sea.caught(fish);
    this.sequel.caught(fish.swimmer.kind.kind);
    this.table.tell(message, {
      ChairID: seat.chair,
      UserID: id,
      Cannon: price,
      DeadInfo: [
        { ...fish.record, Type: 0, Score, Times: worth, Prop: { Info: items }, ...(prize.Type !== BOXES || isGame ? prize : {}), ...more },
      ],
      Diamond: items.some(({ ID }) => ID === 1) ? profile.Diamond : undefined,
      Lottery: items.some(({ ID }) => ID === 2) ? profile.Lottery : undefined,
    });
  }
}
