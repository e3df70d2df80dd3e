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

/** How many bullets a scattered shot has. */
const SPREAD = 3;
/** Clients may learn so many milliseconds late that an item has run out. */
const GRACE = 1000;
/** After so many shots of robots without any reported hit, another client has to report them. */
const PATIENCE = 40;
/** The ids of robots' bullets start here, with a range for each chair. Players' bullets have smaller ids. */
const ROBOTS = 30_000;

/** The parts of the table that are told of shots and hits. */
interface TableOfGuns extends TableForParts {
  readonly newcomers: Newcomers;
  readonly dragonKing: DragonKing;
  readonly festivals: Festivals;
  readonly visits: Visits;
}

/** The shots and hits of one table. Every bullet is paid when it is fired, and can catch one fish when it hits. */
export class Guns {
  /**
   * The player whose client reports the hits of robots, since the server doesn't simulate bullets, and how many of their shots it has
   * ignored.
   */
  private helper?: Seat;
  private unheard = 0;

  constructor(
    private readonly table: TableOfGuns,
    private readonly odds: Odds,
    private readonly catches: Catches,
  ) {}

  /** The ids of this robot's bullets start after this number. */
  robotBullets(seat: Seat): number {
    return ROBOTS * (seat.chair + 1);
  }

  /** Fires a shot. `aim` is the fish that a robot wants to hit. */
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
      // No client has reported a hit of this robot's bullet, or only a false one. It counts as a hit, so that players can't keep robots
      // from catching.
      if (lost && aim?.canBeHit(now)) this.land('GameCrash', seat, aim, lost);
      else this.odds.miss(lost ?? 0, seat.luck);
    }
    const price = isJadeRoom(room) ? { BulletCounts: cost } : { UserScore: cost };
    const shot = { ResCode: 'done' as const, ChairID: seat.chair, ...price, BulletID: ids, Speed, Angle, FishID, Double };
    const helper = seat.isRobot ? this.whoHelps() : undefined;
    for (const other of this.table.seats.values()) other.send('GameFire', { ...shot, Help: other === helper });
  }

  /** A client reports that a bullet has hit a fish: a bullet of its own player, or of a robot. */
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

  /** To be called when a player leaves. The bullets in flight are lost, but the sea owes the player what they would have won. */
  end(seat: Seat): void {
    this.odds.miss(seat.bullets.clear(), seat.luck);
  }

  /**
   * The player whose client reports the hits of robots. Pages in the background report nothing, so another player's turn comes after a
   * while.
   */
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

/** Tells the new worth of a fish that grows with every hit. For the chest, each player is told what it would pay them. */
function tellWorth(table: TableForParts, fish: Fish): void {
  const [Times] = kindNow(fish).worth;
  const { kind } = fish.swimmer;
  if (kind.kind === GreatFish.LuckyDuck) table.tell('SwellFishTimesResp', { Times, MaxTimes: kind.worth[1] });
  else for (const seat of table.seats.values()) seat.send('Boxscore', { FishScore: Times * seat.multiple });
}
