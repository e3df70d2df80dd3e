import type { RequestOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import { award } from '../../accounts/award';
import { Debt } from '../../accounts/Debt';
import type { Dice } from '../Dice';
import type { Seat } from '../seats/Seat';
import type { TableForParts } from '../TableForParts';

/** What a chest contains besides gold, and the greatest number of each. */
const others = [
  [ItemId.Diamonds, 20],
  [ItemId.Rage, 10],
  [ItemId.BronzeBullet, 5],
] as const;
/** The range from which the first contents are drawn, and that of a replacement, as parts of the greatest number. */
const [first, drawn] = [[0.2, 0.6] as const, [0.2, 1] as const];
/** How many rewards a player can draw again, and the seconds to think about each. */
const replacements = 3;
const thinks = 15;
/** After so many milliseconds a forgotten chest is paid. */
const PATIENCE = 150_000;

interface Chest {
  readonly rewards: { readonly id: number; readonly best: number; count: number; readonly debt: Debt }[];
  left: number;
  readonly until: number;
}

/** Chests that the dragon girl's wheel may bring. Players can draw some of the contents again, and never get less by it. */
export class RoyalChests {
  private readonly chests = new Map<Seat, Chest>();

  constructor(
    private readonly table: TableForParts,
    private readonly dice: Dice,
  ) {}

  /** Opens a chest for a seat. It contains at most so much gold. */
  open(seat: Seat, gold: number): void {
    if (seat.isRobot) return;
    this.end(seat);
    const rewards = [[ItemId.Gold, gold] as const, ...others].map(([id, best]) => {
      const count = this.draw(best, first);
      return { id, best, count, debt: new Debt(seat.account, id, count) };
    });
    this.chests.set(seat, { rewards, left: replacements, until: this.table.clock.now() + PATIENCE });
    const Info = rewards.map(({ id, best, count }) => ({ ID: id, Counts: count, Expire: best }));
    seat.send('LongNvHuangShiBoxResp', { Award: { Info }, LeftSeconds: thinks, LeftTimes: replacements });
  }

  replace(seat: Seat, { ID = 0 }: RequestOf<'HuangShiBoxRandReq'>): void {
    const chest = this.chests.get(seat);
    const reward = chest?.rewards[ID - 1];
    if (!chest || !reward || chest.left === 0) {
      seat.send('HuangShiBoxRandReq', { ResCode: chest?.left === 0 ? 'tooOften' : 'failed', ID });
      return;
    }
    chest.left--;
    const Count = this.draw(reward.best, drawn);
    reward.count = Math.max(reward.count, Count);
    reward.debt.change(reward.count);
    seat.send('HuangShiBoxRandReq', { ResCode: 'done', ID, Count });
  }

  take(seat: Seat): void {
    if (this.chests.has(seat)) this.end(seat);
    else seat.send('HuangShiBoxReceiveResq', { ResCode: 'failed' });
  }

  /** To be called several times a second. */
  advance(now: number): void {
    for (const [seat, { until }] of this.chests) if (until <= now) this.end(seat);
  }

  /** Pays what is in the seat's chest, if there is one. */
  end(seat: Seat): void {
    const chest = this.chests.get(seat);
    if (!chest) return;
    this.chests.delete(seat);
    const Info = chest.rewards.map(({ id, count }) => ({ ID: id, Counts: count }));
    award(seat.account, Info);
    for (const { id, count, debt } of chest.rewards) {
      debt.end();
      if (id === ItemId.Gold) seat.luck.owed -= count;
    }
    seat.send('HuangShiBoxReceiveResq', { ResCode: 'done', Award: { Info } });
  }

  private draw(best: number, part: readonly [number, number]): number {
    const count = Math.max(1, Math.round(best * this.dice.between(part)));
    return count > 1000 ? Math.round(count / 100) * 100 : count;
  }
}
