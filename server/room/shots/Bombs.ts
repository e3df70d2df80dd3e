import type { RequestOf } from '#proto/messages';
import { bombTargets } from '#rules/room/bombTargets';
import { keepsBusy } from '#rules/room/SpecialGame';
import { spend } from '../../accounts/award';
import { bag } from '../../accounts/bag';
import { items, kinds } from '../balance/tables';
import type { Dice } from '../Dice';
import type { Fish } from '../fish/Fish';
import type { Seat } from '../seats/Seat';
import type { TableForParts } from '../TableForParts';

/** The most bomb heads that can be thrown at a time. */
const MOST = 99;

/**
 * Bomb heads. A player first chooses one, then throws it at a fish that it can catch. The coins that it pays don't depend on the cannon's
 * multiple.
 */
export class Bombs {
  constructor(
    private readonly table: TableForParts & { readonly games: { typeAt(seat: Seat): number } },
    private readonly dice: Dice,
  ) {}

  /** Chooses a bomb head, or puts it away if it is chosen already. */
  select(seat: Seat, { PID = 0 }: RequestOf<'SelectBomb'>): void {
    if (!coinsOf(PID)) return;
    const isFree = !keepsBusy(this.table.games.typeAt(seat));
    const isChosen = isFree && seat.bomb !== PID && (bag(seat.account).items[PID] ?? 0) > 0;
    // Clients remember each chosen bomb head separately. If two were chosen, neither could be thrown or put away.
    if (isChosen && seat.bomb) this.table.tell('SelectBomb', { ChairID: seat.chair, PID: seat.bomb, SelectType: false });
    seat.bomb = isChosen ? PID : 0;
    this.table.tell('SelectBomb', { ChairID: seat.chair, PID, SelectType: isChosen });
    if (isChosen) this.findTarget();
  }

  throw(seat: Seat, { FishID: [id = 0], Counts = 1 }: RequestOf<'SendBomb'>): void {
    const { bomb: PID } = seat;
    const coins = coinsOf(PID);
    if (!coins) return;
    const now = this.table.clock.now();
    const fish = this.table.sea.find(id);
    const count = Math.max(1, Math.min(Counts, MOST));
    const isHit = fish?.canBeHit(now) && isTarget(fish) && spend(seat.account, { ID: PID, Counts: count });
    seat.bomb = 0;
    const answer = { ChairID: seat.chair, PID, SelectType: false };
    if (!fish || !isHit) {
      this.table.tell('SendBomb', { ...answer, FishID: [id, 0] });
      return;
    }
    const brought = Array.from({ length: count }, () => Math.round(this.dice.between(coins)));
    const Score = brought.reduce((sum, one) => sum + one, 0);
    seat.purse.earn(Score);
    this.table.sea.caught(fish);
    this.table.tellDeed(seat, { what: 'useItem', item: PID, gold: Score, best: Math.max(...brought) });
    this.table.tell('SendBomb', { ...answer, FishID: [id, id], Counts: count, Score, MaxScore: coins[1] * count });
  }

  /** If there is no fish to throw at, one is sent, so that nobody has chosen a bomb head in vain. */
  private findTarget(): void {
    const { sea, clock, room } = this.table;
    const now = clock.now();
    if (sea.inView(now).some(isTarget)) return;
    const here = [...room.sea.middling, ...room.sea.prize].filter((kind) => bombTargets.includes(kind));
    const kind = kinds.get(this.dice.pick(here) ?? bombTargets[0] ?? 0);
    if (kind) this.table.announce(sea.send(kind, now));
  }
}

const isTarget = ({ swimmer }: Fish) => bombTargets.includes(swimmer.kind.kind);

function coinsOf(item: number): [least: number, most: number] | undefined {
  return items.find((row) => row.item === item)?.coins;
}
