import { Mgr } from '#common/Mgr';
import { whenGone } from '#common/windows/whenGone';
import { PlayerRecord } from '#data/PlayerRecord';
import { SpecialCannon } from '#data/room/cannons';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Point } from '#engine/Matrix';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { observe } from '#network/message/observe';
import type { ResponseOf } from '#proto/messages';
import { GreatFish } from '#rules/GreatFish';
import { SpecialGame, SpecialPoints } from '#rules/room/SpecialGame';
import { tellPoints } from '../dragonGirl/tellPoints';
import { TreasureKind } from '../dragonGirl/treasureAwards';
import type { Fish, Room, Winnings } from '../room/parts';
import { gameOver } from '../wins/steps';
import { FireRain } from './FireRain';
import { Laser } from './Laser';
import { PufferGame } from './PufferGame';
import { Rocket } from './Rocket';

type Message = ResponseOf<'SpecialGameRespX'>;

/** A game that a seat has won with a catch. */
interface Game {
  /** The kind of fish that brings the game. What the game has won is shown like a catch of that kind. */
  kind?: number;
  begin?(chair: number, message: Message): void;
  /** Ends the game. `won` is the score in its last message, if it has ended by itself. May return what it has won and not paid yet. */
  end?(chair: number, won?: number): Winnings | undefined;
  /** Handles the shots of the seat's cannon during the game. `angle` is in degrees, clockwise from straight up. */
  fire?(chair: number, from: Point, angle: number): void;
  /** Whether the score in the game's last message must still be paid. All other games have paid it by then. */
  pays?: boolean;
  /** Whether the player sees the win in a window of its own. Other players see it on a puffer above that seat. */
  celebrates?: boolean;
  /** Whether the player's cannon is paused during the game. */
  rests?: boolean;
  /** Whether the player has the game's cannon but can't fire it, because only the scene has told of the game. */
  isLost?(chair: number): boolean;
}

/** The types of games that this client doesn't show. The player's cannon is still paused until the server ends them. */
const unseen = [2, 8, 11, 30, 57];
/** Seconds after which the wins of the dragon king, of a golden pig and of a puffer are paid even if their windows haven't shown them. */
const patience = 9;
const pigPatience = 25;
const pufferPatience = 20;
/** Seconds after a scene within which the server tells more about the games in it. */
const toldWithin = 2;

/** The games that the server starts and ends for a seat. */
export class SpecialGames {
  private readonly rocket: Rocket;
  private readonly rain: FireRain;
  /** The games by their type in the server's messages. */
  private readonly games: Readonly<Record<number, Game>>;
  /** Lets the player's cannon fire again. Null if no game has paused it. */
  private goOn: (() => void) | null = null;
  /** Whether the player has already got the puffer's prize, before the message that ends the game. */
  private hasPrize = false;
  /** Whether the player's latest puffer is gone, but its prize may still come. */
  private lacksPrize = false;

  constructor(private readonly room: Room) {
    const laser = new Laser(room);
    const rocket = new Rocket(room);
    const puffer = new PufferGame(room, () => this.leavePuffer());
    const rain = new FireRain(room);
    this.rocket = rocket;
    this.rain = rain;
    this.games = {
      ...Object.fromEntries(unseen.map((type) => [type, { rests: true }])),
      [SpecialGame.Puffer]: {
        kind: GreatFish.CrazyPuffer,
        pays: true,
        celebrates: true,
        rests: true,
        begin: (chair, message) => puffer.begin(chair, message),
        end: (chair, won) => void puffer.end(chair, won),
      },
      [SpecialGame.Koi]: {
        kind: GreatFish.GoldenKoi,
        pays: true,
        begin: (chair, { GameTimes = 0 }) => room.low.crtQicaiJinliTip(GameTimes, chair),
      },
      [SpecialGame.Laser]: {
        kind: GreatFish.LaserCrab,
        begin: (chair, { GameCounts = 0 }) => laser.changeJGPPao(chair, GameCounts),
        end: (chair) => void laser.changeJGPPao(chair, 0),
        fire: (chair, from, angle) => laser.fire(chair, from, angle),
        isLost: (chair) => GameSceneData.getPlayerAttributeByField(chair, 'GameCounts') === 0,
      },
      [SpecialGame.Rocket]: {
        kind: GreatFish.RocketPenguin,
        // Only a touch launches the rocket, and not the automatic fire.
        rests: true,
        begin: (chair, message) => rocket.begin(chair, message),
        end: (chair) => rocket.end(chair),
        fire: (chair, _from, angle) => GameSceneData.isOwnChair(chair) && rocket.doReqRocketShoot(angle),
        isLost: (chair) => !rocket.isThere(chair),
      },
      [SpecialGame.FireRain]: {
        kind: GreatFish.GoldenTotem,
        pays: true,
        rests: true,
        begin: (chair, message) => rain.begin(chair, message),
        end: (chair) => void rain.end(chair),
      },
      [SpecialPoints.Wealth]: { begin: (chair, message) => this.tellPoints(chair, message) },
      [SpecialPoints.Beast]: { begin: (chair, message) => this.tellPoints(chair, message) },
      [SpecialGame.DragonKing]: { begin: (chair, message) => this.tellKingsGold(chair, message) },
      [SpecialGame.Pig]: { begin: (chair, message) => this.openPig(chair, message) },
    };
    observe(room.control, 'SpecialGameRespX', (message) => this.onSpecialGameResp(message));
    observe(room.control, 'DolphinAwardResp', ({ GameScore }) => this.takePrize(GameScore));
    room.follow({
      begins: () => {
        this.clear();
        room.control.scheduleOnce(this.endLost, toldWithin);
      },
      leaves: (chair) => this.clear(chair),
    });
  }

  /** Handles a shot if the seat holds something else than an ordinary cannon. Returns false if it doesn't. */
  fire(chair: number, from: Point, angle: number): boolean {
    if (GameSceneData.getSpecialPaoId(chair) === SpecialCannon.Launcher) return true;
    const game = this.games[GameSceneData.getSpecialGameType(chair)];
    game?.fire?.(chair, from, angle);
    return game?.fire !== undefined;
  }

  /** Handles a touch of the sea if a game is waiting for a place. Returns false if none is. */
  tap(point: Point): boolean {
    return this.rain.tap(point);
  }

  meetRocket(chair: number, fish: Fish): void {
    this.rocket.meet(chair, fish);
  }

  private clear(chair?: number): void {
    this.rocket.clear(chair);
    this.rain.clear(chair);
    if (chair !== undefined && !GameSceneData.isOwnChair(chair)) return;
    this.release();
    this.lacksPrize = false;
  }

  /** Gives the player their own cannon back if they have come back to a game that they can't go on with. */
  private readonly endLost = (): void => {
    const own = GameSceneData.getUserChairId();
    const type = GameSceneData.getSpecialGameType(own);
    if (own !== null && this.games[type]?.isLost?.(own)) this.clearSpecialGameState(own, type)?.pay();
  };

  private onSpecialGameResp(message: Message): void {
    const { ChairID: chair = 0, GameType: type = 0, GameOver = 0 } = message;
    if (!type) return;
    const isPaid = this.hasPrize && type === SpecialGame.Puffer && GameSceneData.isOwnChair(chair);
    if (isPaid) this.hasPrize = false;
    if (!GameOver) this.begin(chair, message);
    else if (!isPaid) this.end(chair, message);
  }

  /** Ends the puffer's game when the player takes the prize. The message that ends it for all players needn't contain the prize. */
  private takePrize(GameScore = 0): void {
    const chair = GameSceneData.getUserChairId() ?? -1;
    if (GameSceneData.getSpecialGameType(chair) !== SpecialGame.Puffer && !this.lacksPrize) return;
    this.hasPrize = true;
    this.end(chair, { GameType: SpecialGame.Puffer, GameScore });
    this.lacksPrize = false;
  }

  /** Lets the player go on when the puffer's window has closed. The message that ends the game may come later, or not at all. */
  private leavePuffer(): void {
    const chair = GameSceneData.getUserChairId() ?? -1;
    if (GameSceneData.getSpecialGameType(chair) !== SpecialGame.Puffer) return;
    this.clearSpecialGameState(chair, SpecialGame.Puffer);
    this.lacksPrize = true;
  }

  private begin(chair: number, message: Message): void {
    const before = GameSceneData.getSpecialGameType(chair);
    if (before) this.clearSpecialGameState(chair, before)?.pay();
    GameSceneData.setSpecialGameType(chair, message.GameType ?? 0);
    if (GameSceneData.isOwnChair(chair)) this.lacksPrize = false;
    const game = this.games[message.GameType ?? 0];
    if (!game || !GameSceneData.getPlayerData(chair)) return;
    if (game.rests && GameSceneData.isOwnChair(chair)) this.goOn = this.room.cannon.pause('a special game');
    game.begin?.(chair, message);
  }

  private end(chair: number, { GameType: type = 0, GameScore = 0 }: Message): void {
    const { kind, pays, celebrates } = this.games[type] ?? {};
    const isOwn = GameSceneData.isOwnChair(chair);
    if (isOwn && type === SpecialGame.Puffer) this.lacksPrize = GameScore <= 0;
    const claim = this.clearSpecialGameState(chair, type, GameScore) ?? this.room.ledger.owe(chair, pays ? GameScore : 0);
    if (!kind || GameScore <= 0 || !GameSceneData.getPlayerData(chair)) claim.pay();
    else if (celebrates && !isOwn) {
      this.room.high.doCiTunAni(GameScore, chair);
      claim.pay();
    }
    // The window has no picture of the temple's money.
    else if (celebrates && !GameSceneData.isTimeTemple()) this.celebrate(chair, kind, GameScore, claim);
    else this.tell(chair, kind, GameScore, claim);
  }

  private clearSpecialGameState(chair: number, type: number, won?: number): Winnings | undefined {
    GameSceneData.clearSpecialGameType(chair);
    if (GameSceneData.isOwnChair(chair)) this.release();
    return GameSceneData.getPlayerData(chair) ? this.games[type]?.end?.(chair, won) : undefined;
  }

  private release(): void {
    this.goOn?.();
    this.goOn = null;
  }

  /** Shows the win in a window. If the player has opened another window meanwhile, the win is shown like a catch. */
  private celebrate(chair: number, kind: number, won: number, claim: Winnings): void {
    const { turns, control } = this.room;
    turns.whenFree(async () => {
      if (Mgr.getWin1() || Mgr.getWin2()) {
        this.tell(chair, kind, won, claim);
        return;
      }
      await Mgr.showWin3('Win3AlertReward', (window, script) => {
        script?.init(won);
        turns.holdWinsFor(window);
      });
      claim.pay();
    });
    control.scheduleOnce(claim.pay, pufferPatience);
  }

  /** Shows everything that the game has won as one great catch. The player's own is shown when the game's window has closed. */
  private tell(chair: number, KindID: number, Score: number, claim: Winnings): void {
    const { low, high, turns } = this.room;
    const win = { KindID, Score, Type: gameOver, ownerChairId: chair, Cannon: GameSceneData.getPaoTimes(chair), claim, Params: [] };
    const show = () => {
      low.onFishDead(win);
      high.onFishDead(win);
    };
    if (GameSceneData.isOwnChair(chair)) turns.whenFree(show);
    else show();
  }

  /** Opens a golden pig. Its catcher sees the contents in a window, the other players see a banner above that seat. */
  private openPig(chair: number, message: Message): void {
    const { ledger, control, low, turns } = this.room;
    const { GameScore = 0 } = message;
    const claim = ledger.owe(chair, GameScore);
    if (!GameSceneData.isOwnChair(chair)) {
      low.glodScroll(chair);
      claim.pay();
      return;
    }
    const tell = () =>
      Mgr.showWin3('Win3AlertWellBeing', (window, script) => {
        script?.init(GameScore, claim.pay);
        turns.holdWinsFor(window);
      });
    Mgr.showWin1('Win1GlodPigWheels', (window, script) => {
      script?.init(message);
      whenGone(window, tell);
      turns.holdWinsFor(window);
    });
    control.scheduleOnce(claim.pay, pigPatience);
  }

  /** Shows the gold and the dragon coins for beating the dragon king. */
  private tellKingsGold(chair: number, { GameScore = 0, GameIntegral = 0 }: Message): void {
    const { ledger, control, turns } = this.room;
    const claim = ledger.owe(chair, GameScore);
    const tell = () => {
      claim.pay();
      LNotificationCenter.postNotification(NotifyKey.ON_LONGWANG_COIN, GameIntegral, chair);
    };
    if (!GameSceneData.isOwnChair(chair)) {
      this.tell(chair, GreatFish.DragonKing, GameScore, claim);
      tell();
      return;
    }
    PlayerRecord.upDragonKingCoin(GameIntegral);
    Mgr.showWin3('Win3AlertFadaCai', (window, script) => {
      script?.init(GameScore, 2, tell);
      turns.holdWinsFor(window);
    });
    control.scheduleOnce(claim.pay, patience);
  }

  /**
   * Shows the points from the god of wealth or the beast. The winner sees them on a scroll, the other players see them fly to that seat.
   */
  private tellPoints(chair: number, { GameType = 0, GameScore = 0, GameIntegral = 0 }: Message): void {
    const tell = (...award: number[]) => LNotificationCenter.postNotification(NotifyKey.ON_CLOSE_LONGNV_SCORE, ...award);
    if (GameSceneData.isOwnChair(chair)) tellPoints(this.room, GameType, GameIntegral, GameScore, GameIntegral);
    else if (GameType === SpecialPoints.Wealth) tell(GameScore, TreasureKind.wealthAward, chair, GameIntegral);
    else tell(GameIntegral, TreasureKind.beastsPoints, chair);
  }
}
