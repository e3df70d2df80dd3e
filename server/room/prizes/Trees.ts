import { AutoDefine } from '#rules/room/AutoDefine';
import type { Debt } from '../../accounts/Debt';
import { isJadeRoom } from '../seats/purses';
import type { Seat } from '../seats/Seat';
import type { TableForParts } from '../TableForParts';

/** For how many milliseconds a robot shakes its tree, and after which a player's tree drops all its coins by itself. */
const ROBOT = 12_000;
const PLAYER = 80_000;

interface Tree {
  readonly worth: number;
  readonly kind: number;
  readonly price: number;
  readonly debt: Debt;
  readonly until: number;
  /** Seats that came after the catch. The balance that they were told doesn't include the tree's worth yet. */
  readonly latecomers: Set<Seat>;
}

/** Money trees that players shake. Each pays once, when all its coins have fallen. */
export class Trees {
  private readonly trees = new Map<Seat, Tree>();

  constructor(private readonly table: TableForParts) {}

  /** Whether the seat can play for a catch now. If not, the catch is paid at once. */
  takes(seat: Seat): boolean {
    return !this.trees.has(seat);
  }

  offer(seat: Seat, worth: number, kind: number, price: number): void {
    const until = this.table.clock.now() + (seat.isRobot ? ROBOT : PLAYER);
    this.trees.set(seat, { worth, kind, price, debt: seat.owe(worth), until, latecomers: new Set() });
  }

  /** Called when somebody sits down or reconnects. */
  show(guest: Seat): void {
    for (const { latecomers } of this.trees.values()) latecomers.add(guest);
  }

  /** To be called several times a second. */
  advance(now: number): void {
    for (const [seat, { until }] of this.trees) if (until <= now) this.end(seat);
  }

  /** Pays the seat's tree, if there is one: it has dropped its last coin, or nobody will shake it any more. */
  end(seat: Seat): void {
    const tree = this.trees.get(seat);
    if (!tree) return;
    this.trees.delete(seat);
    const { worth, kind, price, debt, latecomers } = tree;
    const { news, room, clock } = this.table;
    const report = { Type: AutoDefine.AwardPool, SubType: worth, ChairID: seat.chair };
    seat.purse.earn(worth);
    debt.end();
    if (isJadeRoom(room)) this.table.tellJade(seat);
    else for (const guest of latecomers) if (this.table.seats.get(guest.chair) === guest) guest.send('RedundantResp', report);
    news.caught(seat, kind, Math.round(worth / price), worth, room.Level, clock.now());
    // For players, their own client tells the others.
    if (seat.isRobot) this.table.tell('RedundantResp', { Type: AutoDefine.YaoQianShu, ChairID: seat.chair });
  }
}
