import { GreatFish } from '#rules/GreatFish';
import { ItemId } from '#rules/ItemId';
import { FishRole } from '#rules/room/FishRole';
import { SpecialGame } from '#rules/room/SpecialGame';
import { girlsRooms, isAmong } from '#rules/rooms';
import { type Award, award } from '../accounts/award';
import type { Clock } from '../Clock';
import { bulletsLeft } from '../keptForRooms/goldCards';
import { fitting } from '../keptForRooms/suits';
import { isAwake } from '../keptForRooms/wealth';
import type { Bets } from './bets/Bets';
import type { Empress } from './bosses/Empress';
import type { Finales } from './bosses/Finales';
import type { Dice } from './Dice';
import type { Festivals } from './Festivals';
import { Charged } from './fish/Charged';
import type { Fish, FishRecord } from './fish/Fish';
import type { Games } from './games/Games';
import { Boxes } from './prizes/Boxes';
import { ClientGames } from './prizes/ClientGames';
import { openBox } from './prizes/dragonBox';
import { FortuneWheels } from './prizes/FortuneWheels';
import { GirlsWheels } from './prizes/GirlsWheels';
import { pigReels, wealthReels } from './prizes/pigReels';
import { tellPrize } from './prizes/prizes';
import { RoyalChests } from './prizes/RoyalChests';
import { Sequel } from './prizes/Sequel';
import { Strikes } from './prizes/Strikes';
import { Trees } from './prizes/Trees';
import { collect } from './rewards/couponPool';
import { dropsOf } from './rewards/drops';
import { learn } from './rewards/levels';
import { poolsOf } from './rewards/pools';
import { poolIn } from './rewards/SharedPools';
import { TreasurePoints } from './rewards/TreasurePoints';
import type { Room } from './rooms';
import { isJadeRoom } from './seats/purses';
import type { Seat } from './seats/Seat';
import type { TableForParts } from './TableForParts';
import type { TablePart } from './TablePart';

/** Which part of a special game's win is paid at once, with the fish. */
const AT_ONCE = 0.1;

/** Stands in the dragon's record in place of a player's id. It means that the fight is over and the treasure box opens. */
const OPENS = -1;

/** The messages with which clients report a hit. Each is answered under the same name. */
export type Crash = 'GameCrash' | 'FiveColourFishCrashReq' | 'DragonFishCrashReq' | 'WorldBossCrashReq' | 'WorldBossXuanWuCrashReq';

/** The parts of the table that are told of catches or continue them. */
interface TableOfCatches extends TableForParts {
  readonly bets: Bets;
  readonly empress: Empress;
  readonly festivals: Festivals;
  readonly finales: Finales;
  readonly games: Games;
}

/** Pays for caught fish, and tells everyone at the table. */
export class Catches {
  readonly boxes: Boxes;
  readonly wheels: GirlsWheels;
  readonly fortunes: FortuneWheels;
  readonly chests: RoyalChests;
  readonly points: TreasurePoints;
  readonly trees: Trees;
  readonly clientGames: ClientGames;
  readonly strikes: Strikes;
  readonly sequel: Sequel;
  readonly charged: Charged;

  constructor(
    private readonly table: TableOfCatches,
    private readonly dice: Dice,
  ) {
    this.boxes = new Boxes(table, dice);
    this.chests = new RoyalChests(table, dice);
    this.points = new TreasurePoints(table, dice);
    this.wheels = new GirlsWheels(table, dice, this.chests, this.points);
    this.fortunes = new FortuneWheels(table, dice, this.points);
    this.trees = new Trees(table);
    this.clientGames = new ClientGames(table);
    this.strikes = new Strikes(table);
    this.sequel = new Sequel(table, dice.random);
    this.charged = new Charged(table, dice);
  }

  /** The wheels end before the chests, because a wheel may bring a chest. */
  get parts(): readonly TablePart[] {
    const { boxes, wheels, fortunes, chests, points, trees, clientGames, strikes, sequel, charged } = this;
    return [boxes, wheels, fortunes, chests, points, trees, clientGames, strikes, sequel, this.table.finales, charged];
  }

  /** Pays for a caught fish. `price` is what the bullet has cost, and the catch wins `worth` times as much. */
  pay(message: Crash, seat: Seat, fish: Fish, worth: number, price: number): void {
    const { account } = seat;
    const fallen = dropsOf(fish.swimmer.kind, worth, price, seat, this.table, this.dice);
    const learns = isAwake(account) && !isJadeRoom(this.table.room);
    const items = fitting({ account: seat.account, clock: this.table.clock }, fallen).filter(
      ({ ID }) => learns || ID !== ItemId.WealthExperience,
    );
    const { game } = fish.swimmer.kind;
    if (fish.swimmer.kind.kind === GreatFish.GoldenPig) this.openPig(message, seat, fish, worth, price, items);
    else {
      const now = game ? Math.ceil(worth * AT_ONCE) : worth;
      this.settle(message, seat, fish, now, price, items);
      if (game) this.table.games.begin(seat, game, (worth - now) * price, price);
    }
    this.credit(seat, fish, worth, price);
    if (items.length > 0) this.table.tellDeed(seat, { what: 'find', room: this.table.room, items });
  }

  /** Counts a win for the player's tasks, level and pool, and for bets and festivals. */
  credit(seat: Seat, fish: Fish, worth: number, price: number): void {
    const { account } = seat;
    if (worth === 0) return;
    this.table.bets.caught(seat, fish);
    this.table.festivals.caught(seat, fish, worth, price);
    const { kind, role, lives } = fish.swimmer;
    const { room } = this.table;
    this.table.tellDeed(seat, { what: 'catch', room, kind: kind.kind, isBoss: role === 'boss', isPart: lives > 0, price, worth });
    if (seat.isRobot) return;
    const share = (worth * price) / seat.highest;
    collect(seat, share);
    const awards = learn(account, Math.round(share), this.dice);
    if (!awards) return;
    this.table.tellDeed(seat, { what: 'reach', goal: 'level', value: account.profile.Level });
    seat.send('UserLevelUpResp', { UserID: account.id, Level: account.profile.Level, Award: awards });
  }

  /** Pays for a golden pig. Its reels bring a part of its worth, or, with luck, a share of the pigs' pool on top of the whole worth. */
  private openPig(message: Crash, seat: Seat, fish: Fish, worth: number, price: number, items: readonly Award[]): void {
    const { clock, room, games } = this.table;
    const { prize, share: PokeMultiple } = poolsOf(clock).pigs.draw(seat, poolIn(room), worth * price, this.dice);
    const reels = pigReels(worth, this.dice);
    const PokeValue = prize > 0 ? wealthReels(PokeMultiple, this.dice) : reels.symbols;
    this.settle(message, seat, fish, prize > 0 ? worth : worth - reels.worth, price, items);
    games.begin(seat, SpecialGame.Pig, prize || reels.worth * price, price, { PokeValue, PokeMultiple });
  }

  /** Pays for a catch, tells everyone, and begins what follows from it. `more` is added to the record of the dead fish. */
  settle(message: Crash, seat: Seat, fish: Fish, worth: number, price: number, items: readonly Award[], more: FishRecord = {}): void {
    const { kind, lives } = fish.swimmer;
    if (lives <= 1 && this.table.finales.has(kind.kind)) {
      this.beat(message, seat, fish, worth, price, items);
      return;
    }
    const Score = this.strikes.begin(seat, kind.kind, worth * price, price);
    const prize = tellPrize(fish, Score, this.dice, seat.account.id);
    const game = this.gameOf(prize.Type ?? 0);
    const isPlayed = game?.takes(seat);
    if (isPlayed) game?.offer(seat, Score, kind.kind, price);
    else seat.purse.earn(Score);
    award(seat.account, items);
    const { room, clock, news } = this.table;
    // If a game is played for the win, the game itself announces it when it is over.
    if (!isPlayed) news.caught(seat, kind.kind, Math.round(Score / price), Score, room.Level, clock.now());
    this.table.sea.caught(fish);
    this.table.empress.caught(fish, worth, price);
    this.sequel.caught(kind.kind);
    const others = this.charged.strike(fish, Score, price);
    const own = { Type: 0, Score: Score - others.taken, Times: worth, Prop: { Info: items } };
    this.clientGames.begin(seat, prize.Type ?? 0, own.Score);
    this.table.tell(message, {
      ...answerTo(seat, price, items, clock),
      DeadInfo: [{ ...fish.record, ...own, ...(game && !isPlayed ? atOnce(prize, room) : prize), ...more }, ...others.DeadInfo],
    });
    if (kind.kind === GreatFish.ThunderDragon) fish.boxes.push(seat.account.id);
    // Before the last catch, clients show the bowl so full that it can hardly hold its gold.
    if (kind.kind === GreatFish.TreasureBowl && fish.swimmer.lives === 1)
      this.table.tell('FishInfoChangeResp', { FishInfo: { ...fish.record, Type: FishRole.TreasureBowl } });
  }

  /** The game in which the catcher wins the worth of a fish that has died in that way, if there is one. */
  private gameOf(death: FishRole) {
    const { boxes, wheels, fortunes, trees } = this;
    const games: { [Death in FishRole]?: Boxes | GirlsWheels | FortuneWheels | Trees } = {
      [FishRole.SurpriseBox]: boxes,
      [FishRole.GirlsWheels]: wheels,
      [FishRole.WealthWheel]: fortunes,
      [FishRole.DragonWheel]: fortunes,
      [FishRole.ShakenTree]: trees,
    };
    return games[death];
  }

  /** A great boss was beaten. Its items are given at once, and its worth is paid by the strikes of its finale. */
  private beat(message: Crash, seat: Seat, fish: Fish, worth: number, price: number, items: readonly Award[]): void {
    const { table } = this;
    const { kind } = fish.swimmer.kind;
    table.sea.caught(fish);
    award(seat.account, items);
    const box = kind === GreatFish.ThunderDragon ? openBox(seat.account, worth * price, table.clock.now(), this.dice) : null;
    seat.purse.earn(box?.gold ?? 0);
    const DeadInfo: FishRecord[] = [];
    if (box) DeadInfo.push({ ...fish.record, Type: FishRole.Dragon, Score: 0, Params: [1, 1, OPENS], Prop: { Info: [box.told] } });
    if (fish.record.Type === FishRole.MoonLady) DeadInfo.push({ ...fish.record, Score: 0 });
    table.tell(message, { ...answerTo(seat, price, items, table.clock), DeadInfo });
    if (items.length > 0) table.tell('DropPropResp', { ChairID: seat.chair, FishID: fish.id, Prop: { Info: [...items] } });
    const score = worth * price - (box?.cost ?? 0);
    this.table.finales.begin(seat, fish, score, price, () =>
      table.news.caught(seat, kind, worth, score, table.room.Level, table.clock.now()),
    );
  }
}

/** A player who is still turning one of the dragon girl's wheels is paid at once for the next one, and clients must know that. */
function atOnce({ Type }: FishRecord, room: Room): FishRecord {
  return Type === FishRole.GirlsWheels && isAmong(girlsRooms, room) ? { Type: FishRole.GirlsPrize } : {};
}

/** What an answer to a hit contains besides the fish. If diamonds or coupons were won, it tells how many the player has now. */
function answerTo({ chair, account }: Seat, Cannon: number, items: readonly Award[], clock: Clock) {
  const has = (item: number) => items.some(({ ID }) => ID === item);
  const { id, profile } = account;
  return {
    ChairID: chair,
    UserID: id,
    Cannon,
    Diamond: has(1) ? profile.Diamond : undefined,
    Lottery: has(2) ? profile.Lottery : undefined,
    LeftBullets: bulletsLeft({ account, clock }),
  };
}
