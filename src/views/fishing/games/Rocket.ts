import { FuncCfg } from '#data/FuncCfg';
import { GameSceneData } from '#data/room/GameSceneData';
import { RocketState } from '#data/room/specialGames';
import { AudioManager } from '#GameUtils/AudioManager';
import { G } from '#GameUtils/G';
import { gamestate } from '#GameUtils/gamestate';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { observe } from '#network/message/observe';
import { SocketMananger } from '#network/socket/SocketMananger';
import type { ResponseOf } from '#proto/messages';
import type { Fish, Room, Winnings } from '../room/parts';
import { soundAt } from '../seats/earshot';
import { Prelude } from './Prelude';
import { launchRocket, type RocketFlight } from './RocketFlight';

/** The angle of a rocket that starts automatically, in degrees. */
const slant = 45;

/**
 * The crazy rocket, a game that a seat can win. It starts where the player points, or automatically, and catches the fish that it meets.
 */
export class Rocket {
  private readonly flights = new Map<number, RocketFlight>();
  private readonly prelude: Prelude;
  private hasAsked = false;
  /** What each chair's rocket has won, until the server ends the game. */
  private readonly won = new Map<number, Winnings>();

  constructor(private readonly room: Room) {
    const { control, high } = room;
    this.prelude = new Prelude(high.plates, 'room/rocketWait');
    observe(control, 'RocketFire', (answer) => this.onRocketFireResp(answer));
    observe(control, 'RocketCrash', (answer) => this.onRocketCrashResp(answer));
    observe(control, 'RocketAward', (answer) => this.onRocketAwardResp(answer));
    observe(control, 'RocketBombFishResp', (answer) => this.room.catches.deal(answer, false));
  }

  /** The rocket replaces the seat's cannon. */
  begin(chair: number, { GameTime = 0 }: ResponseOf<'SpecialGameRespX'>): void {
    const { seats } = this.room;
    if (GameSceneData.isOwnChair(chair)) {
      GameSceneData.setRocketSwitch(true);
      GameSceneData.setSpecialFishTime(GameTime);
      GameSceneData.setRocketState(RocketState.ready);
      this.hasAsked = false;
      this.prelude.show(GameTime, () => this.startsByItself());
    }
    seats.crtPlayerInfoView(chair, false);
  }

  /** Gives the seat its own cannon back. Returns what the rocket has won. */
  end(chair: number): Winnings | undefined {
    const { seats } = this.room;
    const claim = this.won.get(chair);
    this.won.delete(chair);
    this.stop(chair);
    if (GameSceneData.isOwnChair(chair)) {
      GameSceneData.resetSpecialGame();
      this.prelude.drop();
      LNotificationCenter.postNotification(G.NotifyKey.ON_AUTO_SHOOT_RESUME);
    }
    seats.crtPlayerInfoView(chair, false);
    return claim;
  }

  /** Removes rockets. Called when a player has left or a new scene begins. */
  clear(chair?: number): void {
    for (const one of chair === undefined ? [...this.flights.keys()] : [chair]) this.stop(one);
    if (chair === undefined) this.won.clear();
    else this.won.delete(chair);
    if (chair === undefined || GameSceneData.isOwnChair(chair)) this.prelude.drop();
  }

  /** Whether the player's own rocket flies or can be launched. */
  isThere(chair: number): boolean {
    return this.flights.has(chair) || (GameSceneData.getRocketSwitch() && GameSceneData.getRocketState() === RocketState.ready);
  }

  /** Launches the player's own rocket. `angle` is clockwise from straight up. */
  doReqRocketShoot(angle: number): void {
    const isReady = GameSceneData.getRocketSwitch() && GameSceneData.getRocketState() === RocketState.ready;
    if (!isReady || this.hasAsked || !gamestate.chkCanSendInFishing()) return;
    this.hasAsked = true;
    SocketMananger.send('RocketFire', { Angle: (angle + 270) * G.BulletAngleConverTo });
  }

  /** Called when a rocket has touched a fish. Some kinds are too strong for it. */
  meet(chair: number, fish: Fish): void {
    fish.playHited();
    const kinds = (FuncCfg.getDefineValue('HuoJianFish')?.Value5 ?? []) as readonly number[];
    if (!GameSceneData.isOwnChair(chair) || !kinds.includes(fish.kindId) || !gamestate.chkCanSendInFishing()) return;
    const Attach = fish.chkIsNewZhaDan() ? this.room.fish.getNewZhaDan() : [];
    SocketMananger.send('RocketCrash', { FishID: fish.fishId, Attach });
  }

  private startsByItself(): void {
    const own = GameSceneData.getUserChairId();
    this.doReqRocketShoot(GameSceneData.getPlayerViewTag(own) === 'rightbottom' ? -slant : slant);
  }

  private onRocketFireResp({ ChairID: chair = 0, Angle = 0, GameTime = 0 }: ResponseOf<'RocketFire'>): void {
    const { seats } = this.room;
    const from = seats.getCannonWorldPos(chair);
    if (!from || !GameSceneData.getPlayerData(chair) || this.flights.has(chair)) return;
    if (GameSceneData.isOwnChair(chair)) {
      GameSceneData.setRocketState(RocketState.launch);
      this.prelude.drop();
    }
    const degrees = Angle / G.BulletAngleConverTo - 270;
    seats.fireAt(chair, degrees);
    const angle = degrees + (GameSceneData.getViewChairId(chair) >= 2 ? 180 : 0);
    soundAt(chair, AudioManager.GAME_SFX.rocket_fire);
    const flight = launchRocket(this.room, chair, from, angle, GameTime, () => this.rocketAwardReq(chair));
    this.flights.set(chair, flight);
  }

  private onRocketCrashResp(answer: ResponseOf<'RocketCrash'>): void {
    soundAt(answer.ChairID ?? 0, AudioManager.GAME_SFX.huojianpengyu);
    if (GameSceneData.isOwnChair(answer.ChairID)) GameSceneData.setRocketGameScore(answer.GameScore ?? 0);
    // The win is paid when the rocket has burst.
    this.room.catches.deal(answer, false);
  }

  private rocketAwardReq(chair: number): void {
    this.flights.delete(chair);
    if (GameSceneData.isOwnChair(chair) && gamestate.chkCanSendInFishing()) SocketMananger.send('RocketAward', {});
  }

  private onRocketAwardResp({ ChairID: chair = 0, VarScore = 0, Diamond, Lottery }: ResponseOf<'RocketAward'>): void {
    if (GameSceneData.isOwnChair(chair)) GameSceneData.setRocketState(RocketState.over);
    this.won.get(chair)?.pay();
    this.won.set(chair, this.room.ledger.owe(chair, VarScore));
    if (Diamond) GameSceneData.updatePlayerDiamond(chair, Diamond);
    if (Lottery) GameSceneData.updatePlayerLottery(chair, Lottery);
  }

  private stop(chair: number): void {
    const flight = this.flights.get(chair);
    this.flights.delete(chair);
    flight?.node.destroy();
  }
}
