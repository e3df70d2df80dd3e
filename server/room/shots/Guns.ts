import type { RequestOf } from '#proto/messages';
import { GreatFish } from '#rules/GreatFish';
import { ItemId } from '#rules/ItemId';
import type { Odds } from '../balance/Odds';
import type { DragonKing } from '../bosses/DragonKing';
import type { Visits } from '../bosses/Visits';
import type { Catches, Crash } from '../Catches';
import type { Festivals } from '../Festivals';
import type { Fish } from '../fish/Fish';
import { kindNow, swells } from '../fish/swelling';
import type { Newcomers } from '../Newcomers';
import { isJadeRoom } from '../seats/purses';
import type { Seat } from '../seats/Seat';
import type { TableForParts } from '../TableForParts';

type Shot = Pick<RequestOf<'GameFire'>, 'BulletID' | 'Speed' | 'Angle' | 'FishID'>;

/** So many bullets has a shot that scatters. */
const SPREAD = 3;
/** Milliseconds for which an item's end may be on its way to a client. */
const GRACE = 1000;
/** A client may be silent about so many shots of robots. */
const PATIENCE = 40;
/** Robots' bullets are numbered from here on, each chair's apart; players' stay below. */
const ROBOTS = 30_000;

/** Those who go by shots and hits, not only by catches. */
interface TableOfGuns extends TableForParts {
  readonly newcomers: Newcomers;
  readonly dragonKing: DragonKing;
  readonly festivals: Festivals;
  readonly visits: Visits;
}

/** Shots and hits of one table. Every bullet is paid when it is fired, and decides about one catch when it hits. */
export class Guns {
  /** The player whose client reports the hits of robots, which see no sea, and for how many of their shots it has been silent. */
  private helper?: Seat;
  private unheard = 0;

  constructor(
    private readonly table: TableOfGuns,
    private readonly odds: Odds,
    private readonly catches: Catches,
  ) {}

  /** The number below those of a robot's bullets. */
  robotBullets(seat: Seat): number {
    return ROBOTS * (seat.chair + 1);
  }

  /** `aim`: what a robot wants to hit. */
  fire(seat: Seat, { BulletID, Speed, Angle, FishID }: Shot, aim?: Fish): void {
    const now = this.table.clock.now();
    const ids = [...new Set(BulletID)].slice(0, seat.runs(ItemId.Scatter, now - GRACE) ? SPREAD : 1);
    const Double = seat.runs(ItemId.Rage, now);
    const each = seat.multiple * (Double ? 2 : 1);
    const cost = ids.length * each;
    const isOwn = ids.every((id) => id >= ROBOTS === seat.isRobot);
    if (cost === 0 || !isOwn || !seat.purse.pay(cost)) {
      seat.send('GameFire', { ResCode: 'refused', ChairID: seat.chair });
      return;
    }
    this.table.newcomers.fired(seat, ids.length);
    const { room } = this.table;
    this.table.tellDeed(seat, { what: 'fire', room, bullets: ids.length, gold: isJadeRoom(room) ? 0 : cost });
    for (const id of ids) {
      const lost = seat.bullets.fire(id, each);
      // Of a robot's bullet no client has told, or nothing true: no player can keep robots from catching.
      if (lost && aim?.canBeHit(now)) this.land('GameCrash', seat, aim, lost);
      else this.odds.miss(lost ?? 0, seat.luck);
    }
    const price = isJadeRoom(room) ? { BulletCounts: cost } : { UserScore: cost };
    const shot = { ResCode: 'done' as const, ChairID: seat.chair, ...price, BulletID: ids, Speed, Angle, FishID, Double };
    const helper = seat.isRobot ? this.whoHelps() : undefined;
    for (const other of this.table.seats.values()) other.send('GameFire', { ...shot, Help: other === helper });
  }

  /** Someone's client says that a bullet has met a fish. */
  hit(name: Crash, reporter: Seat, { BulletID = 0, FishID }: { BulletID?: number; FishID?: number }): void {
    const seat = BulletID < ROBOTS ? reporter : this.table.seats.get(Math.floor(BulletID / ROBOTS) - 1);
    const found = this.table.sea.find(FishID);
    const fish = found?.canBeHit(this.table.clock.now()) ? found : undefined;
    if (seat?.isRobot && !fish) return;
    const price = seat?.bullets.land(BulletID);
    if (!seat || price === undefined) return;
    if (seat !== reporter) this.unheard = 0;
    if (fish) this.land(name, seat, fish, price);
    else this.odds.miss(price, seat.luck);
  }

  private land(name: Crash, seat: Seat, fish: Fish, price: number): void {
    const worth = this.odds.hit(kindNow(fish), price, seat.luck, seat.playtime(this.table.clock.now()));
    fish.hits++;
    this.table.dragonKing.hit(seat, fish, price);
    this.table.festivals.hit(fish.swimmer.kind.kind);
    if (worth === 0 && swells(fish)) tellWorth(this.table, fish);
    if (this.table.visits.hit(seat, fish, worth, price)) this.catches.credit(seat, fish, worth, price);
    else if (worth > 0) this.catches.pay(name, seat, fish, worth, price);
  }

  /** Who leaves loses the bullets in flight; the sea remembers them. */
  end(seat: Seat): void {
    this.odds.miss(seat.bullets.clear(), seat.luck);
  }

  /** A page in the background reports nothing: then it is another's turn. */
  private whoHelps(): Seat | undefined {
    const persons = [...this.table.seats.values()].filter((seat) => !seat.isRobot);
    const place = this.helper ? persons.indexOf(this.helper) : -1;
    if (place < 0 || ++this.unheard > PATIENCE) {
      this.helper = persons[(place + 1) % persons.length];
      this.unheard = 0;
    }
    return this.helper;
  }
}

/** It has taken another hit. The chest tells each player what it would pay them. */
function tellWorth(table: TableForParts, fish: Fish): void {
  const [Times] = kindNow(fish).worth;
  const { kind } = fish.swimmer;
  if (kind.kind === GreatFish.LuckyDuck) table.tell('SwellFishTimesResp', { Times, MaxTimes: kind.worth[1] });
  else for (const seat of table.seats.values()) seat.send('Boxscore', { FishScore: Times * seat.multiple });
}
