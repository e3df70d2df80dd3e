import type { Collider } from '#engine/collision/Collider';
import type { Point } from '#engine/Matrix';
import type { Node } from '#engine/Node';
import { reportOnce } from '#engine/report';
import type { ResponseOf } from '../../../proto/messages';
import { SceneBase } from '../../common/SceneBase';
import { GameSceneData } from '../../data/room/GameSceneData';
import { consoleLog } from '../../GameUtils/consoleLog';
import { G } from '../../GameUtils/G';
import { LNotificationCenter } from '../../GameUtils/LNotificationCenter';
import { observe } from '../../network/message/observe';
import { Finales } from './bosses/Finales';
import { WorldBosses } from './bosses/WorldBosses';
import { Catches, type CrashAnswer } from './catches/Catches';
import { Ledger } from './catches/Ledger';
import type { ModuleEffectDownLayer } from './effects/ModuleEffectDownLayer';
import type { ModuleEffectLayer } from './effects/ModuleEffectLayer';
import { middle } from './effects/placeOfCatch';
import { showPrefab } from './effects/showPrefab';
import type { ModuleFishLayer } from './fish/ModuleFishLayer';
import { BombHeads } from './games/BombHeads';
import { SpecialGames } from './games/SpecialGames';
import type { ModuleFishUILayer } from './hud/ModuleFishUILayer';
import { type EnterParams, Entrance } from './room/Entrance';
import { Items } from './room/Items';
import { heroStrikes, OwnCannon } from './room/OwnCannon';
import { Pushes } from './room/Pushes';
import type { Control, Fish, Part, Room, RunningItem } from './room/parts';
import { Scenery, SceneType } from './room/Scenery';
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
  /** What some rooms show between the sea and the news. */
  panels!: Node;
  fishLayer!: ModuleFishLayer;
  bulletLayer!: ModuleBulletLayer;
  netLayer!: ModuleNetLayer;
  touchLayer!: ModuleFishTouchLayer;
  effectDownLayer!: ModuleEffectDownLayer;
  effectLayer!: ModuleEffectLayer;
  seats!: ModuleFishUInfoLayer;
  ui!: ModuleFishUILayer;

  private readonly ledger = new Ledger((chair, score, diamonds) => this.book(chair, score, diamonds));
  private readonly cannon = new OwnCannon();
  private scenery!: Scenery;
  private room!: Room;
  private entrance!: Entrance;
  private pushes!: Pushes;
  private items!: Items;
  private catches!: Catches;
  private shooting!: Shooting;
  private hits!: Hits;
  private games!: SpecialGames;
  private bombs!: BombHeads;
  private finales!: Finales;
  private frames = 0;

  override onLoad(): void {
    const { fishLayer: fish, bulletLayer: bullets, netLayer: nets, effectDownLayer: low, effectLayer: high, seats, ui, ledger } = this;
    this.room = { control: this, fish, bullets, nets, ui, seats, low, high, ledger };
    const parts: Part[] = [fish, bullets, nets, this.touchLayer, low, high, seats, ui];
    for (const part of parts) part.join(this.room);
    this.scenery = new Scenery(this.cameraNode, this.cont);
    this.items = new Items(this.room);
    this.pushes = new Pushes(this.room);
    this.catches = new Catches(this.room);
    this.shooting = new Shooting(this.room);
    this.hits = new Hits(this.room);
    this.games = new SpecialGames(this.room);
    this.finales = new Finales(this.room);
    new WorldBosses(this.room);
    this.bombs = new BombHeads(this.room, (chair) => this.items.clear(chair));
    this.entrance = new Entrance(
      this.room,
      () => this.resetState(),
      () => this.items.resumeFreeze(),
    );
    observe(this, 'ChangeSceneResp', (message) => this.onChangeSceneResp(message));
    observe(this, 'PlayerStandUp', ({ ChairID = 0 }) => this.onPlayerStandUp(ChairID));
    // What the player takes home is told in full.
    observe(this, 'LogoutResp', () => ledger.settle());
    const { ON_AUTO_SHOOT_RESUME, ON_CHANGE_TOTARGETPAO } = G.NotifyKey;
    LNotificationCenter.addObserver(this, ON_AUTO_SHOOT_RESUME, () => this.setAutoPause(false));
    LNotificationCenter.addObserver(this, ON_CHANGE_TOTARGETPAO, this.changeToTargetPao);
    consoleLog('roomInfo:', GameSceneData.getCacheRoomInfo());
  }

  override onDestroy(): void {
    this.ledger.payAll();
    GameSceneData.setPhoneBillFish([]);
  }

  /** From whoever leads the player here, once the scene stands. */
  setParams(params: EnterParams): void {
    this.scenery.show();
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

  get bombsWon(): ReadonlyMap<number, number> {
    return this.bombs.won;
  }

  get glodpigScore(): number {
    return this.pushes.glodpigScore;
  }

  timeLeft(item: RunningItem): number {
    const own = GameSceneData.getUserChairId();
    return this.timeOf(item) - this.items.states.passed(own, item);
  }

  timeOf(item: RunningItem): number {
    return this.items.states.lasts(GameSceneData.getUserChairId(), item);
  }

  runsAt(chair: number, item: TimedState): boolean {
    return this.items.states.has(chair, item);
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
  fireSpecial(chair: number, from: Point, angle: number): boolean {
    return this.games.fire(chair, from, angle);
  }
  tapSpecial(point: Point): boolean {
    return this.games.tap(point);
  }
  doSendBomb(fish: Fish): void {
    this.bombs.doSendBomb(fish);
  }
  rocketPhysics(chair: number, fish: Fish): void {
    this.games.meetRocket(chair, fish);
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

  get isAutoShoot(): boolean {
    return this.cannon.isAutoShoot;
  }
  get isFirePaused(): boolean {
    return this.cannon.isPaused;
  }
  get plotBossState(): boolean {
    return this.cannon.restsFor(heroStrikes);
  }
  pauseFire(reason: string): () => void {
    return this.cannon.pause(reason);
  }
  setAutoPause(on: boolean): void {
    this.cannon.setAutoPause(on);
  }
  doAutoShoot(on: boolean): void {
    this.cannon.doAutoShoot(on);
  }
  changeToTargetPao(): void {
    this.cannon.wear();
  }

  // The table

  /** A new scene begins: nothing of the old one goes on. */
  resetState(): void {
    this.scenery.changeTo(SceneType.DEFULT, []);
    this.cannon.reset();
    this.items.clear();
    this.games.clear();
    this.bombs.reset();
    this.catches.clear();
    this.finales.clear();
  }

  private onPlayerStandUp(chair: number): void {
    const { ledger, items, games } = this;
    const { bullets, low, ui } = this.room;
    // Whatever still tells of them, the player takes it along.
    ledger.payAll(chair);
    items.clear(chair);
    games.clear(chair);
    if (!GameSceneData.isOwnChair(chair)) low.onPlayerStandUp(chair);
    bullets.onPlayerStandUp(chair);
    GameSceneData.onPlayerStandUp({ ChairID: chair });
    ui.onPlayerStandUp({ ChairID: chair });
    LNotificationCenter.postNotification(G.NotifyKey.ON_PLAYER_STAND_UP);
  }

  // The sea

  get SceneType(): SceneType {
    return this.scenery.type;
  }
  /** The server leads the whole room to another scene; kinds that aren't named leave. */
  onChangeSceneResp({ SceneID = 0, RetainFishID }: ResponseOf<'ChangeSceneResp'>): void {
    this.items.lock.forget();
    this.scenery.changeTo(SceneID as SceneType);
    showPrefab(this.cont, 'room/seaChange', middle());
    this.room.fish.onChangeScene(RetainFishID);
    this.room.ui.refreshUI();
    this.chkMusic();
  }
  outBossChangeBg(isThere: boolean, kind: number): void {
    this.scenery.outBossChangeBg(isThere, kind);
  }
  chkMusic(): void {
    this.scenery.chkMusic();
  }
  shakeScreen(times = 1): void {
    this.scenery.shakeScreen(times);
  }
  shakeScreenAct(): void {
    this.scenery.shakeScreenAct();
  }
  /** It hesitates for a moment, at a great catch. */
  slowDown(seconds: number): void {
    this.room.fish.slowDown(seconds);
  }
}
