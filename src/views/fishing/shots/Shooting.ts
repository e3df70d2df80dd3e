import { Mgr } from '#common/Mgr';
import { PlayerRecord } from '#data/PlayerRecord';
import { RecodeData } from '#data/RecodeData';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Point } from '#engine/Matrix';
import { G } from '#GameUtils/G';
import { gamestate } from '#GameUtils/gamestate';
import { SocketMananger } from '#network/socket/SocketMananger';
import { shotInterval } from '#rules/room/cadence';
import type { Room } from '../room/parts';
import { numbersOfShot, sideAngle } from './spread';
import { type Gun, Trigger } from './Trigger';

/** After this number, bullets are counted from the start again. */
const lastBulletId = 10_000;
/** The multiple with which new players start. */
const firstMultiple = 10;

/** The player's own shots: from the touch on the sea to the bullets, and to the request with which the player pays for them. */
export class Shooting implements Gun {
  /** Whether the player can't pay for a shot. The next touch tries again. */
  notEnoughBullets = false;
  /** Whether a contest is over because the player has no bullets left. */
  private zssBulletOver = false;
  private bulletId4 = 0;
  private readonly trigger = new Trigger(this);

  constructor(private readonly room: Room) {
    room.follow({ step: (dt) => this.doPerShoot(dt) });
  }

  doTouchesBegin(points: readonly Point[]): void {
    const [point] = points;
    const { ui, seats } = this.room;
    this.notEnoughBullets = false;
    ui.onTouch();
    if (!point || this.room.games.tap(point)) return;
    if (GameSceneData.chkPlayerZhaDanTou(GameSceneData.getUserChairId())) this.room.bombs.throwAt(point);
    else if (this.room.cannon.plotBossState) Mgr.alertTxt('tip_72');
    else if (GameSceneData.getRocketSwitch()) ui.doShoot(points);
    else if (this.room.items.runs('lock') && !seats.isjgping) {
      this.turn(point);
      this.room.items.lock.pickAt(point);
    } else this.trigger.begin(point);
  }

  doTouchesMoved([point]: readonly Point[]): void {
    if (point) this.trigger.move(point);
  }

  doTouchesEnded([point]: readonly Point[]): void {
    if (point) this.trigger.end(point);
  }

  doTouchesCancelled(): void {
    this.trigger.cancel();
  }

  /** Called once a frame. */
  doPerShoot(dt: number): void {
    if (gamestate.chkCanSendInFishing()) this.trigger.step(dt);
    this.room.high.chkBulletManyTips();
  }

  setEndWithNoBulletByZSS(): void {
    this.zssBulletOver = true;
  }

  /** Called when the shot leaves the player's cannon. */
  onShoot(from: Point, angle: number): void {
    this.bulletId4 = (this.bulletId4 < lastBulletId ? this.bulletId4 : 0) + numbersOfShot;
    const { bullets } = this.room;
    const { fish } = this.room.items.lock;
    if (!gamestate.chkCanSendInFishing() || (fish && !fish.chkIsLive())) return;
    const fishId = fish?.fishId ?? null;
    const speed = this.room.items.runs('frenzy') ? G.BulletSpeed * 2 : G.BulletSpeed;
    const BulletID = Array.from({ length: this.bulletCount() }, (_, place) => this.bulletId4 + place);
    for (const id of BulletID) bullets.addBullet(from, angle + sideAngle(id, fishId !== null), id, speed, fishId);
    if (PlayerRecord.Cannon() === firstMultiple) RecodeData.sendRecodeById(156);
    SocketMananger.send('GameFire', {
      BulletID,
      CannonID: 0,
      Speed: speed * G.BulletSpeedConverTo,
      Angle: (angle + 270) * G.BulletAngleConverTo,
      Cannon: GameSceneData.getPaoTimes(GameSceneData.getUserChairId()),
      FishID: fishId ?? 0,
      Double: this.room.items.runs('double'),
    });
  }

  // What the trigger needs to know

  get interval(): number {
    return shotInterval(this.cannon, this.room.items.runs('frenzy'));
  }

  get steadyInterval(): number {
    return shotInterval(this.cannon);
  }

  get rests(): boolean {
    return this.room.cannon.plotBossState || this.room.cannon.isPaused || this.zssBulletOver;
  }

  get isAutoShoot(): boolean {
    return this.room.cannon.isAutoShoot;
  }

  lockedPoint(): Point | null {
    const { fish, seats, items } = this.room;
    // The laser doesn't follow the locked fish. Its shots are limited, so it only fires where the player touches.
    const locked = seats.isjgping ? null : items.lock.fish;
    return locked?.isValid && locked.chkIsLive() ? fish.getWorldPos(locked.fishId) : null;
  }

  turn(point: Point): void {
    this.room.ui.doRotCannon([point]);
  }

  fire(point: Point): void {
    this.room.ui.doShoot([point]);
  }

  private get cannon(): number {
    return GameSceneData.getSpecialPaoId(GameSceneData.getUserChairId()) ?? 0;
  }

  /** The number of bullets in a shot. The split item fires up to three, if the player can pay for them. */
  private bulletCount(): number {
    const { ui } = this.room;
    if (!this.room.items.runs('split')) return 1;
    const chair = GameSceneData.getUserChairId();
    const money = GameSceneData.isTimeTemple() ? GameSceneData.getPlayerTimeBulletCnt(chair) : GameSceneData.getPlayerScore(chair);
    return Math.max(1, Math.min(3, Math.floor(money / ui.getNeedScore())));
  }
}
