import { ItemId } from '#rules/ItemId';
import { hasRight } from '../seats/rights';
import type { TableForParts } from '../TableForParts';

/** Each blessing brings one more fish of that role every so many seconds. */
const blessings = [
  { item: ItemId.Blessing, role: 'prize', every: 50 },
  { item: ItemId.GreatBlessing, role: 'boss', every: 240 },
] as const;

/** Sends more precious fish while somebody sits here who has bought a blessing of the dragon girl for the day. */
export class Blessings {
  private readonly next = new Map<number, number>();

  constructor(private readonly table: TableForParts) {}

  /** To be called several times a second. */
  advance(now: number): void {
    const { sea, seaPlan, seats, clock, room } = this.table;
    for (const { item, role, every } of blessings) {
      if (now < (this.next.get(item) ?? 0)) continue;
      this.next.set(item, now + every * 1000);
      const isBlessed = [...seats.values()].some(({ account, isRobot }) => !isRobot && hasRight({ account, clock }, room, item));
      if (isBlessed && seaPlan.allows(role)) this.table.announce(sea.sendNext(role, now));
    }
  }
}
