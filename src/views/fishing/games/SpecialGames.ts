import type { Point } from '#engine/Matrix';
import type { ResponseOf } from '../../../../proto/messages';
import { GameSceneData } from '../../../data/room/GameSceneData';
import { observe } from '../../../network/message/observe';
import type { Claim, Fish, Room } from '../room/parts';
import { Laser } from './Laser';
import { Rocket } from './Rocket';

type Message = ResponseOf<'SpecialGameRespX'>;

/** A game that a seat has won with a catch. */
interface Game {
  /** The fish that has brought it. Its end is shown like a catch of that kind. */
  kind: number;
  begin(chair: number, message: Message): void;
  /** May answer what it has won and not paid yet. */
  end(chair: number): Claim | undefined;
  /** The seat's cannon has fired. Turning is told in the same degrees as `angle`, clockwise from straight up. */
  fire(chair: number, from: Point, angle: number): void;
}

/** What the seats hold in place of their cannons. */
const launcher = 60;

/** Games that the server starts for a seat, whoever sits there. It also ends them. */
export class SpecialGames {
  private readonly rocket: Rocket;
  /** By the type that messages tell. */
  private readonly games: Readonly<Record<number, Game>>;

  constructor(private readonly room: Room) {
    const laser = new Laser(room);
    const rocket = new Rocket(room);
    this.rocket = rocket;
    this.games = {
      13: {
        kind: 28,
        begin: (chair, { GameCounts = 0 }) => laser.changeJGPPao(chair, GameCounts),
        end: (chair) => void laser.changeJGPPao(chair, 0),
        fire: (chair, from, angle) => laser.fire(chair, from, angle),
      },
      14: {
        kind: 416,
        begin: (chair, message) => rocket.begin(chair, message),
        end: (chair) => rocket.end(chair),
        fire: (chair, _from, angle) => GameSceneData.isOwnChair(chair) && rocket.doReqRocketShoot(angle),
      },
    };
    observe(room.control, 'SpecialGameRespX', (message) => this.onSpecialGameResp(message));
  }

  /** Takes the shot of a seat that holds no ordinary cannon; false when it does. */
  fire(chair: number, from: Point, angle: number): boolean {
    if (GameSceneData.getSpecialPaoId(chair) === launcher) return true;
    const game = this.games[GameSceneData.getSpecialGameType(chair)];
    game?.fire(chair, from, angle);
    return game !== undefined;
  }

  meetRocket(chair: number, fish: Fish): void {
    this.rocket.meet(chair, fish);
  }

  /** A player has left, or a new scene begins. */
  clear(chair?: number): void {
    this.rocket.clear(chair);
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
    if (GameSceneData.getPlayerData(chair)) this.games[message.GameType ?? 0]?.begin(chair, message);
  }

  private end(chair: number, { GameType: type = 0, GameScore = 0 }: Message): void {
    const claim = this.clearSpecialGameState(chair, type) ?? this.room.ledger.owe(chair, 0);
    const kind = this.games[type]?.kind;
    if (kind && GameScore > 0 && GameSceneData.getPlayerData(chair)) this.tell(chair, kind, GameScore, claim);
    else claim.pay();
  }

  private clearSpecialGameState(chair: number, type: number): Claim | undefined {
    GameSceneData.clearSpecialGameType(chair);
    return GameSceneData.getPlayerData(chair) ? this.games[type]?.end(chair) : undefined;
  }

  /** All that the game has won, as if it had been one great catch. */
  private tell(chair: number, KindID: number, Score: number, claim: Claim): void {
    const { low, high } = this.room;
    const win = { KindID, Score, ownerChairId: chair, Cannon: GameSceneData.getPaoTimes(chair), claim, Params: [] };
    low.onFishDead(win);
    high.onFishDead(win);
  }
}
