import { FishRole } from '#rules/room/FishRole';
import { kinds } from '../balance/tables';
import type { Dice } from '../Dice';
import type { TableForParts } from '../TableForParts';
import type { Fish, FishRecord } from './Fish';
import { takeAlong } from './takeAlong';

/** Seconds between two charged fish. */
const EVERY: readonly [least: number, most: number] = [130, 190];
/** What a charged fish is worth, whatever its kind, and which part of that may be paid for others that die with it. */
const WORTH: [least: number, most: number] = [40, 200];
const PART = 0.8;

/** Now and then a fish comes that is charged with lightning. When it is caught, others die with it, and their worth is part of the win. */
export class Charged {
  private next: number;

  constructor(
    private readonly table: TableForParts,
    private readonly dice: Dice,
  ) {
    this.next = table.clock.now() + EVERY[0] * 1000;
  }

  /** To be called several times a second. */
  advance(now: number): void {
    const { sea, seaPlan, room } = this.table;
    if (now < this.next || !seaPlan.allows('chargedFish')) return;
    this.next = now + this.dice.between(EVERY) * 1000;
    const kind = kinds.get(this.dice.pick(room.sea.middling) ?? 0);
    if (!kind) return;
    const fish = sea.send({ ...kind, worth: WORTH }, now, 1);
    for (const one of fish) one.more = { Type: FishRole.Charged };
    this.table.announce(fish);
  }

  /** Lets others die with a charged fish. Returns their records, and how many of its coins are paid for them. */
  strike(fish: Fish, score: number, price: number): { DeadInfo: FishRecord[]; taken: number } {
    const { sea, clock } = this.table;
    if (fish.more.Type !== FishRole.Charged) return { DeadInfo: [], taken: 0 };
    return takeAlong(
      sea,
      sea.inView(clock.now()).filter((one) => one !== fish),
      price,
      score * PART,
    );
  }
}
