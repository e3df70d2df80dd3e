import type { Node } from '#engine/Node';
import { reportOnce } from '#engine/report';
import type { ResponseOf } from '../../../proto/messages';
import { SceneBase } from '../../common/windows/SceneBase';
import { GameSceneData } from '../../data/room/GameSceneData';
import { consoleLog } from '../../GameUtils/consoleLog';
import { G } from '../../GameUtils/G';
import { LNotificationCenter } from '../../GameUtils/LNotificationCenter';
import { observe } from '../../network/message/observe';
import { BombHeads } from './bombs/BombHeads';
import { Finales } from './bosses/Finales';
import { WorldBosses } from './bosses/WorldBosses';
import { Catches } from './catches/Catches';
import { Ledger } from './catches/Ledger';
import type { ModuleEffectDownLayer } from './effects/ModuleEffectDownLayer';
import type { ModuleEffectLayer } from './effects/ModuleEffectLayer';
import { middle } from './effects/placeOfCatch';
import { showPrefab } from './effects/showPrefab';
import type { ModuleFishLayer } from './fish/ModuleFishLayer';
import { SpecialGames } from './games/SpecialGames';
import type { ModuleFishUILayer } from './hud/ModuleFishUILayer';
import { type EnterParams, Entrance } from './room/Entrance';
import { Items } from './room/Items';
import { OwnCannon } from './room/OwnCannon';
import { Pushes } from './room/Pushes';
import type { Part, Room } from './room/parts';
import { Scenery, SceneType } from './room/Scenery';
import type { ModuleFishUInfoLayer } from './seats/ModuleFishUInfoLayer';
import { Hits } from './shots/Hits';
import type { ModuleBulletLayer } from './shots/ModuleBulletLayer';
import type { ModuleFishTouchLayer } from './shots/ModuleFishTouchLayer';
import type { ModuleNetLayer } from './shots/ModuleNetLayer';
import { Shooting } from './shots/Shooting';

/** Frames between two looks at what may wait a little. */
const nowAndThen = 60;
const idleEvery = 20;

/** The fishing room: makes its parts, joins them, and lets them live. */
export class ViewFishing extends SceneBase {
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

  /** Its parts: whoever wants something of the room asks the one whose job it is. */
  readonly room = this.build();
  private entrance!: Entrance;
  private finales!: Finales;
  private frames = 0;

  private build(): Room {
    const ledger = new Ledger((chair, score, diamonds) => this.book(chair, score, diamonds));
    return { control: this, cannon: new OwnCannon(), ledger } as Partial<Room> as Room;
  }

  override onLoad(): void {
    const { room, fishLayer: fish, bulletLayer: bullets, netLayer: nets, effectDownLayer: low, effectLayer: high, seats, ui } = this;
    const { cameraNode: camera, cont, panels } = this;
    Object.assign(room, { camera, cont, panels, fish, bullets, nets, ui, seats, low, high, scenery: new Scenery(camera, cont) });
    const parts: Part[] = [fish, bullets, nets, this.touchLayer, low, high, seats, ui];
    for (const part of parts) part.join(room);
    const items = new Items(room);
    Object.assign(room, {
      items,
      pushes: new Pushes(room),
      catches: new Catches(room),
      shooting: new Shooting(room),
      hits: new Hits(room),
      games: new SpecialGames(room),
      bombs: new BombHeads(room, (chair) => items.clear(chair)),
    });
    this.finales = new Finales(room);
    new WorldBosses(room);
    this.entrance = new Entrance(
      room,
      () => this.resetState(),
      () => items.resumeFreeze(),
    );
    observe(this, 'ChangeSceneResp', (message) => this.onChangeSceneResp(message));
    observe(this, 'PlayerStandUp', ({ ChairID = 0 }) => this.onPlayerStandUp(ChairID));
    // What the player takes home is told in full.
    observe(this, 'LogoutResp', () => room.ledger.settle());
    const { ON_AUTO_SHOOT_RESUME, ON_CHANGE_TOTARGETPAO } = G.NotifyKey;
    LNotificationCenter.addObserver(this, ON_AUTO_SHOOT_RESUME, () => room.cannon.setAutoPause(false));
    LNotificationCenter.addObserver(this, ON_CHANGE_TOTARGETPAO, () => room.cannon.wear());
    consoleLog('roomInfo:', GameSceneData.getCacheRoomInfo());
  }

  override onDestroy(): void {
    this.room.ledger.payAll();
    GameSceneData.setPhoneBillFish([]);
  }

  /** From whoever leads the player here, once the scene stands. */
  setParams(params: EnterParams): void {
    this.room.scenery.show();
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
    () => this.room.items.step(),
    (dt) => this.room.shooting.doPerShoot(dt),
  ];

  private tidy(): void {
    this.room.ledger.payOverdue();
    this.room.catches.killEarly();
    this.room.bullets.removeUnValidBullet();
  }

  private book(chair: number, score: number, diamonds: number): void {
    if (GameSceneData.isTimeTemple()) GameSceneData.addPlayerTimeBulletCnt(chair, score);
    else GameSceneData.addPlayerScore(chair, score);
    if (diamonds) GameSceneData.addPlayerDiamond(chair, diamonds);
    if (this.isValid) this.room.ui.onUserDataRefresh();
  }

  // The table

  /** A new scene begins: nothing of the old one goes on. */
  private resetState(): void {
    const { scenery, cannon, items, games, bombs, catches } = this.room;
    scenery.changeTo(SceneType.DEFULT, []);
    cannon.reset();
    items.clear();
    games.clear();
    bombs.reset();
    catches.clear();
    this.finales.clear();
  }

  private onPlayerStandUp(chair: number): void {
    const { ledger, items, games, bullets, low, ui } = this.room;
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

  /** The server leads the whole room to another scene; kinds that aren't named leave. */
  private onChangeSceneResp({ SceneID = 0, RetainFishID }: ResponseOf<'ChangeSceneResp'>): void {
    const { items, scenery, fish, ui } = this.room;
    items.lock.forget();
    scenery.changeTo(SceneID as SceneType);
    showPrefab(this.cont, 'room/seaChange', middle());
    fish.onChangeScene(RetainFishID);
    ui.refreshUI();
    scenery.chkMusic();
  }
}
