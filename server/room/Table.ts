import type { AnswerOf } from '#proto/answers';
import type { Draft, MessageName, ResponseOf } from '#proto/messages';
import { GreatFish } from '#rules/GreatFish';
import { ItemId } from '#rules/ItemId';
import { ArrayType } from '#rules/room/OutType';
import { bag } from '../accounts/bag';
import type { Clock } from '../Clock';
import { type Deed, tellDeed } from '../deeds';
import { Odds } from './balance/Odds';
import { oddsTable, players } from './balance/tables';
import { Bets } from './bets/Bets';
import { DragonKing } from './bosses/DragonKing';
import { Empress } from './bosses/Empress';
import { Finales } from './bosses/Finales';
import { StarPosts } from './bosses/StarPosts';
import { Visits } from './bosses/Visits';
import { Catches } from './Catches';
import { Dice } from './Dice';
import { Festivals } from './Festivals';
import type { Fish } from './fish/Fish';
import { Scenes } from './fish/Scenes';
import { Sea } from './fish/Sea';
import { Walks } from './fish/Walks';
import { Games } from './games/Games';
import { Newcomers } from './Newcomers';
import { News } from './News';
import { Blessings } from './rewards/Blessings';
import { poolsOf } from './rewards/pools';
import { poolIn } from './rewards/SharedPools';
import { Robots } from './robots/Robots';
import type { Room } from './rooms';
import { SeaPlan } from './SeaPlan';
import { isJadeRoom } from './seats/purses';
import { offersIn } from './seats/rights';
import { Seat, type Sitter } from './seats/Seat';
import { Bombs } from './shots/Bombs';
import { Guns } from './shots/Guns';
import { Items } from './shots/Items';
import { CHAIRS, personAt, snapshotOf } from './snapshot';
import type { TableForParts } from './TableForParts';
import type { TablePart } from './TablePart';

/** The `MsgType` of texts that players type. */
const TYPED = 4;

/** Milliseconds between two checks of whether somebody's diamonds have changed. */
const LOOK = 1000;

/** A table: up to four players and robots around one sea. */
export class Table implements TableForParts {
  readonly seats = new Map<number, Seat>();
  readonly sea: Sea;
  readonly seaPlan: SeaPlan;
  readonly guns: Guns;
  readonly items: Items;
  readonly bombs: Bombs;
  readonly games: Games;
  readonly finales: Finales;
  readonly catches: Catches;
  readonly robots: Robots;
  readonly visits: Visits;
  readonly posts: StarPosts;
  readonly bets: Bets;
  readonly dragonKing: DragonKing;
  readonly empress: Empress;
  readonly news = new News();
  readonly festivals = new Festivals(this);
  readonly newcomers: Newcomers;
  readonly scenes = new Scenes(this);
  private readonly walks: Walks;
  private readonly blessings = new Blessings(this);
  private readonly dice: Dice;
  /** Everything that goes on at the table, in the order in which it is called. */
  private readonly parts: readonly TablePart[];
  private nextLook = 0;

  constructor(
    readonly room: Room,
    readonly clock: Clock,
    random: () => number,
    /** How many robots are there at the beginning. Undefined at tables to which robots never come. */
    company?: number,
  ) {
    this.dice = new Dice(random);
    this.newcomers = new Newcomers(clock);
    this.walks = new Walks(this, this.dice);
    this.sea = new Sea(room.sea, random, clock.now());
    this.seaPlan = new SeaPlan(this.sea);
    const odds = new Odds(oddsTable, players.promises, random);
    this.finales = new Finales(this, this.dice);
    this.catches = new Catches(this, this.dice);
    this.guns = new Guns(this, odds, this.catches);
    this.items = new Items(this, odds);
    this.bombs = new Bombs(this, this.dice);
    this.games = new Games(this, this.dice);
    this.visits = new Visits(this, this.dice, odds);
    this.posts = new StarPosts(this, this.dice);
    this.bets = new Bets(this, this.dice);
    this.dragonKing = new DragonKing(this, this.dice);
    this.empress = new Empress(this);
    this.robots = new Robots(this, this.dice);
    this.parts = [
      this.guns,
      this.scenes,
      this.walks,
      this.blessings,
      this.seaPlan,
      this.visits,
      this.posts,
      this.empress,
      this.items,
      ...this.catches.parts,
      this.games,
      this.bets,
      this.dragonKing,
      this.festivals,
      this.newcomers,
      this.news,
    ];
    if (company !== undefined) this.robots.begin(company, clock.now());
  }

  get isFull(): boolean {
    return this.seats.size === CHAIRS.length;
  }

  /** The number of players, without robots. */
  get persons(): number {
    return [...this.seats.values()].filter(({ isRobot }) => !isRobot).length;
  }

  /** To be called several times a second. */
  advance(): void {
    const now = this.clock.now();
    const { schools, isFormationNear } = this.sea.advance(now);
    if (isFormationNear) this.tell('FishArrayPre');
    for (const school of schools) this.announce(school);
    for (const part of this.parts) part.advance?.(now);
    this.robots.advance(now);
    this.tellDiamonds(now);
  }

  /** Seats a player or a robot, tells the others, and sends the newcomer the state of the table. */
  sit(sitter: Sitter, wanted?: number): Seat {
    if (this.isFull && !this.robots.makeRoom()) throw new Error('the table is full');
    const chair = wanted ?? this.dice.pick(CHAIRS.filter((one) => !this.seats.has(one))) ?? 0;
    if (this.seats.has(chair)) throw new Error(`somebody sits on chair ${chair}`);
    const seat = new Seat(chair, sitter, this.room, this.clock.now());
    this.refresh(seat);
    this.tellCannon(seat);
    this.seats.set(seat.chair, seat);
    try {
      this.show(seat);
    } catch (fault) {
      // The caller doesn't get the seat, so nobody could free the chair again.
      this.leave(seat);
      throw fault;
    }
    if (!seat.isRobot) this.robots.greet(this.clock.now());
    return seat;
  }

  /** Sends a client everything that it needs to show the table as it is now. */
  show(seat: Seat): void {
    seat.send('PlayerSitDown', { Info: [...this.seats.values()].map(personAt) });
    if (this.sea.all().some(isGoldenPig)) seat.send('glodScoreRecive', this.pigPool);
    seat.send('GameScene', snapshotOf(this));
    for (const part of this.parts) part.show?.(seat);
  }

  /**
   * Lets a player who has reconnected go on at the same seat. Bullets in flight and the strikes of a hero were lost with the old
   * connection.
   */
  resume(seat: Seat, sitter: Sitter): void {
    this.guns.end(seat);
    this.catches.strikes.end(seat);
    seat.sitter = sitter;
    this.catches.trees.end(seat);
    this.show(seat);
    // The windows of these games may still be open, and show what the games have paid. The client knows the player's chair only now, so
    // this comes last. Chests end before wheels, because a wheel may bring a new chest.
    this.catches.chests.end(seat);
    this.catches.wheels.end(seat);
    this.catches.fortunes.end(seat);
  }

  /** Sends everyone at the table the current data of the player at that seat. */
  refresh(seat: Seat): void {
    this.tell('PlayerSitDown', { Info: [personAt(seat)] });
    this.tellJade(seat);
  }

  /** Tells everyone how much jade a seat has, if the room is played for jade. No other message tells it. */
  tellJade(seat: Seat): void {
    if (isJadeRoom(this.room)) this.tell('BulletCountsPush', { ChairID: seat.chair, Counts: seat.purse.tell() });
  }

  leave(seat: Seat): void {
    if (this.seats.get(seat.chair) !== seat) return;
    for (const part of this.parts) part.end?.(seat);
    seat.end(this.clock.now());
    this.seats.delete(seat.chair);
    this.tell('PlayerStandUp', { ChairID: seat.chair });
  }

  /** Tells features what the player or robot at that seat has done. */
  tellDeed(seat: Seat, deed: Deed): void {
    tellDeed({ account: seat.account, clock: this.clock }, deed, seat.isRobot);
  }

  changeMultiple(seat: Seat, multiple: number): void {
    seat.multiple = seat.allowed(multiple);
    this.tell('ChangeBulletTimes', { ChairID: seat.chair, BulletTimes: seat.multiple });
    this.tellCannon(seat);
  }

  tellCannon(seat: Seat): void {
    this.tell('UserInfoPush', this.infoOf(seat));
  }

  /**
   * Tells the others when somebody's diamonds have changed. Diamonds are spent and earned in many windows, so the accounts are compared
   * instead.
   */
  private tellDiamonds(now: number): void {
    if (now < this.nextLook) return;
    this.nextLook = now + LOOK;
    for (const seat of this.seats.values()) {
      const { Diamond } = seat.account.profile;
      if (seat.shownDiamonds === Diamond) continue;
      seat.shownDiamonds = Diamond;
      for (const other of this.seats.values()) if (other !== seat) other.send('UserInfoPush', { ...this.infoOf(seat), Diamond });
    }
  }

  private infoOf(seat: Seat): Draft<ResponseOf<'UserInfoPush'>> {
    const RechType = offersIn({ account: seat.account, clock: this.clock }, this.room);
    return { ChairID: seat.chair, CannonID: seat.cannon, Cannon: seat.multiple, RechType };
  }

  say(seat: Seat, text: string): void {
    const { id, profile } = seat.account;
    const { NickName, VipLevel } = profile;
    const LeftChatPropCount = bag(seat.account).items[ItemId.Bullhorn] ?? 0;
    this.tell('UserChat', { UserID: id, NickName, VipLevel, PosIndex: seat.chair, UserMsg: text, MsgType: TYPED, LeftChatPropCount });
  }

  /** Sends a message to everyone at the table. */
  tell<Name extends MessageName>(name: Name, body?: AnswerOf<Name>): void {
    for (const seat of this.seats.values()) seat.send(name, body);
  }

  /** Tells everyone that a fish, a school or a formation has come. */
  announce(school: readonly Fish[]): void {
    this.scenes.welcome(school);
    // If a boss that came at the same moment has changed the scene, some of these fish are gone already.
    const fish = school.filter(({ id }) => this.sea.find(id));
    const Info = fish.map(({ record }) => record);
    if (Info.length === 0) return;
    if (fish.some(isGoldenPig)) this.tell('glodScoreRecive', this.pigPool);
    if (Info.length === 1) this.tell('FishOut', { Info: Info[0] });
    else this.tell('FishArrayOut', { ArrayType: fish[0]?.swimmer.company === 'formation' ? ArrayType.Formation : ArrayType.School, Info });
  }

  /** The coins in the pool of the golden pigs. Clients show them when they announce such a pig. */
  private get pigPool() {
    return { Pool: poolsOf(this.clock).pigs.coins(poolIn(this.room)) };
  }
}

const isGoldenPig = ({ swimmer }: Fish) => swimmer.kind.kind === GreatFish.GoldenPig;
