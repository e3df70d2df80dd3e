import type { AnswerOf } from '#proto/answers';
import type { Draft, MessageName, ResponseOf } from '#proto/messages';
import { GreatFish } from '#rules/GreatFish';
import { ItemId } from '#rules/ItemId';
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
import { isJadeRoom } from './seats/purses';
import { offersIn } from './seats/rights';
import { Seat, type Sitter } from './seats/Seat';
import { Bombs } from './shots/Bombs';
import { Guns } from './shots/Guns';
import { Items } from './shots/Items';
import { CHAIRS, personAt, snapshotOf } from './snapshot';
import type { TableForParts } from './TableForParts';
import type { TablePart } from './TablePart';

/** The kind of message that a typed line is. */
const TYPED = 4;

/** Milliseconds between two looks at what players have. */
const LOOK = 1000;
/** How clients are told that several fish come. */
const SCHOOL = 1;
const FORMATION = 2;

/** Four chairs around one sea. */
export class Table implements TableForParts {
  readonly seats = new Map<number, Seat>();
  readonly sea: Sea;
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
  /** In the order in which they hear of things. */
  private readonly parts: readonly TablePart[];
  private nextLook = 0;

  constructor(
    readonly room: Room,
    readonly clock: Clock,
    random: () => number,
    /** How many robots are there already; undefined where none ever come. */
    company?: number,
  ) {
    this.dice = new Dice(random);
    this.newcomers = new Newcomers(clock);
    this.walks = new Walks(this, this.dice);
    this.sea = new Sea(room.sea, random, clock.now());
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

  /** Players, robots not counted. */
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

  /** Seats someone, tells the others, and shows the newcomer the table as it stands. */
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
      // Nobody would know of that seat, and it would be taken for ever.
      this.leave(seat);
      throw fault;
    }
    if (!seat.isRobot) this.robots.greet(this.clock.now());
    return seat;
  }

  /** Tells someone how the table stands. */
  show(seat: Seat): void {
    seat.send('PlayerSitDown', { Info: [...this.seats.values()].map(personAt) });
    if (this.sea.all().some(isGoldenPig)) seat.send('glodScoreRecive', this.pigPool);
    seat.send('GameScene', snapshotOf(this));
    for (const part of this.parts) part.show?.(seat);
  }

  /** A player is back on another line. What the old client had in flight is gone: bullets, and the strikes of a hero. */
  resume(seat: Seat, sitter: Sitter): void {
    this.guns.end(seat);
    this.catches.strikes.end(seat);
    seat.sitter = sitter;
    this.catches.trees.end(seat);
    this.show(seat);
    // Their windows may still be open, and tell it. They know the player's chair only now. A wheel may bring a new chest.
    this.catches.chests.end(seat);
    this.catches.wheels.end(seat);
    this.catches.fortunes.end(seat);
  }

  /** Everyone takes over what the server has about who sits there. */
  refresh(seat: Seat): void {
    this.tell('PlayerSitDown', { Info: [personAt(seat)] });
    this.tellJade(seat);
  }

  /** In the time temple neither a person's record nor the answer to an item tells of the jade. */
  tellJade(seat: Seat): void {
    if (isJadeRoom(this.room)) this.tell('BulletCountsPush', { ChairID: seat.chair, Counts: seat.purse.amount });
  }

  leave(seat: Seat): void {
    if (this.seats.get(seat.chair) !== seat) return;
    for (const part of this.parts) part.end?.(seat);
    seat.end(this.clock.now());
    this.seats.delete(seat.chair);
    this.tell('PlayerStandUp', { ChairID: seat.chair });
  }

  /** What somebody here has done. */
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

  /** Diamonds are spent and got in many windows: the others hear of it here, whatever it was for. */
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

  /** To everyone at the table. */
  tell<Name extends MessageName>(name: Name, body?: AnswerOf<Name>): void {
    for (const seat of this.seats.values()) seat.send(name, body);
  }

  /** A fish has come, or a school, or a formation. */
  announce(school: readonly Fish[]): void {
    this.scenes.welcome(school);
    // Whoever came at the same moment may have left already.
    const fish = school.filter(({ id }) => this.sea.find(id));
    const Info = fish.map(({ record }) => record);
    if (Info.length === 0) return;
    if (fish.some(isGoldenPig)) this.tell('glodScoreRecive', this.pigPool);
    if (Info.length === 1) this.tell('FishOut', { Info: Info[0] });
    else this.tell('FishArrayOut', { ArrayType: fish[0]?.swimmer.company === 'formation' ? FORMATION : SCHOOL, Info });
  }

  /** What a golden pig may bring. Clients name it when they announce one. */
  private get pigPool() {
    return { Pool: poolsOf(this.clock).pigs.coins(poolIn(this.room)) };
  }
}

const isGoldenPig = ({ swimmer }: Fish) => swimmer.kind.kind === GreatFish.GoldenPig;
