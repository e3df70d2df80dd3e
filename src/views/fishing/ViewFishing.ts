import type { Action } from '#engine/actions/index';
import type { Collider } from '#engine/collision/Collider';
import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';
import { report, reportOnce } from '#engine/report';
import { Sea } from '#GamePrefab/Sea';
import { SceneBase } from '../../common/SceneBase';
import { CannonData } from '../../data/CannonData';
import { FuncCfg } from '../../data/FuncCfg';
import { GameSceneData } from '../../data/room/GameSceneData';
import { AudioManager } from '../../GameUtils/AudioManager';
import { consoleLog } from '../../GameUtils/consoleLog';
import { Func } from '../../GameUtils/Func';
import { G } from '../../GameUtils/G';
import { LNotificationCenter } from '../../GameUtils/LNotificationCenter';
import { observe } from '../../network/message/observe';
import { SocketMananger } from '../../network/socket/SocketMananger';
import { Catches, type CrashAnswer } from './catches/Catches';
import { Ledger } from './catches/Ledger';
import type { ModuleEffectDownLayer } from './effects/ModuleEffectDownLayer';
import type { ModuleEffectLayer } from './effects/ModuleEffectLayer';
import type { ModuleFishLayer } from './fish/ModuleFishLayer';
import type { ModuleFishUILayer } from './hud/ModuleFishUILayer';
import { type EnterParams, Entrance } from './room/Entrance';
import { FirePauses } from './room/FirePauses';
import { FuncFishing } from './room/FuncFishing';
import { Items } from './room/Items';
import { Pushes } from './room/Pushes';
import type { Control, Fish, Part, Room, RunningItem } from './room/parts';
import { musicOf, SceneType } from './room/seas';
import type { TimedState } from './room/TimedStates';
import type { ModuleFishUInfoLayer } from './seats/ModuleFishUInfoLayer';
import { Hits } from './shots/Hits';
import type { ModuleBulletLayer } from './shots/ModuleBulletLayer';
import type { ModuleFishTouchLayer } from './shots/ModuleFishTouchLayer';
import type { ModuleNetLayer } from './shots/ModuleNetLayer';
import { Shooting } from './shots/Shooting';

/** Frames between two looks at what may wait a little. */
const nowAndThen = 60;
const idleEvery = 20;

/** The fishing room: makes its parts, joins them, and lets them live. What others know it by is handed on to whose job it is. */
export class ViewFishing extends SceneBase implements Control {
  // Bound by the scene
  cameraNode!: Node;
  /** Holds what bosses lay over the sea. */
  cont!: Node;
  fishLayer!: ModuleFishLayer;
  bulletLayer!: ModuleBulletLayer;
  netLayer!: ModuleNetLayer;
  touchLayer!: ModuleFishTouchLayer;
  effectDownLayer!: ModuleEffectDownLayer;
  effectLayer!: ModuleEffectLayer;
  seats!: ModuleFishUInfoLayer;
  ui!: ModuleFishUILayer;

  SceneType: SceneType = SceneType.DEFULT;
  isAutoShoot = false;
  /** A plot boss holds the own cannon. */
  plotBossState = false;
  /** What the golden pig's pool holds; its panel keeps it here. */
  glodpigScore = 0;

  private readonly ledger = new Ledger((chair, score, diamonds) => this.book(chair, score, diamonds));
  private readonly pauses = new FirePauses();
  /** The pause that everybody may set and lift. */
  private autoPause: (() => void) | null = null;
  private room!: Room;
  private entrance!: Entrance;
  private pushes!: Pushes;
  private items!: Items;
  private catches!: Catches;
  private shooting!: Shooting;
  private hits!: Hits;
  private frames = 0;

  override onLoad(): void {
    const { fishLayer, bulletLayer, netLayer, touchLayer, effectDownLayer, effectLayer, seats, ui, ledger } = this;
    const parts: Part[] = [fishLayer, bulletLayer, netLayer, touchLayer, effectDownLayer, effectLayer, seats, ui];
    const room = {
      control: this,
      fish: fishLayer,
      bullets: bulletLayer,
      nets: netLayer,
      ui,
      seats,
      low: effectDownLayer,
      high: effectLayer,
    };
    this.room = { ...room, ledger };
    for (const part of parts) part.join(this.room);
    this.items = new Items(this.room);
    this.pushes = new Pushes(this.room);
    this.catches = new Catches(this.room);
    this.shooting = new Shooting(this.room);
    this.hits = new Hits(this.room);
    this.entrance = new Entrance(
      this.room,
      ledger,
      () => this.resetState(),
      () => this.items.resumeFreeze(),
    );
    observe(this, 'PlayerStandUp', ({ ChairID = 0 }) => this.onPlayerStandUp(ChairID));
    // What the player takes home is told in full.
    observe(this, 'LogoutResp', () => ledger.settle());
    const { ON_AUTO_SHOOT_RESUME, ON_CHANGE_TOTARGETPAO, ON_RECHANGE_COMPLETED, ON_UPDATE_AWARD_POOL } = G.NotifyKey;
    LNotificationCenter.addObserver(this, ON_AUTO_SHOOT_RESUME, () => this.setAutoPause(false));
    LNotificationCenter.addObserver(this, ON_CHANGE_TOTARGETPAO, this.changeToTargetPao);
    LNotificationCenter.addObserver(this, ON_RECHANGE_COMPLETED, this.onRechangeCompleted);
    LNotificationCenter.addObserver(this, ON_UPDATE_AWARD_POOL, this.onUpdateDataUIByAward);
    this.schedule(() => this.entrance.watch(), 1);
    consoleLog('roomInfo:', GameSceneData.getCacheRoomInfo());
  }

  override onDestroy(): void {
    this.ledger.payAll();
    Func.clearPathCatch();
  }

  /** From whoever leads the player here, once the scene stands. */
  setParams(params: EnterParams): void {
    const sea = FuncCfg.getSea(GameSceneData.getCacheRoomInfo() ?? {});
    if (sea) {
      this.node
        .getComponentInChildren(Sea)
        ?.show(sea)
        .catch((error) => report(error, 'sea'));
    }
    this.entrance.enter(params);
  }

  // One frame

  override update(dt: number): void {
    if (!this.entrance.isInside) return;
    this.frames++;
    for (const step of this.steps) {
      try {
        step(dt);
      } catch (error) {
        reportOnce(step, error, 'frame of the room');
      }
    }
  }

  /** A part that fails stops none of the others. */
  private readonly steps: readonly ((dt: number) => void)[] = [
    (dt) => this.room.fish.doUpdate(dt),
    (dt) => this.room.bullets.doUpdate(dt),
    () => this.frames % nowAndThen === 0 && this.tidy(),
    (dt) => this.frames % idleEvery === 0 && this.room.ui.updateNoOpeationTime(idleEvery * dt),
    () => this.items.step(),
    (dt) => this.shooting.doPerShoot(dt),
  ];

  private tidy(): void {
    this.ledger.payOverdue();
    this.catches.killEarly();
    this.room.bullets.removeUnValidBullet();
  }

  // Catches

  /** Deals with an answer that names dead fish. Without `pays` the money comes another way. */
  dealFishDeadInfo(answer: CrashAnswer, pays = true): void {
    this.catches.deal(answer, pays);
  }

  /** Puts money that was won on a chair's balance. */
  afterUpDataDealFishDead(chair: number, { Score = 0, Diamond = 0 }: { Score?: number; Diamond?: number }): void {
    this.ledger.owe(chair, Score, Diamond).pay();
  }

  onFishGone(id: number): void {
    this.items.lock.drop(id);
  }

  private book(chair: number, score: number, diamonds: number): void {
    if (GameSceneData.isTimeTemple()) GameSceneData.addPlayerTimeBulletCnt(chair, score);
    else GameSceneData.addPlayerScore(chair, score);
    if (diamonds) GameSceneData.addPlayerDiamond(chair, diamonds);
    if (this.isValid) this.room.ui.onUserDataRefresh();
  }

  // What runs at the seats

  get issuoding(): boolean {
    return this.runs('lock');
  }
  get doubleTempleing(): boolean {
    return this.runs('double');
  }
  get fenlieing(): boolean {
    return this.runs('split');
  }
  get baozouing(): boolean {
    return this.runs('frenzy');
  }
  get bingDonging(): boolean {
    return this.runs('freeze');
  }
  get suodingFish(): Fish | null {
    return this.items.lock.fish;
  }
  get mineAble(): boolean {
    return this.pushes.mineAble;
  }

  timeLeft(item: RunningItem): number {
    const own = GameSceneData.getUserChairId();
    return this.timeOf(item) - this.items.states.passed(own, item);
  }

  timeOf(item: RunningItem): number {
    return this.items.states.lasts(GameSceneData.getUserChairId(), item);
  }

  isDouble(chair: number): boolean {
    return this.items.states.has(chair, 'double');
  }

  /** The sea is frozen, by whomever. */
  chkIsBingDong(): boolean {
    return this.items.states.some('freeze');
  }

  /** The player has picked a fish to lock. */
  doSuoDinging(fish: Fish): void {
    this.items.lock.pick(fish);
  }

  private runs(state: TimedState): boolean {
    return this.items.states.has(GameSceneData.getUserChairId(), state);
  }

  // Fingers, shots and hits

  doTouchesBegin(points: readonly Point[]): void {
    this.shooting.doTouchesBegin(points);
  }
  doTouchesMoved(points: readonly Point[]): void {
    this.shooting.doTouchesMoved(points);
  }
  doTouchesEnded(points: readonly Point[]): void {
    this.shooting.doTouchesEnded(points);
  }
  doTouchesCancelled(): void {
    this.shooting.doTouchesCancelled();
  }
  onShoot(from: Point, angle: number): void {
    this.shooting.onShoot(from, angle);
  }
  onCollision(fish: Collider, other: Collider): void {
    this.hits.onCollision(fish, other);
  }
  get notEnoughBullets(): boolean {
    return this.shooting.notEnoughBullets;
  }
  setNoBullets(on: boolean): void {
    this.shooting.notEnoughBullets = on;
  }
  setEndWithNoBulletByZSS(): void {
    this.shooting.setEndWithNoBulletByZSS();
  }

  // The own cannon

  get isFirePaused(): boolean {
    return this.pauses.isPaused;
  }

  /** Whoever holds it gives it up with what is returned. */
  pauseFire(reason: string): () => void {
    return this.pauses.hold(reason);
  }

  setAutoPause(on: boolean): void {
    this.autoPause?.();
    this.autoPause = on ? this.pauseFire('auto') : null;
  }

  doAutoShoot(on: boolean): void {
    this.isAutoShoot = on;
    LNotificationCenter.postNotification(G.NotifyKey.ON_AUTOSHOOT_CHANGE, on);
  }

  /** Puts on the cannon and wings that the player wears, or what may still be worn of them. */
  changeToTargetPao(): void {
    const worn = CannonData.curPaochkIsValid() ? CannonData.getPaoId() : CannonData.vipCannon();
    const cannon = worn >= 90000 && worn <= CannonData.MaxVipPaoID() ? worn - 90000 : worn;
    const wing = CannonData.chkIsValid(CannonData.getWingCfg(CannonData.getWingId())) ? CannonData.getWingId() : 0;
    SocketMananger.send('ChangeBulletType', { BulletType: Number(`${cannon}${wing || ''}`) });
  }

  // The table

  /** A new scene begins: nothing of the old one goes on. */
  resetState(): void {
    this.SceneType = SceneType.DEFULT;
    this.isAutoShoot = this.plotBossState = false;
    this.pauses.clear();
    this.autoPause = null;
    this.items.clear();
    this.catches.clear();
  }

  private onPlayerStandUp(chair: number): void {
    const { ledger, items } = this;
    const { bullets, low, ui } = this.room;
    // Whatever still tells of them, the player takes it along.
    ledger.payAll(chair);
    items.clear(chair);
    if (!GameSceneData.isOwnChair(chair)) low.onPlayerStandUp(chair);
    bullets.onPlayerStandUp(chair);
    GameSceneData.onPlayerStandUp({ ChairID: chair });
    ui.onPlayerStandUp({ ChairID: chair });
    LNotificationCenter.postNotification(G.NotifyKey.ON_PLAYER_STAND_UP);
  }

  /** The player has bought something. */
  private onRechangeCompleted(): void {
    this.setAutoPause(false);
    if (GameSceneData.isLittleGame()) return;
    this.onUpdateDataUIByAward();
    this.changeToTargetPao();
  }

  private onUpdateDataUIByAward(): void {
    if (GameSceneData.isLittleGame()) return;
    const { ui } = this.room;
    if (this.pushes.pool) ui.updateAwardPool(this.pushes.pool);
    ui.onUserDataRefresh();
    ui.refreshUI();
    this.setNoBullets(false);
  }

  // Looks and sounds

  chkMusic(): void {
    const track = musicOf(this.SceneType);
    if (track) AudioManager.music(track);
  }

  /** The sea hesitates for a moment, at a great catch. */
  slowDown(seconds: number): void {
    this.room.fish.slowDown(seconds);
  }

  shakeScreen(times = 1): void {
    this.shake(FuncFishing.shakeScreen(times));
  }

  shakeScreenAct(): void {
    this.shake(FuncFishing.getShakeAct());
  }

  private shake(action: Action): void {
    this.cameraNode.stopAllActions();
    this.cameraNode.setPosition(0, 0);
    this.cameraNode.runAction(action);
  }
}
