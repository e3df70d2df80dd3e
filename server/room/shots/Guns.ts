import type { RequestOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import type { Odds } from '../balance/Odds';
import type { Catches } from '../Catches';
import { kindNow, swells, tellWorth } from '../fish/swelling';
import { isJadeRoom } from '../seats/purses';
import type { Seat } from '../seats/Seat';
import type { Table } from '../Table';

/** The messages that report a hit. The answer to each goes by the same name. */
export type Crash = 'GameCrash' | 'FiveColourFishCrashReq' | 'DragonFishCrashReq' | 'WorldBossCrashReq' | 'WorldBossXuanWuCrashReq';

type Shot = Pick<RequestOf<'GameFire'>, 'BulletID' | 'Speed' | 'Angle' | 'FishID'>;

/** So many bullets has a shot that scatters. */
const SPREAD = 3;
/** Milliseconds for which an item's end may be on its way to a client. */
const GRACE = 1000;
/** A client may be silent about so many shots of robots. */
const PATIENCE = 40;
/** Robots' bullets are numbered from here on, each chair's apart; players' stay below. */
const ROBOTS = 30_000;

/** Shots and hits of one table. Every bullet is paid when it is fired, and decides about one catch when it hits. */
export class Guns {
  /** The player whose client reports the hits of robots, which see no sea, and for how many of their shots it has been silent. */
  private helper?: Seat;
  private unheard = 0;

  constructor(
    private readonly table: Table,
    private readonly odds: Odds,
    private readonly catches: Catches,
  ) {}

  /** The number below those of a robot's bullets. */
  robotBullets(seat: Seat): number {
    return ROBOTS * (seat.chair + 1);
  }

  fire(seat: Seat, { BulletID, Speed, Angle, FishID }: Shot): void {
    const now = this.table.clock.now();
    const ids = [...new Set(BulletID)].slice(0, seat.runs(ItemId.Scatter, now - GRACE) ? SPREAD : 1);
    const Double = seat.runs(ItemId.Rage, now);
    const each = seat.multiple * (Double ? 2 : 1);
    const cost = ids.length * each;
    const isOwn = ids.every((id) => id >= ROBOTS === seat.isRobot);
    if (cost === 0 || !isOwn || !seat.purse.pay(cost)) {
      seat.send('GameFire', { ResCode: 1, ChairID: seat.chair });
      return;
    }
    this.table.newcomers.fired(seat, ids.length);
    const { room } = this.table;
    this.table.tellDeed(seat, { what: 'fire', room, bullets: ids.length, gold: isJadeRoom(room) ? 0 : cost });
    for (const id of ids) this.odds.miss(seat.bullets.fire(id, each) ?? 0, seat.luck);
    const price = isJadeRoom(room) ? { BulletCounts: cost } : { UserScore: cost };
    const shot = { ResCode: 0, ChairID: seat.chair, ...price, BulletID: ids, Speed, Angle, FishID, Double };
    const helper = seat.isRobot ? this.whoHelps() : undefined;
    for (const other of this.table.seats.values()) other.send('GameFire', { ...shot, Help: other === helper });
  }

  /** Someone's client says that a bullet has met a fish. */
  hit(name: Crash, reporter: Seat, { BulletID = 0, FishID }: { BulletID?: number; FishID?: number }): void {
    const seat = BulletID < ROBOTS ? reporter : this.table.seats.get(Math.floor(BulletID / ROBOTS) - 1);
    const price = seat?.bullets.land(BulletID);
    if (!seat || price === undefined) return;
    if (seat !== reporter) this.unheard = 0;
    const luck = seat.luck;
    const fish = this.table.sea.find(FishID);
    const now = this.table.clock.now();
    if (!fish?.canBeHit(now)) {
      this.odds.miss(price, luck);
      return;
    }
    const worth = this.odds.hit(kindNow(fish), price, luck, seat.playtime(now));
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
