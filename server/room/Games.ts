import type { Draft, RequestOf, ResponseOf } from '../../proto/messages';
import { AutoDefine } from '../../src/data/room/AutoDefine';
import { degreesTo, shotAt } from './aim';
import type { SpecialGame } from './balance/tables';
import type { Dice } from './Dice';
import type { Fish, FishRecord } from './Fish';
import type { Seat } from './Seat';
import type { Table } from './Table';

export const PUFFER = 6;
export const KOI = 9;
export const LASER = 13;
export const ROCKET = 14;
export const FIRE_RAIN = 15;
export const DRAGON_KING = 23;
export const PIG = 32;

/** Until when they last, in seconds. The koi's and the dragon king's play by themselves. */
const LASTS: Record<SpecialGame, number> = {
  [PUFFER]: 65,
  [KOI]: 13,
  [LASER]: 30,
  [ROCKET]: 17,
  [FIRE_RAIN]: 17,
  [DRAGON_KING]: 1,
  [PIG]: 1,
};
/** What these win is told and paid at once. */
const AT_ONCE: readonly SpecialGame[] = [DRAGON_KING, PIG];
export const isSpecialGame = (type: unknown): type is SpecialGame => Object.hasOwn(LASTS, String(type));

/** The dragon king leaves one of his own coins for so much worth. */
const COIN_EACH = 50;
/** By what part of its first prize a blow raises it, and how much likelier each makes that it bursts. */
const RISE = 0.2;
const RISK = 0.05;
/** A robot stops after about so many blows. */
const BLOWS = 3;

/** Fish that the laser can burn before it is empty. */
const CHARGES = 20;
/** Seconds until a rocket starts by itself, that it flies, and that clients take longer for both. */
const WAITS = 12;
const FLIES = 10;
const SLOWNESS = 5;
/** Milliseconds in which the fire rain falls. */
const RAINS = 2200;
/** A robot's rocket and laser meet something so often, in milliseconds, and at most so many fish. */
const STRIKES = 1200;
const VICTIMS = 4;

interface Game {
  readonly type: SpecialGame;
  /** The multiple that it was won with. */
  readonly price: number;
  /** Coins that it still pays, and has paid out in fish. */
  left: number;
  won: number;
  charges: number;
  /** What the puffer began with, and the blows that it has taken. */
  readonly first: number;
  blows: number;
  isFlying: boolean;
  /** It ends by itself then. */
  till: number;
  /** When a robot does something next. */
  next: number;
}

/**
 * Games that a catch has won for a seat. What one pays was drawn with that catch: fish whose worth fits in are taken along,
 * and the rest comes on top at its end. So it pays the same, however it is played, and also when nobody plays it.
 */
export class Games {
  private readonly games = new Map<Seat, Game>();

  constructor(
    private readonly table: Table,
    private readonly dice: Dice,
  ) {}

  typeAt(seat: Seat): number {
    return this.games.get(seat)?.type ?? 0;
  }

  /** The seat's last one ends. */
  begin(seat: Seat, type: SpecialGame, pot: number, price: number, more: Draft<ResponseOf<'SpecialGameRespX'>> = {}): void {
    this.finish(seat);
    // Its cannon is needed.
    if (seat.bomb) this.table.bombs.select(seat, { PID: seat.bomb });
    const now = this.table.clock.now();
    const till = now + LASTS[type] * 1000;
    const game: Game = {
      type,
      price,
      left: pot,
      first: pot,
      won: 0,
      charges: CHARGES,
      blows: 0,
      isFlying: false,
      till,
      next: now + STRIKES,
    };
    this.games.set(seat, game);
    this.table.tell('SpecialGameRespX', { ...startOf(seat, game), ...more });
    if (!AT_ONCE.includes(type)) return;
    seat.purse.earn(pot);
    game.left = 0;
  }

  /** For a client that has just come, after the scene. */
  show(guest: Seat): void {
    for (const [seat, game] of this.games) guest.send('SpecialGameRespX', startOf(seat, game));
  }

  /** The player of a seat has gone, or it ends before its time. What it would still have paid is paid. */
  finish(seat: Seat): void {
    const game = this.games.get(seat);
    if (game?.type === LASER) this.tellBeam(seat, game, []);
    else if (game?.type === ROCKET) this.payRocket(seat, game);
    else if (game) this.payAll(seat, game);
  }

  advance(now: number): void {
    for (const [seat, game] of [...this.games]) {
      if (now >= game.till) this.finish(seat);
      else if (seat.isRobot && now >= game.next) this.play(seat, game, now);
    }
  }

  /** The laser burns what its beam touches. A shot into empty water takes one charge, too. */
  burn(seat: Seat, fish: readonly number[], Angle = 0): void {
    const game = this.games.get(seat);
    if (game?.type !== LASER) return;
    const touched = [...new Set(fish)].slice(0, game.charges);
    game.charges -= Math.max(1, touched.length);
    const caught = this.catchAll(game, touched);
    this.tellBeam(seat, game, caught, Angle);
  }

  launch(seat: Seat, Angle = 0): void {
    const game = this.games.get(seat);
    if (game?.type !== ROCKET || game.isFlying) return;
    game.isFlying = true;
    game.till = this.table.clock.now() + (FLIES + SLOWNESS) * 1000;
    this.table.tell('RocketFire', { ChairID: seat.chair, Angle, GameTime: FLIES });
  }

  /** The rocket has met fish on its way. It is paid when it has burst. */
  crash(seat: Seat, fish: readonly number[]): void {
    const game = this.games.get(seat);
    if (!game?.isFlying) return;
    const DeadInfo = this.catchAll(game, fish);
    if (DeadInfo.length > 0) this.table.tell('RocketCrash', { ChairID: seat.chair, GameScore: game.won, DeadInfo });
  }

  burst(seat: Seat): void {
    const game = this.games.get(seat);
    if (game?.isFlying) this.payRocket(seat, game);
  }

  /** Fire falls on one place. All of it is paid when it has fallen. */
  rain(seat: Seat, { FishID, PosX, PosY }: Pick<RequestOf<'FireRain'>, 'FishID' | 'PosX' | 'PosY'>): void {
    const game = this.games.get(seat);
    if (game?.type !== FIRE_RAIN || game.isFlying) return;
    game.isFlying = true;
    game.till = this.table.clock.now() + RAINS;
    const DeadInfo = this.catchAll(game, [...new Set(FishID)]);
    game.left += game.won;
    this.table.tell('FireRain', { ChairID: seat.chair, FishID, DeadInfo, Score: seat.purse.amount, AwardScore: game.left, PosX, PosY });
  }

  /** A blow at the puffer: its prize grows, or it bursts with all of it. The sea remembers the difference. */
  strike(seat: Seat): void {
    const game = this.games.get(seat);
    if (game?.type !== PUFFER) return;
    const isBurst = this.dice.random() < RISK * ++game.blows;
    const prize = isBurst ? 0 : Math.round(game.first * (1 + RISE * game.blows));
    seat.luck.owed += game.left - prize;
    game.left = prize;
    this.table.tell('DolphinHitResp', { ChairID: seat.chair, GameScore: prize });
    if (seat.isRobot) this.table.tell('RedundantResp', { Type: AutoDefine.CiTun, SubType: prize, ChairID: seat.chair });
    if (isBurst) this.end(seat, game);
  }

  /** The player takes the puffer's prize. */
  take(seat: Seat): void {
    const game = this.games.get(seat);
    if (game?.type === PUFFER) this.payAll(seat, game);
  }

  /** Those whose worth fits into what the game still pays. */
  private catchAll(game: Game, ids: readonly number[]): FishRecord[] {
    const { sea, clock } = this.table;
    const dead: FishRecord[] = [];
    for (const id of ids) {
      const fish = sea.find(id);
      if (!fish?.canBeHit(clock.now()) || !isCommon(fish)) continue;
      const [Times] = fish.swimmer.kind.worth;
      const Score = Times * game.price;
      if (Score > game.left) continue;
      game.left -= Score;
      game.won += Score;
      sea.caught(fish);
      dead.push({ ...fish.record, Type: 0, Times, Score });
    }
    return dead;
  }

  /** Tells the balance without the fish of this shot: their shows pay it out. The last shot brings the rest on top. */
  private tellBeam(seat: Seat, game: Game, DeadInfo: FishRecord[], Angle?: number): void {
    const isOver = DeadInfo.length === 0 && Angle === undefined ? true : game.charges <= 0 || game.left === 0;
    if (isOver) {
      seat.purse.earn(game.left);
      game.won += game.left;
    }
    const { id: UserID, profile } = seat.account;
    const { Lottery, Diamond } = profile;
    const GameCounts = isOver ? 0 : game.charges;
    const answer = { ChairID: seat.chair, UserID, Angle, Score: seat.purse.amount, Lottery, Diamond, GameCounts, Cannon: game.price };
    seat.purse.earn(DeadInfo.reduce((sum, { Score }) => sum + (Score ?? 0), 0));
    this.table.tell('ThunderCrashReq', { ...answer, DeadInfo });
    if (isOver) this.end(seat, game);
  }

  private payRocket(seat: Seat, game: Game): void {
    game.won += game.left;
    seat.purse.earn(game.won);
    const { Diamond, Lottery } = seat.account.profile;
    this.table.tell('RocketAward', { ChairID: seat.chair, VarScore: game.won, Diamond, Lottery });
    this.end(seat, game);
  }

  private payAll(seat: Seat, game: Game): void {
    game.won = game.left;
    seat.purse.earn(game.won);
    if (game.type === PUFFER) seat.send('DolphinAwardResp', { ChairID: seat.chair, GameScore: game.won, UserScore: seat.purse.amount });
    this.end(seat, game);
  }

  private end(seat: Seat, { type, won }: Game): void {
    this.games.delete(seat);
    this.table.tell('SpecialGameRespX', { ChairID: seat.chair, GameType: type, GameOver: 1, GameScore: won });
  }

  /** A robot has no client that tells what it meets. */
  private play(seat: Seat, game: Game, now: number): void {
    game.next = now + STRIKES;
    if (game.type === PUFFER) {
      if (this.dice.random() * BLOWS < 1) this.take(seat);
      else this.strike(seat);
    }
    if (game.isFlying && game.type === FIRE_RAIN) return;
    if (game.type !== LASER && game.type !== ROCKET && game.type !== FIRE_RAIN) return;
    const around = this.table.sea.inView(now).filter(isCommon);
    const target = this.dice.pick(around);
    if (!target) return;
    const place = target.placeAt(now);
    if (game.type === ROCKET && !game.isFlying) {
      this.launch(seat, shotAt(seat.chair, place).Angle);
      game.till = now + FLIES * 1000;
      return;
    }
    const isNear = (fish: Fish) => {
      const { x, y } = fish.placeAt(now);
      return Math.hypot(x - place.x, y - place.y) < 220;
    };
    const near = around.filter(isNear).slice(0, VICTIMS);
    const ids = near.map(({ id }) => id);
    if (game.type === ROCKET) this.crash(seat, ids);
    else if (game.type === FIRE_RAIN) this.rain(seat, { FishID: ids, PosX: place.x, PosY: place.y });
    else this.burn(seat, ids, degreesTo(seat.chair, place));
  }
}

function isCommon({ swimmer: { role } }: Fish): boolean {
  return role === 'small' || role === 'middling';
}

function startOf({ chair }: Seat, { type, price, charges, left }: Game): Draft<ResponseOf<'SpecialGameRespX'>> {
  const start = { ChairID: chair, GameType: type };
  if (type === LASER) return { ...start, GameCounts: charges };
  if (type === ROCKET || type === FIRE_RAIN) return { ...start, GameTime: WAITS, GameTimes: 1, Cannon: price };
  const times = Math.round(left / price);
  return { ...start, GameScore: type === KOI ? 0 : left, GameTimes: times, GameIntegral: Math.ceil(times / COIN_EACH), Cannon: price };
}
