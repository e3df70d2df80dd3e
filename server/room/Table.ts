import type { Draft, MessageName, RequestOf, ResponseOf } from '../../proto/messages';
import { earn, pay } from '../accounts/purse';
import type { Clock } from '../Clock';
import { Odds } from './balance/Odds';
import { oddsTable, players } from './balance/tables';
import { luckOf } from './luck';
import type { Room } from './rooms';
import { type Fish, Sea } from './Sea';
import { Seat, type Sitter } from './Seat';

export const CHAIRS = [0, 1, 2, 3] as const;

/** Four chairs around one sea. */
export class Table {
  readonly seats = new Map<number, Seat>();
  private readonly sea: Sea;
  private readonly odds: Odds;

  constructor(
    readonly room: Room,
    private readonly clock: Clock,
    random: () => number,
  ) {
    this.sea = new Sea(room.sea, random, clock.now());
    this.odds = new Odds(oddsTable, players.promises, random);
  }

  get isFull(): boolean {
    return this.seats.size === CHAIRS.length;
  }

  /** To be called several times a second. */
  advance(): void {
    for (const fish of this.sea.advance(this.clock.now())) this.announce(fish);
  }

  /** Seats someone, tells the others, and shows the newcomer the table as it stands. */
  sit(sitter: Sitter): Seat {
    const chair = CHAIRS.find((free) => !this.seats.has(free));
    if (chair === undefined) throw new Error('the table is full');
    const seat = new Seat(chair, sitter, this.room);
    this.tell('PlayerSitDown', { Info: [personAt(seat)] });
    this.seats.set(chair, seat);
    sitter.send?.('PlayerSitDown', { Info: [...this.seats.values()].map(personAt) });
    sitter.send?.('GameScene', this.scene());
    return seat;
  }

  leave(seat: Seat): void {
    if (this.seats.get(seat.chair) !== seat) return;
    for (const price of seat.bullets.clear()) this.odds.miss(price, luckOf(seat.account));
    this.seats.delete(seat.chair);
    this.tell('PlayerStandUp', { ChairID: seat.chair });
  }

  fire(seat: Seat, { BulletID, Speed, Angle, FishID }: RequestOf<'GameFire'>): void {
    const ids = [...new Set(BulletID)].slice(0, 3);
    const cost = ids.length * seat.multiple;
    if (cost === 0 || seat.bullets.areTooMany || !pay(seat.account, 'Score', cost)) {
      seat.sitter.send?.('GameFire', { ResCode: 1, ChairID: seat.chair });
      return;
    }
    for (const id of ids) seat.bullets.fire(id, seat.multiple);
    this.tell('GameFire', { ResCode: 0, ChairID: seat.chair, UserScore: cost, BulletID: ids, Speed, Angle, FishID, Double: false });
  }

  /** A bullet has met a fish. */
  hit(
    name: 'GameCrash' | 'FiveColourFishCrashReq' | 'DragonFishCrashReq' | 'WorldBossCrashReq',
    seat: Seat,
    hit: { BulletID?: number; FishID?: number },
  ): void {
    const price = seat.bullets.land(hit.BulletID);
    if (price === undefined) return;
    const luck = luckOf(seat.account);
    const fish = this.sea.find(hit.FishID, this.clock.now());
    const worth = fish ? this.odds.hit(fish.swimmer.kind, price, luck) : 0;
    if (!fish) this.odds.miss(price, luck);
    if (!fish || worth === 0) return;
    earn(seat.account, 'Score', worth * price);
    this.sea.caught(fish);
    const dead = { ...fish.record, Type: 0, Score: worth * price, Times: worth };
    this.tell(name, { ChairID: seat.chair, UserID: seat.account.id, Cannon: price, DeadInfo: [dead] });
  }

  changeMultiple(seat: Seat, multiple: number): void {
    seat.aim(multiple);
    this.tell('ChangeBulletTimes', { ChairID: seat.chair, BulletTimes: seat.multiple });
    this.tellCannon(seat);
  }

  tellCannon(seat: Seat): void {
    this.tell('UserInfoPush', { ChairID: seat.chair, CannonID: seat.cannon, Cannon: seat.multiple });
  }

  /** To everyone at the table. */
  tell<Name extends MessageName>(name: Name, body?: Draft<ResponseOf<Name>>): void {
    for (const { sitter } of this.seats.values()) sitter.send?.(name, body);
  }

  private announce(fish: Fish[]): void {
    const Info = fish.map(({ record }) => record);
    const [first] = fish;
    if (!first) return;
    if (first.swimmer.offset) {
      this.tell('FishArrayPre');
      this.tell('FishArrayOut', { ArrayType: 2, Info });
    } else if (fish.length === 1) this.tell('FishOut', { Info: first.record });
    else this.tell('FishArrayOut', { ArrayType: 1, Info });
  }

  private scene(): Draft<ResponseOf<'GameScene'>> {
    const each = (value: (seat: Seat) => number) =>
      CHAIRS.map((chair) => {
        const seat = this.seats.get(chair);
        return seat ? value(seat) : 0;
      });
    return {
      BulletType: each((seat) => seat.cannon),
      BulletTimes: each((seat) => seat.multiple),
      UserScore: each((seat) => seat.account.profile.Score),
      GameType: each(() => 0),
      BombPID: each(() => 0),
      FishInfo: this.sea.all().map(({ record }) => record),
      FreezeTime: 0,
      RechInfo: CHAIRS.map(() => ({ Type: [] })),
    };
  }
}

function personAt({ chair, account: { id, profile } }: Seat): Draft<ResponseOf<'PlayerSitDown'>['Info'][number]> {
  const { NickName, Level, Experience, FaceID, FaceUrl, VipLevel, Score, Lottery, Diamond } = profile;
  return { ChairID: chair, UserID: id, NickName, Level, Experience, FaceID, FaceUrl, VipLevel, Score, Lottery, Diamond, Status: 0 };
}
