import { Mgr } from '#common/Mgr';
import { whenGone } from '#common/windows/whenGone';
import { PlayerRecord } from '#data/PlayerRecord';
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
  /** The fish that has brought it. Its end is shown like a catch of that kind. */
  kind?: number;
  begin?(chair: number, message: Message): void;
  /** May return what the game has won and not paid yet. */
  end?(chair: number): Winnings | undefined;
  /** Takes the shots of the seat's cannon. Turning is told in the same degrees as `angle`, clockwise from straight up. */
  fire?(chair: number, from: Point, angle: number): void;
  /** The score in the message that ends the game is still to be paid. Other games have paid it by then. */
  pays?: boolean;
  /** Its player sees what it has brought in a window of its own, the others on a puffer over that seat. */
  celebrates?: boolean;
  /** The own cannon rests. */
  rests?: boolean;
}

/** What the seats hold in place of their cannons. */
const launcher = 60;
/** Seconds after which the king's gold is paid even if nothing could be shown of it. */
const patience = 9;
const pigPatience = 25;
const pufferPatience = 20;

/** Games that the server starts for a seat, whoever sits there. It also ends them. */
export class SpecialGames {
  private readonly rocket: Rocket;
  private readonly rain: FireRain;
  /** By the type in the server's messages. */
  private readonly games: Readonly<Record<number, Game>>;
  /** Lets the player's cannon fire again, if it rests for a game. */
  private goOn: (() => void) | null = null;

  constructor(private readonly room: Room) {
    const laser = new Laser(room);
    const rocket = new Rocket(room);
    const puffer = new PufferGame(room);
    const rests: Game = { rests: true };
    const rain = new FireRain(room);
    this.rocket = rocket;
    this.rain = rain;
    this.games = {
      2: rests,
      [SpecialGame.Puffer]: {
        kind: GreatFish.CrazyPuffer,
        pays: true,
        celebrates: true,
        rests: true,
        begin: (chair, message) => puffer.begin(chair, message),
        end: (chair) => void puffer.end(chair),
      },
      8: rests,
      [SpecialGame.Koi]: {
        kind: GreatFish.GoldenKoi,
        pays: true,
        begin: (chair, { GameTimes = 0 }) => room.low.crtQicaiJinliTip(GameTimes, chair),
      },
      11: rests,
      [SpecialGame.Laser]: {
        kind: GreatFish.LaserCrab,
        begin: (chair, { GameCounts = 0 }) => laser.changeJGPPao(chair, GameCounts),
        end: (chair) => void laser.changeJGPPao(chair, 0),
        fire: (chair, from, angle) => laser.fire(chair, from, angle),
      },
      [SpecialGame.Rocket]: {
        kind: GreatFish.RocketPenguin,
        begin: (chair, message) => rocket.begin(chair, message),
        end: (chair) => rocket.end(chair),
        fire: (chair, _from, angle) => GameSceneData.isOwnChair(chair) && rocket.doReqRocketShoot(angle),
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
      30: rests,
      [SpecialGame.Pig]: { begin: (chair, message) => this.openPig(chair, message) },
      57: rests,
    };
    observe(room.control, 'SpecialGameRespX', (message) => this.onSpecialGameResp(message));
    room.follow({ begins: () => this.clear(), leaves: (chair) => this.clear(chair) });
  }

  /** Takes the shot of a seat that holds no ordinary cannon; false when it does. */
  fire(chair: number, from: Point, angle: number): boolean {
    if (GameSceneData.getSpecialPaoId(chair) === launcher) return true;
    const game = this.games[GameSceneData.getSpecialGameType(chair)];
    game?.fire?.(chair, from, angle);
    return game?.fire !== undefined;
  }

  /** The player has touched the sea: takes it for a game that wants a place. */
  tap(point: Point): boolean {
    return this.rain.tap(point);
  }

  meetRocket(chair: number, fish: Fish): void {
    this.rocket.meet(chair, fish);
  }

  private clear(chair?: number): void {
    this.rocket.clear(chair);
    this.rain.clear(chair);
    if (chair === undefined || GameSceneData.isOwnChair(chair)) this.release();
  }

  private onSpecialGameResp(message: Message): void {
    const { ChairID: chair = 0, GameType: type = 0, GameOver = 0 } = message;
    if (!type) return;
    if (GameOver) this.end(chair, message);
    else this.begin(chair, message);
  }

  private begin(chair: number, message: Message): void {
    const before = GameSceneData.getSpecialGameType(chair);
    if (before) this.clearSpecialGameState(chair, before)?.pay();
    GameSceneData.setSpecialGameType(chair, message.GameType ?? 0);
    const game = this.games[message.GameType ?? 0];
    if (!game || !GameSceneData.getPlayerData(chair)) return;
    if (game.rests && GameSceneData.isOwnChair(chair)) this.goOn = this.room.cannon.pause('a special game');
    game.begin?.(chair, message);
  }

  private end(chair: number, { GameType: type = 0, GameScore = 0 }: Message): void {
    const { kind, pays, celebrates } = this.games[type] ?? {};
    const isOwn = GameSceneData.isOwnChair(chair);
    const claim = this.clearSpecialGameState(chair, type) ?? this.room.ledger.owe(chair, pays ? GameScore : 0);
    if (!kind || GameScore <= 0 || !GameSceneData.getPlayerData(chair)) claim.pay();
    else if (celebrates && !isOwn) {
      this.room.high.doCiTunAni(GameScore, chair);
      claim.pay();
    }
    // The window has no picture of the temple's money.
    else if (celebrates && !GameSceneData.isTimeTemple()) this.celebrate(chair, kind, GameScore, claim);
    else this.tell(chair, kind, GameScore, claim);
  }

  private clearSpecialGameState(chair: number, type: number): Winnings | undefined {
    GameSceneData.clearSpecialGameType(chair);
    if (GameSceneData.isOwnChair(chair)) this.release();
    return GameSceneData.getPlayerData(chair) ? this.games[type]?.end?.(chair) : undefined;
  }

  private release(): void {
    this.goOn?.();
    this.goOn = null;
  }

  /** Shows the win in a window. If the player has another one open by then, it is shown like a catch instead. */
  private celebrate(chair: number, kind: number, won: number, claim: Winnings): void {
    const { turns, control } = this.room;
    turns.whenFree(async () => {
      if (Mgr.getWin1() || Mgr.getWin2()) {
        this.tell(chair, kind, won, claim);
        return;
      }
      await Mgr.showWin3('Win3AlertReward', (window, script) => {
        script?.init(won);
        turns.holdFor(window);
      });
      claim.pay();
    });
    control.scheduleOnce(claim.pay, pufferPatience);
  }

  /** Shows all that the game has won as if it were one great catch. The player's own comes when the game's window has gone. */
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

  /** A golden pig: its catcher sees in a window what is in it, the others a banner over that seat. */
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
        turns.holdFor(window);
      });
    Mgr.showWin1('Win1GlodPigWheels', (window, script) => {
      script?.init(message);
      whenGone(window, tell);
      turns.holdFor(window);
    });
    control.scheduleOnce(claim.pay, pigPatience);
  }

  /** The dragon king has been beaten: he leaves gold, and coins of his own. */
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
      turns.holdFor(window);
    });
    control.scheduleOnce(claim.pay, patience);
  }

  /** The god of wealth's points, or the beast's: on a scroll for their winner; the others see them fly to that seat. */
  private tellPoints(chair: number, { GameType = 0, GameScore = 0, GameIntegral = 0 }: Message): void {
    const tell = (...award: number[]) => LNotificationCenter.postNotification(NotifyKey.ON_CLOSE_LONGNV_SCORE, ...award);
    if (GameSceneData.isOwnChair(chair)) tellPoints(this.room, GameType, GameIntegral, GameScore, GameIntegral);
    else if (GameType === SpecialPoints.Wealth) tell(GameScore, TreasureKind.wealthAward, chair, GameIntegral);
    else tell(GameIntegral, TreasureKind.beastsPoints, chair);
  }
}
