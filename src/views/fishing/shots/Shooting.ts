import type { Point } from '#engine/Matrix';
import { Mgr } from '../../../common/Mgr';
import { PlayerRecord } from '../../../data/PlayerRecord';
import { RecodeData } from '../../../data/RecodeData';
import { GameSceneData } from '../../../data/room/GameSceneData';
import { G } from '../../../GameUtils/G';
import { gamestate } from '../../../GameUtils/gamestate';
import { SocketMananger } from '../../../network/socket/SocketMananger';
import type { Room } from '../room/parts';
import { shotInterval } from './cadence';
import { numbersOfShot, sideAngle } from './spread';
import { type Gun, Trigger } from './Trigger';

/** Numbers of bullets begin anew after this one. */
const lastBulletId = 10_000;
/** The multiple that players begin with. */
const firstMultiple = 10;

/** The player's own shots, from the finger on the sea to the bullets and the request that pays for them. */
export class Shooting implements Gun {
  /** The player can't pay for a shot. The next touch tries again. */
  notEnoughBullets = false;
  /** A contest is over for want of bullets. */
  private zssBulletOver = false;
  private bulletId4 = 0;
  private readonly trigger = new Trigger(this);

  constructor(private readonly room: Room) {}

  doTouchesBegin(points: readonly Point[]): void {
    const [point] = points;
    const { control, ui, seats } = this.room;
    this.notEnoughBullets = false;
    if (!point || control.tapSpecial(point)) return;
    if (GameSceneData.chkPlayerZhaDanTou(GameSceneData.getUserChairId())) ui.crtCollisionSpForZhaDanTou(points);
    else if (GameSceneData.getRocketSwitch()) ui.doShoot(points);
    else if (control.plotBossState) Mgr.alertTxt('tip_72');
    else if (control.issuoding && !seats.isjgping) {
      ui.doRotCannon(points);
      ui.crtCollisionSp(points);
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

  /** Once a frame. */
  doPerShoot(dt: number): void {
    if (gamestate.chkCanSendInFishing()) this.trigger.step(dt);
    this.room.high.chkBulletManyTips();
  }

  setEndWithNoBulletByZSS(): void {
    this.zssBulletOver = true;
  }

  /** The own cannon's shot has left it. */
  onShoot(from: Point, angle: number): void {
    this.bulletId4 = (this.bulletId4 < lastBulletId ? this.bulletId4 : 0) + numbersOfShot;
    const { control, bullets } = this.room;
    const fish = control.suodingFish;
    if (!gamestate.chkCanSendInFishing() || (fish && !fish.chkIsLive())) return;
    const fishId = fish?.fishId ?? null;
    const speed = control.baozouing ? G.BulletSpeed * 2 : G.BulletSpeed;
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
      Double: control.doubleTempleing,
    });
  }

  // What the trigger asks

  get interval(): number {
    return shotInterval(this.cannon, this.room.control.baozouing);
  }

  get steadyInterval(): number {
    return shotInterval(this.cannon);
  }

  get rests(): boolean {
    const { control } = this.room;
    return control.plotBossState || control.isFirePaused || this.zssBulletOver;
  }

  get isAutoShoot(): boolean {
    return this.room.control.isAutoShoot;
  }

  get isLocked(): boolean {
    return this.room.control.suodingFish !== null;
  }

  lockedPoint(): Point | null {
    const { control, fish } = this.room;
    const locked = control.suodingFish;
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

  /** The split gives up to three, as far as the money goes. */
  private bulletCount(): number {
    const { control, ui } = this.room;
    if (!control.fenlieing) return 1;
    const chair = GameSceneData.getUserChairId();
    const money = GameSceneData.isTimeTemple() ? GameSceneData.getPlayerTimeBulletCnt(chair) : GameSceneData.getPlayerScore(chair);
    return Math.max(1, Math.min(3, Math.floor(money / ui.getNeedScore())));
  }
}
