import { FishRole } from '#rules/room/FishRole';
import { rockStars, stations } from '#rules/sea/stages';
import type { Dice } from '../Dice';
import type { TableForParts } from '../TableForParts';

/** Seconds for which the Rock Star stays in one place. */
const STAYS = [8, 13] as const;
/** How he gets to the next place: he vanishes and appears there, or he leaps. */
const [VANISHES, LEAPS] = [1, 2] as const;

/** Lets the Rock Star change his place on the stage. */
export class Walks {
  private next = 0;

  constructor(
    private readonly table: TableForParts,
    private readonly dice: Dice,
  ) {}

  /** To be called several times a second. */
  advance(now: number): void {
    if (now < this.next) return;
    const isFirst = this.next === 0;
    this.next = now + this.dice.between(STAYS) * 1000;
    if (isFirst) return;
    for (const fish of this.table.sea.all()) {
      if (!rockStars.includes(fish.swimmer.kind.kind) || now < (fish.swimmer.since + STAYS[0]) * 1000) continue;
      const others = stations.map((_, station) => station).filter((station) => station !== fish.station);
      fish.station = this.dice.pick(others) ?? 0;
      const FishInfo = { ...fish.record, Type: FishRole.RockStar, LifeTime: fish.swimmer.ends - now / 1000 };
      this.table.tell('FishInfoChangeResp', { FishInfo, OtherType: this.dice.pick([VANISHES, LEAPS]) });
    }
  }
}
