import { GreatFish } from '#rules/GreatFish';
import { kinds } from '../balance/tables';
import type { TableForParts } from '../TableForParts';

/** How likely the fire phoenix leaves an egg, and how many milliseconds it takes to hatch. */
const CHANCE = 0.5;
const HATCHES = 19_000;

/** When the fire phoenix is caught, it may leave an egg of ice, from which another phoenix hatches. */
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
