import { GreatFish } from '#rules/GreatFish';
import { kinds } from '../balance/tables';
import type { TableForParts } from '../TableForParts';

/** How often one calls the other, and the milliseconds until it hatches. */
const CHANCE = 0.5;
const HATCHES = 19_000;

/** The fire phoenix's end may leave an egg of ice, and another phoenix hatches from it. */
export class Sequel {
  private due = Number.POSITIVE_INFINITY;

  constructor(
    private readonly table: TableForParts,
    private readonly random: () => number,
  ) {}

  caught(kind: number): void {
    if (kind !== GreatFish.FirePhoenix || this.random() >= CHANCE) return;
    this.table.tell('BossDeadCallNotice');
    this.due = this.table.clock.now() + HATCHES;
  }

  /** To be called several times a second. */
  advance(now: number): void {
    const phoenix = kinds.get(GreatFish.IcePhoenix);
    if (now < this.due || !phoenix) return;
    this.due = Number.POSITIVE_INFINITY;
    this.table.announce(this.table.sea.send(phoenix, now));
  }
}
